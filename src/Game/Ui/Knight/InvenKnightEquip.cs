using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Knight;

/// <summary>
/// One knight with all that it has, and the ways to make it stronger. It always shows the selected knight,
/// whose figure stands high above the town before a camera of its own.
/// </summary>
public sealed partial class InvenKnightEquip : Component, IKnightScreen, IShowroom
{
    /// <summary>Of the camera; it sees no further than the stage, or towers would rise into a tall picture.</summary>
    private const float Eye = 52.3f, Distance = 13.4f, View = 67, Depth = 20;
    /// <summary>Where the camera slides to make room beside the figure, for a popup and for a weapon.</summary>
    private const float BesidePopup = -3.2f, BesideWeapon = -2.8f;
    /// <summary>Degrees that lift the figure in the picture, over popups of three heights.</summary>
    private const float OverLow = 5, OverMiddle = 9.5f, OverHigh = 13.5f, TiltPace = 8;
    private static readonly Vector3 showroom = new(0, 50, 0);

    private SceneObject pop_char_status = null!, set_costume = null!, set_lookCostume = null!, subMenu = null!;
    private UI_House? script_UI_House;
    private Cha_Control_House? script_HouseControl;
    private KnightPlayer? targetKnightPlayer;
    private bool reOpen;
    private float tilt, wantedTilt;

    /// <summary>The row of knights in the town has to be drawn anew.</summary>
    public bool changeSort { get; set; }

    public bool IsUnderPointer => script_HouseControl?.CloseUp.IsUnderPointer() == true;

    private Cha_AI_House? Ai => targetKnightPlayer?.body?.GetComponent<Cha_AI_House>();

    protected override void Wake()
    {
        pop_char_status = Object.Part("pop_char_status");
        set_costume = Object.Part("costume/set_costume");
        set_lookCostume = Object.Part("set_lookCostume");
        subMenu = Object.Part("subMenu");
        script_UI_House = World.FindTag<UI_House>("ui");
        script_HouseControl = World.FindTag<Cha_Control_House>("Player");
        FindStatus();
        FindEquipment();
        FindGrowth();
        BuildPodium();
        BuildBackdrop();
    }

    protected override void Enabled() => ShowStage(true);

    protected override void Update()
    {
        if (weaponParent is { IsActive: true }) weaponParent.LocalEuler = new(0, SwayDegrees * MathF.Sin((float)Time.Now * SwayPace), 0);
        if (tilt == wantedTilt || script_HouseControl?.cam_extra is not { } extra) return;
        tilt = Maths.MoveTowards(Maths.Lerp(tilt, wantedTilt, TiltPace * Time.Delta), wantedTilt, Time.Delta);
        extra.Rotation = Maths.Euler(tilt, 180, 0);
    }

    protected override void Disabled()
    {
        EndShow();
        Hush();
        HideBanner();
        ShowStage(false);
        weaponParent?.SetActive(false);
    }

    protected override void Destroyed()
    {
        podium?.Destroy();
        backdrop?.Destroy();
        weaponParent?.Destroy();
    }

    public void OnStartUI()
    {
        script_HouseControl?.ChaInfoOn(true, reOpen);
        targetKnightPlayer = KnightManager.Instance.selectPlayer;
        targetKnightPlayer?.UpdateStatus();
        StandStill();
        if (reOpen) targetKnightPlayer?.body?.Place(showroom, Quaternion.Identity);
        else
        {
            Film();
            OffAllSet(true);
        }
        DrawCharStatus();
        DrawEquipItem();
        RefreshIcons();
        Greet();
        reOpen = false;
        ShowLookCostume(true);
    }

    public void OnCloseUI()
    {
        foreach (var popup in new[] { eGUISetID.UpgradeWeapon, eGUISetID.LevelGradeUp, eGUISetID.InvenEquip, eGUISetID.Popup_Detail })
            UI_Control.Instance.CloseUI(popup);
        script_HouseControl?.ChaInfoOn(false, reOpen);
        if (script_UI_House?.IsBattleReady() == false) script_HouseControl?.SelectMainKnight(KnightManager.Instance.GetMainKnight(), false);
        if (!changeSort) return;
        script_UI_House?.RefreshCharacterSlotAll();
        script_UI_House?.KnightUnlockCheck();
        changeSort = false;
    }

    public void NextCha() => Step(1);
    public void PrevCha() => Step(-1);

    /// <summary>Shows a given knight, if it is in town.</summary>
    public void SetTargetCha(KnightPlayer knight)
    {
        if (knight.body is not null) Switch(knight);
    }

    public void OffAllSet(bool on)
    {
        SetActiveStatus(on);
        SetActiveCostume(on);
        ShowSubMenu(on);
        if (!on) Hush();
    }

    public void SetActiveStatus(bool on) => pop_char_status.SetActive(on);
    public void SetActiveCostume(bool on) => set_costume.Parent!.SetActive(on);
    public void ShowSubMenu(bool on) => subMenu.SetActive(on);

    public void ShowArrows(bool on)
    {
        Object.Part("pop_char_status/arrows").SetActive(on);
        if (!on) Hush();
    }

    /// <summary>To the next knight in the row that is in town.</summary>
    private void Step(int way)
    {
        var roster = KnightManager.Instance.ltKnightPlayer;
        int at = roster.IndexOf(KnightManager.Instance.selectPlayer!);
        if (at < 0 && way < 0) at = 0;
        for (int i = 1; i <= roster.Count; i++)
            if (roster[((at + way * i) % roster.Count + roster.Count) % roster.Count] is { body: not null } next)
            {
                Switch(next);
                return;
            }
    }

    private void Switch(KnightPlayer knight)
    {
        reOpen = true;
        script_HouseControl?.ChaInfoOn(false, true);
        KnightManager.Instance.selectPlayer = knight;
        OnStartUI();
    }

    /// <summary>Frames the figure between the screen's upper and lower part.</summary>
    private void Film()
    {
        if (script_HouseControl?.cam_extra is not { } extra) return;
        World.FindComponent<Camera_Main_House>()?.StopExtraCamPos();
        extra.Place(new(0, Eye, Distance), Maths.Euler(0, 180, 0));
        var lens = extra.GetComponent<Camera>()!;
        (lens.FieldOfView, lens.Far) = (View, Depth);
        tilt = wantedTilt = 0;
    }
}
