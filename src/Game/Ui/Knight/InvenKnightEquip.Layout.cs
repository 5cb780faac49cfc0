using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

// The figure stands in the middle, behind the widgets; nothing lies there.
public sealed partial class InvenKnightEquip
{
    private const float AbilityWidth = 352, AbilityGap = 30, ChangeWidth = 62, AbilityHeight = 27, AbilityTop = 350, AbilityMargin = 9;
    private const int MostAbilityRows = 5, AbilityRowsOverPopup = 4;

    [Template("UI/set_character_info")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_character_info");
        Status(screen.Node("pop_char_status"));
        LookSlots(screen.Node("set_lookCostume", 350, 12));
        Costume(screen.Node("costume").Pin(0, -1));
        Growth(screen.Node("subMenu"));

        var speech = screen.Node("speech");
        speech.Add<Panel>();
        speech.Image("bg", "card", 0, 0, 290, 100);
        speech.Image("tail", "tail", 0, 0, 40, 32);
        speech.Text("text", "", 0, 0, 258, 24, lines: 3);
        speech.Add(new TweenScale { From = new(.4f), Duration = .25f, Ease = Ease.OutBack, PlaysOnShow = true });
        speech.SetActive(false);
        var top = screen.Node("top").Pin(0, 1);
        top.Add<Panel>();
        GrowthPopups.Hud(top, 284, 2);
        screen.Add<InvenKnightEquip>();
        return screen;
    }

    private static void Status(SceneObject status)
    {
        var name = status.Image("bg_name", "card_dark", -54, 458, 670, 84).Pin(0, 1).Block().Object;
        name.Icon("icon_job", "", -290, 0, 58);
        name.Text("txt_title", "", -50, 23, 400, 21, Ink.Gold, Align.Left);
        name.Text("txt_name", "", -50, -11, 400, 32, Ink.Plain, Align.Left);

        status.RoundButton("bt_close", "close", 350, 462, Tone.Red).Pin(0, 1);

        var stats = status.Node("set_stat", 0, 384).Pin(0, 1);
        Stat(stats, "stat_maxhp", "txt_maxhp", "heart", "knight_hp", -256);
        Stat(stats, "stat_attack", "txt_atk", "sword", "knight_attack", 0);
        Stat(stats, "stat_defence", "txt_def", "shield", "knight_defence", 256);

        var abilities = status.Image("abilities", "card_dark", 0, AbilityTop, 772, 0).Pin(0, 1).Block();
        abilities.Pivot = new(.5f, 1);
        abilities.Object.Image("divider", "round", 0, -AbilityMargin, 3, 0).Tint(Colour.White.Fade(.3f)).Pivot = new(.5f, 1);
        abilities.Object.Scroll("list", 0, 0, 752, 0);
        var more = abilities.Object.Image("more", "chip", 0, 0, 64, 34).Object;
        more.Node("way").Icon("arrow", "arrow_down", 0, 0, 28).Tint(Palette.Gold).Object
            .Add(new TweenPosition { From = new(0, 3, 0), To = new(0, -1, 0), Duration = .5f, Repeat = Repeat.PingPong, PlaysOnShow = true });

        var arrows = status.Node("arrows");
        arrows.RoundButton("bt_arrow_l", "arrow_right", -350, -196, Tone.Violet, 80).Object.Part("icon").LocalScale = new(-1, 1, 1);
        arrows.RoundButton("bt_arrow_r", "arrow_right", 350, -196, Tone.Violet, 80);
    }

    private static void Stat(SceneObject stats, string name, string text, string icon, string title, float x)
    {
        var stat = stats.Card(name, x, 0, 248, 56);
        stat.Icon("icon", icon, -94, 0, 42);
        stat.Text("title", title, -20, 0, 90, 21, Ink.Soft, Align.Left);
        stat.Text(text, "", 66, 0, 88, 28, Ink.Dark, Align.Right);
    }

    private static SceneObject MakeAbilityRow(SceneObject list, int index)
    {
        var row = list.Node($"row{index}", Layout.Row(2, index % 2, AbilityWidth + AbilityGap).X, -AbilityHeight * (index / 2 + .5f));
        row.Text("text", "", 0, 0, AbilityWidth, 19.5f, Ink.Plain, Align.Left);
        row.Text("change", "", (AbilityWidth - ChangeWidth) / 2, 0, ChangeWidth, 20, Ink.Plain, Align.Right).Object
            .Add(new TweenScale { From = new(.9f), To = new(1.1f), Duration = .4f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true });
        row.SetLayer(list.Layer);
        return row;
    }

    /// <summary>The text takes the room that no change needs.</summary>
    private static void FillAbilityRow(SceneObject row, AbilityLine line)
    {
        var (text, change) = (row.Part<Label>("text"), row.Part<Label>("change"));
        (text.Text, change.Text) = (line.Text, line.Change);
        text.Width = line.Change == "" ? AbilityWidth : AbilityWidth - ChangeWidth - 6;
        text.Object.LocalPosition = new((text.Width - AbilityWidth) / 2, 0, 0);
    }

    private static void LookSlots(SceneObject looks)
    {
        looks.Image("bg", "card_dark", 0, 10, 84, 326).Block();
        looks.Text("title", "knight_looks", 0, 151, 78, 21, Ink.Gold);
        for (int i = 0; i < LookCount; i++)
        {
            var look = looks.Image("look" + i, "frame_empty", 0, 100 - i * 70, 66, 66).Object;
            look.Icon("icon", "", 0, 0, 52);
            look.Add(new Button { Index = i });
        }
    }

    /// <summary>What is worn, along the upper edge of the lower part.</summary>
    private static void Costume(SceneObject costume)
    {
        costume.Image("bg", "panel", 0, -466, 816, 400).Block().Grow(1, 0);
        var slots = costume.Node("set_costume", 0, -324);
        for (int i = 0; i < Slots; i++)
        {
            float x = Layout.Row(Slots, i, 116).X;
            slots.Slot("slot" + i, x, 0, 108).GetComponent<Button>()!.Index = i;
        }
        slots.Icon("icon_setEquip", "star", -174, 46, 46).Object.SetActive(false);
        costume.WordButton("bt_auto", "icon_chest", "knight_best", -346, -324, Tone.Green);
        costume.WordButton("bt_unequip", "minus", "knight_bare", 346, -324, Tone.Grey);
    }

    private static void Growth(SceneObject menu)
    {
        var info = menu.Image("info_level", "chip", 164, 470, 196, 48).Pin(0, 1).Object;
        info.Text("txt", "hub_level", -68, 0, 40, 21, Ink.Gold);
        info.Text("num_level", "", -18, 1, 60, 32, Ink.Plain, Align.Right);
        info.Text("num_maxLevel", "", 48, 0, 66, 21, new(Palette.Gold), Align.Left);
        info.Gauge("gauge", 0, -34, 176, 16, Palette.Good);
        info.Mark("txt_max", 84, 20, "star", 34);

        var level = Card(menu, "bt_level", "knight_level", Tone.Green, -256);
        level.Icon("icon", "bt_levelup", 0, 14, 92);
        level.Text("num_level", "", 58, 46, 110, 22, Ink.White);
        Cost(level, "icon_coin");
        var grade = Card(menu, "bt_levelGrade", "knight_rank", Tone.Violet, 0);
        grade.Icon("icon", "", 0, 14, 92);
        Cost(grade, "");
        var weapon = Card(menu, "bt_craft", "knight_weapon", Tone.Orange, 256);
        weapon.Icon("img_item", "", 0, 14, 96);
        weapon.Icon("spr_star", "", -64, 40, 36);
        weapon.Text("num_upgrade", "", 64, 40, 64, 26, Ink.White);
        Cost(weapon, "");
    }

    private static SceneObject Card(SceneObject menu, string name, string title, Tone tone, float x)
    {
        var card = menu.Image(name, Looks.Button(tone), x, -506, 246, 222).Pin(0, -1).Object;
        card.Text("title", title, 0, 84, 210, 27, Ink.On(tone));
        card.Node("bg_title").Mark("icon_alarm", 106, 92, size: 40);
        card.Add(new Button());
        return card;
    }

    private static void Cost(SceneObject card, string currency)
    {
        var cost = card.Image("cost", "chip", 0, -66, 206, 50).Object;
        if (currency != "") cost.Icon("icon", currency, -80, 0, 44);
        cost.Text("num_cost", "", currency == "" ? 0 : 16, 0, currency == "" ? 182 : 142, 26, Ink.Plain);
        card.Text("txt_max", "Max", 0, -66, 190, 30, Ink.Gold);
    }
}
