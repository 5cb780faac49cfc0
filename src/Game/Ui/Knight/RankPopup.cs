/*
 * Raises a knight to the next rank in exchange for medicine. Draw compares the medicine owned with
 * what is needed and steers the tutorial; bt_item leads to CombinePopup to make more. LevelGradeUp
 * lets Training make the change, closes the popup and hands the Drink routine to the knight
 * screen, which plays the scene and announces the new limits. Opening and closing also tell the
 * screen to give way and come back.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>The next rank, for potions.</summary>
public sealed partial class RankPopup : KnightPopup
{
    private const float SipSeconds = 1.8f;

    protected override void Wake()
    {
        Object.Part<Button>("window/bt_confirm").OnClick(LevelGradeUp);
        Object.Part<Button>("window/set_cost/bt_item").OnClick(OpenPopCombine);
    }

    public void OnOpenLevelGradeUpUI()
    {
        Screen.GiveWay(KnightStage.OverLow);
        Draw();
    }

    /// <summary>
    /// If the rank lesson is still running when the popup closes, the screen's icons are drawn
    /// again.
    /// </summary>
    public void OnCloseLevelGradeUpUI()
    {
        Screen.ComeBack();
        if (GrowthLessons.IsOnRank(Knight)) Screen.RefreshIcons();
    }

    public override void Draw()
    {
        if (Knight is not { } knight) return;
        int grade = knight.levelGrade, medicine = knight.Medicine, needed = knight.MedicineNeeded, owned = Stock.Owned(medicine);
        Window.Part<Sprite>("set_icon/img_item").Name = Stock.SpriteOf(medicine);
        Window.Part<Label>("title_from").Text = StatusPanel.RankOf(grade);
        Window.Part<Label>("title_to").Text = StatusPanel.RankOf(grade + 1);
        // A rank's level limit is its grade times the constant, so the two cards always lie one
        // full step apart.
        Window.Part<Label>("num_fromLV").Text = $"{grade * DEFINE.KNIGHT_LIMITLEVEL_GRADE}";
        Window.Part<Label>("num_toLV").Text = $"{(grade + 1) * DEFINE.KNIGHT_LIMITLEVEL_GRADE}";
        Window.Part<Sprite>("set_cost/bt_item/img_item").Name = Stock.SpriteOf(medicine);
        Window.Part<Label>("set_cost/bt_item/num_amount").Text = owned.Grouped();
        Window.Part<Label>("set_cost/txt_itemTitle").Text = GuildItemManager.GetItemName(medicine);
        var count = Window.Part<Label>("set_cost/txt_count");
        count.Text = needed.Grouped();
        count.Colour = owned < needed ? Palette.Bad : Palette.Good;
        // The lesson ends from grade 2 on, or when the medicine can be neither owned nor made now,
        // so that the player is not stuck in it. Otherwise the pointer goes to the confirm button
        // if any medicine is owned, and to the combine button if there is none.
        if (grade >= 2 || GrowthLessons.IsOnRank(knight) && !CanGetMedicine(knight)) Tutorial.Instance.Finish(TutorialStep.RaiseRank);
        else if (GrowthLessons.IsOnRank(knight)) Screen.Point(Window.Part(owned > 0 ? "bt_confirm" : "set_cost/bt_item"));
    }

    public void LevelGradeUp()
    {
        // A refusal by GradeUp leaves the popup open and starts nothing.
        if (Knight is not { } knight || !Training.GradeUp(knight)) return;
        UI_Control.Instance.CloseUI(eGUISetID.LevelGradeUp);
        Tutorial.Instance.Finish(TutorialStep.RaiseRank);
        // Runs on the screen, not on this popup, which has just been closed; Drink is static and
        // gets all it needs as arguments.
        Screen.StartRoutine(Drink(Screen, knight));
    }

    protected override void Return()
    {
        // Takes back the OverMiddle lift that OpenPopCombine made for the popup on top.
        Screen.Stage.Lift(KnightStage.OverLow);
        base.Return();
    }

    /// <summary>Whether the lesson can be done now. It shuts every place that potions or gold could come from.</summary>
    private static bool CanGetMedicine(KnightPlayer knight) =>
        knight.HasMedicine || knight.CheckLevelGradeUp() && GuildManager.Instance.GetGold() >= BALANCE.CostCombine(1);

    private void OpenPopCombine()
    {
        if (Knight is not { } knight) return;
        Screen.Stage.Lift(KnightStage.OverMiddle);
        Open<CombinePopup>(eGUISetID.Popup_Combine, popup => popup.SetRecipe(knight.SmallMedicine));
    }

    /// <summary>A long sip, and then the effect. The popup has closed by then.</summary>
    private static IEnumerator Drink(InvenKnightEquip screen, KnightPlayer knight)
    {
        // The helper, the body and the tagged player may each be missing; that part of the scene
        // is then skipped.
        InvenKnightEquip.Ai?.SetLookWeight(0);
        InvenKnightEquip.Ai?.SetLookWeightDirect();
        knight.body?.GetComponent<Animator>()?.Play("drink");
        InvenKnightEquip.Ai?.EmotionAction(eEmotionKind.tired, SipSeconds);
        World.Current.FindTag<KnightWorkControl>("Player")?.PickLevelUpTool();
        // BeginShow and OffAllSet(false) are undone in the same order after the wait, so a new
        // exit between them must undo them too.
        screen.BeginShow();
        screen.OffAllSet(false);
        yield return Wait.Seconds(SipSeconds);
        screen.EndShow();
        screen.OffAllSet(true);
        InvenKnightEquip.Ai?.SetLookWeight(1);
        screen.CelebrateRank();
        // The grade was raised before this routine began, so the old figures lie one step back:
        // cap minus one step for the level limit, and grade - 1 for the evade time.
        int grade = knight.levelGrade, cap = knight.GetMaxLevel();
        screen.ShowHud($"{Localization.Get("alarm_levelGradeUp", cap - DEFINE.KNIGHT_LIMITLEVEL_GRADE, cap)}\n"
            + Localization.Get("alarm_evade", GearText.Number(BALANCE.CooltimeEvade(grade - 1)), GearText.Number(BALANCE.CooltimeEvade(grade))));
    }
}
