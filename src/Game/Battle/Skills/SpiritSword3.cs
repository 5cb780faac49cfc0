/*
 * Gives SpiritSword four swords that start behind it, turned as it is; through SetPos each index
 * from 0 to 3 gets its own corner.
 */
namespace Drumroad.Game.Battle.Skills;

/// <summary>Four swords that wait in a square.</summary>
public sealed class SpiritSword3 : SpiritSword
{
    public SpiritSword3() : base(4) => (height, pause, launches) = (1, 0.3f, 24);

    protected override void Place(SpiritBlade blade, int index)
    {
        blade.Object.Place(Object.Position - Object.Forward, Object.Rotation);
        (blade as SpiritSword_p3)?.SetPos(index);
    }
}
