using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Modes;

/// <summary>Offers one more run of a mode whose runs of the day are used up.</summary>
internal static class RunRefill
{
    /// <param name="question">Key of a text with the price and the number of runs.</param>
    public static void Offer(DailyRuns runs, string question, Action refilled)
    {
        if (runs.IsSoldOut)
        {
            Dialogs.SimpleError("errorMsg_018");
            return;
        }
        Question.ForGems(Localization.Get(question, runs.Price, 1), runs.Price, Buy);

        void Buy()
        {
            if (runs.Buy()) refilled();
        }
    }
}
