using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Shop;

/// <summary>What shops and entrances ask before they take money.</summary>
internal static class Question
{
    public static void ForGems(string text, int gems, Action yes) => For(text, defMoneyType.Cash, gems, yes);

    public static void For(string text, int money, int price, Action yes) =>
        Dialogs.CommonPopup(eCommonPopupType.YESNO, text, yes, price: new(price, defMoneyType.GetModeyIcon(money)));
}
