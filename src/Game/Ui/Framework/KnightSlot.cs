using Drumroad.Game.Art.Knights;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Framework;

/// <summary>A knight's portrait to press, on the frame of its weapon's grade, with its level and its strength for work.</summary>
public sealed class KnightSlot : Component
{
    private static readonly Colour away = Colour.Rgb(0x8c7896);

    private Sprite frame = null!;
    private Picture portrait = null!;
    private Label level = null!;
    private EnergyGauge energy = null!;
    private bool works;

    public Button Button { get; private set; } = null!;
    public KnightPlayer? Knight { get; private set; }

    /// <summary>Dims who is not in town.</summary>
    public bool IsAway { set => portrait.Colour = value ? away : Colour.White; }

    public void Show(KnightPlayer shown)
    {
        Knight = shown;
        frame.Name = Looks.Frame(shown.GetMyGrade());
        level.Say("level_short", shown.level);
        energy.Object.SetActive(works);
        ShowEnergy();
    }

    /// <summary>Leaves the place free.</summary>
    public void Clear()
    {
        Knight = null;
        frame.Name = "frame_empty";
        portrait.Texture = null;
        level.Text = "";
        energy.Object.SetActive(false);
    }

    public void ShowEnergy() => energy.SetEnergyGauge(Knight?.GetActionEnergy() ?? 0);

    protected override void Update()
    {
        // The picture may still be on its way.
        if (Knight is not null) portrait.Texture = RenderKnightImage.Picture(Knight);
    }

    /// <param name="works">Whether its strength for work matters here.</param>
    public static KnightSlot Build(SceneObject parent, string name, float x, float y, float size = 102, bool works = true, bool isButton = true)
    {
        var frame = parent.Image(name, "frame_empty", x, y, size, size);
        var o = frame.Object;
        var slot = new KnightSlot { frame = frame };
        slot.portrait = o.Node("portrait", 0, 3).Add(new Picture { Width = size - 16, Height = size - 16, Radius = 16 });
        slot.level = o.Text("num_level", "", 0, size / 2 - size * .13f, size - 18, size * .19f, Ink.White, Align.Left);
        slot.works = works;
        slot.energy = EnergyGauge.Build(o, 0, -size / 2 + size * .1f, size - 12, size * .17f);
        if (isButton) slot.Button = o.Add(new Button());
        return o.Add(slot);
    }
}
