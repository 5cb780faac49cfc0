using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;

namespace Drumroad.Game.House.Town;

/// <summary>The stories that knights play. Three of them stand turned to each other, and between them is seen what they speak of.</summary>
public sealed partial class Cha_Control_House
{
    private const float Offstage = 30, EyeHeight = 3.4f;
    /// <summary>Knights look a little past each other, toward the player, so that their faces are seen.</summary>
    private const float GazeAhead = 5;

    /// <summary>From the middle of the picture, with the way that each is turned.</summary>
    private static readonly (int Job, Vector3 Place, float Facing)[] marks =
    [
        (defKnightJob.Knight, new(4, 0, 1.2f), -42), (defKnightJob.Sorceress, new(-3.7f, 0, 0), 40), (defKnightJob.Berserker, new(2.1f, 0, -2.8f), -20),
    ];

    private readonly KnightPlayer?[] actors = new KnightPlayer?[marks.Length];
    private bool storyOn;
    private StorySet? storySet;
    private SceneObject? storyProps;

    private static IEnumerable<Cha_AI_House> Minds =>
        KnightManager.Instance.ltKnightPlayer.Select(k => k.body?.GetComponent<Cha_AI_House>()).OfType<Cha_AI_House>();

    public override bool IsStoryOn() => storyOn;
    public bool GetStory() => storyOn;
    public bool SetStory() => storyOn = cinematic?.CheckStory() == true;

    /// <summary>Puts camera, light and knights in their places at once. Who is away lets somebody else play the part.</summary>
    public void StageStory(int story)
    {
        var set = storySet = StorySet.Of(story);
        ReleaseMainCha(true);
        changeCha = false;
        script_cam.FixCam(null, 0, 0, 0, false);
        script_cam.SetPosY_Direct(set.Rise);
        script_cam.SetPosX_Direct(set.X, true);
        ShowNight(set.IsNight ?? nightTime);
        storyProps = new SceneObject("storyProps");
        _ = new SceneObject("gaze", storyProps);
        set.Props?.Invoke(storyProps);

        var here = KnightManager.Instance.ltKnightPlayer.FindAll(IsHere);
        var others = new Queue<KnightPlayer>(here.Where(k => !marks.Any(mark => mark.Job == k.GetJobIndex())));
        for (int i = 0; i < marks.Length; i++)
        {
            var (job, place, facing) = marks[i];
            actors[i] = here.Find(k => k.GetJobIndex() == job) ?? (others.Count > 0 ? others.Dequeue() : null);
            actors[i]?.body?.GetComponent<Cha_AI_House>()?.TakeMark(place with { X = set.X + place.X * set.Side }, facing * set.Side);
        }
        foreach (var knight in others) knight.body?.GetComponent<Cha_AI_House>()?.TakeMark(new(set.X + (set.X > 0 ? -Offstage : Offstage), 0, 0), 0);
    }

    /// <summary>A line of a story, with a gesture unless that is negative. The others look at who speaks.</summary>
    public void StorySpeech(int jobIndex, string key, eEmotionKind emotion, int motion)
    {
        var knight = actors.ElementAtOrDefault(Array.FindIndex(marks, mark => mark.Job == jobIndex)) ?? actors.FirstOrDefault(k => k is not null);
        if (storySet is null || knight?.body is not { } body || body.GetComponent<Cha_AI_House>() is not { } speaker) return;
        KnightManager.Instance.SetMainKnight(knight);
        LookAlong(body.Position.X);
        speaker.SetLookWeight(0);
        if (motion >= 0) RndMotionTarget(motion, body.GetComponent<Animator>()!, knight.face?.GetComponent<Emotion>());
        script_ui?.AimSpeech(new((cam.WorldToView(body.Position, Screen.Aspect).X - .5f) * Canvas.Width, storySet.SpeechHeight));
        StartRoutine(SpeechOn(speaker, Localization.Get(key), "", true, emotion));
        // The small bubble beside the head would cover a neighbour.
        speaker.SpeechOn(0);
    }

    /// <summary>Something is heard from a place along the strip, and all react to it.</summary>
    public void StoryNoise(float x, eEmotionKind emotion, int motion)
    {
        SpeechOff();
        LookAlong(x);
        foreach (var knight in actors)
        {
            if (knight?.body is not { } body) continue;
            if (motion >= 0) RndMotionTarget(motion, body.GetComponent<Animator>()!, null);
            body.GetComponent<Cha_AI_House>()?.EmotionAction(emotion, 1.5f);
        }
    }

    /// <summary>Everybody goes back to life in town, and who spoke last is the main knight.</summary>
    public void FinishStory()
    {
        if (storySet is { } set)
        {
            storyProps?.Destroy();
            ShowNight(nightTime);
            foreach (var mind in Minds) mind.SetLookObj(null);
            script_cam.SetPosX_Direct(set.ViewAfter, false);
            SelectMainKnight(KnightManager.Instance.GetMainKnight(), false);
            foreach (var mind in Minds.Where(mind => mind != script_mainAI)) mind.SetAIOn(true);
            (changeCha, speedFactor, storySet) = (false, UsualPace, null);
        }
        script_ui?.AimSpeech(null);
        storyOn = false;
        ResetLookPos();
    }

    private void ShowNight(bool on)
    {
        World.FindTag<HouseManager>("houseObjPoint")?.SetNight(on);
        script_cam.SetNight(on);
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
