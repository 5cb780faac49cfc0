using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model;

/// <summary>
/// What the player's state tells whoever shows it. The state never calls a scene or a screen:
/// the application listens here, and a test may too.
/// </summary>
public static class Signals
{
    /// <summary>Something was refused: the key of the message to show.</summary>
    public static event Action<string>? Refused;
    /// <summary>The same with a finished text, for messages with values in them.</summary>
    public static event Action<string>? RefusedInWords;
    /// <summary>A currency (<see cref="defMoneyType"/>) does not suffice.</summary>
    public static event Action<int>? Short;
    /// <summary>Something can be bought on the spot.</summary>
    public static event Action<Offer>? Offered;
    /// <summary>The player has won something.</summary>
    public static event Action<ItemPopupData>? Rewarded;
    /// <summary>The save belongs to a newer game, and stays untouched.</summary>
    public static event Action? NewerSave;
    /// <summary>Goods, quests and tickets were renewed.</summary>
    public static event Action? NewDay;
    /// <summary>There is more or less of a currency (<see cref="defMoneyType"/>).</summary>
    public static event Action<int>? PurseChanged;
    /// <summary>So much bread was won, or eaten for a run.</summary>
    public static event Action<int>? BreadWon, BreadEaten;
    /// <summary>Other packages are for sale than before.</summary>
    public static event Action? PackagesChanged;
    /// <summary>The buildings have their day's work again.</summary>
    public static event Action? BuildingsRefilled;
    /// <summary>New treasure lies about in the town.</summary>
    public static event Action? TreasureTurnedUp;
    /// <summary>A knight has joined, or one has other powers: the order of the roster may be another.</summary>
    public static event Action? RosterChanged;
    /// <summary>A knight has come with a package.</summary>
    public static event Action<KnightPlayer>? KnightJoined;
    /// <summary>A knight has handed over the day's present.</summary>
    public static event Action<KnightPlayer>? PresentGiven;
    /// <summary>The reward of the running event was taken.</summary>
    public static event Action? EventRewarded;
    /// <summary>A lesson of the tutorial is finished.</summary>
    public static event Action? LessonDone;
    /// <summary>Wall-clock reminders: id, time and text, or no time to cancel.</summary>
    public static event Action<int, DateTime?, string, string>? Remind;
    /// <summary>Something that is worth counting has happened: its name and a value.</summary>
    public static event Action<string, int>? Counted;

    public static void Refuse(string key) => Refused?.Invoke(key);
    public static void RefuseInWords(string text) => RefusedInWords?.Invoke(text);
    public static void TellShort(int money) => Short?.Invoke(money);
    public static void Ask(Offer offer) => Offered?.Invoke(offer);
    public static void ShowReward(ItemPopupData toast) => Rewarded?.Invoke(toast);
    public static void TellNewerSave() => NewerSave?.Invoke();
    public static void TellNewDay() => NewDay?.Invoke();
    public static void TellPurse(int money) => PurseChanged?.Invoke(money);
    public static void TellBreadWon(int count) => BreadWon?.Invoke(count);
    public static void TellBreadEaten(int count) => BreadEaten?.Invoke(count);
    public static void TellPackages() => PackagesChanged?.Invoke();
    public static void TellBuildings() => BuildingsRefilled?.Invoke();
    public static void TellTreasure() => TreasureTurnedUp?.Invoke();
    public static void TellRoster() => RosterChanged?.Invoke();
    public static void TellJoined(KnightPlayer knight) => KnightJoined?.Invoke(knight);
    public static void TellPresent(KnightPlayer knight) => PresentGiven?.Invoke(knight);
    public static void TellEventReward() => EventRewarded?.Invoke();
    public static void TellLesson() => LessonDone?.Invoke();
    public static void SetReminder(int id, DateTime? time, string title = "", string text = "") => Remind?.Invoke(id, time, title, text);
    public static void Count(string name, int value = 0) => Counted?.Invoke(name, value);
}
