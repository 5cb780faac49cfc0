/*
 * Shows the grades of one crafting material side by side, each with its icon and the amount owned.
 * Build lays out the slots and Wake wires them, so both rely on the same node names. WeaponPopup
 * opens the popup and passes the material through SetMaterial, which only stores the number; Draw
 * then turns it into item codes with CodeOf. Pressing a slot above the lowest opens CombinePopup.
 */
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>All grades of one material; each but the last makes a better one.</summary>
public sealed class MaterialPopup : KnightPopup
{
    private const int Grades = GuildItemManager.BestGrade;

    /// <summary>1 to 4, as the building where it is found.</summary>
    private int type = 1;

    [Template("UI/pop_craft_material")]
    private static SceneObject Build()
    {
        var popup = Kit.Screen("pop_craft_material");
        var window = popup.Window("window", "…", 784, 470, 0, -395).Pin(0, -1);
        window.Text("txt_hint", "knight_combineHint", 0, 154, 700, 25, Ink.Soft);
        var grid = window.Node("grid", 0, 24);
        for (int i = 0; i < Grades; i++)
        {
            var item = grid.Image("item" + i, i == 0 ? "well_light" : "panel", Layout.Row(Grades, i, 123).X, 0, 117, 190).Object;
            item.Icon("icon", "", 0, 32, 84);
            item.Image("stars", $"star_line_{i + 1}", 0, -24, 17 * (i + 1), 17);
            item.Text("num_count", "", 0, -58, 96, 27);
            if (i > 0) item.Add(new Button { Index = i });
        }
        BuildGoButton(window, -150);
        return popup.Add<MaterialPopup>().Object;
    }

    protected override void Wake()
    {
        Object.Part<Button>("window/bt_go").OnClick(() => Screen.WorkNow(type));
        // Starts at 1 because Build gives item0 no Button: the lowest grade has nothing below it
        // to be made from.
        for (int grade = 1; grade < Grades; grade++) Object.Part<Button>($"window/grid/item{grade}").OnClick(OpenPopCombine);
    }

    /// <summary>
    /// Draws nothing itself, so it must run before Draw, or the popup shows the material set
    /// earlier.
    /// </summary>
    public void SetMaterial(int type) => this.type = type;

    public void OnStartMaterial() => Draw();
    public void OnCloseMaterial() => GiveBack();

    public override void Draw()
    {
        Window.Part<Label>("title/text").Text = Localization.Get($"knight_material{type}");
        DrawGoButton(type);
        for (int i = 0; i < Grades; i++)
        {
            // Slots count from 0 but grades from 1, hence i + 1.
            Window.Part<Sprite>($"grid/item{i}/icon").Name = Stock.SpriteOf(CodeOf(i + 1));
            Window.Part<Label>($"grid/item{i}/num_count").Text = Stock.Owned(CodeOf(i + 1)).Grouped();
        }
    }

    private int CodeOf(int grade) => GuildItemManager.MaterialOf(type, grade);

    /// <summary>The pressed grade is made from the one below it.</summary>
    private void OpenPopCombine(Button pressed) => Open<CombinePopup>(eGUISetID.Popup_Combine, popup => popup.SetRecipe(CodeOf((int)pressed.Index)));
}
