/*
 * Builds and runs the three cards for level, rank and weapon, with the level display at the top.
 * Build creates the nodes, and the constructor, given the same menu, finds the buttons by name and
 * connects them. Draw writes a knight's values into the cards, and DrawCost sets the state that
 * they share. Levelling up happens right here, while rank and weapon open screens of their own.
 * Draw gets its knight from the caller, but the presses read InvenKnightEquip.Knight.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>The three ways to grow, and what the next step of each costs.</summary>
internal sealed class GrowthMenu
{
    private static readonly Colour tooDear = Colour.Rgb(0xffb0a0);

    private readonly InvenKnightEquip screen;
    private readonly SceneObject menu;

    public GrowthMenu(InvenKnightEquip screen, SceneObject menu)
    {
        (this.screen, this.menu) = (screen, menu);
        LevelButton.GetComponent<Button>()!.OnClick(LevelUp);
        RankButton.GetComponent<Button>()!.OnClick(OpenLevelGgradeUp);
        WeaponButton.GetComponent<Button>()!.OnClick(() => UI_Control.Instance.StartUI(eGUISetID.UpgradeWeapon));
    }

    /// <summary>
    /// Each access searches the menu by name, so these three names have to match those in Build.
    /// </summary>
    public SceneObject LevelButton => menu.Part("bt_level");
    public SceneObject RankButton => menu.Part("bt_levelGrade");
    public SceneObject WeaponButton => menu.Part("bt_craft");

    public static void Build(SceneObject menu)
    {
        var info = menu.Image("info_level", "chip", 164, 470, 196, 48).Pin(0, 1).Object;
        info.Text("txt", "hub_level", -68, 0, 40, 21, Ink.Gold);
        info.Text("num_level", "", -18, 1, 60, 32, Ink.Plain, Align.Right);
        info.Text("num_maxLevel", "", 48, 0, 66, 21, new(Palette.Gold), Align.Left);
        info.Gauge("gauge", 0, -34, 176, 16, Palette.Good);
        info.Mark("txt_max", 84, 20, "star", 34);

        var level = Card("bt_level", "knight_level", Tone.Green, -256);
        level.Icon("icon", "bt_levelup", 0, 14, 92);
        level.Text("num_level", "", 58, 46, 110, 22, Ink.White);
        Cost(level, "icon_coin");
        var grade = Card("bt_levelGrade", "knight_rank", Tone.Violet, 0);
        grade.Icon("icon", "", 0, 14, 92);
        Cost(grade, "");
        var weapon = Card("bt_craft", "knight_weapon", Tone.Orange, 256);
        weapon.Icon("img_item", "", 0, 14, 96);
        weapon.Icon("spr_star", "", -64, 40, 36);
        weapon.Text("num_upgrade", "", 64, 40, 64, 26, Ink.White);
        Cost(weapon, "");

        SceneObject Card(string name, string title, Tone tone, float x)
        {
            var card = menu.Image(name, Looks.Button(tone), x, -506, 246, 222).Pin(0, -1).Object;
            card.Text("title", title, 0, 84, 210, 27, Ink.On(tone));
            card.Node("bg_title").Mark("icon_alarm", 106, 92, size: 40);
            card.Add(new Button());
            return card;
        }

        // Without a currency icon the text sits in the middle and is 182 wide. With one it moves
        // 16 to the right and shrinks to 142, which keeps it clear of the icon.
        static void Cost(SceneObject card, string currency)
        {
            var cost = card.Image("cost", "chip", 0, -66, 206, 50).Object;
            if (currency != "") cost.Icon("icon", currency, -80, 0, 44);
            cost.Text("num_cost", "", currency == "" ? 0 : 16, 0, currency == "" ? 182 : 142, 26, Ink.Plain);
            // It lies on the same spot as the cost chip, and DrawCost shows just one of the two.
            card.Text("txt_max", "Max", 0, -66, 190, 30, Ink.Gold);
        }
    }

    public void Show(bool on) => menu.SetActive(on);

    public void Draw(KnightPlayer knight)
    {
        DrawLevel(knight);
        DrawRank(knight);
        DrawWeapon(knight);
    }

    private void LevelUp()
    {
        // The knight is checked first because Allow also finishes the lesson's step; with no
        // knight, the step stays open.
        if (InvenKnightEquip.Knight is not { } knight || !GrowthLessons.Allow(TutorialStep.LevelUp)) return;
        // Both values are taken before Training.LevelUp changes the knight, since the banner tells
        // old and new side by side.
        var (attack, health) = (knight.attackUI, knight.maxHp);
        if (!Training.LevelUp(knight)) return;
        knight.body?.GetComponent<Animator>()?.Play("levelUp");
        screen.ShowHud($"{Localization.Get("alarm_baseAttack", attack.Grouped(), knight.attackUI.Grouped())}\n"
            + Localization.Get("alarm_maxHp", health.Grouped(), knight.maxHp.Grouped()));
        screen.Celebrate(KnightStage.OverHead, menu.Part("info_level/num_level"), eEmotionKind.smile, "knight_levelUp");
    }

    private void OpenLevelGgradeUp()
    {
        if (InvenKnightEquip.Knight is not { } knight) return;
        // At the highest rank there is nothing to open. The lesson is finished all the same, or it
        // would wait for a rank that this knight cannot gain.
        if (knight.levelGrade < KnightData.MaxLevelGrade)
        {
            UI_Control.Instance.StartUI(eGUISetID.LevelGradeUp);
            return;
        }
        Dialogs.SimpleError("errorMsg_015");
        Tutorial.Instance.Finish(TutorialStep.RaiseRank);
    }

    private void DrawLevel(KnightPlayer knight)
    {
        int level = knight.level, max = knight.GetMaxLevel();
        var info = menu.Part("info_level");
        info.Part<Label>("num_level").Text = $"{level}";
        info.Part<Label>("num_maxLevel").Text = $"/ {max}";
        // The cast comes before the division, so level 12 of 20 gives 0.6; whole numbers would
        // give 0 below the maximum.
        info.Part<ProgressBar>("gauge").Value = (float)level / max;
        info.Part("txt_max").SetActive(level == max);
        LevelButton.Part<Label>("num_level").Text = Localization.Get("level_short", level);
        // The button goes by the limit over all ranks, whereas txt_max above goes by the limit of
        // the present rank. A knight at the top of a lower rank therefore has the mark while the
        // button still shows a price.
        DrawCost(LevelButton, level < KnightData.MaxLevelGrade * DEFINE.KNIGHT_LIMITLEVEL_GRADE, knight.LevelPrice.Grouped(), knight.CheckLevelUp());
    }

    private void DrawRank(KnightPlayer knight)
    {
        RankButton.Part<Sprite>("icon").Name = Stock.SpriteOf(knight.Medicine);
        string cost = $"{Stock.Owned(knight.Medicine).Grouped()} / {knight.MedicineNeeded.Grouped()}";
        DrawCost(RankButton, knight.levelGrade < KnightData.MaxLevelGrade, cost, knight.CheckLevelGradeUp());
    }

    private void DrawWeapon(KnightPlayer knight)
    {
        // A missing asset counts as step 0, which leaves the number empty; step 3 reads +3.
        int step = knight.FindWeaponAsset()?._levelIndex ?? 0;
        WeaponButton.Part<Sprite>("img_item").Name = $"weapon_{knight.GetJobName()}{knight.GetWeaponGrade()}";
        WeaponButton.Part<Sprite>("spr_star").Name = $"star_circle_{knight.GetWeaponEquipGrade(0)}";
        WeaponButton.Part<Label>("num_upgrade").Text = step < 1 ? "" : $"+{step}";
        // The cost line holds a word instead of a sum, but it still takes the colour that tells
        // whether the upgrade can be paid.
        DrawCost(WeaponButton, knight.GetWeaponLevel() < KnightData.MaxWeaponLevel, Localization.Get("knight_forge"), knight.CheckWeaponUpgrade());
    }

    /// <summary>
    /// A button that cannot grow shows Max in place of its cost. The alarm needs both room to grow
    /// and the means to pay; the colour depends on the means alone.
    /// </summary>
    private static void DrawCost(SceneObject button, bool canGrow, string cost, bool canPay)
    {
        button.Part("txt_max").SetActive(!canGrow);
        button.Part("cost").SetActive(canGrow);
        button.Part<Label>("cost/num_cost").Text = cost;
        button.Part<Label>("cost/num_cost").Colour = canPay ? Colour.White : tooDear;
        button.Part("bg_title/icon_alarm").SetActive(canGrow && canPay);
    }
}
