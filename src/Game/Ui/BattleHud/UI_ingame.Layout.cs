/*
 * Builds the whole battle display in code and fills the fields that the rest of UI_ingame works
 * with. Build calls the Lay methods in turn and adds the component to the screen at the end. The
 * order counts: what is laid first lies beneath, and LayBoss needs the set_top that LayTop makes.
 * Other methods find many widgets by name, child index or parent, so these are as binding as the
 * fields. Most groups start hidden and are switched on when the battle needs them.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>
/// Where everything stands. The sky holds what must be read, the road stays free for the fight and the finger.
/// Numbers and bubbles lie beneath the rest. A wide window changes nothing: what is clicked while steering stays near the road.
/// </summary>
public sealed partial class UI_ingame
{
    private const float Top = 588, Side = 334, PortraitSize = 1.1f, SignsY = -430;
    /// <summary>The defence's score is long, and stands below the boss's bar.</summary>
    private static readonly Vector3 scoreShift = new(-14, -84, 0);
    /// <summary>From the top to below the boss's bar.</summary>
    private const float BarsDepth = 250;

    /// <summary>
    /// These fields are declared as never null although they start out null: the Lay methods have
    /// to fill them before anything else runs.
    /// </summary>
    private FloatingText text_damage = null!;
    private SceneObject set_top = null!, portraits_ally = null!, portraits_enemy = null!, mans = null!;
    private SceneObject starGrade = null!, ef_glow = null!, txt_combo = null!, set_stones = null!, set_boostItem = null!, set_defensePoint = null!;
    private SceneObject set_speech = null!, set_gaugeEvade = null!, set_autoskill = null!, set_repeatMode = null!, set_stageClear = null!, set_warning = null!;
    private SceneObject mark_finger = null!, txt_msg = null!, set_skillName = null!;
    private Label txt_coin = null!, txt_starReason = null!, num_countDown = null!, txt_stage = null!, gauge_hp_boss_multi = null!;
    private ProgressBar gauge_time = null!, gauge_distance = null!, gauge_hp_boss = null!, gauge_repeat = null!;
    private Sprite gauge_hp_boss_inner = null!, gauge_hp_boss_ef = null!;
    private Panel screen_ef_damage = null!, screen_danger = null!;
    private Burst pt_break = null!;

    [Template("UI/set_ingame")]
    private static SceneObject Build()
    {
        // Comes before the first widget, since the Lay methods ask for pictures by name.
        HudArt.Register();
        var screen = Kit.Screen("set_ingame");
        screen.Tag = "ui";
        var display = new UI_ingame();
        display.LayWorld(screen);
        display.LayTop(screen);
        // Hangs its gauge on set_top and so has to follow LayTop.
        display.LayBoss();
        display.LaySigns(screen);
        display.LaySides(screen);
        display.LayMessages(screen);
        // Added last, so that the fields are filled by the time the component comes to life.
        screen.Add(display);
        return screen;
    }

    /// <summary>What hangs on places of the world, and what colours the whole view.</summary>
    private void LayWorld(SceneObject screen)
    {
        // Two separate glows, so that the steady warning of ShowDanger and the short flash of
        // FlashScreen do not fight over one opacity.
        screen_danger = Edges(screen, "screen_danger", Colour.Rgb(0xff2a1c), 180);
        screen_ef_damage = Edges(screen, "screen_ef_damage", Colour.Rgb(0xff4a30, 190), 200);

        set_gaugeEvade = screen.Node("set_gaugeEvade");
        // One bar for each entry of dodges, each on a Follower of its own that holds it 7 units
        // above its target.
        for (int i = 0; i < dodges.Length; i++)
        {
            var place = set_gaugeEvade.Node("gauge" + i);
            place.Add(new Follower { Shift = new(0, 7, 0) });
            place.Gauge("bar", 0, 0, 74, 16, Colour.Rgb(0x8fe4ff), 0);
            place.SetActive(false);
        }

        // Numbers pass through ShortNumber, so 12,345 flies up as 12.3 thousands. Headroom keeps
        // the space of the bars at the top.
        text_damage = screen.Node("num_damage").Add(new FloatingText
        {
            Size = 23, Outline = 4, Duration = .55f, Rise = 36, LongestPush = 60, Headroom = BarsDepth, Written = ShortNumber,
        });

        // The bubble and its text hang on a Follower, so moving that one object carries the whole
        // speech along.
        set_speech = screen.Node("set_speech").SetActive(false);
        set_speech.Add<Follower>();
        var bubble = set_speech.Image("bubble", "hud_bubble", 0, 40, 200, 70).Object;
        bubble.Image("tail", "hud_tail", 0, 0, 40, 32);
        bubble.Text("text", "", 0, 2, 280, 25, lines: 3);
    }

    private void LayTop(SceneObject screen)
    {
        set_top = screen.Node("set_top");
        txt_coin = set_top.Currency("gold", "icon_coin", "0", -276, Top, 214);
        // Pin names the side of the window that a widget keeps to: 1 is up or right, -1 is down or
        // left, as the four calls in Edges show. The parent is pinned because it holds the icon
        // together with the number.
        txt_coin.Object.Parent!.Pin(0, 1);
        set_top.RoundButton("bt_option", "pause", 348, Top).OnClick(UIOn_Option).Pin(0, 1);

        var clock = set_top.Image("clock", "panel", 0, Top - 4, 214, 92).Object.Pin(0, 1);
        // SetStageTime shows the clock as the parent of gauge_time, so the gauge has to stay a
        // direct child of it.
        clock.SetActive(false);
        // Hidden before the tween is added; the tween plays on being shown, so the pulse begins
        // when ShowTime switches the glow on.
        ef_glow = clock.Image("ef_glow", "select", 0, 2, 232, 106).Tint(Palette.Bad).Object.SetActive(false);
        ef_glow.Add(new TweenScale { From = new(.98f), To = new(1.05f), Duration = .5f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true });
        gauge_time = clock.Gauge("gauge_time", 0, -20, 170, 20, calm);
        num_countDown = clock.Text("num_countDown", "", 0, 14, 180, 44, Ink.White);
        // ShowStars and ResetStarCount go by the number of children here, so nothing but stars may
        // be added.
        starGrade = set_top.Stars("starGrade", 3, 3, 0, Top - 74, 56).Pin(0, 1).SetActive(false);
        txt_starReason = set_top.Text("txt_starReason", "", 0, Top - 112, 400, 21, Ink.White);
        txt_starReason.Object.Pin(0, 1).SetActive(false);

        // Takes the clock's place in stages that are measured by distance; SetStageTime shows one
        // or the other, or neither.
        var way = set_top.Gauge("gauge_distance", 0, Top, 330, 36, Colour.Rgb(0x7fe05c), 0);
        gauge_distance = way;
        // The bar ends at 165, half its width, so the flag stands just beyond the finish.
        way.Object.Icon("goal", "goal_flag", 186, 6, 70);
        way.Object.Pin(0, 1).SetActive(false);

        mans = set_top.Node("mans", 0, Top - 78).Pin(0, 1).SetActive(false);
        // LineUp and CountOut find both nodes by these names, and LineUp also makes the name of
        // the head's picture from them.
        mans.Node("allies");
        mans.Node("enemies");
        // Half a HeadStep down, at the middle between the two rows of heads.
        mans.Text("count", "", 0, -HeadStep / 2, 104, 34, Ink.White);

        set_stones = set_top.Node("set_stones", -Side + 12, Top).Pin(0, 1).SetActive(false);
        for (int kind = 0; kind < 5; kind++)
        {
            // The position counts from 0 and the picture from 1: kind 0 shows magicstone1_1.
            // SetAddStone picks the stone by position, so the stones must remain the first
            // children.
            var stone = set_stones.Node("stone" + kind, 136 * kind);
            stone.Image("back", "chip", 4, 0, 118, 52);
            stone.Icon("icon", $"magicstone{kind + 1}_1", -38, 2, 68);
            stone.Text("num", "0", 22, 1, 64, 32, Ink.Plain);
        }

        set_defensePoint = set_top.Node("set_defensePoint", 0, 250).SetActive(false);
        // CountUp fills these rows by index, so their order is that of the values in
        // ShowDefenseScore.
        string[] points = ["defence_base", "defence_time", "defence_hits", "defence_total"];
        for (int i = 0; i < points.Length; i++)
        {
            // Rows of 62 at steps of 68 leave 6 between them. The last row, the total, stands out
            // by a lighter panel and dark letters.
            var row = set_defensePoint.Image(points[i], i == 3 ? "panel" : "card_dark", 0, -68 * i, 420, 62).Object;
            row.Text("title", points[i], -90, 0, 200, 26, i == 3 ? Ink.Dark : Ink.Plain, Align.Left);
            row.Text("value", "", 110, 0, 160, 32, i == 3 ? Ink.Dark : Ink.Gold, Align.Right);
        }
    }

    private void LayBoss()
    {
        const float width = 400;
        // BossAppear shows and hides this node as the parent of the gauge, and everything else
        // about the gauge hangs on it.
        var boss = set_top.Node("boss", 12, Top - 146).Pin(0, 1).SetActive(false);
        gauge_hp_boss = boss.Gauge("gauge_hp_boss", 0, 0, width, 40, layerColours[1]);
        var fill = gauge_hp_boss.Foreground!;
        // The next layer lies lowest, the white flash over it, and the gauge's own fill on top.
        // The flash therefore shows in the stretch that the fill has just given up.
        gauge_hp_boss_inner = Layer("gauge_hp_boss_inner", Colour.Clear, 0);
        gauge_hp_boss_ef = Layer("gauge_hp_boss_ef", Colour.White, 1);
        gauge_hp_boss_ef.Object.SetActive(false);
        gauge_hp_boss_multi = boss.Text("gauge_hp_boss_multi", "", width / 2 - 44, -2, 90, 30, Ink.White, Align.Right);
        boss.Icon("icon", "gamemode13_boss", -width / 2 - 4, 2, 82);

        Sprite Layer(string name, Colour colour, int sibling)
        {
            // Copies the place, size and pivot of the fill, so that a changed width starts from
            // the same end and covers the same stretch.
            var layer = gauge_hp_boss.Object.Image(name, "gauge_fill", fill.Object.LocalPosition.X, 0, fill.Width, fill.Height).Tint(colour);
            layer.Pivot = fill.Pivot;
            layer.Object.SetSibling(sibling);
            return layer;
        }
    }

    /// <summary>Bands across the view, beneath the portraits.</summary>
    private void LaySigns(SceneObject screen)
    {
        // The land's name stands in the sky: the fight goes on below it.
        var sign = screen.Node("stage", 0, 375).Pin(0, 1).SetActive(false);
        sign.Image("band", "toast", 20, 0, 460, 80).Tint(Colour.White.Fade(.75f));
        txt_stage = sign.Text("txt_stage", "", 20, 2, 420, 46, Ink.Gold);

        // These two stand below the knights, clear of the portraits and of what they announce.
        set_skillName = screen.Node("set_skillName", 0, SignsY).Pin(0, -1).SetActive(false);
        var shout = set_skillName.Image("bubble", "hud_bubble", 0, 0, 560, 116).Object;
        // Turned upside down and set on the upper edge, so the tail points up to the knights.
        shout.Image("tail", "hud_tail", 0, 66, 48, 38).Object.LocalEuler = new(0, 0, 180);
        shout.Text("text", "", 0, 2, 500, 60, Ink.Gold);

        set_warning = screen.Node("set_warning", 0, SignsY).Pin(0, -1).SetActive(false);
        // NameBoss gives the band its colour, and Grow lets it widen with the window.
        set_warning.Image("band", "solid", 0, 0, 800, 120).Grow(1, 0);
        // The band reaches 60 up and down from its middle, so stripes at 66 and -66 run along its
        // edges.
        foreach (float y in (float[])[66, -66])
        {
            var stripes = set_warning.Image("stripes", "hud_band", 0, y, 2400, 24);
            stripes.IsTiled = true;
            // Slides by 80 and jumps back. The jump stays unseen as long as the pattern repeats
            // after 80 units or a whole fraction of that.
            stripes.Object.Add(new TweenPosition { From = new(-80, y, 0), To = new(0, y, 0), Duration = .6f, Repeat = Repeat.Loop, PlaysOnShow = true });
        }
        set_warning.Text("rank", "", 0, 34, 700, 28, Ink.Gold);
        var text = set_warning.Text("text", "", 0, -16, 700, 58, Ink.White).Object;
        text.Add(new TweenScale { From = new(.96f), To = new(1.06f), Duration = .22f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true });
    }

    private void LaySides(SceneObject screen)
    {
        portraits_ally = screen.Node("portraits_ally", -Side, Top + 14).Pin(0, 1);
        portraits_enemy = screen.Node("portraits_enemy", Side, Top + 14).Pin(0, 1);
        // The scale covers the spacing as well: portraits 110 apart in the column stand 121 apart
        // on the screen.
        portraits_ally.LocalScale = portraits_enemy.LocalScale = new(PortraitSize);
        // One burst serves all portraits; Dead plays it at the one that falls.
        pt_break = Burst.Create(screen, "star", 10, 30);

        txt_combo = screen.Node("txt_combo", 300, Top - 130).Pin(0, 1).SetActive(false);
        // ShowCombo finds this label by its name, and after a defence it shows the score there.
        txt_combo.Text("number", "", 0, 0, 180, 64, Ink.Gold);
        txt_combo.Text("caption", "", 0, -44, 180, 26, Ink.White);

        set_autoskill = screen.Node("set_autoskill", Side, -570).Pin(0, -1).SetActive(false);
        var auto = set_autoskill.RoundButton("bt_auto", "bolt", 0, 0, Tone.Violet, 88).OnClick(SetAutoSkill).Object;
        var arrows = auto.Icon("arrows", "retry", 0, 4, 84).Tint(Colour.White.Fade(.55f)).Object;
        arrows.Add(new TweenRotation { To = new(0, 0, -360), Duration = 4, Repeat = Repeat.Loop, PlaysOnShow = true });
        // Moved to the front of the children, so the turning arrows lie beneath the rest of the
        // button.
        arrows.SetSibling(0);
        auto.Text("text", "button_auto", 0, -40, 96, 24, Ink.White);
        // Starts hidden, apart from the button's own label.
        auto.Text("caption", "", -86, 66, 250, 24, Ink.White, Align.Right).Object.SetActive(false);

        set_repeatMode = screen.Node("set_repeatMode", -Side + 60, -574).Pin(0, -1).SetActive(false);
        gauge_repeat = set_repeatMode.Gauge("gauge_time", 40, 0, 150, 30, Colour.Rgb(0xffb23e));
        set_repeatMode.Icon("icon", "retry", 122, 2, 44);
        // The button ends the mode by the same way as CountRepeatTime does when the time is up.
        set_repeatMode.RoundButton("bt_cancel", "close", -62, 0, Tone.Red, 64).OnClick(CancelRepeatMode);

        set_boostItem = screen.Node("set_boostItem", 0, SignsY + 40).Pin(0, -1).SetActive(false);
        // The icons come first because ShowScroll uses their child index as the kind of scroll.
        // Each gets its picture when it is shown.
        for (int i = 0; i < Boosts; i++) set_boostItem.Icon("scroll" + i, "", 0, 0, 96).Object.SetActive(false);
        var highlight = set_boostItem.Icon("highlight", "rays", 0, 0, 190);
        // The glow is created last to leave the icons their indices, and the lower depth still
        // puts it behind them.
        highlight.Depth = -1;
        highlight.Object.SetActive(false);
    }

    private void LayMessages(SceneObject screen)
    {
        // The outer node carries the pin and the message lies 160 below it, at 300, so the message
        // can be switched without touching the pin.
        txt_msg = screen.Node("messages", 0, 460).Pin(0, 1).Image("txt_msg", "toast", 0, -160, 500, 74).Object.SetActive(false);
        txt_msg.Icon("icon", "", 0, 0, 46);
        txt_msg.Text("text", "", 0, 1, 620, 31, Ink.Plain).OrTwoLines();

        // Left empty and active: ResultTitle hangs its titles here, for a victory as well as for
        // time up.
        set_stageClear = screen.Node("set_stageClear", 0, 330);
        mark_finger = screen.Node("mark_finger").SetActive(false);
        var finger = mark_finger.Icon("finger", "finger", 66, -54, 120).Object;
        // The finger slides 24 right and 24 down and back again, beside the point where
        // mark_finger stands.
        finger.Add(new TweenPosition
        {
            From = new(60, -48, 0), To = new(84, -72, 0), Duration = .4f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true,
        });
    }

    /// <summary>A glow from all four edges inward.</summary>
    private static Panel Edges(SceneObject screen, string name, Colour colour, float depth)
    {
        // Laid out for the smallest view. Pin then takes each edge to the real border, and Grow
        // stretches the top and the foot to the real width.
        const float width = Canvas.LeastWidth, height = Canvas.LeastHeight;
        var edges = screen.Node(name);
        // Half of the depth inside the border, so the outer side of the picture meets the edge of
        // the view.
        Edge("top", 0, height / 2 - depth / 2, 0, width).Pin(0, 1).Grow(1, 0);
        Edge("foot", 0, -height / 2 + depth / 2, 180, width).Pin(0, -1).Grow(1, 0);
        // The sides reach half as far inward: a depth of 180 gives 90, with the middle 45 from the
        // border. The picture is made for the top edge, so it is turned by 90 degrees.
        Edge("left", -width / 2 + depth / 4, 0, 90, height, depth / 2).Pin(-1, 0);
        Edge("right", width / 2 - depth / 4, 0, -90, height, depth / 2).Pin(1, 0);
        // One panel over all four edges, so a single Alpha fades them together.
        var panel = edges.Add(new Panel { Alpha = 0 });
        edges.SetActive(false);
        return panel;

        Sprite Edge(string side, float x, float y, float turn, float length, float reach = 0)
        {
            // A reach of 0 stands for the full depth, which the top and the foot use.
            var edge = edges.Image(side, "hud_edge", x, y, length, reach > 0 ? reach : depth).Tint(colour);
            edge.Object.LocalEuler = new(0, 0, turn);
            return edge;
        }
    }
}
