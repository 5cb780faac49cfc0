/*
 * Gives SpiritSword two swords that take its twelve launches in turn, up to six each, and start at
 * its position, leaning forward from upright.
 */
namespace Drumroad.Game.Battle.Skills;

/// <summary>Two blades that never rest.</summary>
public sealed class SpiritSword2 : SpiritSword
{
    private const float Lean = 0.6f;

    public SpiritSword2() : base(2) => (height, pause, launches) = (2, 0.4f, 12);

    protected override void Place(SpiritBlade blade, int index)
    {
        blade.Object.Position = Object.Position;
        blade.Object.LookAt(Object.Position + Vector3.UnitY + Object.Forward * Lean);
    }
}
