/*
 * Fills the guild screen from GuildManager, BuildManager and the reward table. Wake looks up the
 * parts and ties the buttons; OnStartGuildUI then draws everything anew whenever the screen is to
 * be shown afresh. curLevel is the shared state: ShowGuildStat sets it to the player's level, the
 * arrows move it through TurnTo, and RefreshLevelUI draws the presents for it. The buildings go
 * their own way: a click on an icon leads to Select, which marks the slot and fills the
 * description card.
 */
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>The player's level, what each level brings, and how far the town's places of work are built.</summary>
public sealed partial class UI_GuildLevelReward : Component
{
    private const int BUILDSPOT = 12;
    private const float RewardSpan = 136, StarSize = 24, UnbuiltAlpha = .4f;

    private readonly SceneObject[] skills = new SceneObject[BUILDSPOT];
    private SceneObject set_guildStat = null!, set_nextLV = null!, set_skillList = null!, set_skillInfo = null!;
    /// <summary>The page: it shows the presents of the level after this one.</summary>
    private int curLevel;

    private static GuildManager Guild => GuildManager.Instance;
    /// <summary>
    /// A page shows what the level after it brings, so the last page is one below the highest
    /// level: with 30 levels, page 29 shows the presents of level 30.
    /// </summary>
    private static int LastPage => Guild.GetMaxLevel() - 1;

    /// <summary>
    /// ShowGuildStat has to run before RefreshLevelUI, which draws the page that curLevel names.
    /// </summary>
    public void OnStartGuildUI()
    {
        ShowGuildStat();
        DrawSkillUI();
        Select(null);
        RefreshLevelUI();
    }

    protected override void Wake()
    {
        set_guildStat = Object.Part("window/bg_guild_info");
        set_nextLV = set_guildStat.Part("set_nextLV");
        set_skillList = Object.Part("window/set_skill/skillList");
        set_skillInfo = Object.Part("window/set_skill/skillInfo");
        for (int i = 0; i < BUILDSPOT; i++) skills[i] = set_skillList.Part<Button>($"{i}/bt_skill").OnClick(OnClick_SkillIcon).Object;
        set_nextLV.Part<Button>("bt_prev").OnClick(Level_Prev);
        set_nextLV.Part<Button>("bt_next").OnClick(Level_Next);
        set_guildStat.Part<Button>("bt_flag").OnClick(() => World.FindTag<StripHub>("ui")?.UIOn_Flag());
    }

    private void Level_Next() => TurnTo(curLevel + 1);
    private void Level_Prev() => TurnTo(curLevel - 1);

    private void TurnTo(int page)
    {
        // Math.Clamp throws when its upper bound is below its lower one, so the highest level must
        // be at least 2.
        curLevel = Math.Clamp(page, 1, LastPage);
        RefreshLevelUI();
    }

    private void ShowGuildStat()
    {
        // Left unclamped on purpose of the title: at the highest level this lies beyond LastPage,
        // and RefreshLevelUI tells "Max" by that.
        curLevel = Guild.GetLevel();
        set_guildStat.Part<Label>("set_guildLV/num_LV").Text = $"{curLevel}";
        set_guildStat.Part<ProgressBar>("exp_gauge").Value = Guild.GetExpGaugeValue();
        set_guildStat.Part<Label>("exp_gauge/txt_count").Text = Guild.GetExpGaugeString();
        // A negative index falls back to flag 0.
        set_guildStat.Part<Sprite>("bt_flag/icon").Name = $"guild_flag{Math.Max(0, Guild.GetIconIndex())}";
    }

    private void DrawSkillUI()
    {
        for (int i = 0; i < BUILDSPOT; i++)
        {
            set_skillList.Part<TweenPosition>($"{i}").Restart();
            int level = BuildManager.Instance.GetBuildLevel(i);
            skills[i].Part<Sprite>("img_item").Alpha = level > 0 ? 1 : UnbuiltAlpha;
            // The strip of stars grows with the level: level 3 shows "star_line_3" at 3 * 24 = 72
            // wide, level 0 no picture and no width.
            var stars = skills[i].Part<Sprite>("stars");
            (stars.Name, stars.Width) = (level > 0 ? $"star_line_{level}" : "", level * StarSize);
        }
    }

    private void RefreshLevelUI()
    {
        // The title must be chosen before the next line pulls the page back. With 30 levels, a
        // player at 30 gets "Max" and then sees page 29; a player at 12 stays on page 12 and reads
        // of level 13.
        string title = curLevel > LastPage ? Localization.Get("Max") : Localization.Get("Next Level Reward", curLevel + 1);
        curLevel = Math.Min(curLevel, LastPage);
        set_nextLV.Part<Label>("txt_title").Text = title;
        set_nextLV.Part("bt_prev").SetActive(curLevel > 1);
        set_nextLV.Part("bt_next").SetActive(curLevel < LastPage);

        var row = AssetManager.Instance.GuildReward[curLevel]!;
        var slots = set_nextLV.Part("slots");
        // No building is looked up for a row without a build level, and a code that finds none
        // hides the tile as well.
        var building = row._buildLevel > 0 ? BuildManager.Instance.FindCode(row._buildCode) : null;
        slots.Part("building").SetActive(building is not null);
        if (building is not null)
        {
            slots.Part<Sprite>("building/img_item").Name = $"build{building.m_Assset.ID}";
            slots.Part<Sprite>("building/icon_grade").Name = $"star_circle_{row._buildLevel}";
        }
        Present("gold", defRewardType.Gold, 0, row._rewardGold);
        Present("gems", defRewardType.Cash, 0, row._rewardCash);
        // Reward type 0 means no item here, so its count is forced to 0 and Present hides the tile
        // whatever the row says.
        Present("item", row._rewardItemType, row._rewardCode, row._rewardItemType == 0 ? 0 : row._rewardCount);

        // Only visible tiles take part in the row, so a missing present leaves no gap. This has to
        // come after all calls that switch tiles on or off.
        var shown = slots.Children.Where(slot => slot.ActiveSelf).ToList();
        for (int k = 0; k < shown.Count; k++) shown[k].LocalPosition = Layout.Row(shown.Count, k, RewardSpan);

        void Present(string slot, int type, int code, int amount)
        {
            slots.Part(slot).SetActive(amount > 0);
            if (amount > 0) slots.Part<RewardTile>(slot).Show(type, code, amount);
        }
    }

    private void OnClick_SkillIcon(Button icon)
    {
        // When no building belongs to the index, the earlier selection stays.
        if (BuildManager.Instance.FindIndex((int)icon.Index) is { } building) Select(building.m_Assset);
    }

    private void Select(AssetBuildData? building)
    {
        // With no building the comparison is against null and false for each slot, so all marks go
        // off.
        for (int i = 0; i < BUILDSPOT; i++) skills[i].Part("select").SetActive(i == building?._index);
        set_skillInfo.Part("none").SetActive(building is null);
        var detail = set_skillInfo.Part("detail").SetActive(building is not null);
        if (building is null) return;
        detail.Part<Sprite>("img_item").Name = $"build{building.ID}";
        detail.Part<Label>("txt_title").Text = Localization.Get($"build_name{building.ID}");
        detail.Part<Label>("txt_reward_info").Text = Localization.Get($"build_info{building.ID}");
    }
}
