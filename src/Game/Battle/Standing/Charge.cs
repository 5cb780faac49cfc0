namespace Drumroad.Game.Battle.Standing;

/// <summary>The hit points of what the knights see safely home: the dealer, or the cart.</summary>
public sealed class Charge(Referee referee)
{
    private int npcHp, npcMaxHp;

    /// <summary>The share that is left; 1 where nothing is escorted.</summary>
    public float Health => npcMaxHp == 0 ? 1 : (float)npcHp / npcMaxHp;

    public void Entrust(int hits) => npcHp = npcMaxHp = hits;

    /// <summary>True when it was once too often. Safely home, nothing harms it.</summary>
    public bool Hit()
    {
        if (referee.IsOver) return false;
        npcHp--;
        referee.Display.HitNpc(Health);
        referee.Knights.VibrationPos(new(0, 0.1f, 0), false);
        if (npcHp > 0) return false;
        referee.Knights.NpcDead();
        return true;
    }
}
