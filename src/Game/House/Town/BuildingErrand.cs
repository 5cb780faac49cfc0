/*
 * Runs a building's work as a chain of calls that share site, the building in hand. Use sorts the
 * click, ValidActionStart picks a worker and sends it off, Reach starts the work on arrival, and
 * Complete books the result and plays the finish, or falls back to Cancel. A building without
 * points takes a side path: it is kept in spent, for which Refill gets another piece of work.
 * Finish and Cancel both go through LeaveSpot, which frees the spot and ends the film view.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Town;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>From a click on a building to the goods in the bag.</summary>
internal sealed class BuildingErrand(Cha_Control_House town, MainWalker walker)
{
    /// <summary>Stands for the building with the most work left.</summary>
    private const int BusiestBuilding = 100;
    private const int DoneLines = 5;
    private const float WorkPace = 2.5f, WorkHeight = 2, ItemShow = 1.6f, MoodSeconds = 5;
    /// <summary>A knight that works farther back than this steps forward to show its find.</summary>
    private const float ShowLine = -2, ShowStep = 1.5f;

    /// <summary>Where the present work is done, or the last was.</summary>
    private TaBuildData? site;
    /// <summary>What has nothing to do, and was clicked last.</summary>
    private TaBuildData? spent;
    /// <summary>Whether the worker is on its way.</summary>
    private bool actionStart;

    private ITownHub? Hub => town.hub;
    /// <summary>
    /// False until a first work has been started, since site is null till then.
    /// </summary>
    private bool IsBed => site?.m_Assset.ID == defBuildID.Sleeping;

    /// <param name="isMain">Whether only the selected knight may go.</param>
    public void Use(int building, bool isMain)
    {
        // A negative index from this search ends in the spoken refusal below.
        if (building == BusiestBuilding) building = BuildManager.Instance.GetIndexBiggestPoint(defHouseBuildType.Product);
        if (building < 0)
        {
            town.Speech.Say("speech_error_buildCount");
            town.Gaze.ResetLookPos();
            return;
        }
        if (AssetManager.Instance.BuildList.FindID(building) is not { } row) return;
        if (BuildManager.Instance.GetBuildLevel(row._index) < 1)
        {
            Hub?.TellUnbuilt(row);
            return;
        }
        // Only Product, Ad and Energy buildings send a worker; a type that is not listed does
        // nothing.
        switch (row._buildType)
        {
            case defHouseBuildType.Npc_Guard: Hub?.UIOn_Dispatch(); break;
            case defHouseBuildType.Npc_Penguin: Hub?.UIOn_ShopMaterial(); break;
            case defHouseBuildType.Npc_Fox: Hub?.UIOn_Roulette(); break;
            case defHouseBuildType.Npc_Dino: town.Riding.CallMount(); break;
            case defHouseBuildType.Product or defHouseBuildType.Ad or defHouseBuildType.Energy: ValidActionStart(building, isMain); break;
        }
    }

    /// <summary>The main knight has reached an errand, which may be this one.</summary>
    public void Reach()
    {
        // The arrival may belong to another errand, so only a start that is still pending counts.
        // Clearing the flag below keeps a second arrival from starting the same work twice.
        if (!actionStart) return;
        town.workers.WorkImpact(site);
        town.sound?.SkillStart();
        if (IsBed) walker.Mind?.EmotionAction(eEmotionKind.sleep, MoodSeconds);
        actionStart = false;
    }

    /// <summary>
    /// Leaves site set, because the finishing routine runs on over later frames and still reads it
    /// through IsBed and LeaveSpot.
    /// </summary>
    public void Complete()
    {
        if (site is not { } building || town.mainKnightPlayer is not { } knight) return;
        if (TownWork.Finish(building, knight)) town.StartRoutine(ValidActionComplete_Finish(building.m_Assset));
        else
        {
            Cancel();
            Refusal.Because("errorMsg_040");
        }
        Hub?.ShowNextWork(false);
    }

    public void Cancel()
    {
        LeaveSpot();
        town.workers.PickWorkToolOff(walker.Body);
        town.view.SetPosY_Direct(0);
        town.RefreshMainKnight();
    }

    /// <summary>One more piece of work where there was none, for a film or for gems.</summary>
    public void Refill()
    {
        // The local holds on to the building: a click on another one may change spent while the
        // film runs, but Watched still grants the work to this one.
        if (spent is not { } building) return;
        if (WorkRefills.IsForFilm(building)) Hub?.ShowFilm(Watched);
        else if (WorkRefills.Buy(building)) RechargeBuildPoint_CB(building);

        void Watched()
        {
            WorkRefills.Grant(building);
            RechargeBuildPoint_CB(building);
        }
    }

    private void ValidActionStart(int id, bool isMain)
    {
        Signals.Count("Function_House");
        if (BuildManager.Instance.FindID(id) is not { } building || town.SpotOf(building) is not { } spot) return;
        // No work left: the building is remembered for Refill, and nobody is sent.
        if (building.GetPoint() < 1)
        {
            spent = building;
            if (WorkRefills.Check(building)) Hub?.UIOn_PopUpShort(Localization.Get("info_charge"), WorkRefills.Price(building));
            return;
        }
        if (ChooseWorker(building, spot, isMain, out bool isInPlace) is not { } worker)
        {
            TellExhausted();
            return;
        }
        // Set only once a worker is found, so a refused click leaves the previous site as it was.
        site = building;
        walker.speedFactor = WorkPace;
        town.SelectMainKnight(worker, true);
        town.CinemaOn(true);
        // StripSpeech.SpeechOn holds back its lines while this is set.
        walker.changeCha = false;
        actionStart = true;
        town.workers.StartWorkingKnight(worker, building, isInPlace);
        // Only somebody else has to make room.
        if (!isInPlace && spot.GetInteractedPlayer() is { } user && user != walker.Mind) spot.SendDetachObject();
        SendTo(spot);
        if (!isInPlace) town.workers.PickWorkTool(worker.body, building.m_Assset._toolName);
        town.view.SetPosY_Direct(WorkHeight);
    }

    /// <summary>Who goes: the one already at the spot, the selected one, or the first with the strength. Nobody who is away.</summary>
    private static KnightPlayer? ChooseWorker(TaBuildData building, Obj_Inhouse spot, bool isMain, out bool isInPlace)
    {
        isInPlace = false;
        int needed = building.m_Assset._requireEnergy;
        var selected = KnightManager.Instance.selectPlayer is { } s && Cha_Control_House.IsHere(s) ? s : null;
        // Rest asks for no strength. Without a selected knight the one with the least energy goes,
        // and the result is null if nobody is here.
        if (TownWork.IsRest(building)) return selected ?? Cha_Control_House.KnightsHere.MinBy(k => k.GetActionEnergy());
        if (!isMain && spot.IsReadyWork() && spot.GetInteractedPlayer()?.GetKnightPlayer() is { } ready)
        {
            isInPlace = true;
            return ready;
        }
        // With nobody selected, the comparison with null is false and the choice falls through to
        // the next line.
        if (selected?.GetActionEnergy() >= needed) return selected;
        // If 3 energy is needed, the selected knight has 2 and the others have 1 and 5, the one
        // with 5 goes; with isMain nobody does.
        return isMain ? null : Cha_Control_House.KnightsHere.FirstOrDefault(k => k.GetActionEnergy() >= needed);
    }

    private void TellExhausted()
    {
        // With a full roster there is only the refusal; otherwise the player is asked about a new
        // member.
        if (KnightManager.Instance.GetCount() >= KnightManager.MostKnights) Refusal.Because("short Energy");
        else Signals.Ask(new("addMember", [], 0, 0, () => Hub?.UIOn_BuyCha()));
        town.Gaze.ResetLookPos();
    }

    private void SendTo(Obj_Inhouse spot)
    {
        var place = spot.Object;
        // Otherwise Sweeper.IsSent would stay true, and this walk would still pass for an errand
        // to the litter.
        town.Sweeper.Forget();
        walker.SendTo(place, place.Position with { Y = 0 }, place.Rotation, spot.aniName, spot.activeDistance);
        // The knight walks to the ground at Y 0 but looks at the spot's real height, so the
        // pointer takes the position unflattened.
        town.viewDummy.Position = place.Position;
        walker.Mind?.SetLookObj(town.viewDummy);
        town.view.Follow(place);
    }

    private IEnumerator ValidActionComplete_Finish(AssetBuildData building)
    {
        town.view.SetPosY_Direct(0);
        (walker.Mind as Cha_AI_House)?.SetAutoAction(false);
        town.workers.PickWorkToolOff(walker.Body);
        walker.targetRot = Quaternion.Identity;
        // A knight at Z -3 comes forward to -1.5; one at exactly -2 stays.
        if (walker.targetPos.Z < ShowLine) walker.targetPos += new Vector3(0, 0, ShowStep);
        if (IsBed) walker.Animator?.Play("sleep_wake");
        else ShowFind();
        yield return Wait.Seconds(ItemShow);

        // Comes after the wait, so that the spot stays taken and the film view stays on while the
        // find is shown.
        LeaveSpot();
        if (IsBed)
        {
            walker.Mind?.EmotionAction(eEmotionKind.tired, MoodSeconds);
            (walker.changeCha, town.Speech.rndMotion) = (true, IdleMotions.Stretch);
        }
        else
        {
            walker.Mind?.ResetEmotion();
            // Each building has a block of ten keys, of which the first five are drawn: ID 3 gives
            // 31 to 35. Forced, so that the line also shows while the controls are hidden.
            town.Speech.Say($"speech_actionComplete{building.ID * 10 + Chance.Range(1, DoneLines + 1)}", force: true);
        }
        Hub?.RefreshBuildIconPoint_Index(building._index);
        town.RefreshMainKnight();
    }

    private void ShowFind()
    {
        walker.Animator?.Play(Chance.Range(0, 2) == 0 ? "getItem2" : "getItem");
        town.Gaze.SetLookWeight(1);
        walker.Mind?.SetLookObj(town.Object.Part("praise"));
        walker.Mind?.EmotionAction(eEmotionKind.smile, MoodSeconds);
    }

    private void LeaveSpot()
    {
        // Without a site or a spot there is nothing to free, but the film view below is ended all
        // the same.
        if (site is not null && town.SpotOf(site) is { } spot)
        {
            spot.SetInteracted(null);
            town.view.SetPosX_Direct(TownPlan.ViewOf(spot.objCollisionType), false);
            town.DisactiveObj();
        }
        town.CinemaOn(false);
    }

    private void RechargeBuildPoint_CB(TaBuildData building)
    {
        // A building without a spot gets no burst, yet the hub still hears of the new work.
        if (town.SpotOf(building) is { } spot) town.pt_gather.BurstAt(spot.Object.Position);
        Hub?.TellRecharged(building.m_Assset._index);
    }
}
