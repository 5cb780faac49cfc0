using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>A popup of the knight's screen, below the figure. It gives way to one that it opens, and comes back drawn anew.</summary>
public abstract class KnightPopup : Component
{
    private KnightPopup? opener;

    protected static KnightPlayer? Knight => InvenKnightEquip.Knight;
    protected static InvenKnightEquip Screen => UI_Control.Instance.GetUIObj(eGUISetID.KnightInfo)!.GetComponent<InvenKnightEquip>()!;
    protected SceneObject Window => Object.Part("window");

    public abstract void Draw();

    protected void Open<T>(eGUISetID id, Action<T> prepare) where T : KnightPopup => UI_Control.Instance.StartUI<T>(id, popup =>
    {
        popup.opener = this;
        prepare(popup);
        Window.SetActive(false);
    });

    /// <summary>This popup has closed.</summary>
    protected void GiveBack()
    {
        opener?.Return();
        opener = null;
    }

    /// <summary>The popup that this one has opened has closed.</summary>
    protected virtual void Return()
    {
        Window.SetActive(true);
        Draw();
    }

    protected void RedrawOpener() => opener?.Draw();

    /// <summary>A button that sends a knight off to the building that makes what is missing.</summary>
    protected static void BuildGoButton(SceneObject window, float y) => window.Button("bt_go", "", 0, y, 380, 76, Tone.Blue, "houseicon1");

    protected void DrawGoButton(int building)
    {
        Window.Part<Sprite>("bt_go/icon").Name = $"houseicon{building}";
        Window.Part<Label>("bt_go/text").Text = Localization.Get($"knight_go{building}");
    }

    protected static void DrawStars(Sprite stars, int count) => (stars.Name, stars.Width) = (count > 0 ? $"star_line_{count}" : "", stars.Height * count);
}
