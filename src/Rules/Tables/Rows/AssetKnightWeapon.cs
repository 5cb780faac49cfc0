/*
 * Builds the sixty weapon levels, six grades of ten steps, with the materials each costs and the
 * attack it gives. Rows splits the level into grade and step and uses them to read Costs and
 * Attack.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetKnightWeapon_Helper
{
    // How many of the grade's four materials each of its ten steps costs, a digit a material. Nothing follows the last one.
    private static readonly string[][] Costs =
    [
        ["1111", "2111", "2222", "3322", "3333", "3343", "3434", "4444", "4455", "5555"],
        ["1111", "2111", "2222", "3322", "3224", "3343", "3434", "4453", "4555", "5555"],
        ["1111", "2111", "2222", "3322", "3333", "3334", "3443", "4444", "4455", "5555"],
        ["1111", "2111", "2222", "2232", "2323", "3333", "4433", "4444", "4455", "5555"],
        ["1111", "2121", "2222", "2323", "3333", "4343", "4444", "4545", "5555", "5555"],
        ["1111", "1111", "2222", "3333", "3333", "3333", "4444", "5555", "5555", "0000"],
    ];

    private static readonly (int Base, int Step)[] Attack = [(12, 6), (90, 8), (194, 10), (324, 12), (480, 20), (680, 20)];

    private static IEnumerable<AssetKnightWeapon> Rows()
    {
        for (var level = 0; level < 60; level++)
        {
            // Level 37 is grade 3, step 7, both from 0: cost "4444", attack 324 + 12 × 7 = 408,
            // first material 10001401.
            var (grade, step) = Math.DivRem(level, 10);
            var cost = Costs[grade][step];
            var attack = Attack[grade].Base + Attack[grade].Step * step;

            yield return new(level + 1, 300000001 + level, level, defEquipSlotType.Weapon, level, grade + 1, step,
                Code(1), Count(1), Code(2), Count(2), Code(3), Count(3), Code(4), Count(4), attack);

            // One character is one count, so no cost can exceed 9. A count of 0 also clears the
            // material's code.
            int Count(int material) => cost[material - 1] - '0';
            int Code(int material) => Count(material) == 0 ? 0 : 10001100 + 100 * grade + material;
        }
    }
}
