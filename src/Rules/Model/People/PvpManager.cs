using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.People;

/// <summary>The team that the player fights next, and how hard blows land in such a fight.</summary>
public sealed class PvpManager : PlayerData<PvpManager>
{
    /// <summary>Duels of the day's ladder.</summary>
    public const int Steps = 10;
    private const string Key = "pvp_enemy_data";
    private const int SmallestTeam = 3;
    private const float RatePerAttack = 0.0003f, LowestRate = 0.05f;

    private float damageRate = 1;

    public EnemyKnightList enemyKnight { get; } = new();

    public static bool IsLadderDone => GuildManager.Instance.GetPvpMatchPoint() >= Steps;

    /// <summary>What a win on a step of the ladder pays.</summary>
    public static (int Medals, int Gold) PrizeOf(int step) => (step * BALANCE.PvpWinRewardCoin, step * BALANCE.PvpWinRewardGold);

    public int GetCountPvp() => enemyKnight.GetCount();

    /// <summary>Other opponents, for nothing; false while the wait after the last search lasts.</summary>
    public bool Search()
    {
        if (GuildManager.Instance.GetPvpRemainSecond() > 0) return false;
        Find();
        return true;
    }

    /// <summary>The same without waiting, for gems.</summary>
    public bool BuySearch() =>
        RewardManager.Instance.Create(defRewardType.Cash, 0, -BALANCE.Cost_InitPvpSearchTime, defRewardPacket.InitPvpSearchTime, success: Find);

    /// <summary>Opponents for the player's step of the ladder, in place of the last ones.</summary>
    public void RefreshPvpUser()
    {
        int step = GuildManager.Instance.GetPvpMatchPoint();
        enemyKnight.Clear();
        NewTeamEnemy(step + SmallestTeam, step);
    }

    /// <summary>More opponents, as strong as a step of the ladder (0 to 10) has them.</summary>
    public void NewTeamEnemy(int count, int step)
    {
        enemyKnight.AddRandom(count, step);
        SaveData();
    }

    /// <summary>Damage is lower between strong knights, so that the fight lasts, and rises while it does.</summary>
    public float GetPvpDamageRate() => damageRate;
    public void SetPvpDamageRate(float attack) => damageRate = Math.Clamp(1 - RatePerAttack * attack, LowestRate, 1);
    public void ChangePvpDamageRate(float change) => damageRate += change;

    public override void BeginDay()
    {
        enemyKnight.Clear();
        SaveData();
    }

    protected override void Read()
    {
        enemyKnight.Clear();
        foreach (var knight in SaveFile.LoadList<FriendKnightData>(Key) ?? []) enemyKnight.AddKnight(knight);
    }

    protected override void Forget() => enemyKnight.Clear();

    protected override void BeginNew() { }

    protected override void Write() => SaveFile.Save(Key, enemyKnight.m_knightList);

    private void Find()
    {
        RefreshPvpUser();
        GuildManager.Instance.SetPvpRemainSecond();
    }
}
