using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>The knights' bodies, and how a new one arrives.</summary>
public sealed partial class Cha_Control_House
{
    private const int BodyOnly = 2;
    private const float ArrivalPace = 1.2f;

    /// <summary>Builds everyone who is not away on an expedition.</summary>
    public override void LoadAllKnights()
    {
        mainKnightPlayer = KnightManager.Instance.GetMainKnight();
        bool isExpedition = GuildManager.Instance.GetExploreTime() > 0;
        foreach (var knight in KnightManager.Instance.ltKnightPlayer.ToArray())
        {
            if (isExpedition && knight.GetEnterRaid()) continue;
            LoadKnight(WholeFigure, knight, false, true, default, 0);
            LoadPet(knight);
        }
    }

    /// <summary>Somebody who joined while the player was here walks in.</summary>
    public void Welcome(KnightPlayer knight)
    {
        LoadKnight(WholeFigure, knight, false, true, default, 0);
        knight.SetThumbnail(false);
        script_ui?.RefreshCharacterSlotAll();
        script_ui?.KnightUnlockCheck();
    }

    public override void LoadKnight(int type, KnightPlayer knight, bool isMain, bool aiOn, Vector3 pos, int bodyCode)
    {
        if (knight.body is { } before) script_work.PickWorkToolOff(before);
        knight.SetEnterRaid(false);
        if (BuildBody(type, knight, pos, bodyCode) is not { } body || knight.id == TaEquipItemData.DisplayId) return;

        var ai = body.Add<Cha_AI_House>();
        ai.SetKnightPlayer(knight, nightTime);
        if (script_ui?.IsBattleReady() == true)
        {
            if (knight.IsGameTeam() is >= 0 and var slot) ai.BattleReady(slot, true, false);
        }
        else if (isMain) MakeMain(knight, ai);
        ai.SetAIOn(aiOn);
    }

    /// <summary>Bodies and pets live in the town and are changed here.</summary>
    private void FollowLook(KnightPlayer knight, int slotType)
    {
        if (slotType == defEquipSlotType.Costume2) ChangeBodyFocusKnight(knight, -1);
        if (slotType != defEquipSlotType.Pet || knight.body is null) return;
        if (knight.GetMyPet() is not null) LoadPet(knight);
        else
        {
            PetMove_House.RemovePet(knight.pet);
            (knight.pet, knight.myPetItemId) = (null, 0);
        }
    }

    /// <summary>Changes a knight's body where it stands.</summary>
    public void ChangeBodyFocusKnight(KnightPlayer knight, int bodyCode)
    {
        if (knight.body is not { } before) return;
        bool isSelected = knight == KnightManager.Instance.selectPlayer, isLineup = script_ui?.IsBattleReady() == true;
        bool isMain = knight == mainKnightPlayer;
        bool aiOn = !isMain || isLineup;
        LoadKnight(BodyOnly, knight, isMain && !isLineup && isSelected, aiOn, before.Position, bodyCode);
        if (knight.body?.GetComponent<Cha_AI_House>() is not { } ai) return;
        if (isSelected)
        {
            Steer(ai);
            ai.SetLookObj(cam_extra);
        }
        else if (!aiOn) ai.SetAIFirstTime(false);
        ai.SetLookWeight(1);
        knight.pet?.GetComponent<PetMove_House>()?.SetCha(knight.body);
    }

    /// <summary>Carries a new knight into the town.</summary>
    public void SummonKnightShow(SceneObject knight)
    {
        toCastle.SetActive(true);
        knight.SetParent(toCastle.Child(0) ?? toCastle, keepWorldPose: false);
        if (toCastle.GetComponent<ClipPlayer>() is { } player)
        {
            if (player["toTown"] is { } clip) clip.Speed = ArrivalPace;
            player.Play("toTown");
        }
        knight.GetComponent<Cha_AI_House>()?.SetSuggestMove();
        script_cam.Film(toCastle.Part("seat/seen"));
    }

    /// <summary>The carrier has come to its end.</summary>
    public void ArrivalTown()
    {
        if (KnightManager.Instance.selectPlayer?.body is { } knight && knight.Root == toCastle.Root) knight.SetParent(null);
        toCastle.SetActive(false);
        script_cam.FixCam(null, 0, 0, 0, false);
        SelectMainKnight(KnightManager.Instance.selectPlayer, false);
        if (SetStory()) script_cam.ExpandArea();
        else CinemaOn(false);
    }
}
