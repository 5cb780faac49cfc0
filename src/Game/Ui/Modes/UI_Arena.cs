/*
 * Draws a ladder of rival teams and sends the player against the one at the current step. Wake
 * finds the parts that Build laid out and hands DrawStep to the list. Each opening then runs
 * DrawUI, which fills the rows, the buffs of the day and the foot of the window. The arena index
 * in the guild data decides which steps count as won, current or still ahead. Wake has to run
 * before OnStartUI, because DrawUI uses the fields it sets.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

/// <summary>Another ladder of ten opponents a day. Each weekday favours some ways to fight.</summary>
public sealed class UI_Arena : Component
{
    private const int Steps = BALANCE.ARENA_ENEMY_COUNT, Stage = 110040102, Attributes = 4;
    private const float RowWidth = 690, RowHeight = 150;
    private static readonly Colour now = Colour.Rgb(0xffe78a), won = Colour.Rgb(0xdccfb8);

    private RowList list = null!;
    private SceneObject bt_stageStart = null!;

    /// <summary>The step to win next; one above the last when all are won.</summary>
    private static int MyArenaIndex => GuildManager.Instance.GetData().arenaIndex;

    public void OnStartUI()
    {
        // The blur lies on the world, not on this screen, so OnCloseUI has to take it back.
        WorldBlur.Set(true);
        DrawUI();
    }

    public void OnCloseUI() => WorldBlur.Set(false);

    protected override void Wake()
    {
        list = Object.Part<RowList>("window/set_stage/view/content");
        list.Fill = DrawStep;
        bt_stageStart = Object.Part<Button>("window/set_stageStart").OnClick(StageStart).Object;
        Object.Part<Button>("window/bt_guide").OnClick(() => UI_Control.Instance.StartUI(eGUISetID.Popup_Guide_Arena));
    }

    private static void StageStart()
    {
        // The index passes Steps once the ladder is won, and CanSetOut is then not asked at all.
        // DrawUI hides the button by the same test.
        if (MyArenaIndex <= Steps && KnightManager.Instance.CanSetOut())
            StageManager.Instance.SetStageMode(GAMEMODE.PVPCONTROL, AssetManager.Instance.StageList.FindCode(Stage));
    }

    private void DrawUI()
    {
        // Row 0 holds the top step, so the current step sits at row Steps - MyArenaIndex, and the
        // row named here is the one above it. With ten steps and index 4 that is row 5, which
        // shows step 5. Index 10 would give -1, hence the floor at 0.
        list.Show(Steps, Math.Max(0, Steps - MyArenaIndex - 1));
        bt_stageStart.SetActive(MyArenaIndex <= Steps);
        Object.Part("window/txt_over").SetActive(MyArenaIndex > Steps);
        // _day is matched with DayOfWeek, where Sunday is 0, and the day is taken from server
        // time.
        var today = AssetManager.Instance.ArenaBuff.FindAll(row => row._day == (int)UserManager.GetServerTime().DayOfWeek);
        for (int i = 0; i < Attributes; i++)
        {
            // The place of a row among today's rows picks its attribute, so their order matters.
            // If fewer rows are found than there are attributes, the rest show 0 in brown.
            int buff = today.ElementAtOrDefault(i)?._buff ?? 0;
            var label = Object.Part<Label>($"window/buffs/{i}");
            label.Text = (buff > 0 ? "+" : "") + buff.Percent();
            label.Colour = buff > 0 ? Palette.Good : buff < 0 ? Palette.Bad : Palette.Brown;
        }
    }

    private static void DrawStep(SceneObject row, int entry)
    {
        // Turns the list upside down: entry 0 is the highest step and the last entry is step 1.
        int step = Steps - entry;
        bool isWon = step < MyArenaIndex;
        row.Part<Label>("num_stage").Text = $"{step}";
        row.Part<Sprite>("bg").Colour = isWon ? won : step == MyArenaIndex ? now : Colour.White;
        row.Part("set_complete").SetActive(isWon);
        var active = row.Part("set_active").SetActive(!isWon);
        // Without a rival only the number, colour and stamp are brought up to date; the labels
        // below stay as they were.
        if (ArenaManager.Instance.GetArenaPlayer(step) is not { } rival) return;
        row.Part<Label>("txt_name").Text = rival.nickName;
        row.Part<Label>("num_rank").Text = Localization.Get("arena_place", rival.pvpRank);
        active.Part<Label>("num_count").Text = $"+{BALANCE.RewardArenaCount(step)}";
        int power = 0;
        for (int i = 0; i < KnightManager.TeamSize; i++)
        {
            var knight = rival.GetPvpPlayer(i);
            // An empty place gets empty texts, so nothing of an earlier filling stays, and it adds
            // nothing to the power.
            active.Part<Sprite>($"portrait{i}").Name = knight is null ? "" : $"cha_thumbnail{knight.GetJobIndex()}";
            active.Part<Label>($"portrait{i}/num_level").Text = knight is null ? "" : Localization.Get("level_short", knight.level);
            if (knight is not null) power += KnightManager.AttackPointUI(knight);
        }
        row.Part<Label>("num_AP").Text = power.Grouped();
    }

    [Template("UI/set_arena")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_arena");
        var window = screen.Window("window", "arena_title", 770, 1076, 0, -92);
        window.RoundButton("bt_guide", "info", -345, 516, Tone.Blue);
        var buffs = window.Card("buffs", 0, 428, 726, 84);
        for (int i = 0; i < Attributes; i++)
        {
            float x = Layout.Row(Attributes, i, 176).X;
            // Icons and names count the attributes from 1, while the value label is named from 0,
            // as DrawUI looks it up.
            buffs.Icon($"icon{i}", $"attribute{i + 1}", x - 44, 0, 60);
            buffs.Text($"name{i}", $"attribute{i + 1}", x + 38, 17, 96, 19, Ink.Soft, Align.Left);
            buffs.Text($"{i}", "", x + 38, -10, 96, 27, align: Align.Left);
        }
        window.Well("set_stage", 0, -10, 726, 768).List("view", 0, 0, 712, 750, RowHeight, MakeStep);
        // Stands on the same spot as txt_over; DrawUI shows one of the two.
        window.Button("set_stageStart", "pvp_go", 0, -462, 420, 116).Object.Add(Liveliness.Pulsing(.98f, 1.03f, .5f));
        window.Text("txt_over", "pvp_over", 0, -462, 640, 29, lines: 2);
        screen.Add<UI_Arena>();
        return screen;
    }

    private static SceneObject MakeStep()
    {
        var row = new SceneObject("row");
        row.Image("bg", "card", 0, 0, RowWidth, RowHeight - 8);
        row.Image("disc", "knob", -290, 0, 84, 84);
        row.Text("num_stage", "", -290, 4, 64, 38);
        row.Text("txt_name", "", -128, 36, 220, 27, align: Align.Left);
        row.Text("num_rank", "", -128, 2, 220, 22, Ink.Soft, Align.Left);
        row.Icon("icon_power", "sword", -220, -36, 38);
        row.Text("num_AP", "", -106, -36, 170, 25, align: Align.Left);
        row.Icon("set_complete", "icon_checkstamp", 258, 0, 108);
        // Portraits and reward hang on one node, so that DrawStep can hide them together once the
        // step is won.
        var active = row.Node("set_active");
        for (int i = 0; i < KnightManager.TeamSize; i++)
        {
            var portrait = active.Icon($"portrait{i}", "", 32 + i * 88, 6, 84).Object;
            portrait.Text("num_level", "", 0, -44, 84, 19, Ink.White);
        }
        active.Icon("icon_reward", "icon_medal", 300, 20, 56);
        active.Text("num_count", "", 300, -30, 74, 25, Ink.White);
        return row;
    }
}
