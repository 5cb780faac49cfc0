using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.App;

/// <summary>The busy mark, while something outside the game answers.</summary>
public sealed partial class GameManager
{
    private const float WaitingLayer = 80, TurnSeconds = 1.6f;

    private SceneObject? waiting;

    public bool IsLoading() => waiting is { ActiveSelf: true };

    /// <summary>Keeps all presses away until it is hidden again.</summary>
    public void LoadingMarkOn(bool on)
    {
        if (on) waiting ??= Templates.Create("UI/mark_loading", Object)!;
        waiting?.SetActive(on);
    }

    /// <summary>Shows the mark until another thread is done, and goes on with its answer on this one.</summary>
    public void Await<T>(Task<T> work, Action<T> then)
    {
        LoadingMarkOn(true);
        StartRoutine(Finish());

        IEnumerator Finish()
        {
            if (World.LoadsAtOnce) work.Wait();
            while (!work.IsCompleted) yield return null;
            LoadingMarkOn(false);
            then(work.Result);
        }
    }

    [Template("UI/mark_loading")]
    private static SceneObject BuildWaiting()
    {
        var root = new SceneObject("waiting") { Layer = Layers.GuiSystem };
        root.Node("camera").Add(new UiCamera { Depth = WaitingLayer });
        root.Dim(0.3f);
        var drum = root.Icon("drum", "charge_drum", 0, 0, 150).Object;
        drum.Add(new TweenRotation { To = new(0, 0, -360), Duration = TurnSeconds, Repeat = Repeat.Loop, PlaysOnShow = true });
        return root;
    }
}
