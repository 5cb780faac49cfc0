using Drumroad.Game.Art.Effects;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Blueprints;

/// <summary>What strikes for the whole team, whatever its jobs.</summary>
public static class TeamBlueprints
{
    private const float SplashReach = 3.6f;
    private const float EraserWidth = 22, EraserHeight = 3.2f, EraserDepth = 5;

    /// <summary>The wave that sweeps the monsters' shots away. It reaches far higher than it shows.</summary>
    public static EraseBullet Eraser()
    {
        var wave = new SceneObject("eraser") { Layer = Layers.Eraser }.SetActive(false);
        wave.Add(new BoxCollider { Size = new(EraserWidth, 4 * EraserHeight, EraserDepth), Offset = new(0, EraserHeight, 0) });
        KnightEffects.Wave(wave, EraserWidth / 2, EraserHeight, EraserDepth);
        return wave.Add<EraseBullet>();
    }

    [Template("Ef/empty_splash")]
    private static SceneObject Splash()
    {
        var zone = Hull.Shot(new Bullet_ally_plant(), SplashReach);
        zone.Name = "splash";
        return BattleEffects.Splash(zone);
    }
}
