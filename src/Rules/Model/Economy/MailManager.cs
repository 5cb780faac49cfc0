namespace Drumroad.Rules.Model.Economy;

/// <summary>The mailbox: rewards that wait until the player takes them.</summary>
public sealed class MailManager : PlayerData<MailManager>
{
    private const string Key = "mail_data_list";
    private const long CompensationKeepTime = 3 * GameClock.Day;

    private readonly List<MailItemData> mails = [];

    public IReadOnlyList<MailItemData> mailList => mails;
    public MailItemData? GetMail(long id) => mails.Find(mail => mail.id == id);
    public int GetMailCount() => mails.Count;
    public int GetNewMailCount() => mails.Count(mail => !mail.readMail);

    /// <summary>Sends a reward and answers the mail's id, or 0 when there is no such reward. A keep time of 0 is for ever.</summary>
    public long NewMail(int mailType, string body, int rewardType, int code, int count, long keepTime)
    {
        if (count <= 0 || !RewardManager.Instance.IsValidData(rewardType, code, count)) return 0;
        var mail = new MailItemData
        {
            id = VGenerateID.NewUniqID(defGuildIdKey.Mail),
            mailType = mailType,
            strBody = body,
            receiveTime = GameClock.Current.Now,
            rewardType = rewardType,
            ItemCode = code,
            ItemCount = count,
            keepTime = keepTime,
        };
        mails.Add(mail);
        SaveData();
        return mail.id;
    }

    /// <summary>Gems from the help desk; false when there are none.</summary>
    public bool SendCompensation(int gems) => NewMail(defMailType.GMSend, "mail_info_16", defRewardType.Cash, 0, gems, CompensationKeepTime) != 0;

    /// <summary>Takes a mail's reward. The mail stays when the reward does not fit, and goes when there is no such reward any more.</summary>
    public bool ItemGetAndRemove(long id)
    {
        if (GetMail(id) is not { } mail) return false;
        if (!RewardManager.Instance.IsValidData(mail.rewardType, mail.ItemCode, mail.ItemCount))
        {
            RemoveMail(id);
            return false;
        }
        if (RewardManager.Instance.IsMaxInven(mail.rewardType, mail.ItemCode, mail.ItemCount))
        {
            Signals.Refuse("errorMsg_503");
            return false;
        }
        var packet = new CUserRewardPacket(defRewardPacket.MailItem);
        packet.AddReward(mail.rewardType, mail.ItemCode, mail.ItemCount);
        return RewardManager.Instance.Create(packet, () => RemoveMail(id));
    }

    public bool RemoveMail(long id)
    {
        if (mails.RemoveAll(mail => mail.id == id) == 0) return false;
        SaveData();
        return true;
    }

    /// <summary>Throws away what was not taken in time.</summary>
    public void RemoveExpired()
    {
        if (mails.RemoveAll(mail => mail.IsTimeout()) > 0) SaveData();
    }

    public override void BeginDay() => RemoveExpired();

    protected override void Read()
    {
        foreach (var mail in SaveFile.LoadList<MailItemData>(Key) ?? [])
        {
            if (GetMail(mail.id) is not null) continue;
            mails.Add(mail);
            VGenerateID.KeepAbove(mail.id);
        }
        RemoveExpired();
    }

    protected override void Forget() => mails.Clear();

    protected override void BeginNew()
    {
    }

    protected override void Write() => SaveFile.Save(Key, mails);
}
