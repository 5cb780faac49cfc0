using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Tables;

namespace Drumroad.Game.House.Town;

/// <summary>The knights' bodies, and how a new one arrives.</summary>
public sealed partial class Cha_Control_House
{
    private const int WholeFigure = -1, BodyOnly = 2;
    private const float ArrivalPace = 1.2f;
    /// <summary>Before the camera that shows goods high above the town.</summary>
    private static readonly Vector3 showroom = new(2, 44.9f, 0.33f);

    /// <summary>Builds everyone who is not away on an expedition.</summary>
    public void LoadAllKnights()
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

    /// <summary>Builds a knight's body, or builds it anew in other clothes, and gives it its part in the town.</summary>
    public void LoadKnight(int type, KnightPlayer knight, bool isMain, bool aiOn, Vector3 pos, int bodyCode)
    {
        if (knight.body is { } before) script_work.PickWorkToolOff(before);
        CharacterManager.Instance.SetCharacterFromDetail(type, bodyCode, knight);
        knight.SetEnterRaid(false);
        if (knight.body is not { } body) return;
        body.GetComponent<Cha_Animator_Receiver>()!.Init(myTransform, knight.GetJobIndex());
        body.GetComponent<Animator>()!.Controller = animator_knight;
        CharacterManager.Instance.SetWeapon(knight);
        body.Place(pos, Quaternion.Identity);
        if (knight.id == Model.Equipment.TaEquipItemData.DisplayId) return;

        var ai = body.Add<Cha_AI_House>();
        ai.SetKnightPlayer(knight, nightTime);
        if (script_ui?.IsBattleReady() == true)
        {
            if (knight.IsGameTeam() is >= 0 and var slot) ai.BattleReady(slot, true, false);
        }
        else if (isMain)
        {
            mainKnightPlayer = KnightManager.Instance.selectPlayer = knight;
            Steer(ai);
            ai.SetAIFirstTime(false);
        }
        ai.SetAIOn(aiOn);
    }

    /// <summary>Shows somebody who is not of the player's own, in whatever mood.</summary>
    public void LoadKnightTemp(KnightPlayer player)
    {
        LoadKnight(WholeFigure, player, false, false, showroom, 0);
        if (player.body?.GetComponent<Animator>() is { } animator) RndMotionTarget(-1, animator, player.face?.GetComponent<Emotion>());
    }

    public void LoadPet(KnightPlayer knight)
    {
        if (knight.GetMyPet() is not { } item || script_petControl?.LoadPet_House(item.assetEquip, knight) is not { } pet) return;
        knight.pet = pet;
        knight.myPetItemId = item.GetID();
    }

    /// <summary>Bodies and pets live in the town and are changed here.</summary>
    private void FollowLook(KnightPlayer knight, int slotType)
    {
        if (slotType == defEquipSlotType.Costume2) ChangeBodyFocusKnight(knight, -1);
        if (slotType != defEquipSlotType.Pet || knight.body is null) return;
        if (knight.GetMyPet() is not null) LoadPet(knight);
        else
        {
            script_petControl?.RemovePet(knight.pet);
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
        script_cam.FixCam(knight, 0, 0.5f, 0, false);
    }

    /// <summary>The carrier has come to its end.</summary>
    public void ArrivalTown()
    {
        if (KnightManager.Instance.selectPlayer?.body is { } knight && knight.Root == toCastle.Root) knight.SetParent(null);
        toCastle.SetActive(false);
        SelectMainKnight(KnightManager.Instance.selectPlayer, false);
        if (SetStory()) script_cam.ExpandArea();
        else CinemaOn(false);
    }

    /// <summary>Takes a body under control.</summary>
    private void Steer(Cha_AI_House? ai)
    {
        script_mainAI = ai;
        mainCha = ai?.Object;
        mainAnim = mainCha?.GetComponent<Animator>();
        if (mainCha is not null) mainChaPos = mainCha.Position;
    }
}
