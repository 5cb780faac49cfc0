using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The signs that float over what can be used, and the row of shortcuts to them.</summary>
public abstract partial class StripHub
{
    /// <summary>Over a spot, in the world.</summary>
    protected const float SignHeight = 3;
    private const float SignSize = 96, SignLift = 100, SignBob = 4, ShortcutSpan = 72;

    protected SceneObject SignBoard => hub.Part("set_buildIcon");
    protected SceneObject Shortcuts => hub.Part("buildShortCuts/row");

    /// <summary>Puts the shortcuts in the order of the buildings.</summary>
    public void RefreshBuildShortCut()
    {
        var inOrder = Shortcuts.Children.OrderByDescending(s => s.GetComponent<ButtonHelper>()!.index).ToList();
        for (int k = 0; k < inOrder.Count; k++) inOrder[k].LocalPosition = Layout.Row(inOrder.Count, k, ShortcutSpan);
    }

    public void BuildIconOffAll(bool _on) => SignBoard.SetActive(!_on);

    /// <summary>The empty face of a sign, to be pressed. Its parent follows a place in the world.</summary>
    protected SceneObject NewSign(string name, bool floats = true)
    {
        var sign = SignBoard.Node(name);
        var face = sign.Node("face", 0, floats ? SignLift : 0);
        face.Add(new HitArea { Size = new(SignSize) });
        face.Add<ButtonHelper>();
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

    protected static void Bubble(SceneObject face, string icon)
    {
        face.Image("tail", "knob", 0, -46, 26, 26);
        face.Image("bg", "knob", 0, 0, SignSize, SignSize);
        face.Icon("icon", icon, 0, 4, 62);
    }

    protected void AddShortcut(int index, string icon, float viewX)
    {
        var shortcut = Shortcuts.Image($"{index}", "knob", 0, 0, 66, 66).Object;
        shortcut.Icon("icon", icon + "_2", 0, 2, 44);
        shortcut.Add(new ButtonHelper { index = (int)MathF.Round(viewX) });
        shortcut.Add(new Button()).OnClick(GotoPoint);
    }
}
