/*
 * Runs a building's work from the tap to the reward. ButtonCharacterAction opens a screen or calls
 * ValidActionStart, which picks a worker, makes it the main knight and sends it to the spot
 * through ActiveObj. On arrival ActiveObjImpact starts the work, and ValidActionComplete then
 * books the result or cancels. buildID and pBuildData carry the chosen building through these
 * steps, and actionStart tells a walk to work from any other walk. Both endings must free the
 * spot, put the tool away and bring camera and cinema mode back.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Town;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>From a tap on a building to the goods in the bag.</summary>
public sealed partial class Cha_Control_House
{
    /// <summary>Stands for the building with the most work left.</summary>
    private const int BusiestBuilding = 100;
    private const int Bed = 7;
    /// <summary>
    /// Below this count a lack of workers leads to the offer of a new knight, from it on only to a
    /// message.
    /// </summary>
    private const int MostKnights = 12;
    private static readonly Vector3 BesideKnight = new(0, 0, 1.8f);
    private const float WorkHeight = 2, ItemShow = 1.6f;

    public void ButtonCharacterAction(int _ID, bool _main)
    {
        // The placeholder becomes a real ID here. A negative answer means that no building can be
        // offered, and ends in the error below.
        if (_ID == BusiestBuilding) _ID = BuildManager.Instance.GetIndexBiggestPoint(defHouseBuildType.Product);
        if (_ID < 0)
        {
            SayError("speech_error_buildCount");
            ResetLookPos();
            return;
        }
        // ValidActionStart and the steps after it read the building from this field, not from a
        // parameter.
        buildID = _ID;
        if (AssetManager.Instance.BuildList.FindID(_ID) is not { } row) return;
        if (BuildManager.Instance.GetBuildLevel(row._index) < 1)
        {
            TellUnbuilt(row);
            return;
        }
        switch (row._buildType)
        {
            case defHouseBuildType.Npc_Guard: script_ui?.UIOn_Dispatch(); break;
            case defHouseBuildType.Npc_Penguin: script_ui?.UIOn_ShopMaterial(); break;
            case defHouseBuildType.Npc_Fox: script_ui?.UIOn_Roulette(); break;
            // The jump aims 1.8 before the knight in Z, and is left out while the knight is
            // already riding.
            case defHouseBuildType.Npc_Dino when mainCha.IsAlive() && !rideOn: dino?.Jump(myTransform.Position - BesideKnight, true); break;
            case defHouseBuildType.Product or defHouseBuildType.Ad or defHouseBuildType.Energy: ValidActionStart(_main); break;
        }
    }

    public void ValidActionStart(bool _main)
    {
        Signals.Count("Function_House");
        speedFactor = WorkPace;
        pBuildData = BuildManager.Instance.FindID(buildID);
        if (pBuildData is null || SpotOf(pBuildData) is not { } spot) return;
        // Without a point left there is nothing to do, so a refill is offered at most, and no
        // knight is called.
        if (pBuildData.GetPoint() < 1)
        {
            if (WorkRefills.Check(pBuildData)) script_ui?.UIOn_PopUpShort(true, Localization.Get("info_charge"), WorkRefills.Price(pBuildData));
            return;
        }
        var worker = ChooseWorker(pBuildData, spot, _main, out bool isInPlace);
        if (worker is null)
        {
            if (KnightManager.Instance.GetCount() < MostKnights)
                GameManager.Instance.CommonPopup(eCommonPopupType.YESNO, Localization.Get("addMember"), () => script_ui?.UIOn_BuyCha());
            else GameManager.Instance.SimpleError("short Energy");
            ResetLookPos();
            return;
        }
        // The worker must be the main knight before ActiveObj runs, since that sets the main
        // knight's target. Passing true leaves out the greeting and the clearing of the target.
        SelectMainKnight(worker, true);
        CinemaOn(true);
        changeCha = false;
        // Read on arrival, where it turns the end of the walk into the start of the work.
        actionStart = true;
        script_work.StartWorkingKnight(worker, pBuildData, isInPlace);
        // Only somebody else has to make room.
        if (!isInPlace && spot.GetInteractedPlayer() is { } user && user != script_mainAI) spot.SendDetachObject();
        ActiveObj(spot.Object, true);
        // A knight already in place took its tool when it arrived.
        if (!isInPlace) script_work.PickWorkTool(worker.body, pBuildData.m_Assset._toolName);
        script_cam.SetPosY_Direct(WorkHeight);
    }

    /// <summary>Who goes: the one already at the spot, the selected one, or the first with the strength. Nobody who is away.</summary>
    private static KnightPlayer? ChooseWorker(TaBuildData building, Obj_Inhouse spot, bool _main, out bool isInPlace)
    {
        isInPlace = false;
        int needed = building.m_Assset._requireEnergy;
        var selected = KnightManager.Instance.selectPlayer is { } s && IsHere(s) ? s : null;
        // Energy buildings ask for no strength: the selected knight goes, or else the one with the
        // least energy.
        if (building.m_Assset._buildType == defHouseBuildType.Energy) return selected ?? KnightManager.Instance.ltKnightPlayer.Where(IsHere).MinBy(k => k.GetActionEnergy());
        if (!_main && spot.IsReadyWork() && spot.GetInteractedPlayer()?.GetKnightPlayer() is { } ready)
        {
            isInPlace = true;
            return ready;
        }
        // With nobody selected the comparison is false. If 3 is needed and the selected knight has
        // 2, the first in the list with 3 or more goes, but under _main nobody does.
        if (selected?.GetActionEnergy() >= needed) return selected;
        return _main ? null : KnightManager.Instance.ltKnightPlayer.Find(k => IsHere(k) && k.GetActionEnergy() >= needed);
    }

    /// <summary>
    /// A knight on an expedition does not count, even if its body is still there.
    /// </summary>
    private static bool IsHere(KnightPlayer knight) => knight.body is not null && !knight.GetEnterRaid();

    public override void ActiveObjImpact()
    {
        // The knight has to be off its mount before the work or the base class's arrival begins.
        RideOn(false);
        RefreshNameCard();
        if (actionStart)
        {
            script_work.WorkImpact(pBuildData);
            script_sound?.SkillStart();
            if (buildID == Bed) script_mainAI?.EmotionAction(eEmotionKind.sleep, 5);
            // Cleared at once, so that a later arrival does not start the same work again.
            actionStart = false;
        }
        base.ActiveObjImpact();
    }

    public void ValidActionComplete()
    {
        // Without a building or a main knight there is nothing to book, and the screen stays as it
        // is.
        if (pBuildData is not { } building || mainKnightPlayer is not { } knight) return;
        if (TownWork.Finish(building, knight, GameManager.Instance.GetTutorialIndex(), out bool finishesStep))
        {
            if (finishesStep) GameManager.Instance.CompleteTutorialIndex();
            StartRoutine(ValidActionComplete_Finish(true));
        }
        else
        {
            // If the work cannot be booked, the scene is still cleared, so the player is not left
            // in cinema mode.
            ValidActionCancel();
            GameManager.Instance.SimpleError("errorMsg_040");
        }
        script_ui?.ShowNextWork(false);
    }

    /// <summary>
    /// Gives back what ValidActionStart took, without a reward or a closing scene.
    /// </summary>
    public void ValidActionCancel()
    {
        if (pBuildData is not null && SpotOf(pBuildData) is { } spot) ActiveObj(spot.Object, false);
        script_work.PickWorkToolOff(mainCha);
        script_cam.SetPosY_Direct(0);
        CinemaOn(false);
        script_mainAI?.SetLookObj(null);
        RefreshNameCard();
        RefreshCharacterSlot_Index(mainKnightPlayer);
    }

    private IEnumerator ValidActionComplete_Finish(bool _getItem)
    {
        // With this off the knight's stay counts down again, and it can choose something new.
        script_cam.SetPosY_Direct(0);
        (script_mainAI as Cha_AI_House)?.SetAutoAction(false);
        script_work.PickWorkToolOff(mainCha);
        if (_getItem)
        {
            targetRot = Quaternion.Identity;
            // Brings the knight forward from a spot at the back, so Z -4 becomes -2.5. Spots from
            // -2 on stay.
            if (targetPos.Z < -2) targetPos.Z += 1.5f;
            if (buildID == Bed) mainAnim?.Play("sleep_wake");
            else
            {
                mainAnim?.Play(Chance.Range(0, 2) == 0 ? "getItem2" : "getItem");
                SetLookWeight(1);
                script_mainAI?.SetLookObj(myTransform.Child(0));
                script_mainAI?.EmotionAction(eEmotionKind.smile, 5);
            }
            // The spot stays taken while the reward is shown, because freeing it also clears the
            // knight's target.
            yield return Wait.Seconds(ItemShow);
        }
        if (pBuildData is not null && SpotOf(pBuildData) is { } spot) ActiveObj(spot.Object, false);
        CinemaOn(false);
        script_mainAI?.SetLookObj(null);
        if (buildID == Bed)
        {
            script_mainAI?.EmotionAction(eEmotionKind.tired, 5);
            changeCha = true;
            rndMotion = 7;
        }
        else
        {
            script_mainAI?.ResetEmotion();
            // Each building has its own lines: building 3 with a draw of 2 reads
            // speech_actionComplete32.
            StartRoutine(SpeechOn(script_mainAI, Localization.Get($"speech_actionComplete{buildID * 10 + Chance.Range(1, 6)}"), "", true, eEmotionKind.noface));
        }
        RefreshNameCard();
        script_ui?.RefreshBuildIconPoint_Index(buildID - 1);
        RefreshCharacterSlot_Index(mainKnightPlayer);
    }

    /// <summary>Sends the main knight to a spot, or frees the spot and the knight.</summary>
    public void ActiveObj(SceneObject _targetObj, bool _on)
    {
        // Objects without an Obj_Inhouse are ignored, both for going and for freeing.
        if (_targetObj.GetComponent<Obj_Inhouse>() is not { } spot) return;
        if (!_on)
        {
            // The spot is freed first, then the camera gets the view for its kind, and last the
            // knight loses its target.
            spot.SetInteracted(null);
            script_cam.SetPosX_Direct(TownPlan.ViewOf(spot.objCollisionType), false);
            DisactiveObj();
            return;
        }
        eventActionIndex = -1;
        targetObj = _targetObj;
        targetAni = spot.aniName;
        targetRot = _targetObj.Rotation;
        // The knight walks on the ground, while viewDummy keeps the spot's real height for its
        // eyes.
        targetPos = _targetObj.Position with { Y = 0 };
        viewDummy.Position = _targetObj.Position;
        script_mainAI?.SetLookObj(viewDummy);
        script_cam.FixCam(_targetObj, 0, 1, 0, false);
        activeObjDistance = spot.activeDistance;
    }

    public void JudgeRechargeBuildPoint()
    {
        // The building is held in a local variable, so a film that ends later refills this one,
        // even if another has been chosen since.
        if (pBuildData is not { } building) return;
        // A film grants its points only through Watched. A purchase that fails changes nothing
        // here.
        if (WorkRefills.IsForFilm(building)) script_ui?.ShowFilm(Watched);
        else if (WorkRefills.Buy(building)) RechargeBuildPoint_CB(building);

        void Watched()
        {
            WorkRefills.Grant(building);
            RechargeBuildPoint_CB(building);
        }
    }

    private void RechargeBuildPoint_CB(TaBuildData building)
    {
        script_ui?.UIOn_PopUpShort(false, "", 0);
        script_ui?.RefreshBuildIconPoint_Index(building.m_Assset._index);
        // The burst needs a place in the town and is left out if the building has no spot.
        if (SpotOf(building) is { } spot) pt_gather.BurstAt(spot.Object.Position);
        GameManager.Instance.SimpleError("confirm_rechargeBuild");
    }

    /// <summary>The spot at which a building's work is done.</summary>
    public Obj_Inhouse? SpotOf(TaBuildData building) => actionPoint.Find(building.m_Assset._pointName)?.GetComponent<Obj_Inhouse>();

    private static void TellUnbuilt(AssetBuildData row)
    {
        // Takes the first matching row above level 1 in list order, not the lowest: levels 1, 6, 4
        // give 6. Without a match the message names level 1.
        int level = AssetManager.Instance.GuildReward.GetList().Where(r => r._level > 1 && r._buildCode == row._code).Select(r => r._level).FirstOrDefault(1);
        // The description is optional, and without a text for it the popup leaves that part empty.
        string info = $"build_info{row.ID}";
        GameManager.Instance.CommonPopup(eCommonPopupType.CONFIRM,
            $"{Localization.Get($"build_name{row.ID}")}\n\n{(Localization.Has(info) ? Localization.Get(info) : "")}\n[c][3333ff]{Localization.Get("errorMsg_023", level)}[-][/c]");
    }
}
