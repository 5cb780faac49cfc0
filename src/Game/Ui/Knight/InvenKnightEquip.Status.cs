/*
 * Draws the selected knight's status panel and the three growth buttons. FindStatus has to run
 * first, since it sets the scroll list that the drawing uses. DrawCharStatus then takes the
 * selected knight into targetKnightPlayer and fills name, figures and abilities.
 * SetTxtTotalAbility and RefreshIcons work on that stored knight and do not fetch it again, so
 * after a change of knight DrawCharStatus has to come before them. RefreshIcons ends by pointing
 * the tutorial's hand at whatever the current step asks for.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Equipment;

namespace Drumroad.Game.Ui.Knight;

/// <summary>Who the knight is, what it can do, and what its next steps cost.</summary>
public sealed partial class InvenKnightEquip
{
    /// <summary>
    /// Compared with GameManager's tutorial index in GuideGrowth; the weapon popup also tests
    /// WeaponStep.
    /// </summary>
    private const int LevelStep = 4, WeaponStep = 9, GradeStep = 18;
    private static readonly Colour tooDear = Colour.Rgb(0xffb0a0);

    /// <summary>
    /// Rows are kept and reused. The list grows to the longest set of abilities drawn so far, and
    /// rows beyond the current set are switched off.
    /// </summary>
    private readonly List<SceneObject> abilityRows = [];
    private ScrollView abilities = null!;

    /// <summary>The name, the rank and the abilities.</summary>
    public void DrawCharStatus()
    {
        targetKnightPlayer = KnightManager.Instance.selectPlayer;
        if (targetKnightPlayer is not { } knight) return;
        SetTxtTotalAbility(null);
        var name = pop_char_status.Part("bg_name");
        name.Part<Sprite>("icon_job").Name = $"attribute{knight.assetData._attribute}";
        name.Part<Label>("txt_title").Text = RankOf(knight.levelGrade);
        name.Part<Label>("txt_name").Text = knight.GetCharName();
    }

    /// <summary>
    /// A candidate goes into the ability lines, and also lowers the number of rows shown before
    /// scrolling to AbilityRowsOverPopup. Null draws the knight as it is.
    /// </summary>
    public void SetTxtTotalAbility(TaEquipItemData? candidate)
    {
        if (targetKnightPlayer is not { } knight) return;
        Count("set_stat/stat_maxhp/txt_maxhp", knight.maxHp);
        Count("set_stat/stat_attack/txt_atk", knight.attackUI);
        Count("set_stat/stat_defence/txt_def", knight.defence);
        var lines = AbilityLine.Of(knight, candidate);
        while (abilityRows.Count < lines.Count) abilityRows.Add(MakeAbilityRow(abilities.Object.Part("content"), abilityRows.Count));
        // Runs over the rows, not the lines, so that leftovers vanish: with 7 rows made and 5
        // lines to show, rows 5 and 6 are switched off.
        for (int i = 0; i < abilityRows.Count; i++)
        {
            abilityRows[i].SetActive(i < lines.Count);
            if (i < lines.Count) FillAbilityRow(abilityRows[i], lines[i]);
        }
        // Two abilities share a row and an odd one takes a row of its own: 5 lines give (5 + 1) /
        // 2 = 3 rows, and none give 0.
        FitAbilities((lines.Count + 1) / 2, candidate is null ? MostAbilityRows : AbilityRowsOverPopup);
        set_costume.Part("icon_setEquip").SetActive(knight.myEquip.SetBonus is not null);
    }

    /// <summary>A panel as tall as its rows; beyond the most they scroll.</summary>
    private void FitAbilities(int rows, int most)
    {
        // With 8 rows and a most of 5, the window is 5 rows high and the other 3 are reached by
        // scrolling.
        float height = Math.Min(rows, most) * AbilityHeight;
        pop_char_status.Part<Sprite>("abilities").Height = height + 2 * AbilityMargin;
        abilities.Panel.ClipSize = abilities.Panel.ClipSize with { Y = height };
        abilities.Panel.ClipOffset = default;
        // The list moves down by half its height and the content up by the same half, so the
        // content's origin stays one margin below the panel's, whatever the height.
        abilities.Object.LocalPosition = new(0, -height / 2 - AbilityMargin, 0);
        abilities.Object.Part("content").LocalPosition = new(0, height / 2, 0);
        abilities.ResetPosition();
        pop_char_status.Part<Sprite>("abilities/divider").Height = height;
        pop_char_status.Part("abilities/more").SetActive(rows > most).LocalPosition = new(0, -height - 2 * AbilityMargin - 6, 0);
        // Called directly, so that the arrow suits the new length even before anyone scrolls.
        PointToMoreAbilities(abilities.Panel);
    }

    /// <summary>Down, and at the end of the list back up.</summary>
    private void PointToMoreAbilities(Panel view)
    {
        // Half a row of tolerance: the end counts as reached once the lower edge of the view is
        // less than half a row above the lower edge of the content.
        bool isAtEnd = view.ClipArea.Low.Y < abilities.Bounds.Low.Y + AbilityHeight / 2;
        pop_char_status.Part("abilities/more/way").LocalScale = new(1, isAtEnd ? -1 : 1, 1);
    }

    /// <summary>The three buttons of growth, and the hand of the tutorial.</summary>
    public void RefreshIcons()
    {
        if (targetKnightPlayer is not { } knight) return;
        int level = knight.level, max = knight.GetMaxLevel();
        var info = subMenu.Part("info_level");
        info.Part<Label>("num_level").Text = $"{level}";
        info.Part<Label>("num_maxLevel").Text = $"/ {max}";
        // Without the cast this would be a whole-number division, and the gauge would stay at 0
        // until the last level. Level 30 of 40 gives 0.75.
        info.Part<ProgressBar>("gauge").Value = (float)level / max;
        info.Part("txt_max").SetActive(level == max);

        var button = subMenu.Part("bt_level");
        button.Part<Label>("num_level").Text = Localization.Get("level_short", level);
        // This limit is the highest grade times the levels per grade, not the GetMaxLevel used
        // above. A knight can therefore show txt_max in the level info while its button still
        // shows a cost.
        DrawCost(button, level < KnightData.MaxLevelGrade * DEFINE.KNIGHT_LIMITLEVEL_GRADE, knight.LevelPrice.Grouped(), knight.CheckLevelUp());
        DrawGradeButton(knight);
        DrawWeaponButton(knight);
        GuideGrowth(knight);
    }

    private static string RankOf(int grade) => Localization.Get($"title{grade}");

    private void DrawGradeButton(KnightPlayer knight)
    {
        var button = subMenu.Part("bt_levelGrade");
        button.Part<Sprite>("icon").Name = SpriteOf(knight.Medicine);
        // Shows owned against needed, such as "3 / 5". The colour and the alarm follow
        // CheckLevelGradeUp, not a comparison of these two numbers.
        DrawCost(button, knight.levelGrade < KnightData.MaxLevelGrade, $"{Owned(knight.Medicine)} / {knight.MedicineNeeded}", knight.CheckLevelGradeUp());
    }

    private void DrawWeaponButton(KnightPlayer knight)
    {
        var button = subMenu.Part("bt_craft");
        // A knight without a weapon row counts as step 0, which leaves the "+" label empty.
        int step = knight.FindWeaponAsset()?._levelIndex ?? 0;
        button.Part<Sprite>("img_item").Name = $"weapon_{knight.GetJobName()}{knight.GetWeaponGrade()}";
        button.Part<Sprite>("spr_star").Name = $"star_circle_{knight.GetWeaponEquipGrade(0)}";
        button.Part<Label>("num_upgrade").Text = step < 1 ? "" : $"+{step}";
        // A word stands where the other buttons have a figure, because forging takes several
        // materials; the popup lists them.
        DrawCost(button, knight.GetWeaponLevel() < KnightData.MaxWeaponLevel, Localization.Get("knight_forge"), knight.CheckWeaponUpgrade());
    }

    /// <summary>
    /// Shared by the three growth buttons. The alarm needs both conditions, so a knight at its
    /// limit raises none even if canPay is true. Text and colour are set even while the cost is
    /// hidden.
    /// </summary>
    private static void DrawCost(SceneObject button, bool canGrow, string cost, bool canPay)
    {
        button.Part("txt_max").SetActive(!canGrow);
        button.Part("cost").SetActive(canGrow);
        button.Part<Label>("cost/num_cost").Text = cost;
        button.Part<Label>("cost/num_cost").Colour = canPay ? Colour.White : tooDear;
        button.Part("bg_title/icon_alarm").SetActive(canGrow && canPay);
    }

    /// <summary>
    /// The guarded GradeStep case must stay above the plain one. It points at the grade button when
    /// the right job is on show; otherwise the hand goes to the right arrow, so that the player
    /// moves on to another knight. Steps without a case leave the hand as it is.
    /// </summary>
    private void GuideGrowth(KnightPlayer knight)
    {
        var target = GameManager.Instance.GetTutorialIndex() switch
        {
            LevelStep => subMenu.Find("bt_level"),
            InvenEquip.GlassesStep => GetSlotButton(2),
            WeaponStep => subMenu.Find("bt_craft"),
            GearDeals.UpgradeStep => GetSlotButton(0),
            GradeStep when knight.GetJobIndex() == defKnightJob.Knight => subMenu.Find("bt_levelGrade"),
            GradeStep => pop_char_status.Find("arrows/bt_arrow_r"),
            _ => null,
        };
        if (target is not null) script_UI_House?.Mark_Tutorial(true, target, default);
    }

    private static int Owned(int item) => GuildItemManager.Instance.GetItemCodeCount(item);
    /// <summary>
    /// A code that is not in the item list gives an empty sprite name instead of failing.
    /// </summary>
    private static string SpriteOf(int item) => AssetManager.Instance.ItemList.FindCode(item)?._sprName ?? "";

    private void Count(string path, int value) => pop_char_status.Part<Label>(path).Text = value.Grouped();

    /// <summary>
    /// Run this once: each run subscribes PointToMoreAbilities to the list again.
    /// </summary>
    private void FindStatus()
    {
        abilities = pop_char_status.Part<ScrollView>("abilities/list");
        abilities.Panel.ClipMoved += PointToMoreAbilities;
        pop_char_status.Part<Button>("arrows/bt_arrow_r").OnClick(NextCha);
        pop_char_status.Part<Button>("arrows/bt_arrow_l").OnClick(PrevCha);
    }
}
