/*
 * Puts together the scene tree of the guild screen: the level badge and experience gauge on top,
 * the presents of a level below them, then the grid of buildings and the card that describes one.
 * Build makes the window and hands its parts to one helper each, then adds the component once the
 * tree stands. The node names are the contract with the other half of the class, which finds its
 * parts by paths such as "window/set_skill/skillList". A renamed or moved node therefore needs the
 * same change in those paths.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Rewards;

public sealed partial class UI_GuildLevelReward
{
    private const int BuildingsPerRow = 4;
    private const float RewardSize = 124, SlideDistance = 60, SlideSeconds = .25f, SlideStagger = .015f;

    [Template("UI/set_guild")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_guild");
        var window = screen.Window("window", "guild_title", 770, 1076, 0, -92);
        var info = window.Node("bg_guild_info");
        Standing(info);
        Presents(info.Card("set_nextLV", 0, 208, 716, 216));
        var town = window.Node("set_skill");
        Buildings(town.Well("skillList", 0, -132, 716, 436));
        Description(town.Card("skillInfo", 0, -432, 716, 138));
        screen.Add<UI_GuildLevelReward>();
        return screen;
    }

    private static void Standing(SceneObject info)
    {
        var badge = info.Node("set_guildLV", -286, 398);
        badge.Icon("edge", "round", 0, -2, 132).Tint(Palette.DeepPlum);
        badge.Icon("ring", "round", 0, 0, 120).Tint(Palette.Gold);
        badge.Icon("disc", "round", 0, 0, 100).Tint(Colour.Rgb(0xee5f4b));
        badge.Text("txt", "hub_level", 0, 26, 70, 21, Ink.White);
        badge.Text("num_LV", "1", 0, -9, 86, 46, Ink.White);
        info.Text("txt_exp", "guild_experience", 6, 426, 400, 25, Ink.Soft, Align.Left);
        // The gauge brings its own text part; it is renamed because ShowGuildStat looks for it as
        // "exp_gauge/txt_count".
        info.Gauge("exp_gauge", 6, 380, 416, 48, Palette.Gold).Object.Part("text").Name = "txt_count";
        var flag = info.RoundButton("bt_flag", "guild_flag0", 290, 392, Tone.Blue, 124).Object;
        flag.Part("icon").LocalPosition = new(0, 17, 0);
        flag.Text("text", "guild_flags", 0, -31, 104, 23, Ink.On(Tone.Blue));
    }

    private static void Presents(SceneObject card)
    {
        card.Text("txt_title", "", 0, 74, 640, 29);
        card.RoundButton("bt_prev", "arrow_left", -314, -26, Tone.Violet, 68);
        card.RoundButton("bt_next", "arrow_right", 314, -26, Tone.Violet, 68);
        var slots = card.Node("slots", 0, -26);
        var building = slots.Icon("building", Looks.Frame(5), 0, 0, RewardSize).Object;
        building.Icon("img_item", "", 0, 3, RewardSize * .78f);
        building.Icon("icon_grade", "", -RewardSize * .36f, RewardSize * .34f, RewardSize * .32f);
        // These tiles and the building all start at the same spot. RefreshLevelUI spreads out the
        // ones that a level really has.
        foreach (string name in (string[])["gold", "gems", "item"]) RewardTile.Build(slots, name, 0, 0, RewardSize);
    }

    private static void Buildings(SceneObject well)
    {
        const float width = 164, height = 130;
        for (int i = 0; i < BUILDSPOT; i++)
        {
            var place = Layout.Grid(BUILDSPOT, BuildingsPerRow, i, width + 8, height + 8);
            var slot = well.Node($"{i}", place.X, place.Y);
            var below = place - new Vector3(0, SlideDistance, 0);
            // The stagger lengthens the slide and does not delay it: slot 0 takes .25 s, slot 11
            // takes .25 + 11 * .015 = .415 s, so later slots settle later.
            slot.Add(new TweenPosition { From = below, To = place, Duration = SlideSeconds + i * SlideStagger, Ease = Ease.OutBack });
            var icon = slot.Card("bt_skill", 0, 0, width, height);
            icon.Icon("img_item", $"build{i + 1}", 0, 11, 92);
            // Starts without name or width; DrawSkillUI sets both from the building's level.
            icon.Image("stars", "", 0, -46, 0, StarSize);
            icon.Image("select", "select", 0, 0, width + 10, height + 10).Object.SetActive(false);
            // OnClick_SkillIcon reads this index back to find the building, so it has to match the
            // slot's place in the skills array.
            icon.Add(new Button { Index = i });
        }
    }

    private static void Description(SceneObject card)
    {
        // Detail hidden and hint visible is the same state that Select(null) restores.
        var detail = card.Node("detail").SetActive(false);
        detail.Icon("img_item", "", -284, 0, 108);
        detail.Text("txt_title", "", 60, 36, 540, 31, align: Align.Left);
        detail.Text("txt_reward_info", "", 60, -20, 540, 25, Ink.Soft, Align.Left, lines: 2);
        card.Text("none", "guild_pickBuilding", 0, 0, 640, 27, Ink.Soft, lines: 2);
    }
}
