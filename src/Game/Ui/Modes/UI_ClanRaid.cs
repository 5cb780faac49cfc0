/*
 * Shows the raid boss of the guild with its health and rewards, or a sleeping page with a button
 * that wakes the next one. The boss's health, read from GuildManager, decides between the two
 * pages each time ShowBossInfo runs. That happens on opening and after CreatRaid has woken a boss.
 * StageStart leads into battle while runs are left and otherwise offers a refill.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Rewards;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Modes;

/// <summary>A giant that keeps its wounds from one attempt to the next. When it lies, another one can be woken.</summary>
public sealed class UI_ClanRaid : Component
{
    /// <summary>
    /// RaidMap picks the stage whose rewards are listed, by its _mapType. MostRewards is the number
    /// of tiles Build makes and ShowRewards fills, so both must use it.
    /// </summary>
    private const int RaidMap = 7, MostRewards = 4;

    private SceneObject set_active = null!, set_creat = null!;

    private static GuildManager Guild => GuildManager.Instance;

    public void OnStartUI() => ShowBossInfo();

    protected override void Wake()
    {
        set_active = Object.Part("window/set_stage/set_active");
        set_creat = Object.Part("window/set_stage/set_creat");
        set_active.Part<Button>("bt_stageStart").OnClick(StageStart);
        set_creat.Part<Button>("bt_creat").OnClick(CreatRaid);
        Open("bt_team", eGUISetID.TeamSet);
        Open("bt_treasure", eGUISetID.ClanTreasure);
        Object.Part<Button>("window/bt_shop").OnClick(UIOn_UIOn_ShopMaterial);
        Open("bt_guide", eGUISetID.Popup_Guide_ClanWar);

        // Wires a button directly under the window to the screen it opens. The shop is wired apart
        // because it also has to choose a tab.
        void Open(string button, eGUISetID id) => Object.Part<Button>("window/" + button).OnClick(() => UI_Control.Instance.StartUI(id));
    }

    private static void UIOn_UIOn_ShopMaterial() =>
        UI_Control.Instance.StartUI<UI_Shop_Material>(eGUISetID.ShopMaterial)?.SetTab(UI_Shop_Material.CubeTab);

    private void StageStart()
    {
        // The refill only gets RefreshRefillCount to redraw the number; it does not start the
        // battle, so the player presses the button again.
        if (DailyRuns.Raid.Left < 1) RunRefill.Offer(DailyRuns.Raid, "confirm_buy_RaidTicket", RefreshRefillCount);
        else StageManager.Instance.SetStageModeRaid();
    }

    private void CreatRaid()
    {
        if (!Guild.WakeRaidBoss()) return;
        // The way to battle, for a ticket, comes where the alarm was.
        Dialogs.SkipSecondClick();
        // Draws first, so that the page is visible and has the new boss's picture before the
        // picture grows from a fifth of its size. OutBack swings a little past full size before it
        // settles.
        ShowBossInfo();
        var boss = set_active.Part("img");
        boss.LocalScale = new(.2f);
        boss.ScaleTo(Vector3.One, .5f, Ease.OutBack);
    }

    private void ShowBossInfo()
    {
        // Health of 0 or less means there is no boss to fight, so exactly one of the two pages is
        // active.
        int hp = Guild.GetRaidBossHP();
        set_creat.SetActive(hp <= 0);
        set_active.SetActive(hp > 0);
        RefreshRefillCount();
        ShowRewards();
        // Count and rewards are drawn above this line because they don't depend on the boss being
        // found. Without one, picture, name, level and gauge keep their last content.
        if (AssetManager.Instance.MonList.FindIndex(Guild.GetRaidBossID()) is not { } boss) return;
        set_active.Part<Sprite>("img").Name = $"enemy{boss._index}";
        set_active.Part<Label>("txt_bossName/text").Text = Localization.Get(boss._resName);
        set_active.Part<Label>("txt_bossLv").Text = Localization.Get("level_short", Guild.GetRaidBossLV());
        // The cast keeps the division from being done in whole numbers: 250 of 1000 gives 0.25
        // instead of 0.
        set_active.Part<ProgressBar>("gauge_hp").Value = (float)hp / Guild.GetRaidBossMaxHP();
        set_active.Part<Label>("gauge_hp/text").Text = hp.Grouped();
    }

    private void ShowRewards()
    {
        var stage = AssetManager.Instance.StageList.Find(row => row._mapType == RaidMap);
        // If no stage has the raid's map type, the reward list is asked for code 0.
        var rows = AssetManager.Instance.GameReward.FindRewardList(stage?._rewardCode ?? 0);
        for (int i = 0; i < MostRewards; i++)
        {
            // Tiles beyond the last reward are hidden: with two rows, tiles 2 and 3 go. Rewards
            // after the fourth are not shown.
            var tile = Object.Part($"window/set_stage/set_reward/{i}").SetActive(i < rows.Count);
            if (i < rows.Count) tile.GetComponent<RewardTile>()!.Show(rows[i]._rewardType, rows[i]._codes.FirstOrDefault(), rows[i]._rewardValue);
        }
    }

    private void RefreshRefillCount() => set_active.Part<Label>("bt_stageStart/num_amount").Text = $"{DailyRuns.Raid.Left} / {DailyRuns.Raid.Limit}";

    [Template("UI/set_clanRaid")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_clanRaid");
        var window = screen.Window("window", "mode_raid", 770, 1076, 0, -92);
        var set = window.Node("set_stage");
        set.Image("lair", "card_dark", 0, 210, 720, 520);

        var active = set.Node("set_active");
        active.Icon("rays", "rays", 0, 226, 500).Tint(Colour.White.Fade(.5f)).Object.Add(Liveliness.Turning(24));
        active.Icon("img", "", 0, 232, 380);
        active.Plate("txt_bossName", "", 0, 428, 420, 58);
        active.Text("txt_bossLv", "", -290, 428, 120, 36, Ink.Gold);
        active.Gauge("gauge_hp", 0, -8, 640, 52, Colour.Rgb(0xff6a5a));
        var go = active.Button("bt_stageStart", "raid_go", 150, -446, 400, 122).Object;
        // The caption moves up to make room for the count of runs, which RefreshRefillCount writes
        // below it.
        go.Part("text").LocalPosition = new(0, 22, 0);
        go.Text("num_amount", "", 0, -24, 200, 26, Ink.White);

        var sleeping = set.Node("set_creat");
        sleeping.Icon("icon", "icon_night2", 0, 270, 220);
        sleeping.Text("text", "raid_asleep", 0, 66, 600, 32, Ink.Plain, lines: 3);
        // Same place and size as bt_stageStart on the other page, which is why CreatRaid has to
        // swallow a second click.
        sleeping.Button("bt_creat", "raid_wake", 150, -446, 400, 122, icon: "icon_alarm");

        set.Well("reward_well", 0, -152, 720, 178);
        set.Text("txt_reward", "raid_reward", 0, -88, 600, 22, Ink.Dark);
        // Well and tiles hang on set_stage and not on either page, so the rewards stay in view
        // while the boss sleeps.
        var reward = set.Node("set_reward", 0, -168);
        for (int i = 0; i < MostRewards; i++) RewardTile.Build(reward, $"{i}", Layout.Row(MostRewards, i, 150).X, 0, 118);

        window.MenuButton("bt_treasure", "clanbox3", "raid_treasure", -236, -306, 92);
        window.MenuButton("bt_shop", "shop", "raid_shop", 0, -306, 92);
        window.MenuButton("bt_guide", "trophy", "raid_ranks", 236, -306, 92);
        window.WordButton("bt_team", "knights", "button_team", -226, -446, Tone.Violet, 116);
        screen.Add<UI_ClanRaid>();
        return screen;
    }
}
