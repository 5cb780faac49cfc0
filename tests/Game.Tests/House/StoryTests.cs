/*
 * Plays the stories that come before a building is put up, and checks that knights and building
 * stay in view, that nobody stands inside another, and that light and camera are given back at the
 * end. BeginLesson prepares the lesson, SetStory starts its story, and Run steps through it.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Tests.House;

public sealed class StoryTests : TownFixture
{
    /// <summary>
    /// The first is a width divided by a height, 0.625, for which Seen works out the view. The
    /// second is a distance in the town.
    /// </summary>
    private const float NarrowestWindow = 800f / 1280, HeadWidth = 2.4f;

    public StoryTests() => SceneManager.Instance.StartScene(eSceneType.House);

    /// <summary>The Archer stands in for the Berserker, whom this town lacks.</summary>
    [Theory]
    [InlineData(7, defBuildID.Seating, "")]
    [InlineData(14, defBuildID.Fishing, "button")]
    [InlineData(14, defBuildID.Fishing, "back key")]
    public void A_story_plays_before_its_building_and_leaves_it_in_view(int story, int building, string skippedBy)
    {
        BeginLesson(story);
        Crypto.SetPrefsInt("GuildLvUp", 0);
        Enter();
        LeaveAlone();
        // Noted before the story starts, to compare with what it leaves behind.
        var (light, spot) = (Atmosphere.Current.Ambient, Town.SpotOf(BuildManager.Instance.FindID(building)!)!.Object.Position);
        BeginLesson(story);
        Assert.True(Town.SetStory());
        Run(2);

        Vector3[] places = [.. Knights.Select(k => k.body!.Position)];
        Assert.All(places.Append(spot), place => Assert.InRange(Seen(place), .12f, .88f));
        // Each place finds itself at distance zero, so exactly one match means that no other
        // knight is nearer than 2.4.
        Assert.All(places, place => Assert.Single(places, other => Vector3.Distance(place, other) < HeadWidth));

        if (skippedBy == "button") Pointer.Click(World.FindName("cinematic")!.Part("bg_black/bt_skip"));
        if (skippedBy == "back key") Pointer.Back();
        Assert.Equal(skippedBy == "", Town.IsStoryOn());
        Assert.False(Dialogs.IsPopupOn());
        // Waits at most 20 seconds for the story to end by itself; a skipped one is already over.
        for (int second = 0; second < 20 && Town.IsStoryOn(); second++) Run(1);
        Run(3);
        Assert.False(Town.IsCinemaOn());
        Assert.Equal(light, Atmosphere.Current.Ambient);
        Assert.InRange(Seen(spot), .12f, .88f);
        Assert.True(MathF.Abs(KnightManager.Instance.GetMainKnight()!.body!.Position.X - spot.X) > HeadWidth);
    }

    /// <summary>From one spot and at one pace, they would go through the town as one knight with many faces.</summary>
    [Fact]
    public void Who_has_no_part_in_a_story_waits_apart_from_the_others()
    {
        KnightOf(defKnightJob.Gunner);
        KnightOf(defKnightJob.LanceKnight);
        Enter();
        BeginLesson(7);
        Assert.True(Town.SetStory());
        Run(2);

        Vector3[] places = [.. Knights.Select(k => k.body!.Position)];
        // Two knights added here and three from Enter.
        Assert.Equal(5, places.Length);
        Assert.All(places, place => Assert.Single(places, other => Vector3.Distance(place, other) < HeadWidth));
    }

    /// <summary>
    /// The place across the view as a share of its width, so the checks for .12 to .88 keep a
    /// margin on both sides.
    /// </summary>
    private float Seen(Vector3 place) => Camera.GetComponent<Camera>()!.WorldToView(place, NarrowestWindow).X;
}
