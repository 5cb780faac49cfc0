using System.Numerics;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A blow at close quarters: after a while it strikes all around for a moment.</summary>
public sealed class Bullet_Enemy_close : GroundStrike
{
    private const float StrikesFor = 0.15f;

    /// <summary>Seconds before the strike.</summary>
    public float duration = 1;
    /// <summary>How many degrees of drum nearer to the knights it strikes.</summary>
    public float distance;

    private float left;

    protected override void Wake()
    {
        base.Wake();
        Strikes = false;
    }

    protected override void Enabled()
    {
        Object.Rotation = Quaternion.Identity;
        Strikes = false;
        left = duration;
    }

    protected override void Update()
    {
        left -= Time.Delta;
        if (left > 0) return;
        if (!Strikes)
        {
            Drum.Carry(Object, -Vector3.UnitX, distance);
            Strikes = true;
        }
        else if (left <= -StrikesFor) DestroyObj();
    }
}
