/*
 * Holds the shot back by answering IsReady with false for 0.6 seconds, then doubles the figure's
 * speed as it lets go.
 */
using Drumroad.Game.Art.Effects.Behaviours;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Spins on the spot before it sets off. Its "figure" does the spinning.</summary>
public sealed class Bullet_ally_missile : RaisedShot
{
    private const float Wait = 0.6f;
    private const int Spin = 300;

    private RotationAxis figure = null!;
    private float delay;

    protected override void Wake()
    {
        base.Wake();
        figure = Object.Part<RotationAxis>("figure");
    }

    protected override void Enabled()
    {
        base.Enabled();
        delay = Wait;
        // Set anew at each showing, because IsReady doubles it; a reused shot would otherwise
        // start at 600.
        figure.speed = Chance.Range(0, 2) == 1 ? -Spin : Spin;
    }

    protected override bool IsReady()
    {
        if ((delay -= Time.Delta) > 0) return false;
        figure.speed *= 2;
        return true;
    }
}
