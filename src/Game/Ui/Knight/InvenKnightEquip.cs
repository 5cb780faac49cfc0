using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Knight;

/// <summary>
/// One knight with all that it has, and the ways to make it stronger. It always shows the selected knight,
/// whose figure stands on a stage high above the town. The popups that belong to it are <see cref="KnightPopup"/>s.
/// </summary>
public sealed partial class InvenKnightEquip : Component, IKnightScreen, IShowroom
{
    private const int CheerLines = 4;

    private UI_House? hub;
    private Cha_Control_House? town;
    private StatusPanel status = null!;
    private WornGear gear = null!;
    private LookColumn looks = null!;
    private GrowthMenu growth = null!;
    private bool isShow;

    /// <summary>In their order when the screen was opened, which growth may change.</summary>
    private KnightPlayer[] row = [];

    public bool IsUnderPointer => town?.CloseUp.IsUnderPointer() == true;

    internal static KnightPlayer? Knight => KnightManager.Instance.selectPlayer;
    internal static Cha_AI_House? Ai => Knight?.body?.GetComponent<Cha_AI_House>();
    internal KnightStage Stage { get; private set; } = null!;
    internal KnightVoice Voice { get; private set; } = null!;

    protected override void Wake()
    {
        hub = World.FindTag<UI_House>("ui");
        town = World.FindTag<Cha_Control_House>("Player");
        status = new(Object.Part("pop_char_status"), NextCha, PrevCha);
        gear = new(this, Object.Part("costume"));
        looks = new(this, Object.Part("pop_char_status/set_lookCostume"));
        growth = new(this, Object.Part("subMenu"));
        Stage = new(hub, town);
        Voice = new(Object.Part("speech"), town);
    }

    protected override void Enabled() => Stage.Show(true);

    protected override void Update() => Stage.Update();

    protected override void Disabled()
    {
        EndShow();
        Stage.Show(false);
    }

    protected override void Destroyed() => Stage.Destroy();

    public void OnStartUI()
    {
        row = [.. KnightManager.Instance.ltKnightPlayer];
        OffAllSet(true);
        StepAside(false);
        Present();
    }

    public void OnCloseUI()
    {
        foreach (var popup in new[] { eGUISetID.UpgradeWeapon, eGUISetID.LevelGradeUp, eGUISetID.InvenEquip, eGUISetID.Popup_Detail })
            UI_Control.Instance.CloseUI(popup);
        town?.ChaInfoOn(false);
        if (hub?.IsBattleReady() == false) town?.SelectMainKnight(KnightManager.Instance.GetMainKnight(), false);
        town?.RefreshNameCard();
    }

    public void NextCha() => Step(1);
    public void PrevCha() => Step(-1);

    /// <summary>Shows a given knight, if it is in town.</summary>
    public void SetTargetCha(KnightPlayer knight)
    {
        if (knight.body is not null) Switch(knight);
    }

    /// <summary>Everything around the figure.</summary>
    public void OffAllSet(bool on)
    {
        SetActiveStatus(on);
        SetActiveCostume(on);
        ShowSubMenu(on);
        Voice.Hush();
    }

    public void SetActiveStatus(bool on) => status.Show(on);
    public void SetActiveCostume(bool on) => gear.Show(on);
    public void ShowSubMenu(bool on) => growth.Show(on);

    public void StepAside(bool on)
    {
        Stage.Slide(on ? KnightStage.BesidePopup : 0);
        status.ShowArrows(!on);
        looks.Show(!on);
        if (on) Voice.Hush();
    }

    public void DrawUI()
    {
        if (Knight is not { } knight) return;
        status.DrawName(knight);
        status.DrawAbilities(knight, null);
        looks.Draw(knight);
        gear.Draw(knight);
    }

    public void SetTxtTotalAbility(TaEquipItemData? candidate)
    {
        if (Knight is { } knight) status.DrawAbilities(knight, candidate);
    }

    /// <summary>The three buttons of growth, and the hand of the tutorial.</summary>
    public void RefreshIcons()
    {
        if (Knight is not { } knight) return;
        growth.Draw(knight);
        Guide(knight);
    }

    public SceneObject GetSlotButton(int slotIndex) => gear.SlotOf(slotIndex);
    public void MarkSlot(int slotIndex) => gear.Mark(slotIndex);
    public void ShowInvenEquip(TaEquipItemData? item) => gear.ShowInvenEquip(item);

    /// <summary>The details of a look have closed.</summary>
    public void ClosePopupUI() => StepAside(false);

    /// <summary>Shows the chosen look, or what the knight wears below it.</summary>
    public void SetCostumeVisible()
    {
        if (Knight is { } knight) looks.SetCostumeVisible(knight);
    }

    public void ShowHud(string text) => GrowthBanner.Show(Object, text);

    /// <summary>Leaves only the figure, over a popup and perhaps beside a thing.</summary>
    internal void GiveWay(float lift, float slide = 0)
    {
        OffAllSet(false);
        Stage.Lift(lift);
        Stage.Slide(slide);
    }

    internal void ComeBack()
    {
        OffAllSet(true);
        Stage.Lift(0);
        Stage.Slide(0);
    }

    /// <summary>Nothing can be pressed until <see cref="EndShow"/>.</summary>
    internal void BeginShow()
    {
        isShow = true;
        InputLock.DisableInput(this, true);
        hub?.ShowCloseButton(false);
    }

    internal void EndShow()
    {
        if (!isShow) return;
        isShow = false;
        InputLock.DisableInput(this, false);
        hub?.ShowCloseButton(true);
    }

    /// <summary>Something has grown: all is drawn anew, and the knight is glad.</summary>
    internal void Celebrate(Vector3 place, SceneObject grown, eEmotionKind mood, string lines)
    {
        DrawUI();
        RefreshIcons();
        Stage.Shine(place);
        Voice.Cheer(mood, lines, CheerLines);
        Pop(grown);
    }

    internal void CelebrateRank() => Celebrate(KnightStage.OverHead, status.Title, eEmotionKind.surprise, "knight_rankUp");

    internal static void Pop(SceneObject o)
    {
        o.LocalScale = new(1.5f);
        o.ScaleTo(Vector3.One, .45f, Ease.OutBack);
    }

    /// <summary>Puts the tutorial's hand on what comes next.</summary>
    internal void Point(SceneObject target) => hub?.Mark_Tutorial(true, target, default);

    /// <summary>Sends a knight to where a missing thing is made.</summary>
    internal void WorkNow(int building)
    {
        UI_Control.Instance.CloseAllUI();
        town?.ButtonCharacterAction(building, false);
    }

    /// <summary>To the next knight in the row that is in town.</summary>
    private void Step(int way)
    {
        int at = Array.IndexOf(row, Knight);
        if (at < 0 && way < 0) at = 0;
        for (int i = 1; i <= row.Length; i++)
            if (row[((at + way * i) % row.Length + row.Length) % row.Length] is { body: not null } next)
            {
                Switch(next);
                return;
            }
    }

    private void Switch(KnightPlayer knight)
    {
        KnightManager.Instance.selectPlayer = knight;
        Present();
    }

    private void Present()
    {
        town?.ChaInfoOn(true);
        DrawUI();
        RefreshIcons();
        Voice.Greet();
    }

    private void Guide(KnightPlayer knight)
    {
        var target = Tutorial.Instance.TownStep switch
        {
            TutorialStep.LevelUp => growth.LevelButton,
            TutorialStep.WearGlasses => gear.SlotOf(2),
            TutorialStep.Forge => growth.WeaponButton,
            TutorialStep.UpgradeHeadwear => gear.SlotOf(0),
            TutorialStep.RaiseRank => GrowthLessons.IsOnRank(knight) ? growth.RankButton : status.NextArrow,
            _ => null,
        };
        if (target is not null) Point(target);
    }
}
