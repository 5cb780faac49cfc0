namespace Drumroad.Game.Battle.Team;

/// <summary>A fighter's shots. They are made before the fight and fly in turn.</summary>
public sealed class FighterShots
{
    public const int Ring = 6;

    public SceneObject?[] _bulletTrans = new SceneObject?[Ring];
    public int _curBulletIndex;
    /// <summary>Shots since its ability last struck along.</summary>
    public int _shootCount;
    /// <summary>As the attack clips know it: 0 holds fire.</summary>
    public int _shootMode;
    /// <summary>The shot of the extra attack, and the seconds until that.</summary>
    public SceneObject? _bulletEx;
    public float _delay_skill;
}
