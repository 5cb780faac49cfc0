using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>The stories that knights play. Three of them stand turned to each other, and between them is seen what they speak of.</summary>
internal sealed class StoryStage(Cha_Control_House town, MainWalker walker)
{
    /// <summary>Where those wait who have no part, and how far apart: together they would set out as one afterwards.</summary>
    private const float Offstage = 30, OffstageStep = 4;
    private const float EyeHeight = 3.4f, StartleSeconds = 1.5f;
    /// <summary>Knights look a little past each other, toward the player, so that their faces are seen.</summary>
    private const float GazeAhead = 5;

    /// <summary>From the middle of the picture, with the way that each is turned.</summary>
    private static readonly (int Job, Vector3 Place, float Facing)[] marks =
    [
        (defKnightJob.Knight, new(4, 0, 1.2f), -42), (defKnightJob.Sorceress, new(-3.7f, 0, 0), 40), (defKnightJob.Berserker, new(2.1f, 0, -2.8f), -20),
    ];

    private readonly KnightPlayer?[] actors = new KnightPlayer?[marks.Length];
    private StorySet? storySet;
    private SceneObject? storyProps;

    public bool storyOn { get; private set; }

    private static IEnumerable<Cha_AI_House> Minds => KnightManager.Instance.ltKnightPlayer.Select(MindOf).OfType<Cha_AI_House>();
    private Camera_Main_House View => town.view;

    /// <summary>Starts the story that is due; false when there is none.</summary>
    public bool Begin() => storyOn = town.cinematic?.CheckStory() == true;

    /// <summary>Puts camera, light and knights in their places at once. Who is away lets somebody else play the part.</summary>
    public void Arrange(int story)
    {
        var set = storySet = StorySet.Of(story);
        town.ReleaseMainCha(true);
        walker.changeCha = false;
        View.Release();
        View.SetPosY_Direct(set.Rise);
        View.SetPosX_Direct(set.X, true);
        ShowNight(set.IsNight ?? town.nightTime);
        storyProps = new SceneObject("storyProps");
        _ = new SceneObject("gaze", storyProps);
        set.Props?.Invoke(storyProps);

        var here = Cha_Control_House.KnightsHere.ToList();
        var others = new Queue<KnightPlayer>(here.Where(k => !marks.Any(mark => mark.Job == k.GetJobIndex())));
        for (int i = 0; i < marks.Length; i++)
        {
            var (job, place, facing) = marks[i];
            actors[i] = here.Find(k => k.GetJobIndex() == job) ?? (others.Count > 0 ? others.Dequeue() : null);
            MindOf(actors[i])?.TakeMark(place with { X = set.X + place.X * set.Side }, facing * set.Side);
        }
        float away = Offstage;
        foreach (var knight in others)
        {
            MindOf(knight)?.TakeMark(new(set.X + (set.X > 0 ? -away : away), 0, 0), 0);
            away += OffstageStep;
        }
    }

    /// <summary>A line of a story, with a gesture unless that is negative. The others look at who speaks.</summary>
    public void Speak(int jobIndex, string key, eEmotionKind emotion, int motion)
    {
        var knight = actors.ElementAtOrDefault(Array.FindIndex(marks, mark => mark.Job == jobIndex)) ?? actors.FirstOrDefault(k => k is not null);
        if (storySet is null || knight?.body is not { } body || MindOf(knight) is not { } speaker) return;
        KnightManager.Instance.SetMainKnight(knight);
        LookAlong(body.Position.X);
        speaker.SetLookWeight(0);
        if (motion >= 0) town.Speech.RndMotionTarget(motion, body.GetComponent<Animator>()!, knight.face?.GetComponent<Emotion>());
        town.hub?.AimSpeech(new((View.Lens.WorldToView(body.Position, Screen.Aspect).X - .5f) * Canvas.Width, storySet.SpeechHeight));
        town.StartRoutine(town.Speech.SpeechOn(speaker, Localization.Get(key), force: true, emotion));
    }

    /// <summary>Something is heard from a place along the strip, and all react to it.</summary>
    public void Startle(float x, eEmotionKind emotion, int motion)
    {
        town.SpeechOff();
        LookAlong(x);
        foreach (var knight in actors)
        {
            if (knight?.body is not { } body) continue;
            if (motion >= 0) town.Speech.RndMotionTarget(motion, body.GetComponent<Animator>()!, null);
            MindOf(knight)?.EmotionAction(emotion, StartleSeconds);
        }
    }

    /// <summary>Everybody goes back to life in town, and who spoke last is the main knight.</summary>
    public void Finish()
    {
        if (storySet is { } set)
        {
            storyProps?.Destroy();
            ShowNight(town.nightTime);
            foreach (var mind in Minds) mind.SetLookObj(null);
            View.SetPosX_Direct(set.ViewAfter, false);
            town.SelectMainKnight(KnightManager.Instance.GetMainKnight(), false);
            foreach (var mind in Minds.Where(mind => mind != walker.Mind)) mind.SetAIOn(true);
            (walker.changeCha, walker.speedFactor, storySet) = (false, MainWalker.UsualPace, null);
        }
        town.hub?.AimSpeech(null);
        storyOn = false;
        town.Gaze.ResetLookPos();
    }

    private static Cha_AI_House? MindOf(KnightPlayer? knight) => knight?.body?.GetComponent<Cha_AI_House>();

    private void ShowNight(bool on)
    {
        town.World.FindTag<HouseManager>("houseObjPoint")?.SetNight(on);
        View.SetNight(on);
    }

    private void LookAlong(float x)
    {
        if (storyProps?.Part("gaze") is not { } gaze) return;
        gaze.Position = new(x, EyeHeight, GazeAhead);
        foreach (var mind in Minds)
        {
            mind.SetLookObj(gaze);
            mind.SetLookWeight(1);
        }
    }
}
