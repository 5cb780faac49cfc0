/*
 * Derives the VIP level from vipPoint and the heart caps from that level. Each heart keeps its own
 * copy of its cap, so a change of points reaches the hearts only through UpdateHeartMax, which
 * SetVipPoint calls; code that writes vipPoint directly has to call it too.
 */
namespace Drumroad.Rules.Model.Economy;

/// <summary>The profile with its hearts, whose caps grow with the VIP level.</summary>
public sealed class TaGuildData : GuildData
{
    private const int MaxVipLevel = 15;
    /// <summary>
    /// Indexed by level from 0 to MaxVipLevel, so it needs MaxVipLevel + 1 entries, in rising
    /// order.
    /// </summary>
    private static readonly int[] vipCosts = [0, 100, 200, 500, 1000, 1500, 2000, 2500, 3000, 3500, 4000, 5000, 6000, 7000, 8000, 10_000];

    /// <summary>
    /// GetHeartData looks up by position, so the order must follow the defHeart numbers.
    /// </summary>
    private readonly TaHeartData[] hearts;

    public TaGuildData() => hearts =
    [
        new(defHeart.Stage, GetMaxHeart(defHeart.Stage), DEFINE.STAGE_HEART_CHARGE_TIME),
        new(defHeart.Pvp, GetMaxHeart(defHeart.Pvp), DEFINE.PVP_HEART_CHARGE_TIME),
    ];

    public IReadOnlyList<TaHeartData> heartList => hearts;

    public TaHeartData? GetHeartData(int index) => index >= 0 && index < hearts.Length ? hearts[index] : null;

    /// <summary>The count up to which a heart refills.</summary>
    public int GetMaxHeart(int index) => index switch
    {
        defHeart.Stage => BALANCE.GetStageHeartMaxToVipLevel(GetVIPLevel()),
        defHeart.Pvp => BALANCE.GetPvpHeartMaxToVipLevel(GetVIPLevel()),
        _ => 0,
    };

    public int GetVIPLevel()
    {
        // With 450 points the costs 100 and 200 are reached but not 500, which gives level 2.
        int level = 0;
        while (level < MaxVipLevel && vipPoint >= GetVIPCost(level + 1)) level++;
        return level;
    }

    /// <summary>The VIP points that a level takes.</summary>
    public static int GetVIPCost(int level) => vipCosts[Math.Clamp(level, 0, MaxVipLevel)];

    public void SetVipPoint(int points)
    {
        vipPoint = points;
        UpdateHeartMax();
    }

    public void UpdateHeartMax()
    {
        foreach (var heart in hearts) heart.SetMaxHeart(GetMaxHeart(heart.m_Index));
    }
}
