/*
 * Lists fifteen packages, each with a mail number and the lines it contains. A line holds a kind,
 * an item code and a count, and the code is 0 for kinds 1, 2 and 6. Row expands the short id into
 * the full code.
 */
using System.Collections.Immutable;

namespace Drumroad.Rules.Tables;

public partial class AssetPackageItem_Helper
{
    private static IEnumerable<AssetPackageItem> Rows()
    {
        // Packages 6 and 7 both hold this list, so an edit here changes both. As the array is
        // immutable, neither row can alter the lines of the other.
        ImmutableArray<PackageLine> growth =
        [
            new(20, 10001101, 50), new(20, 10001102, 50), new(20, 10001103, 50), new(20, 10001104, 50),
            new(20, 10004101, 10), new(20, 10004102, 10), new(20, 10004103, 10), new(20, 10004104, 10),
            new(20, 10006101, 15), new(20, 10006102, 15), new(20, 10006103, 15), new(20, 10006104, 15),
            new(20, 10003102, 2), new(20, 10003103, 1),
        ];

        // Package 1 sets _characterIndex through with because Row has no parameter for it. The
        // kind 99 codes of packages 8 to 15 follow no sequence and have to be written out.
        return
        [
            Row(1, 12, [new(2, 0, 20), new(1, 0, 150000)]) with { _characterIndex = 30001005 },
            Row(2, 39, [new(2, 0, 20), new(1, 0, 150000), new(12, 24020517, 1), new(12, 24020518, 1)]),
            Row(3, 39, [new(2, 0, 20), new(1, 0, 150000), new(12, 24020519, 1), new(12, 24020520, 1)]),
            Row(4, 39, [new(2, 0, 20), new(1, 0, 150000), new(12, 24020521, 1), new(12, 24020522, 1)]),
            Row(5, 29, [new(2, 0, 50), new(1, 0, 150000), new(20, 10007103, 4)]),
            Row(6, 30, growth),
            Row(7, 38, growth),
            Row(8, 54, [new(99, 650001045, 1), new(20, 10010005, 10), new(2, 0, 15), new(1, 0, 50000)]),
            Row(9, 54, [new(99, 650001058, 1), new(20, 10010005, 30), new(2, 0, 45), new(1, 0, 150000)]),
            Row(10, 54, [new(99, 650001059, 1), new(20, 10010005, 50), new(2, 0, 90), new(1, 0, 300000)]),
            Row(11, 54, [new(99, 650001042, 1), new(20, 10010005, 100), new(2, 0, 270), new(1, 0, 600000)]),
            Row(12, 54, [new(99, 650001043, 1), new(20, 10010005, 150), new(2, 0, 450), new(1, 0, 1800000)]),
            Row(13, 54, [new(2, 0, 300), new(1, 0, 200000), new(6, 0, 40), new(20, 10011001, 20), new(99, 650001003, 1)]),
            Row(14, 54, [new(2, 0, 1500), new(1, 0, 1000000), new(6, 0, 160), new(20, 10011001, 100), new(99, 650001004, 1)]),
            Row(15, 54, [new(2, 0, 3000), new(1, 0, 2000000), new(6, 0, 350), new(20, 10011001, 200), new(99, 650001060, 1)]),
        ];
    }

    /// <summary>
    /// Package 12 becomes code 64000012.
    /// </summary>
    private static AssetPackageItem Row(int id, int mail, ImmutableArray<PackageLine> lines) => new(id, 64000000 + id, id, mail, 0, lines);
}
