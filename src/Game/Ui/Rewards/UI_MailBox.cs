/*
 * Shows the mails held by MailManager and hands out their rewards. OnStartMailUI drops expired
 * mail, then sizes the list, which calls RefreshItem for its rows. A single click goes through
 * ConfirmMail and the big button through TakeAll; both end in Take, which removes the mail and
 * brings the list up to date. The list runs from newest to oldest while mailList runs the other
 * way, so entries and positions must be converted.
 */
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>Rewards that came by post.</summary>
public sealed partial class UI_MailBox : Component
{
    private const float NextMail = .6f;

    private RowList list = null!;
    private Burst sparks = null!;
    private bool getItemAll_ing;

    private static MailManager Box => MailManager.Instance;

    public void OnStartMailUI()
    {
        Box.RemoveExpired();
        list.Show(Box.GetMailCount());
        Draw();
    }

    /// <summary>Takes one after the other, as far as they fit. What is better taken on purpose stays.</summary>
    public void GetAll()
    {
        // The flag keeps a second click from starting another round while one is under way.
        if (!getItemAll_ing) StartRoutine(TakeAll());
    }

    /// <summary>What a mail is about.</summary>
    public static string GetMailTitleString(MailItemData mail)
    {
        // The mail's own text wins, then the name of the reward, then a general text for the
        // mail's type. Type 0 without a text gives an empty title.
        if (mail.strBody != "") return Localization.Get(mail.strBody, RewardManager.GetName(mail.rewardType, mail.ItemCode));
        if (mail.mailType == defMailType.RewardItem) return RewardManager.GetName(mail.rewardType, mail.ItemCode);
        return mail.mailType > 0 ? Localization.Get($"mail_info_{mail.mailType}") : "";
    }

    /// <summary>
    /// Under a day the hours are rounded down but never below 1, so ten minutes still read as one
    /// hour. From a day on, 50 hours read as 2 days and 2 hours.
    /// </summary>
    public static string GetRemainTimeString(MailItemData mail) => mail.IsEternal()
        ? ""
        : mail.GetRemainTime() < GameClock.Day ? Localization.Get("remain_hours", Math.Max(1, mail.GetRemainTime() / GameClock.Hour))
        : Localization.Get("remain_day", mail.GetRemainTime() / GameClock.Day, mail.GetRemainTime() / GameClock.Hour % 24);

    protected override void Wake()
    {
        list = Object.Part<RowList>("window/well/view/content");
        list.Fill = RefreshItem;
        sparks = Object.Part<Burst>("window/burst");
        Object.Part<Button>("window/bt_getAll").OnClick(GetAll);
    }

    /// <summary>
    /// A round cut short by closing would not reach the line that clears the flag, and the button
    /// would then do nothing on the next visit.
    /// </summary>
    protected override void Disabled() => getItemAll_ing = false;

    private void Draw()
    {
        Object.Part("window/txt_message").SetActive(Box.GetMailCount() == 0);
        Object.Part("window/bt_getAll").SetActive(Box.mailList.Any(IsTakenAlong));
    }

    private void ConfirmMail(Button button)
    {
        // The mail may have gone since the row was drawn; then the click does nothing.
        if (Box.GetMail(button.Index) is not { } mail) return;
        if (mail.mailType != defMailType.AdsReward)
        {
            Take(mail);
            return;
        }
        Interlude.Show(() => Take(mail));
    }

    /// <summary>The screen may have closed while a video ran; the reward is taken all the same.</summary>
    private bool Take(MailItemData mail)
    {
        int before = Box.GetMailCount();
        // The row must be found before the mail is removed, since EntryOf counts its way to the
        // mail in the list.
        var row = this.IsAlive() ? list.RowOf(EntryOf(mail)) : null;
        bool isTaken = Box.ItemGetAndRemove(mail.id);
        // An unchanged count means no mail left the box, so there is nothing to redraw. A mail can
        // also leave without being taken; then the list shrinks but no sparks fly.
        if (Box.GetMailCount() == before || !this.IsAlive() || !IsShown) return isTaken;
        if (isTaken) sparks.Play(row?.Find("reward"));
        list.Recount(Box.GetMailCount());
        Draw();
        return isTaken;
    }

    private IEnumerator TakeAll()
    {
        getItemAll_ing = true;
        // Take removes from mailList during the loop, so it walks over a copy. A mail that cannot
        // be taken is passed over without a pause, and the rest still get their turn.
        foreach (var mail in Box.mailList.Where(IsTakenAlong).ToArray())
            if (Take(mail)) yield return Wait.Seconds(NextMail);
        getItemAll_ing = false;
    }

    /// <summary>
    /// Mails that need a video, free draws and hearts are left for a click of their own. Draw uses
    /// the same test, so the button hides when only such mails remain.
    /// </summary>
    private static bool IsTakenAlong(MailItemData mail) =>
        mail.mailType != defMailType.AdsReward && mail.rewardType is not (defRewardType.FreeGacha or defRewardType.Heart);

    /// <summary>The newest stands on top.</summary>
    private static int EntryOf(MailItemData mail) => Box.GetMailCount() - 1 - Box.mailList.TakeWhile(other => other != mail).Count();

    private static void RefreshItem(SceneObject row, int entry)
    {
        // Midnight throws old mail away, whoever is looking.
        if (entry >= Box.GetMailCount()) return;
        // Entry 0 is ^1, the last in the list and the newest; with five mails, entry 4 is ^5, the
        // oldest. EntryOf does the reverse and must change along with this.
        var mail = Box.mailList[^(entry + 1)];
        row.Part<Sprite>("img_sender").Name = mail.mailType == defMailType.AdsReward ? "icon_watch" : "gift_item";
        row.Part<Label>("txt_send_name").Text = GetMailTitleString(mail);
        row.Part<Label>("txt_mail_body").Text = RewardManager.GetRewardString(mail.rewardType, mail.ItemCode, mail.ItemCount);
        row.Part<Label>("txt_timestr").Text = GetRemainTimeString(mail);
        row.Part("icon_time").SetActive(!mail.IsEternal());
        row.Part<RewardTile>("reward").Show(mail.rewardType, mail.ItemCode, mail.ItemCount);
        // The mail's id, not its entry, because entries shift as soon as another mail leaves.
        row.Part<Button>("bt_item").Index = mail.id;
    }
}
