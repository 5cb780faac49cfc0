/*
 * Lets the player look over the knights, try one out and hire one who is missing. OnStartUI films
 * a stage 50 units up with the town's extra camera and picks a first knight; a press on a portrait
 * then goes through LoadSummonKnight, which swaps the figure and redraws roster, texts and price.
 * selectedJobType, skillIndex and candidate are the shared state: the asset row follows the first,
 * the skill text and the figure's move the second. Hiring runs from ClickedYes through BuyKnight
 * to BuyKnight_CB, which closes the popup. OnCloseUI ends the filming and removes the figure.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.House.Strip;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Shop;

/// <summary>All twelve knights, to look at, to try, and to hire who is still missing.</summary>
public sealed partial class UIPopupBuyCharacter : Component
{
    private const int Skills = 4, AbilitySkill = 3;
    private const int FirstRecruit = 2;
    private const int ShownGrade = 5, ShownWeapon = 59;
    private const float TurnPerWidth = 500;
    private static readonly Vector3 stage = new(0, 50, 0);
    /// <summary>The knight stands to the left in the picture.</summary>
    private static readonly CameraShot shot = new(new(-2.4f, 50.65f, 18.5f), Tilt: 0, View: 46, Far: 30);
    /// <summary>What the frame holds, in the world: above the feet and to either side.</summary>
    private const float FrameHeight = 4.8f, FrameReach = 1.9f, LargestFigure = .95f;

    private UI_House? hub;
    private Cha_Control_House? town;
    /// <summary>
    /// Null before the first knight is loaded and again after DeleteSummonKnight, so code that can
    /// run on a press or a drag has to check it.
    /// </summary>
    private KnightPlayer? candidate;
    /// <summary>
    /// The chosen skill outlives a change of knight: the next figure plays the same one, and the
    /// popup starts on the ability.
    /// </summary>
    private int selectedJobType = 1, skillIndex = AbilitySkill;

    /// <summary>
    /// Looked up afresh at each read, so it follows selectedJobType at once. That has to be a job
    /// of the knight list, as the users take the row to exist.
    /// </summary>
    private AssetKnightData Row => AssetManager.Instance.KnightList.FindJob(selectedJobType)!;

    protected override void Wake()
    {
        hub = World.FindTag<UI_House>("ui");
        town = World.FindTag<Cha_Control_House>("Player");
        // Jobs count from 1 and stop short of MAX, so the roster needs a node for each of them.
        // OnClick_newCharacter reads the button's Index as the job.
        for (int job = 1; job < defKnightJob.MAX; job++) Portrait(job).GetComponent<Button>()!.OnClick(OnClick_newCharacter);
        for (int skill = 0; skill < Skills; skill++) Object.Part<Button>($"window/set_skill/skill{skill}").OnClick(SetInfo);
        Object.Part<Button>("window/set_buy/bt_buy").OnClick(ClickedYes);
        Object.Part<Button>("window/set_buy/bt_package").OnClick(ToShop);
        Object.Part<Button>("window/bt_test").OnClick(TestCha);
        Object.Part<Button>("window/bt_story").OnClick(ShowHistory);
        Object.Part<HitArea>("window/stage").Dragged += TurnKnight;
    }

    /// <summary>A job's sign stands in for its portrait while that is being made.</summary>
    protected override void Update()
    {
        // Asked again on each frame, because a portrait can become ready while the popup is open.
        // For job 3 the name then changes from jobicon3 to img_renderKnight3.
        for (int job = 1; job < defKnightJob.MAX; job++)
            Portrait(job).Part<Sprite>("face").Name = SpriteBook.Find(Face(job)) is null ? $"jobicon{job}" : Face(job);
    }

    /// <summary>Has the portraits made ahead of the first opening.</summary>
    public static void PreparePortraits()
    {
        // The sprite itself is not needed here; asking for it is what gets it made.
        for (int job = 1; job < defKnightJob.MAX; job++) _ = SpriteBook.Find(Face(job));
    }

    public void OnStartUI()
    {
        shot.Film(town?.cam_extra, true);
        LoadSummonKnight(FirstShown());
    }

    public void OnCloseUI()
    {
        shot.Film(town?.cam_extra, false);
        DeleteSummonKnight();
    }

    public void OnClick_newCharacter(Button pressed) => LoadSummonKnight((int)pressed.Index);

    /// <summary>Whether a knight can be hired for gold.</summary>
    public static bool CheckUnLock(int unLockType, int unLockValue) => GuildManager.Instance.ValidFlagCheck(unLockType, unLockValue);

    /// <summary>Gold is paid at once, gems after a question.</summary>
    public void ClickedYes()
    {
        if (candidate is null || !Hiring.Allows(Row)) return;
        var (money, amount) = Hiring.PriceOf(Row);
        if (money == defMoneyType.Gold) BuyKnight();
        else Dialogs.CommonPopup(eCommonPopupType.YESNO, Localization.Get("Character Buy Msg"), BuyKnight, price: new(amount, "icon_soul"));
    }

    public void BuyKnight()
    {
        // When Hire gives null, nothing else happens and the popup stays as it was.
        if (Hiring.Hire(Row) is { } knight) BuyKnight_CB(knight);
    }

    public void ToShop() => StripHub.OpenPackage(Packages.Gunner);

    /// <summary>A free run with the knight that is shown.</summary>
    public void TestCha()
    {
        // A town step of zero or more means that the tutorial is still at work in the town, and
        // the trial is refused.
        if (Tutorial.Instance.TownStep >= 0) Dialogs.SimpleError("errorMsg_601");
        else StageManager.Instance.SetStageModeTest();
    }

    public void SetInfo(Button pressed)
    {
        skillIndex = (int)pressed.Index;
        candidate?.body?.GetComponent<SkillShow>()?.Play(skillIndex);
        RefreshSkillInfo();
    }

    public void ShowHistory()
    {
        var story = Object.Part("window/txt_story");
        story.SetActive(!story.ActiveSelf);
        story.Part<Label>("text").Text = Localization.Get("story_" + Row._resName);
    }

    private static bool IsUnlocked(AssetKnightData row) => CheckUnLock(row._unLockType, row._unLockValue);

    private static string Face(int job) => $"img_renderKnight{job}";

    /// <summary>Who has just been unlocked, or else whoever is easiest to hire.</summary>
    private static int FirstShown()
    {
        var knights = KnightManager.Instance;
        var missing = AssetManager.Instance.KnightList.GetList().Where(row => !knights.IsExistJob(row._job));
        // The tuple is compared from left to right, and false sorts before true: the knight just
        // unlocked wins, then one whose condition is met, then one not sold in a package. With all
        // knights owned the sequence is empty, MinBy gives null and job 1 is shown.
        return missing.MinBy(row => (row._job != knights.GetUnlockKnight(), !IsUnlocked(row), Hiring.IsInPackage(row)))?._job ?? 1;
    }

    /// <summary>Tall hats and long weapons stay inside the frame.</summary>
    private static void Fit(SceneObject body)
    {
        // Without a measurable figure the scale is left alone.
        if (Capture.Measure(body, Quaternion.Identity) is not var (low, high)) return;
        float reach = MathF.Max(high.X - stage.X, stage.X - low.X);
        // The tightest of three limits wins. A figure 6 high that reaches 2 to one side gets
        // min(.95, 4.8 / 6, 1.9 / 2) = .8, multiplied onto the scale it already has.
        body.LocalScale *= MathF.Min(LargestFigure, MathF.Min(FrameHeight / (high.Y - stage.Y), FrameReach / reach));
    }

    private void LoadSummonKnight(int jobType)
    {
        // Set before anything else, since Row, the roster's selection mark and the price all read
        // it.
        selectedJobType = jobType;
        DrawRoster();
        // The old figure has to go before candidate is overwritten, or nothing would hold it any
        // more to destroy it.
        DeleteSummonKnight();
        candidate = KnightManager.GetCreateTempPlayer(defPlayerType.Knight, Row._code);
        candidate.SetDefaultKnight(ShownGrade, ShownWeapon);
        town?.LoadKnight(-1, candidate, false, false, stage, 0);
        // The body may be missing after loading; the texts and the price are drawn all the same.
        // Fit comes before the skill starts, so the figure is measured ahead of its first move.
        if (candidate.body is { } body)
        {
            body.LocalEuler = new(0, -20, 0);
            body.Add<Cha_AI_Stage>().SetLook(shot.Place, 1, headOnly: true);
            Fit(body);
            body.Add(new SkillShow { Knight = candidate }).Play(skillIndex);
        }
        // Emptied first, so that the knight on show takes place 0 without an earlier candidate
        // beside it.
        KnightManager.Instance.ClearTempKnightPlayer();
        KnightManager.Instance.SetTempKnightPlayer(0, candidate);
        RefreshUI();
    }

    private void DrawRoster()
    {
        foreach (var row in AssetManager.Instance.KnightList.GetList())
        {
            var portrait = Portrait(row._job);
            bool isOwned = KnightManager.Instance.IsExistJob(row._job);
            // Exactly one of lock, check and new is lit for a knight: check when owned, new when
            // missing but on offer in a package or unlocked, lock otherwise.
            portrait.Part("icon_lock").SetActive(!isOwned && !Hiring.IsInPackage(row) && !IsUnlocked(row));
            portrait.Part("icon_check").SetActive(isOwned);
            portrait.Part("icon_new").SetActive(!isOwned && (Hiring.IsInPackage(row) || IsUnlocked(row)));
            portrait.Part("select").SetActive(row._job == selectedJobType);
        }
    }

    private void RefreshUI()
    {
        var row = Row;
        Write("txt_title", Localization.Get(row._resName));
        Write("txt_attribute", Localization.Get($"attribute{row._attribute}"));
        Object.Part<Sprite>("window/icon_attribute").Name = $"attribute{row._attribute}";
        Write("txt_info1", Localization.Get("shout_" + row._resName));
        Write("txt_info2", Localization.Get("weapon_" + row._resName));
        // The story is folded away for each newly shown knight; ShowHistory writes its text when
        // it is toggled.
        Object.Part("window/txt_story").SetActive(false);
        for (int skill = 0; skill < Skills; skill++) Object.Part<Sprite>($"window/set_skill/skill{skill}/icon").Name = $"skill_{row._resName}{skill + 1}";
        RefreshSkillInfo();
        DrawPrice(row);
        GuideRecruiting();
    }

    private void DrawPrice(AssetKnightData row)
    {
        bool isOwned = KnightManager.Instance.IsExistJob(selectedJobType), isUnlocked = IsUnlocked(row), isPackage = Hiring.IsInPackage(row);
        Object.Part("window/set_posess").SetActive(isOwned);
        var buy = Object.Part("window/set_buy").SetActive(!isOwned);
        buy.Part("bt_buy").SetActive(!isPackage);
        buy.Part("bt_package").SetActive(isPackage);
        buy.Part<Label>("bt_buy/text").Text = Hiring.PriceOf(row).Amount.Grouped();
        // The icon goes by the unlock state, while ClickedYes goes by the money that PriceOf
        // names. A change to either rule has to keep the two in step.
        buy.Part<Sprite>("bt_buy/icon").Name = isUnlocked ? "icon_coin" : "icon_soul";
        buy.Part<Label>("condition").Text = isPackage ? Localization.Get("package_cha")
            : isUnlocked ? Localization.Get("unlock_cha_Condition0")
            : $"{Localization.Get($"unlock_cha_Condition{row._unLockType}", row._unLockValue)}\n[c][8a6450]{Localization.Get("info_chaUnlock")}[-][/c]";
    }

    private void RefreshSkillInfo()
    {
        var row = Row;
        var ability = AssetManager.Instance.AbilityList.FindCode(row._abilCode)!;
        // Text keys count skills from 0, whereas the icons in RefreshUI count from 1: skill 0
        // pairs a key ending in 0 with an icon ending in 1. The ability, index 3, takes its texts
        // from its own row instead. An _exSkillPow of 1.5 is written as 150.
        string key = row._resName + skillIndex;
        var (title, text) = skillIndex switch
        {
            0 => (Localization.Get("skillName_" + key), Localization.Get("skillInfo_" + key, row._attackPow)),
            1 => (Localization.Get("skillName_" + key), Localization.Get("skillInfo_" + key, KnightPlayer.UltimatePercent(row, 1))),
            2 => (Localization.Get("skillName_" + key), Localization.Get("skillInfo_" + key, (int)(row._exSkillPow * 100))),
            _ => (Localization.Get("name_" + ability._name), Localization.Get(ability._name, ability._value)),
        };
        Write("set_current/title_ability", title);
        Write("set_current/info_ability", text);
        for (int skill = 0; skill < Skills; skill++) Object.Part($"window/set_skill/skill{skill}/select").SetActive(skill == skillIndex);
    }

    /// <summary>The first knight that a new player hires is the Berserker.</summary>
    private void GuideRecruiting()
    {
        if (Tutorial.Instance.TownStep != TutorialStep.Hire) return;
        // A full team completes the step. Until then the mark leads in two moves: to the recruit's
        // portrait, and to the buy button once that knight is selected.
        if (KnightManager.Instance.GetCount() >= KnightManager.TeamSize) Tutorial.Instance.CompleteTutorialIndex();
        else hub?.Mark_Tutorial(true, selectedJobType == FirstRecruit ? Object.Find("window/set_buy/bt_buy") : Portrait(FirstRecruit), default);
    }

    private void BuyKnight_CB(KnightPlayer knight)
    {
        UI_Control.Instance.CloseUI(eGUISetID.set_buyCha);
        town?.SummonKnightShow(knight);
        Tutorial.Instance.Finish(TutorialStep.Hire);
    }

    private void DeleteSummonKnight()
    {
        candidate?.body?.Destroy();
        candidate = null;
    }

    private void TurnKnight(Vector2 way)
    {
        // A drag across half the canvas changes the yaw by 250, whatever the canvas width, because
        // the way is divided by it first.
        if (candidate?.body is { } body) body.LocalEuler -= new Vector3(0, way.X / Canvas.Width * TurnPerWidth, 0);
    }

    private void Write(string path, string text) => Object.Part<Label>("window/" + path).Text = text;
    private SceneObject Portrait(int job) => Object.Part($"window/roster/knight{job}");
}
