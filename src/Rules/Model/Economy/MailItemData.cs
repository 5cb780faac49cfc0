namespace Drumroad.Rules.Model.Economy;

/// <summary>A mail with its one reward.</summary>
public sealed class MailItemData
{
    private const long Eternity = 999 * GameClock.Day;

    public long id;
    public int sendType = 1;
    /// <summary>A <see cref="defMailType"/>.</summary>
    public int mailType;
    /// <summary>The key of the text, or the text.</summary>
    public string strBody = "";
    public long receiveTime;
    /// <summary>A <see cref="defRewardType"/>.</summary>
    public int rewardType;
    public int ItemCode;
    public int ItemCount;
    public bool readMail;
    /// <summary>Milliseconds from its arrival; 0 keeps it for ever.</summary>
    public long keepTime;

    public bool IsEternal() => keepTime <= 0;
    public bool IsTimeout() => GetRemainTime() == 0;

    public long GetRemainTime()
    {
        if (IsEternal()) return Eternity;
        // After the clock was set back a mail does not live longer than it was meant to.
        return Math.Clamp(receiveTime + keepTime - GameClock.Current.Now, 0, keepTime);
    }
}
