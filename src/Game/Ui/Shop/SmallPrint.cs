using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Shop;

/// <summary>What stands above every screen that names real prices: the way to a refund, and in Korean the notice about tax.</summary>
public sealed class SmallPrint : Component
{
    public static void Build(SceneObject screen)
    {
        var print = screen.Node("smallPrint", 0, 522);
        print.Text("txt_taxGuide", "offer_tax", 76, 0, 230, 21, Ink.White, Align.Right, lines: 2);
        print.Button("bt_refund", "offer_refund", 294, 0, 184, 64, Tone.Blue);
        print.Add<SmallPrint>();
    }

    protected override void Wake() => Object.Part<Button>("bt_refund").LeadTo(Common.Refund);
    protected override void Enabled() => Object.Part("txt_taxGuide").SetActive(Language.Current == Language.Korean);
}
