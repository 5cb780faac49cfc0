using Drumroad.Game.Art.Story;
using static Drumroad.Rules.Tables.TutorialStep;

namespace Drumroad.Game.House.Town;

/// <summary>Where a story is played, in what light, and what has to be there because the knights speak of it.</summary>
/// <param name="X">The middle of the picture.</param>
/// <param name="ViewAfter">Where the view rests when the story is over.</param>
internal sealed record StorySet(float X, float ViewAfter)
{
    private const float MiddleRoom = -2, PondX = 103.6f, GuardX = 40.9f, HouseEnd = 36;
    /// <summary>The picture's middle lies so far from a building, toward the two who stand together.</summary>
    private const float Aside = 1.5f;

    /// <summary>Null leaves the time of day as it is.</summary>
    public bool? IsNight { get; init; }
    /// <summary>How far the camera is raised: less under the sky, where the upper bar would cut the moon.</summary>
    public float Rise { get; init; } = X > HouseEnd ? .7f : 1.5f;
    /// <summary>1 puts two knights on the left and one on the right, -1 the other way round.</summary>
    public int Side { get; init; } = 1;
    /// <summary>How high the bubble stands on the canvas.</summary>
    public float SpeechHeight { get; init; } = 220;
    public Action<SceneObject>? Props { get; init; }

    /// <summary>A story plays before the building that its lesson is about.</summary>
    public static StorySet Of(int story) => story switch
    {
        Hire => new(MiddleRoom, MiddleRoom) { IsNight = false },
        SetOut => new(-35, -35),
        Mine => Before(defBuildID.Mining) with { Props = props => StoryProps.Glitter(props, TownPlan.Of(defBuildID.Mining).Building) },
        ReadQuests => Before(defBuildID.Board),
        Fish or SetOutAgain => Before(defBuildID.Fishing) with
        {
            X = PondX - Aside, IsNight = true, Rise = 4, Props = props => StoryProps.MoonInThePond(props, PondX),
        },
        // Ivy posts stand close to the garden and the gate.
        Garden or Duel => Before(defBuildID.Farming) with { X = 51.2f },
        SendExpedition => Before(defBuildID.Npc1) with { X = GuardX },
        LightFire => Before(defBuildID.Fireplace) with { IsNight = true, SpeechHeight = 400, Props = StoryProps.MoonAtTheWindow },
        Sleep => Before(defBuildID.Sleeping) with { IsNight = true },
        HearLullaby => Before(defBuildID.Npc1) with { X = GuardX, IsNight = true, Props = StoryProps.MoonOverTheGate },
        _ => AssetManager.Instance.Tutorial[story] is { _buildId: > 0 } step ? Before(step._buildId) : new(MiddleRoom, MiddleRoom),
    };

    private static StorySet Before(int building)
    {
        var place = TownPlan.Of(building);
        int side = MathF.Sign(place.Beside);
        return new(place.X + side * Aside, TownPlan.ViewOf(building)) { Side = side };
    }
}
