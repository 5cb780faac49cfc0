using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Trial;

/// <summary>Holds every purchase against the card on which its button stood: the goods must be the ones shown, the price the one written.</summary>
public sealed class Receipts : IDisposable
{
    /// <summary>The names of its pictures and its words, and what the player had when it was pressed.</summary>
    private sealed record Card(string Place, HashSet<string> Shown, int[] Purse, long[] Mails);

    private static readonly int[] currencies = [defMoneyType.Gold, defMoneyType.Cash, defMoneyType.Coin, defMoneyType.RedCube];

    private readonly Action<string, string> complain;
    private Card? card;

    public int Checked { get; private set; }

    private static int[] Purse => [.. currencies.Select(GuildManager.Instance.GetMoney)];

    public Receipts(Action<string, string> complain)
    {
        this.complain = complain;
        Button.AnyClicked += Read;
        Signals.Rewarded += CheckGoods;
        NetUser.Delivered += CheckPost;
    }

    public void Dispose()
    {
        Button.AnyClicked -= Read;
        Signals.Rewarded -= CheckGoods;
        NetUser.Delivered -= CheckPost;
    }

    /// <summary>The card holds through the questions that follow its button, and no longer.</summary>
    private void Read(Button button)
    {
        if (button.Object.Name == "bt_yes") return;
        card = null;
        if (!button.Object.Name.StartsWith("bt_buy", StringComparison.Ordinal) || button.Object.Parent is not { } around) return;
        var pictures = around.GetComponentsBelow<Sprite>().Where(sprite => sprite.IsShown).Select(sprite => sprite.Name);
        var words = around.GetComponentsBelow<Label>().Where(label => label.IsShown).Select(label => label.Text);
        card = new(around.ToString(), [.. pictures, .. words], Purse, [.. MailManager.Instance.mailList.Select(mail => mail.id)]);
    }

    private void CheckGoods(ItemPopupData toast)
    {
        if (card is not { } bought) return;
        card = null;
        int paid = bought.Purse.Zip(Purse, (before, now) => before - now).Max();
        // A purchase without a toast leaves its card behind, and in the bare town the next toast is somebody's present.
        if (paid <= 0 || UI_Control.Instance.GetOpenUICount() == 0) return;
        Checked++;
        if (!bought.Shown.Contains(paid.Grouped())) Complain(bought, "costs another price", $"{paid}");
        if (IsLuckyBag(bought)) return;
        foreach (var goods in toast.m_ltRewardItem) Check(bought, goods.m_Type, goods.m_Code);
    }

    /// <summary>Of a package only the equipment changes from day to day.</summary>
    private void CheckPost(AssetBillingItem product)
    {
        if (card is not { } bought) return;
        card = null;
        Checked++;
        foreach (var mail in MailManager.Instance.mailList.Where(mail => mail.rewardType == defRewardType.EquipItem && !bought.Mails.Contains(mail.id)))
            Check(bought, mail.rewardType, mail.ItemCode);
    }

    private void Check(Card bought, int type, int code)
    {
        string name = RewardManager.GetName(type, code);
        if (!bought.Shown.Contains(name) && !bought.Shown.Contains(RewardManager.GetIconName_Big(type, code))) Complain(bought, "brings other goods", name);
    }

    private static bool IsLuckyBag(Card bought) => Staples.Goods.Any(goods => bought.Shown.Contains(goods._iconName))
        || AssetManager.Instance.GachaList.GetList().Any(draw => bought.Shown.Contains(RewardManager.GetName(defRewardType.FreeGacha, draw._code)));

    private void Complain(Card bought, string fault, string found) =>
        complain($"{bought.Place} {fault} than it shows", $"{found}, for {string.Join(", ", bought.Shown)}");
}
