using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework.Popups;

/// <summary>Shows the small boxes above everything else, one at a time.</summary>
public sealed class PopupLayer : Component
{
    private const float Layer = 60;
    /// <summary>Seconds without presses after a click has put another button under the pointer: half of a double click may follow.</summary>
    private const float Deaf = .3f;
    /// <summary>Units around the pointer that take no press then.</summary>
    private const float Finger = 110, Everywhere = 10_000;

    private readonly Dictionary<string, Popup> boxes = new(StringComparer.OrdinalIgnoreCase);
    private SceneObject backdrop = null!;

    public Popup? Shown { get; private set; }

    /// <summary>The box of a template, made at its first use.</summary>
    public Popup Box(string template) =>
        boxes.TryGetValue(template, out var made) ? made : boxes[template] = Templates.Create(template, Object)!.GetComponent<Popup>()!;

    /// <summary>Shows a box in place of the one that stands there; its time starts anew.</summary>
    public void Show(Popup box)
    {
        Shown?.Object.SetActive(false);
        Shown = box;
        backdrop.SetActive(box.IsModal);
        box.Object.SetActive(true);
        if (box is not UIPopupToast) TakeNoPress();
    }

    public void Hide(Popup box)
    {
        box.Object.SetActive(false);
        if (Shown != box) return;
        Shown = null;
        backdrop.SetActive(false);
        if (Touch.Pressed is not null) TakeNoPress();
    }

    /// <summary>Leaves what lies under the finger untouched for a moment. What comes by itself meets a hand that may be on its way anywhere.</summary>
    public void TakeNoPress()
    {
        bool isClick = Input.IsDown || Input.WentUp;
        var area = Object.Part<HitArea>("deaf");
        (area.Centre, area.Size) = (Touch.Place, new(isClick ? Finger : Everywhere));
        area.Object.GetComponent<Glimpse>()!.Show(Deaf);
    }

    protected override void Wake() => backdrop = Object.Part("backdrop");

    [Template("UI/set_popup_base")]
    private static SceneObject Build()
    {
        var root = new SceneObject("popups") { Layer = Layers.GuiSystem };
        root.Node("camera").Add(new UiCamera { Depth = Layer });
        var backdrop = root.Node("backdrop").SetActive(false);
        backdrop.Dim();
        var deaf = root.Node("deaf").SetActive(false);
        deaf.Add(new Panel { Depth = 1 });
        deaf.Add(new HitArea());
        deaf.Add<Glimpse>();
        root.Add<PopupLayer>();
        return root;
    }
}
