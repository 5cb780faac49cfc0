using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.People;

/// <summary>The team that the player fights next, and how hard blows land in such a fight.</summary>
public sealed class PvpManager : PlayerData<PvpManager>
{
    private const string Key = "pvp_enemy_data";
    private const int SmallestTeam = 3;
    private const float RatePerAttack = 0.0003f, LowestRate = 0.05f;

    private float damageRate = 1;

    public EnemyKnightList enemyKnight { get; } = new();

    public int GetCountPvp() => enemyKnight.GetCount();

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
}
