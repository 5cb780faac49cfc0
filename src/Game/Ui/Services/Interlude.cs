using Drumroad.Game.App;

namespace Drumroad.Game.Ui.Services;

/// <summary>The short film that pays: three seconds of puppet play over everything else. It cannot be left, and it always pays.</summary>
public sealed partial class Interlude : Component
{
    private const float Opening = 0.35f, Question = 1.1f, Answer = 1.2f, Closing = 0.35f;
    private const float Hop = 26, HopTime = 0.12f;
    private const int Laughs = 2;
    /// <summary>Frames in which the scene comes back before it is paid.</summary>
    private const int RewardDelay = 3;

    /// <summary>Who asks and who answers, by their drawings. The words are "interlude0_ask", "interlude0_answer" and so on.</summary>
    private static readonly (string Asks, string Answers)[] plays =
    [
        ("charge_hare", "charge_snail"), ("charge_owl", "charge_fox"), ("charge_bee", "charge_bear"), ("charge_dog", "charge_rooster"),
        ("charge_duck", "charge_hedgehog"), ("charge_piggy", "charge_lion"), ("charge_bull", "charge_drum"), ("charge_stag", "charge_owl"),
    ];

    private static Interlude? playing;
    private static int next = -1;

    private Action? reward;

    public static bool IsPlaying => playing.IsAlive();

    /// <summary>Plays, and then does what was promised for it. False while another one plays.</summary>
    public static bool Show(Action? reward)
    {
        if (IsPlaying) return false;
        playing = Templates.Create("UI/interlude", GameManager.Instance.Object)!.GetComponent<Interlude>()!;
        playing.reward = reward;
        return true;
    }

    protected override void Enabled() => InputLock.DisableInput(this, true);
    protected override void Start() => StartRoutine(Play());

    private IEnumerator Play()
    {
        next = next < 0 ? Chance.Range(0, plays.Length) : (next + 1) % plays.Length;
        (left.Name, right.Name) = plays[next];
        (ask.Text, answer.Text) = (Localization.Get($"interlude{next}_ask"), Localization.Get($"interlude{next}_answer"));
        gauge.Value = 0;
        var sound = World.FindTag<Sound_manager>("sound");

        Draw(1, Opening);
        sound?.OpenUI();
        yield return Pass(Opening);
        Speak(left.Object, ask.Object.Parent!);
        yield return Pass(Question);
        Speak(right.Object, answer.Object.Parent!);
        sound?.Dodge();
        yield return Pass(Answer - Laughs * 2 * HopTime);
        for (int i = 0; i < Laughs; i++) yield return Laugh();
        foreach (var label in (Label[])[ask, answer]) label.Object.Parent!.SetActive(false);
        Draw(0, Closing);
        sound?.GetItem();
        yield return Pass(Closing);
        if (reward is not null) GameManager.Instance.StartRoutine(AdReward(reward));
        Object.Destroy();
    }

    private static IEnumerator AdReward(Action reward)
    {
        for (int i = 0; i < RewardDelay; i++) yield return null;
        reward();
    }

    /// <summary>Opens the curtain (1) or closes it (0): the folds gather at the sides.</summary>
    private void Draw(float open, float seconds)
    {
        for (int i = 0; i < folds.Length; i++)
            RealTime(folds[i].MoveTo(new(FoldAt(i, open), folds[i].LocalPosition.Y, 0), seconds, Ease.InOut));
    }

    private static void Speak(SceneObject puppet, SceneObject bubble)
    {
        bubble.SetActive(true);
        bubble.LocalScale = new(0.3f);
        RealTime(bubble.ScaleTo(Vector3.One, 0.22f, Ease.OutBack));
        RealTime(puppet.MoveTo(puppet.LocalPosition + new Vector3(0, Hop, 0), 0.2f, t => MathF.Sin(t * MathF.PI)));
    }

    private IEnumerator Laugh()
    {
        foreach (var puppet in (SceneObject[])[left.Object, right.Object])
            RealTime(puppet.MoveTo(puppet.LocalPosition + new Vector3(0, Hop / 2, 0), 2 * HopTime, t => MathF.Sin(t * MathF.PI)));
        yield return Pass(2 * HopTime);
    }

    /// <summary>Lets seconds go by on the film's own gauge. What lies behind may stand still meanwhile.</summary>
    private IEnumerator Pass(float seconds)
    {
        for (; seconds > 0; seconds -= Time.RealDelta)
        {
            gauge.Value += Time.RealDelta / (Opening + Question + Answer + Closing);
            yield return null;
        }
    }

    private static void RealTime(Tween tween) => tween.IsRealTime = true;
}
