using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Circles its holder; sent out, it turns ever harder towards its monster, and comes back from it or from the road.</summary>
public sealed class SpiritSword_p2 : SpiritBlade
{
    private const float CirclingTurn = 8, HardestTurn = 40, TurnGrowth = 20;

    /// <summary>Units a second: around its holder, and on the hunt.</summary>
    public float speed = 18, huntSpeed = 18;

    private SceneObject? target;
    private Vector3 targetpos;
    private float turn;

    public override void FireSword(SceneObject enemy)
    {
        base.FireSword(enemy);
        (target, turn) = (enemy, CirclingTurn);
    }

    protected override void Fly()
    {
        if (target.IsAlive()) targetpos = Quarry.CentreOf(target);
        float step = (fireon ? huntSpeed : speed) * Time.Delta;
        var way = (fireon ? targetpos : myparent.Position) - Object.Position;
        turn = fireon ? MathF.Min(turn + TurnGrowth * Time.Delta, HardestTurn) : CirclingTurn;
        if (fireon && way.Length() < step) TurnBack();
        if (Drum.HeightOf(Object.Position) > 0) TurnTo(way, turn);
        else
        {
            TurnBack();
            Object.LookAt(Object.Position + Drum.Up(Object.Position), Vector3.UnitZ);
        }
        Object.Position += Object.Forward * step;
    }
}
