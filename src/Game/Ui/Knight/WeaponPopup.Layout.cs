/*
 * Builds the weapon popup: name and stars on top, a card per skill, then the forging materials
 * with the forge button. The message for a finished weapon lies in the same place as the
 * materials, and Draw shows one or the other. Wake, Draw and Forge find these nodes by path, so
 * names and slot counts must agree with them.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

public sealed partial class WeaponPopup
{
    [Template("UI/set_weaponUpgrade")]
    private static SceneObject Build()
    {
        var popup = Kit.Screen("set_weaponUpgrade");
        var window = popup.Window("window", "knight_weapon", 784, 560, 0, -350).Pin(0, -1);
        // The left pivot keeps the start of the name fixed whatever its length; the star below has
        // a right pivot for the same reason.
        window.Text("txt_weaponName", "", -356, 200, 480, 34, align: Align.Left).Pivot = new(0, .5f);
        window.Node("icon_grade", 356, 196).Image("spr_star", "", 0, 0, 34, 34).Pivot = new(1, .5f);

        var skills = window.Node("set_char_skill", 0, 132);
        for (int i = 0; i < Skills; i++)
        {
            // Cards are 81 high and 86 apart, which leaves a gap of 5.
            var skill = skills.Card("skill" + i, 0, -i * 86, 736, 81);
            skill.Icon("icon", "", -322, 0, 66).Object.Text("num_level", "", 8, -24, 70, 19, Ink.White, Align.Right);
            skill.Text("txt_name", "", -146, 17, 260, 26, align: Align.Left);
            skill.Text("txt_value", "", 174, 17, 356, 25, align: Align.Right);
            skill.Text("txt_info", "", 38, -16, 628, 24, Ink.Soft, Align.Left);
        }

        var upgrade = window.Node("set_upgrade", 0, -182);
        var materials = upgrade.Node("set_materials", -118, 0);
        for (int i = 0; i < Materials; i++)
        {
            var slot = materials.Image("material" + i, "well_light", Layout.Row(Materials, i, 126).X, 0, 118, 148).Object;
            slot.Icon("img_item", "", 0, 28, 76);
            slot.Icon("icon_grade", "", 0, -20, 17);
            slot.Text("icon_combine", "", -24, -48, 56, 24, Ink.Good, Align.Right);
            slot.Text("txt_of", "/", 10, -48, 14, 22, Ink.Soft);
            slot.Text("num_amount", "", 32, -48, 30, 24, align: Align.Left);
            // Counts from 1, unlike the node's name, because ShowMaterialUI passes it on as the
            // material's type, which runs from 1 to 4.
            slot.Add(new Button { Index = i + 1 });
        }
        upgrade.Button("bt_upgrade", "knight_forge", 262, 0, 214, 132, Tone.Orange);
        // Hidden until Draw finds the weapon at its highest level.
        window.Text("set_maxLevel", "knight_bestWeapon", 0, -182, 640, 34, Ink.Good).Object.SetActive(false);
        // Forge gives this emitter the material sprites to send out.
        window.Node("ef_upgrade", 170, 560).Add<Emitter_spr>();
        GrowthBanner.Build(window, 276, 1);
        return popup.Add<WeaponPopup>().Object;
    }
}
