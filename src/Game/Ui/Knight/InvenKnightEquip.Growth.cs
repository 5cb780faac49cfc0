/*
 * Raises the chosen knight by level or by rank and shows what came of it. LevelUp and LevelGradeUp
 * leave the payment and the change to Training and go on to their _CB methods when it returns
 * true. A rank-up closes its popup and runs LevelGradeUpFinish, which locks the input during the
 * sip and then shows the new limit. Tutorial steps run through it: IsLesson blocks other actions,
 * FinishLesson completes a step and IsGuided decides whether the next button is marked. Popup,
 * used by the other popups of this class as well, connects the buttons.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>Levels for gold, ranks for potions.</summary>
public sealed partial class InvenKnightEquip
{
    /// <summary>
    /// Both the tired face and the wait in LevelGradeUpFinish last this long, so they end together.
    /// </summary>
    private const float SipSeconds = 1.8f;
    private static readonly Vector3 overHead = new(0, 3, 0);

    /// <summary>
    /// The rank popup's root as last connected. It can be dead later, so test it with IsAlive
    /// before use.
    /// </summary>
    private SceneObject? set_levelUp;

    public void LevelUp()
    {
        targetKnightPlayer = KnightManager.Instance.selectPlayer;
        // The order matters: IsLesson also completes the running lesson, so it must not be reached
        // without a knight.
        if (targetKnightPlayer is not { } knight || !IsLesson(LevelStep)) return;
        // The values have to be read before Training changes the knight; the banner shows them
        // next to the new ones.
        var (attack, health) = (knight.attackUI, knight.maxHp);
        if (Training.LevelUp(knight)) LevelUp_CB(knight, attack, health);
    }

    public void OpenLevelGgradeUp()
    {
        if (targetKnightPlayer is not { } knight) return;
        if (knight.levelGrade < KnightData.MaxLevelGrade)
        {
            UI_Control.Instance.StartUI(eGUISetID.LevelGradeUp);
            return;
        }
        GameManager.Instance.SimpleError("errorMsg_015");
        // At the highest rank there is nothing left to do, so the lesson is completed here and
        // cannot hold the player up.
        FinishLesson(GradeStep);
    }

    public void CloseLevelGgradeUp() => UI_Control.Instance.CloseUI(eGUISetID.LevelGradeUp);

    /// <summary>
    /// Runs on opening and again from Combined after potions were made, so it must bear being
    /// repeated.
    /// </summary>
    public void OnOpenLevelGradeUpUI()
    {
        OffAllSet(false);
        ShowLookCostume(false);
        wantedTilt = OverLow;
        // The buttons are connected before the knight is checked, so the popup has its handlers
        // even if no knight is selected.
        var popup = Popup(eGUISetID.LevelGradeUp, ref set_levelUp, root =>
        {
            root.Part<Button>("window/bt_confirm").OnClick(LevelGradeUp);
            root.Part<Button>("window/set_cost/bt_item").OnClick(OpenPopCombine);
        }).Part("window");
        targetKnightPlayer = KnightManager.Instance.selectPlayer;
        if (targetKnightPlayer is not { } knight) return;

        int grade = knight.levelGrade, medicine = knight.Medicine, needed = knight.MedicineNeeded, owned = Owned(medicine);
        popup.Part<Sprite>("set_icon/img_item").Name = SpriteOf(medicine);
        popup.Part<Label>("title_from").Text = RankOf(grade);
        popup.Part<Label>("title_to").Text = RankOf(grade + 1);
        // A rank is worth a fixed number of levels. If that were 10, a knight of rank 2 would read
        // 20 and 30 here.
        popup.Part<Label>("num_fromLV").Text = $"{grade * DEFINE.KNIGHT_LIMITLEVEL_GRADE}";
        popup.Part<Label>("num_toLV").Text = $"{(grade + 1) * DEFINE.KNIGHT_LIMITLEVEL_GRADE}";
        popup.Part<Sprite>("set_cost/bt_item/img_item").Name = SpriteOf(medicine);
        popup.Part<Label>("set_cost/bt_item/num_amount").Text = owned.Grouped();
        popup.Part<Label>("set_cost/txt_itemTitle").Text = GuildItemManager.GetItemName(medicine);
        var count = popup.Part<Label>("set_cost/txt_count");
        count.Text = needed.Grouped();
        // Owning exactly the needed number already counts as enough.
        count.Colour = owned < needed ? Palette.Bad : Palette.Good;
        if (GameManager.Instance.GetTutorialIndex() != GradeStep) return;
        // A knight of rank 2 or higher has been through this, so the step is completed instead of
        // taught.
        if (grade >= 2) FinishLesson(GradeStep);
        else if (IsGuided(knight)) script_UI_House?.Mark_Tutorial(true, popup.Find(owned > 0 ? "bt_confirm" : "set_cost/bt_item"), default);
    }

    public void OnCloseLevelGradeUpUI()
    {
        OffAllSet(true);
        ShowLookCostume(true);
        wantedTilt = 0;
        // The lesson is still open if the popup was closed without a rank-up, so the mark goes
        // back to the button that opens it.
        if (IsGuided(targetKnightPlayer)) script_UI_House?.Mark_Tutorial(true, subMenu.Find("bt_levelGrade"), default);
    }

    public void LevelGradeUp()
    {
        if (targetKnightPlayer is { } knight && Training.GradeUp(knight)) LevelGradeUp_CB(knight);
    }

    private void LevelUp_CB(KnightPlayer knight, int attackBefore, int healthBefore)
    {
        knight.body?.GetComponent<Animator>()?.Play("levelUp");
        ShowHud($"{Localization.Get("alarm_baseAttack", attackBefore.Grouped(), knight.attackUI.Grouped())}\n"
            + Localization.Get("alarm_maxHp", healthBefore.Grouped(), knight.maxHp.Grouped()));
        Shine(showroom + overHead);
        Cheer(eEmotionKind.smile, "knight_levelUp", CheerLines);
        Pop(subMenu.Part("info_level/num_level"));
        // The level shows in several places, so name card, icons and status are each refreshed,
        // and changeSort notes that the order of knights may have changed.
        script_UI_House?.RefreshNameCard(knight);
        RefreshIcons();
        DrawCharStatus();
        changeSort = true;
    }

    private void LevelGradeUp_CB(KnightPlayer knight)
    {
        // The gaze is let go for the drinking animation; LevelGradeUpFinish sets the weight back
        // to 1.
        Ai?.SetLookWeight(0);
        Ai?.SetLookWeightDirect();
        knight.body?.GetComponent<Animator>()?.Play("drink");
        Ai?.EmotionAction(eEmotionKind.tired, SipSeconds);
        script_HouseControl?.GetComponent<KnightWorkControl>()?.PickLevelUpTool();
        // Closing comes before the routine: OnCloseLevelGradeUpUI turns on the widgets that the
        // routine hides for the sip.
        CloseLevelGgradeUp();
        StartRoutine(LevelGradeUpFinish());
        RefreshIcons();
        changeSort = true;
        FinishLesson(GradeStep);
    }

    /// <summary>A long sip, and then the effect.</summary>
    private IEnumerator LevelGradeUpFinish()
    {
        // From here to EndShow the input is off. Anything that ends the routine during the wait
        // must call EndShow itself, or the input stays locked.
        BeginShow();
        OffAllSet(false);
        ShowLookCostume(false);
        yield return Wait.Seconds(SipSeconds);
        EndShow();
        OffAllSet(true);
        ShowLookCostume(true);
        DrawCharStatus();
        // Read after the wait, when Training has long raised the rank: these are the new values,
        // and the old ones are derived below by taking off one rank.
        var knight = targetKnightPlayer!;
        int grade = knight.levelGrade, cap = knight.GetMaxLevel();
        Shine(showroom + overHead);
        Ai?.SetLookWeight(1);
        Cheer(eEmotionKind.surprise, "knight_rankUp", CheerLines);
        Pop(pop_char_status.Part("bg_name/txt_title"));
        ShowHud($"{Localization.Get("alarm_levelGradeUp", cap - DEFINE.KNIGHT_LIMITLEVEL_GRADE, cap)}\n"
            + Localization.Get("alarm_evade", GearText.Number(BALANCE.CooltimeEvade(grade - 1)), GearText.Number(BALANCE.CooltimeEvade(grade))));
    }

    /// <summary>The lesson on ranks is given with the first knight only.</summary>
    private static bool IsGuided(KnightPlayer? knight) => GameManager.Instance.GetTutorialIndex() == GradeStep && knight?.GetJobIndex() == defKnightJob.Knight;

    /// <summary>While a lesson runs, only what it teaches can be done. Trying is enough to finish it.</summary>
    private static bool IsLesson(int step)
    {
        // A negative index means that no lesson runs and everything is allowed. With step 3
        // running, asking for 3 completes it and returns true; asking for 4 gives the error and
        // false.
        int running = GameManager.Instance.GetTutorialIndex();
        if (running >= 0 && running != step)
        {
            GameManager.Instance.SimpleError("errorMsg_601");
            return false;
        }
        FinishLesson(step);
        return true;
    }

    private static void FinishLesson(int step)
    {
        // The test makes this harmless to call at any time, as other steps are left untouched.
        if (GameManager.Instance.GetTutorialIndex() == step) GameManager.Instance.CompleteTutorialIndex();
    }

    private void FindGrowth()
    {
        subMenu.Part<Button>("bt_level").OnClick(LevelUp);
        subMenu.Part<Button>("bt_levelGrade").OnClick(OpenLevelGgradeUp);
        subMenu.Part<Button>("bt_craft").OnClick(OpenWeaponUpgrade);
    }

    /// <summary>A popup of this screen. It may have been built anew since the last time and then needs its buttons connected.</summary>
    private static SceneObject Popup(eGUISetID id, ref SceneObject? known, Action<SceneObject> connect)
    {
        // The popup must have been started before, since its root is taken without a null check.
        var root = UI_Control.Instance.GetUIObj(id)!;
        // The same root is not connected twice, or one press could run a handler twice. The field
        // is set before connect runs, so the handlers find it filled.
        if (known != root) connect(known = root);
        return root;
    }
}
