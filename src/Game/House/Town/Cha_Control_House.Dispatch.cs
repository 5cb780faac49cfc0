using Drumroad.Game.Art.Knights;

namespace Drumroad.Game.House.Town;

/// <summary>Knights leave on an expedition, and come back.</summary>
public sealed partial class Cha_Control_House
{
    private const float LineupX = -80;
    private const int ReturnNotice = 10;

    /// <summary>The wagon of expeditions; showing it lets it depart.</summary>
    public SceneObject cart = null!;

    /// <summary>Takes a knight that has been marked as away out of the town.</summary>
    public void DispatchStart(KnightPlayer _knightPlayer)
    {
        if (_knightPlayer == KnightManager.Instance.GetMainKnight() && KnightManager.Instance.ltKnightPlayer.Find(k => k != _knightPlayer && !k.GetEnterRaid()) is { } next)
            KnightManager.Instance.SetMainKnight(next);
        script_ui?.DispatchStart(_knightPlayer);
        if (_knightPlayer.body is not { } body) return;
        if (body == mainCha)
        {
            RideOn(false);
            Steer(null);
        }
        body.GetComponent<Cha_AI_House>()?.DestroyChaAll();
    }

    public void CartStart()
    {
        CinemaOn(true);
        cart.SetActive(false).SetActive(true);
        script_cam.Film(cart.Part("team/seen"));
        script_sound?.TempSoundLoad("ui_cart", false);
    }

    /// <summary>The wagon is gone: those who stay line up.</summary>
    public void CartArrival()
    {
        cart.SetActive(false);
        script_ui?.BattleReady(true, false);
        script_cam.FixCam(null, 0, 0, 0, false);
        script_cam.SetPosX_Direct(LineupX, false);
        CinemaOn(false);
    }

    /// <summary>Everybody who was away is home again.</summary>
    public void DispatchFinish()
    {
        GuildManager.Instance.SetExploreTime(0);
        foreach (var knight in KnightManager.Instance.ltKnightPlayer.Where(k => k.GetEnterRaid()).ToArray())
        {
            knight.SetEnterRaid(false);
            script_ui?.DispatchFinish(knight);
            KnightManager.Instance.Save_KnightData(knight.code);
            if (knight.body is not null) continue;
            LoadKnight(WholeFigure, knight, false, true, default, 0);
            LoadPet(knight);
        }
        Signals.SetReminder(ReturnNotice, null);
    }
}
