using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>The signs that float over what can be used, and the row of shortcuts to them.</summary>
public sealed class SignBoard(StripHub owner, SceneObject hub)
{
    /// <summary>Over a spot, in the world.</summary>
    public const float SignHeight = 3;
    private const float SignSize = 96, SignLift = 170, SignBob = 4, ShortcutSpan = 72;

    private readonly SceneObject board = hub.Part("set_buildIcon");

    public SceneObject Shortcuts { get; } = hub.Part("buildShortCuts/row");

    public void Show(bool on) => board.SetActive(on);

    /// <summary>The empty face of a sign, to be pressed. Its parent follows a place in the world.</summary>
    public SceneObject NewSign(string name, bool floats = true)
    {
        var sign = board.Node(name);
        var face = sign.Node("face", 0, floats ? SignLift : 0);
        face.Add(new HitArea { Size = new(SignSize) });
        face.Add(new Button());
        if (floats)
            face.Add(new TweenPosition
            {
                From = new(0, SignLift - SignBob, 0), To = new(0, SignLift + SignBob, 0),
                Duration = 1.1f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true,
            });
        sign.Add<Follower>();
        return face;
    }

    public static void Bubble(SceneObject face, string icon)
    {
        face.Image("tail", "knob", 0, -46, 26, 26);
        face.Image("bg", "knob", 0, 0, SignSize, SignSize);
        face.Icon("icon", icon, 0, 4, 62);
    }

    public void AddShortcut(int index, string icon, float viewX)
    {
        var shortcut = Shortcuts.Image($"{index}", "knob", 0, 0, 66, 66).Object;
        shortcut.Icon("icon", icon + "_2", 0, 2, 44);
        shortcut.Add(new ButtonHelper { index = (int)MathF.Round(viewX) });
        shortcut.Add(new Button()).OnClick(owner.GotoPoint);
    }

    /// <summary>Puts the shortcuts in the order of the buildings.</summary>
    public void RefreshBuildShortCut()
    {
        var inOrder = Shortcuts.Children.OrderByDescending(s => s.GetComponent<ButtonHelper>()!.index).ToList();
        for (int k = 0; k < inOrder.Count; k++) inOrder[k].LocalPosition = Layout.Row(inOrder.Count, k, ShortcutSpan);
    }
}
