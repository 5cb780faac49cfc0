/*
 * Reads, spends and refills the hearts in data, each kind found by its index. An index without a
 * heart counts as empty and refuses changes instead of throwing.
 */
namespace Drumroad.Rules.Model.Economy;

public sealed partial class GuildManager
{
    public int GetHeartCount(int index) => data.GetHeartData(index)?.GetCount() ?? 0;
    public bool SetHeartCount(int index, int count) => data.GetHeartData(index)?.SetHeart(count) ?? false;
    /// <summary>
    /// For an unknown index the comparison with null is false, even when the count is 0.
    /// </summary>
    public bool IsExistHeart(int index, int count) => data.GetHeartData(index)?.GetCount() >= count;

    /// <summary>Takes hearts, or answers false when there are too few.</summary>
    public bool UseHeart(int index, int count)
    {
        // A negative count is refused because subtracting it would add hearts.
        if (count < 0 || !IsExistHeart(index, count)) return false;
        SetHeartCount(index, GetHeartCount(index) - count);
        return true;
    }

    /// <summary>Gives stage hearts, beyond the cap too.</summary>
    public void BonusStageHeart(int count) => SetHeartCount(defHeart.Stage, (int)Math.Min((long)GetHeartCount(defHeart.Stage) + count, int.MaxValue));

    public void SetHeartAllMax()
    {
        // Only hearts below their maximum are raised, so a bonus beyond the cap stays: 12 of 10
        // remains 12.
        foreach (var heart in data.heartList)
            if (heart.GetCount() < heart.m_MaxHeart) heart.SetHeart(heart.m_MaxHeart);
    }

    /// <summary>
    /// Sets the maximum whatever the present count is, so a surplus does not carry over when
    /// BeginDay calls this.
    /// </summary>
    public void SetFullPvpHeart() => SetHeartCount(defHeart.Pvp, data.GetMaxHeart(defHeart.Pvp));
    public int GetPvpHeart() => GetHeartCount(defHeart.Pvp);
    public bool UsePvpHeart(int count) => UseHeart(defHeart.Pvp, count);

    /// <summary>Adds, and saves, what has charged in the meantime.</summary>
    public void UpdateHeartData()
    {
        foreach (var heart in data.heartList) heart.UpdateHeart();
    }

    public string GetHeartRemainTimeString(int index) => data.GetHeartData(index)?.GetRemainTimeString() ?? "";

    public int GetVIPLevel() => data.GetVIPLevel();
}
