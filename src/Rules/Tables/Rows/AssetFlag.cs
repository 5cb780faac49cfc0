/*
 * Lists the goals that earn a flag reward, each a condition with the number to reach. Rows turns
 * the list into table rows and takes code and index from the position, so the order of the list is
 * part of the data.
 */
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Rules.Tables;

public partial class AssetFlag_Helper
{
    /// <summary>
    /// Kinds of goal, used only in this table; each has ten flags with different targets.
    /// </summary>
    private const int PlayerLevel = 1, Chapter = 2, PvpWins = 3, KnightLevel = 4, Knights = 5, Clears = 6;

    /// <summary>
    /// The first thirty are five rounds through the six conditions with rising targets and cash.
    /// After that the order is mixed, so targets do not rise through the list: player level 10
    /// comes after 70. Code that wants the next goal of a condition has to compare targets, not
    /// positions.
    /// </summary>
    private static readonly (int Condition, int Target, int Type, int Code, int Count)[] Flags =
    [
        (PlayerLevel, 1, Cash, 0, 10), (Chapter, 2, Cash, 0, 10), (PvpWins, 10, Cash, 0, 10),
        (KnightLevel, 10, Cash, 0, 10), (Knights, 3, Cash, 0, 10), (Clears, 10, Cash, 0, 15),
        (PlayerLevel, 15, Cash, 0, 15), (Chapter, 5, Cash, 0, 15), (PvpWins, 30, Cash, 0, 15),
        (KnightLevel, 20, Cash, 0, 15), (Knights, 5, Cash, 0, 15), (Clears, 50, Cash, 0, 15),
        (PlayerLevel, 30, Cash, 0, 20), (Chapter, 12, Cash, 0, 20), (PvpWins, 70, Cash, 0, 20),
        (KnightLevel, 35, Cash, 0, 20), (Knights, 7, Cash, 0, 20), (Clears, 150, Cash, 0, 20),
        (PlayerLevel, 50, Cash, 0, 25), (Chapter, 20, Cash, 0, 25), (PvpWins, 150, Cash, 0, 25),
        (KnightLevel, 50, Cash, 0, 25), (Knights, 9, Cash, 0, 25), (Clears, 300, Cash, 0, 25),
        (PlayerLevel, 70, Cash, 0, 30), (Chapter, 25, Cash, 0, 30), (PvpWins, 250, Cash, 0, 30),
        (KnightLevel, 80, Cash, 0, 30), (Knights, 11, Cash, 0, 30), (Clears, 700, Cash, 0, 30),
        (PlayerLevel, 10, FreeGacha, 650001007, 1), (Chapter, 7, FreeGacha, 650001012, 1), (PvpWins, 20, FreeGacha, 650001017, 1),
        (Clears, 30, FreeGacha, 650001022, 1), (Knights, 8, FreeGacha, 650001039, 1), (KnightLevel, 60, FreeGacha, 650001039, 1),
        (PlayerLevel, 35, FreeGacha, 650001008, 1), (Chapter, 16, FreeGacha, 650001013, 1), (PvpWins, 300, FreeGacha, 650001018, 1),
        (Clears, 400, FreeGacha, 650001023, 1), (Knights, 4, Gold, 0, 100000), (PlayerLevel, 20, Gold, 0, 150000),
        (KnightLevel, 40, Gold, 0, 200000), (Chapter, 9, Gold, 0, 200000), (Clears, 100, Gold, 0, 200000),
        (PvpWins, 50, Gold, 0, 250000), (Clears, 200, Gold, 0, 300000), (PvpWins, 400, Cash, 0, 60),
        (Clears, 1000, Cash, 0, 60), (KnightLevel, 100, Cash, 0, 90), (Chapter, 32, Cash, 0, 150),
        (Knights, 6, Item, 10003102, 10), (PlayerLevel, 25, Item, 10003102, 10), (Chapter, 15, Item, 10003102, 15),
        (KnightLevel, 70, Item, 10003102, 20), (PvpWins, 100, Item, 10003102, 20), (Knights, 10, Item, 10003102, 20),
        (KnightLevel, 90, Item, 10003102, 25), (Knights, 12, Cash, 0, 150), (PlayerLevel, 100, Cash, 0, 150),
    ];

    private static IEnumerable<AssetFlag> Rows()
    {
        for (int i = 0; i < Flags.Length; i++)
        {
            var (condition, target, type, reward, count) = Flags[i];
            // Codes start at 660000001, so the entry at i = 30, player level 10, gets 660000031.
            // Inserting or removing an entry changes the code of each one behind it, while adding
            // at the end leaves the existing codes alone.
            int code = ObjectDefine.eCode.Flag + 1 + i;
            // The row takes count, reward code and type in the reverse order of the list.
            yield return new(code, code, i, i, condition, target, count, reward, type);
        }
    }
}
