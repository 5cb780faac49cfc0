using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>The knights: their bodies, who is the main one, and how they come and go.</summary>
public sealed partial class Cha_Control_House
{
    private const int BodyOnly = 2, GiftLines = 12;
    private const float ArrivalPace = 1.2f, NewcomerPace = 4, GiftSeconds = 0.5f;

    internal static IEnumerable<KnightPlayer> KnightsHere => KnightManager.Instance.ltKnightPlayer.Where(IsHere);

    internal static bool IsHere(KnightPlayer knight) => knight.body is not null && !knight.GetEnterRaid();

    /// <summary>Builds everyone who is at home. Of who is away on an expedition only the portrait is seen.</summary>
    public override void LoadAllKnights()
    {
        mainKnightPlayer = KnightManager.Instance.GetMainKnight();
        bool isExpedition = GuildManager.Instance.GetExploreTime() > 0;
        var roster = KnightManager.Instance.ltKnightPlayer;
        foreach (var knight in roster) knight.SetAction(eKnightActionType.NONE);
        foreach (var knight in roster)
        {
            if (isExpedition && knight.GetEnterRaid())
            {
                CharacterManager.Instance.LoadPortrait(knight);
                continue;
            }
            LoadKnight(WholeFigure, knight, false, true, default, 0);
            LoadPet(knight);
        }
    }

    public override void LoadKnight(int type, KnightPlayer knight, bool isMain, bool aiOn, Vector3 pos, int bodyCode)
    {
        if (knight.body is { } before) workers.PickWorkToolOff(before);
        knight.SetEnterRaid(false);
        if (BuildBody(type, knight, pos, bodyCode) is not { } body || knight.id == TaEquipItemData.DisplayId) return;

        var ai = body.Add<Cha_AI_House>();
        ai.SetKnightPlayer(knight, nightTime);
        if (IsLineup)
        {
            if (knight.IsGameTeam() is >= 0 and var slot) ai.BattleReady(slot, true, false);
        }
        else if (isMain) MakeMain(knight, ai);
        ai.SetAIOn(aiOn);
    }

    /// <summary>Changes a knight's body where it stands. Whoever is on show changes in the town, and comes back.</summary>
    public void ChangeBodyFocusKnight(KnightPlayer knight, int bodyCode)
    {
        if (knight.body?.GetComponent<Cha_AI_House>() is not { } before) return;
        bool isOnShow = before.IsOnShow;
        before.StepDown();
        bool isMain = before.Object == Walker.Body;
        if (isMain) Riding.Dismount();
        // The old body goes at the end of the frame, and must not act any more.
        before.Object.Remove(before);
        LoadKnight(BodyOnly, knight, isMain, !isMain, before.Object.Position, bodyCode);
        if (isOnShow) CloseUp.Show(knight);
    }

    /// <summary>Makes a knight the main one. It comes to where the player looks, unless it has work to do.</summary>
    public void SelectMainKnight(KnightPlayer? knight, bool working)
    {
        if (knight?.body is null) knight = KnightManager.Instance.ltKnightPlayer.Find(k => k.body is not null);
        if (knight?.body is not { } body) return;
        hub?.UIOn_KnightInfo(false);
        KnightManager.Instance.selectPlayer = knight;
        if (body == Walker.Body) return;
        var ai = body.GetComponent<Cha_AI_House>()!;
        Riding.Dismount();
        view.SetPosY_Direct(0);
        Gaze.ResetLookPos();
        KnightManager.Instance.SetMainKnight(knight);
        MakeMain(knight, ai);
        Walker.speedFactor = NewcomerPace;
        RefreshMainKnight();
        if (working) return;
        ai.SetLookWeight(1);
        DisactiveObj();
        SpeechOff();
        Walker.changeCha = true;
        workers.PickWorkToolOff(body);
    }

    /// <summary>Lets the main knight go, or takes the stored one back.</summary>
    public void ReleaseMainCha(bool release)
    {
        Riding.Dismount();
        if (!release)
        {
            SelectMainKnight(KnightManager.Instance.GetMainKnight(), false);
            Hand.LookAtModeOn(false);
        }
        else Walker.Steer(null);
    }

    /// <summary>Closes all screens and carries a new knight into the town.</summary>
    public void SummonKnightShow(KnightPlayer newcomer)
    {
        LoadKnight(WholeFigure, newcomer, false, false, default, 0);
        newcomer.SetThumbnail(false);
        if (newcomer.body is not { } knight) return;

        CinemaOn(true);
        KnightManager.Instance.selectPlayer = newcomer;
        toCastle.SetActive(true);
        knight.SetParent(toCastle.Part("seat"), keepWorldPose: false);
        if (toCastle.GetComponent<ClipPlayer>() is { } player)
        {
            if (player["toTown"] is { } clip) clip.Speed = ArrivalPace;
            player.Play("toTown");
        }
        knight.GetComponent<Cha_AI_House>()?.SetSuggestMove();
        view.Film(toCastle.Part("seat/seen"));
    }

    /// <summary>Takes a knight that has been marked as away out of the town.</summary>
    public void DispatchStart(KnightPlayer knight)
    {
        var roster = KnightManager.Instance;
        var stayer = roster.ltKnightPlayer.Find(k => k != knight && !k.GetEnterRaid());
        if (knight == roster.GetMainKnight() && stayer is not null) roster.SetMainKnight(stayer);
        hub?.DispatchStart(knight);
        if (knight.body is not { } body) return;
        if (body == Walker.Body)
        {
            Riding.Dismount();
            Walker.Steer(null);
        }
        body.GetComponent<Cha_AI_House>()?.DestroyChaAll();
    }

    public void CartStart()
    {
        CinemaOn(true);
        cart.SetActive(false).SetActive(true);
        view.Film(cart.Part("team/seen"));
        sound?.TempSoundLoad("ui_cart", false);
    }

    /// <summary>The wagon is gone: those who stay line up.</summary>
    public void CartArrival()
    {
        cart.SetActive(false);
        hub?.BattleReady(true, false);
        view.Release();
        view.SetPosX_Direct(TownPlan.LineupX, false);
        CinemaOn(false);
    }

    /// <summary>Those who have come home walk in.</summary>
    public void DispatchFinish(IEnumerable<KnightPlayer> team)
    {
        foreach (var knight in team)
        {
            hub?.DispatchFinish(knight);
            if (knight.body is not null) continue;
            LoadKnight(WholeFigure, knight, false, true, default, 0);
            LoadPet(knight);
        }
    }

    private void Welcome(KnightPlayer knight) => StartRoutine(ArriveAfterThanks(knight));

    /// <summary>The shop's thanks for a package come up in this frame, and would hide the knight's entrance.</summary>
    private IEnumerator ArriveAfterThanks(KnightPlayer knight)
    {
        do yield return null;
        while (hub?.IsPopupOn() == true);
        SummonKnightShow(knight);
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

    /// <summary>The carrier has come to its end.</summary>
    private void ArrivalTown()
    {
        if (KnightManager.Instance.selectPlayer?.body is { } knight && knight.Root == toCastle.Root) knight.SetParent(null);
        toCastle.SetActive(false);
        view.Release();
        SelectMainKnight(KnightManager.Instance.selectPlayer, false);
        if (SetStory()) view.ExpandArea();
        else CinemaOn(false);
    }

    /// <summary>A knight that was called greets the player, one way or another.</summary>
    private void Greet()
    {
        Walker.changeCha = Hand.dragOn = false;
        Walker.speedFactor = MainWalker.UsualPace;
        if (Walker.Animator is not { } anim) return;
        if (mainKnightPlayer?.GetMissionReward() == false) StartRoutine(GetKnightReward(mainKnightPlayer, anim));
        else if (Chance.Range(0, 4) == 2) Speech.Gossip();
        else Speech.RndMotionTarget(Speech.rndMotion, anim, null);
    }

    /// <summary>Hands over the day's present, unless the player has turned to something else.</summary>
    private IEnumerator GetKnightReward(KnightPlayer knight, Animator anim)
    {
        anim.Play("emo_gift");
        Speech.Say($"speech_gift{Chance.Range(1, GiftLines + 1)}");
        for (float left = GiftSeconds; left > 0; left -= Time.Delta)
        {
            if (Hand.dragOn || hub?.IsUiOff() == true)
            {
                anim.CrossFade("idle1", IdleMotions.Fade);
                Walker.changeCha = Hand.dragOn;
                yield break;
            }
            yield return null;
        }
        KnightPresents.Give(knight);
    }
}
