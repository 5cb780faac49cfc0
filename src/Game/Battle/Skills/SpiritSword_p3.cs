using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Waits in its place beside its holder; sent out, it darts at its monster, slows to a stop and drifts back.</summary>
public sealed class SpiritSword_p3 : SpiritBlade
{
    private const float Darts = 0.4f, ReturnPace = 3, TurnPace = 12;

    /// <summary>How far from its holder it waits, along both axes.</summary>
    public float spread = 1.3f;
    /// <summary>How far it darts, as a share of the way to its monster.</summary>
    public float overshoot = 1.6f;

    private Vector3 n_pos, directionVector;
    private float f_speed;

    public void SetPos(int index) => n_pos = new Vector3(index < 2 ? 1 : -1, 0, index % 2 == 0 ? 1 : -1) * spread;

    public override void FireSword(SceneObject enemy)
    {
        base.FireSword(enemy);
        var targetpos = Quarry.CentreOf(enemy);
        (directionVector, f_speed) = (targetpos - Object.Position, Darts);
        Object.LookAt(targetpos);
    }

    protected override void Fly()
    {
        if (!fireon)
        {
            TurnTo(myparent.Forward + Vector3.UnitY, TurnPace);
            Object.Position = Maths.Lerp(Object.Position, myparent.ToWorld(n_pos), ReturnPace * Time.Delta);
            return;
        }
        if (f_speed <= 0) TurnBack();
        // The way still to go falls with the square of the time left, at any length of frame.
        float left = MathF.Max(f_speed - Time.Delta, 0);
        Object.Position += directionVector * (overshoot * (f_speed * f_speed - left * left) / (Darts * Darts));
        f_speed = left;
    }
}
