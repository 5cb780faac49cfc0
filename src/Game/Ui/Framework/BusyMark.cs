using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework;

/// <summary>Turns over everything while something outside the game answers, and keeps all presses away.</summary>
public sealed class BusyMark : Component
{
    private const float Layer = 80, TurnSeconds = 1.6f;

    private static SceneObject Mark => GameManager.Instance.Object.Part("waiting");

    public static bool IsLoading() => Mark.ActiveSelf;

    public static void LoadingMarkOn(bool on) => Mark.SetActive(on);

    /// <summary>Shows the mark until another thread is done, and goes on with its answer on this one.</summary>
    /// <param name="patience">After so many real seconds the answer is no longer wanted.</param>
    public static void Await<T>(Task<T> work, Action<T> then, float patience = float.PositiveInfinity, Action? late = null)
    {
        LoadingMarkOn(true);
        GameManager.Instance.StartRoutine(Finish());

        IEnumerator Finish()
        {
            if (World.Current.LoadsAtOnce) work.Wait();
            for (float waited = 0; !work.IsCompleted && waited < patience; waited += Time.RealDelta) yield return null;
            LoadingMarkOn(false);
            if (work.IsCompleted) then(work.Result);
            else late?.Invoke();
        }
    }

    protected override void Enabled() => InputLock.DisableInput(this, true);

    [Template("UI/mark_loading")]
    private static SceneObject Build()
    {
        var root = new SceneObject("waiting") { Layer = Layers.GuiSystem };
        root.Node("camera").Add(new UiCamera { Depth = Layer });
        root.Dim(0.3f);
        var drum = root.Icon("drum", "charge_drum", 0, 0, 150).Object;
        drum.Add(new TweenRotation { To = new(0, 0, -360), Duration = TurnSeconds, Repeat = Repeat.Loop, PlaysOnShow = true });
        root.Add<BusyMark>();
        return root.SetActive(false);
    }
}
