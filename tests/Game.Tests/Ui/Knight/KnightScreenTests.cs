/*
 * Plays the knight screens in the town with pointer clicks: levels, ranks, forging, costumes,
 * hiring and the line-up of a team. Open enters the town, raises the guild to level 10 and shows
 * the details of the first knight with the Knight job; from there Press and PressTwice reach
 * buttons by screen and path. Results are read from the managers, which are shared by all screens,
 * so the tests set gold and items to exact amounts before they press.
 */
using System.Text.RegularExpressions;
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Tests.House;
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Knight;

namespace Drumroad.Game.Tests.Ui.Knight;

public sealed class KnightScreenTests : TownFixture
{
    private const int Potion = 10004201, SmallPotion = 10004101;

    /// <summary>
    /// Follows the selection, so after an arrow this is another knight.
    /// </summary>
    private static KnightPlayer Knight => KnightManager.Instance.selectPlayer!;
    private static SceneObject Screen(eGUISetID id) => UI_Control.Instance.GetUIObj(id)!;

    [Fact]
    public void A_level_costs_its_price_once_and_ends_at_the_rank()
    {
        Open();
        // Just enough for one level: the second of the two presses must neither raise the knight
        // again nor push the gold below 0.
        SetGold(BALANCE.CostLevelUp(1));
        PressTwice(eGUISetID.KnightInfo, "subMenu/bt_level");
        Assert.Equal((2, 0), (Knight.level, GuildManager.Instance.GetGold()));

        // At level 10 the rank ends the climb, and a press must leave the million untouched.
        Knight.SetLevel(10, maxCheck: true);
        SetGold(1_000_000);
        Pointer.Back();
        Press(eGUISetID.KnightInfo, "subMenu/bt_level");
        Assert.Equal((10, 1_000_000), (Knight.level, GuildManager.Instance.GetGold()));
    }

    [Fact]
    public void A_missing_potion_is_combined_on_the_way_and_drunk()
    {
        Open();
        // The purse covers one combination and the bag holds six small potions. Five become one
        // strong potion, which leaves one small and no gold.
        SetGold(BALANCE.CostCombine(1));
        GuildItemManager.Instance.NewItem(SmallPotion, 6);
        Press(eGUISetID.KnightInfo, "subMenu/bt_levelGrade");
        // With no strong potion in the bag this press must change nothing; the way to one leads
        // through the item button.
        Press(eGUISetID.LevelGradeUp, "window/bt_confirm");
        Assert.Equal(1, Knight.levelGrade);

        Press(eGUISetID.LevelGradeUp, "window/set_cost/bt_item");
        Press(eGUISetID.Popup_Combine, "window/bt_combine");
        Assert.Equal((1, 1, 0), (Count(Potion), Count(SmallPotion), GuildManager.Instance.GetGold()));
        UI_Control.Instance.CloseUI(eGUISetID.Popup_Combine);
        PressTwice(eGUISetID.LevelGradeUp, "window/bt_confirm");
        Assert.Equal((2, 0), (Knight.levelGrade, Count(Potion)));
        Run(2);
        // Two seconds on, the rank has been shown and the input must be free again.
        Assert.False(InputLock.IsOn);
    }

    /// <summary>Potions may have been sold, and gold spent, before the lesson began that shuts all other doors.</summary>
    [Theory]
    [InlineData(0, 0, 20_000, true)]
    [InlineData(5, 0, 1_999, true)]
    [InlineData(5, 0, 2_000, false)]
    [InlineData(0, 1, 0, false)]
    public void The_lesson_on_ranks_ends_by_itself_for_who_cannot_do_it(int small, int strong, int gold, bool isOver)
    {
        Open();
        BeginLesson(TutorialStep.RaiseRank);
        // A negative amount takes away, so this empties the bag of small potions before the row's
        // own number goes in.
        GuildItemManager.Instance.DelItemCode(SmallPotion, -Count(SmallPotion));
        GuildItemManager.Instance.NewItem(SmallPotion, small);
        GuildItemManager.Instance.NewItem(Potion, strong);
        SetGold(gold);
        // Turns to another knight first: opening the ranks there must not end the lesson, even
        // when potions and gold are short.
        Press(eGUISetID.KnightInfo, "pop_char_status/arrows/bt_arrow_r");
        Press(eGUISetID.KnightInfo, "subMenu/bt_levelGrade");
        Press(eGUISetID.LevelGradeUp, "window/bt_close");
        Assert.False(Tutorial.Instance.IsFinished(TutorialStep.RaiseRank));

        Press(eGUISetID.KnightInfo, "pop_char_status/arrows/bt_arrow_l");
        Press(eGUISetID.KnightInfo, "subMenu/bt_levelGrade");
        // Five small potions and 2,000 gold are enough to combine, 1,999 are not; a strong potion
        // in the bag needs no gold. Who has neither way is let go.
        Assert.Equal(isOver, Tutorial.Instance.IsFinished(TutorialStep.RaiseRank));
    }

    [Fact]
    public void The_weapons_popup_comes_back_after_combining()
    {
        Open();
        Press(eGUISetID.KnightInfo, "subMenu/bt_craft");
        Press(eGUISetID.UpgradeWeapon, "window/set_upgrade/set_materials/material0");
        Press(eGUISetID.Popup_Material, "window/grid/item1");
        // Closes from the top down. Each press finds the popup below standing again, and the last
        // one must close the weapons for good.
        foreach (var popup in (eGUISetID[])[eGUISetID.Popup_Combine, eGUISetID.Popup_Material, eGUISetID.UpgradeWeapon]) Press(popup, "window/bt_close");
        Assert.False(UI_Control.Instance.IsOpenUI(eGUISetID.UpgradeWeapon));
    }

    [Fact]
    public void Forging_takes_all_four_materials_or_none()
    {
        Open();
        // Kinds 1 to 3 give the codes 10001101 to 10001103; the fourth is held back, so the first
        // try must leave the others in the bag.
        for (int kind = 1; kind <= 3; kind++) GuildItemManager.Instance.NewItem(10001100 + kind, 1);
        Press(eGUISetID.KnightInfo, "subMenu/bt_craft");
        Press(eGUISetID.UpgradeWeapon, "window/set_upgrade/bt_upgrade");
        Assert.Equal((0, 1), (Knight.GetWeaponLevel(), Count(10001101)));

        GuildItemManager.Instance.NewItem(10001104, 1);
        Press(eGUISetID.UpgradeWeapon, "window/set_upgrade/bt_upgrade");
        Assert.Equal((1, 0), (Knight.GetWeaponLevel(), Count(10001101)));

        // Closed by the game while the material still flies, it frees the town and puts the weapon back.
        UI_Control.Instance.CloseAllUI();
        Run(0.2f);
        Assert.False(InputLock.IsOn);
        Assert.Equal(Knight.body, Knight.weapon_R!.Root);
    }

    [Fact]
    public void The_arrows_pass_over_who_is_away()
    {
        var screen = Open();
        var roster = Knights.ToArray();
        KnightManager.Instance.selectPlayer = roster[0];
        // The selection was changed behind the screen's back, so the screen has to start again to
        // take it up.
        screen.OnStartUI();
        roster[1].body!.Destroy();
        // Lets the destroyed body go before the arrows look for it.
        Run(0.1f);
        screen.NextCha();
        Assert.Equal(roster[2], Knight);
        // Past the last knight the arrow wraps to the first, and going back from the first wraps
        // to the last; roster[1] is skipped both ways.
        screen.NextCha();
        Assert.Equal(roster[0], Knight);
        screen.PrevCha();
        Assert.Equal(roster[2], Knight);
    }

    [Fact]
    public void The_arrows_are_back_after_a_screen_that_closed_over_a_piece()
    {
        Open();
        var hat = Own(AssetManager.Instance.EquipList.FindEquip(defEquipSlotType.Costume1, defKnightJob.Knight, 1)!);
        InvenManager.Instance.SetKnightEquip(Knight.code, defEquipSlotType.Costume1, hat.GetID());
        Press(eGUISetID.KnightInfo, "costume/set_costume/slot0");
        Assert.True(UI_Control.Instance.IsOpenUI(eGUISetID.Popup_Detail));
        // The detail popup is still open when the screen beneath it closes, and that must not
        // leave the arrows hidden at the next opening.
        Press(eGUISetID.KnightInfo, "pop_char_status/bt_close");
        Open();
        Press(eGUISetID.KnightInfo, "pop_char_status/arrows/bt_arrow_r");
        Assert.NotEqual(defKnightJob.Knight, Knight.GetJobIndex());
    }

    [Fact]
    public void The_arrow_below_many_abilities_leads_to_the_last_ones_and_back()
    {
        Open();
        // Grade 5 pieces that fit any sex and either all jobs or the Knight; one of each type
        // fills the list beyond its view.
        var rows = AssetManager.Instance.EquipList.GetList().Where(row => row._grade == 5 && row._sexType == -1 && row._jobType is 0 or defKnightJob.Knight);
        foreach (var kind in rows.GroupBy(row => row._type)) Own(kind.First());
        Press(eGUISetID.KnightInfo, "costume/bt_auto");
        var list = Screen(eGUISetID.KnightInfo).Part<ScrollView>("pop_char_status/abilities/list");
        foreach (bool isDown in new[] { true, false })
        {
            Press(eGUISetID.KnightInfo, "pop_char_status/abilities/more");
            Run(1);
            Area view = list.Panel.ClipArea, all = list.Bounds;
            // Y grows upwards. Scrolled down, the view's top lies below the list's top and its
            // bottom meets the list's bottom; after the second press it is the other way round.
            // The 1 allows for rounding.
            Assert.Equal(isDown, view.High.Y < all.High.Y - 1);
            Assert.Equal(isDown, view.Low.Y < all.Low.Y + 1);
        }
    }

    [Fact]
    public void The_best_free_piece_is_put_on()
    {
        Open();
        var bag = InvenManager.Instance;
        var rows = AssetManager.Instance.EquipList.GetList()
            .Where(row => row._type == defEquipSlotType.Costume3 && row._sexType == -1 && row._jobType == 0 && row._rarity == 1)
            .ToList();
        foreach (int grade in new[] { 1, 3, 5 }) bag.NewInvenItem(0, rows.First(row => row._grade == grade)._code);
        var best = bag.GetItemList(defEquipSlotType.Costume3)!.MaxBy(item => item.GetGrade())!;
        var other = Knights.First(knight => knight != Knight);
        // The grade 5 piece goes to somebody else, so grade 3 is the best one still free and the
        // other knight must keep his.
        bag.SetKnightEquip(other.code, defEquipSlotType.Costume3, best.GetID());

        Press(eGUISetID.KnightInfo, "costume/bt_auto");
        Assert.Equal(best, other.myEquip.glass);
        Assert.Equal(3, Knight.myEquip.glass.GetGrade());
    }

    [Fact]
    public void A_piece_keeps_what_the_comparison_promises()
    {
        Open();
        var heads = AssetManager.Instance.EquipList.GetList()
            .Where(row => row._type == defEquipSlotType.Costume1 && row._jobType == defKnightJob.Knight && row._rarity == 2)
            .OrderBy(row => row._grade)
            .ToList();
        // The second lowest and the highest grade, so that there is room for abilities to rise,
        // fall or drop out.
        var (worn, better) = (Own(heads[1]), Own(heads[^1]));
        InvenManager.Instance.SetKnightEquip(Knight.code, defEquipSlotType.Costume1, worn.GetID());
        // A piece compared with itself promises no change.
        Assert.All(AbilityLine.Of(Knight, worn), line => Assert.Equal("", line.Change));

        var kinds = better.abilityList.Concat(worn.abilityList).DistinctBy(row => row._name).ToList();
        var before = kinds.ConvertAll(row => Knight.GetAbilityValue(row._type));
        // Made into a list at once: read later, the comparison would already see the better piece
        // as worn.
        var promised = AbilityLine.Of(Knight, better).Select(line => Plain(line.Change)).Where(change => change != "").Order().ToList();
        InvenManager.Instance.SetKnightEquip(Knight.code, defEquipSlotType.Costume1, better.GetID());
        // An ability the knight had nothing of before counts as unchanged, and differences up to
        // 0.1 are ignored. Going from 10 to 12.5 gives 2.5, which is written with a plus and
        // compared as text.
        var kept = kinds.Select((row, i) => before[i] > 0 ? Knight.GetAbilityValue(row._type) - before[i] : 0)
            .Where(change => MathF.Abs(change) > 0.1f);
        // Two empty lists would be equal as well and prove nothing.
        Assert.NotEmpty(promised);
        Assert.Equal(kept.Select(change => (change > 0 ? "+" : "–") + GearText.Number(MathF.Abs(change))).Order(), promised);
    }

    /// <summary>
    /// Job 2 costs 100 gold, so 99 fail. Jobs 4 and 5 stay away even for a million, and in the last
    /// row 1,000 gems do not help.
    /// </summary>
    [Theory]
    [InlineData(2, 100, 0, true)]
    [InlineData(2, 99, 0, false)]
    [InlineData(4, 1_000_000, 0, false)]
    [InlineData(5, 1_000_000, 1000, false)]
    public void Hiring_takes_the_price_or_changes_nothing(int job, int gold, int gems, bool isHired)
    {
        Enter();
        UI_Control.Instance.StartUI(eGUISetID.set_buyCha);
        SetGold(gold);
        GuildManager.Instance.ChargeMoney(defMoneyType.Cash, gems - GuildManager.Instance.GetCash());
        Press(eGUISetID.set_buyCha, $"window/roster/knight{job}");
        // The double press must not charge twice; the purse is compared with exactly 0 or with all
        // that was there.
        PressTwice(eGUISetID.set_buyCha, job == defKnightJob.Gunner ? "window/set_buy/bt_package" : "window/set_buy/bt_buy");
        Assert.Equal(isHired, KnightManager.Instance.IsExistJob(job));
        Assert.Equal((isHired ? 0 : gold, gems), (GuildManager.Instance.GetGold(), GuildManager.Instance.GetCash()));
    }

    [Theory]
    [InlineData(eGUISetID.GameMode_Pvp)]
    [InlineData(eGUISetID.GameMode_Defense)]
    [InlineData(eGUISetID.ClanRaid)]
    public void The_roster_is_lined_up_for_the_battle_that_is_open(eGUISetID mode)
    {
        Enter();
        // Holds the method and not its result, so each call below reads the line-up as it is then.
        Func<IReadOnlyList<int>> order = mode switch
        {
            eGUISetID.GameMode_Pvp => GuildManager.Instance.GetPvpKnightList,
            eGUISetID.GameMode_Defense => KnightManager.Instance.GetDefenceJobIndex,
            _ => KnightManager.Instance.GetRaidJobIndex,
        };
        UI_Control.Instance.StartUI(mode);
        UI_Control.Instance.StartUI(eGUISetID.TeamSet);
        Press(eGUISetID.TeamSet, "window/bt_auto");
        var strongestFirst = Knights.Select(knight => knight.GetJobIndex()).ToList();
        // The defence lines up in reverse order, the other modes as the roster stands.
        Assert.Equal(mode == eGUISetID.GameMode_Defense ? strongestFirst.AsEnumerable().Reverse() : strongestFirst, order());

        Press(eGUISetID.TeamSet, "window/bt_clear");
        // The second press on slot 1 neither adds nor removes that knight. Two are chosen, which
        // is too few to save, so the window stays open.
        foreach (int slot in new[] { 1, 1, 2 }) Press(eGUISetID.TeamSet, $"window/set_knightPosess/slot{slot}");
        Press(eGUISetID.TeamSet, "window/bt_save");
        Assert.True(UI_Control.Instance.IsOpenUI(eGUISetID.TeamSet));
        Press(eGUISetID.TeamSet, "window/set_knightPosess/slot0");
        Press(eGUISetID.TeamSet, "window/bt_save");
        Assert.False(UI_Control.Instance.IsOpenUI(eGUISetID.TeamSet));
        // The order of the presses becomes the order of battle: 1, 2 and then 0.
        Assert.Equal([strongestFirst[1], strongestFirst[2], strongestFirst[0]], order());
    }

    private InvenKnightEquip Open()
    {
        Enter();
        GuildManager.Instance.SetLevel(10);
        Town.OpenChaDetail(Knights.First(knight => knight.GetJobIndex() == defKnightJob.Knight));
        return Screen(eGUISetID.KnightInfo).GetComponent<InvenKnightEquip>()!;
    }

    private static TaEquipItemData Own(AssetEquipData row)
    {
        InvenManager.Instance.NewInvenItem(0, row._code);
        // The piece just added is the last of its type, so this must follow the purchase directly.
        return InvenManager.Instance.GetLastItem(row._type)!;
    }

    /// <summary>
    /// Strips marks in square brackets, the shortest match first: "[a]+5[b]" becomes "+5".
    /// </summary>
    private static string Plain(string marked) => Regex.Replace(marked, @"\[.*?\]", "");
    private static int Count(int item) => GuildItemManager.Instance.GetItemCodeCount(item);
    /// <summary>
    /// Charges the difference, which is negative when the purse holds more than wanted.
    /// </summary>
    private static void SetGold(int gold) => GuildManager.Instance.ChargeMoney(defMoneyType.Gold, gold - GuildManager.Instance.GetGold());
    /// <summary>
    /// Goes through the pointer, so a hidden or covered button is not pressed as it would be by
    /// calling Click on it.
    /// </summary>
    private static void Press(eGUISetID screen, string button) => Pointer.Click(Screen(screen).Part(button));
    private static void PressTwice(eGUISetID screen, string button) => Pointer.DoubleClick(Screen(screen).Part(button));
}
