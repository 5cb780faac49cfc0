using Drumroad.Rules.Texts;

namespace Drumroad.Rules.Model.Economy;

/// <summary>A stamina counter that refills over time. Gifts may lift it above its cap.</summary>
public sealed class TaHeartData(int index, int cap, long period)
{
    private const int MostHearts = 9999;

    private HeartData data = new();

    public int m_Index => index;
    public int m_MaxHeart { get; private set; } = cap;

    /// <summary>With all that has charged by now.</summary>
    public int GetCount()
    {
        UpdateHeart();
        return data.count;
    }

    /// <summary>Takes over what the save file holds, with the time that has passed since.</summary>
    public void SetData(HeartData saved)
    {
        data = saved;
        data.count = Math.Clamp(data.count, 0, MostHearts);
        Refill();
    }

    /// <summary>False when that is the count already.</summary>
    public bool SetHeart(int count)
    {
        count = Math.Clamp(count, 0, MostHearts);
        if (count == GetCount()) return false;
        data.count = count;
        Refill();
        Save();
        return true;
    }

    public void SetMaxHeart(int cap) => m_MaxHeart = cap;

    public void UpdateHeart()
    {
        int before = data.count;
        Refill();
        if (data.count != before) Save();
    }

    /// <summary>Milliseconds until the next heart.</summary>
    public long GetRemainTime() => GameUtil.GetHeartRemainTime(data.count, data.chargeTime, m_MaxHeart, period);

    public string GetRemainTimeString() =>
        GetCount() >= m_MaxHeart ? Localization.Get("Max") : TaStdUtil.TimeFormatedString(GetRemainTime() / 1000);

    private void Save() => GuildManager.Instance.SaveHeartData(index, data);

    private void Refill() => GameUtil.UpdateHeartData(ref data.count, ref data.chargeTime, m_MaxHeart, period);
}
