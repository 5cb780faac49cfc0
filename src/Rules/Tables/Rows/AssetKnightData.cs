/*
 * Holds the starting values of the twelve knight jobs, one line a job. Row derives the id, code
 * and index from the job number, so that number must be unique. The same numbers, 1 to 12, select
 * the weekly rewards and the job quests of the guild.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetKnightData_Helper
{
    /// <summary>
    /// Attack times attackRate comes to about 60 in each line but the Gunner's, where it is about
    /// 70: the Knight has 48 × 1.248 = 59.9. Changing one of the two alone upsets that balance.
    /// </summary>
    private static IEnumerable<AssetKnightData> Rows() =>
    [
        Row(1, "Knight", 0, 0, 1, "sword", "shield", 1, 3, 1100, 48, 8, 2, 2, 1.248f, 1, 93000101, 0, 0, 0, 0, 1, 0),
        Row(2, "Berserker", 0, 1, 0, "axe", "axe", 0, 3, 1000, 67, 7, 2, 25, 0.9f, 1, 93001001, 0, 100, 0, 0, 2, 0),
        Row(3, "LanceKnight", 0, 7, 0, "spear", "", 0, 5, 1100, 44, 8, 2.5f, 3, 1.371f, 1, 93000601, 100, 70000, 2, 16, 1, 0),
        Row(4, "Wizard", 0, 4, 0, "book", "", 1, 5, 900, 45, 5, 3, 0.5f, 1.344f, 1, 93001201, 100, 70000, 1, 35, 4, 0),
        Row(5, "Gunner", 0, 3, 0, "rifle", "", 0, 4, 800, 58, 5, 3, 10, 1.2f, 0.5f, 93000501, 100, 70000, -1, 30, 3, 0),
        Row(6, "Samurai", 0, 0, 2, "blade", "blade", 1, 3, 1100, 39, 8, 3.5f, 8, 1.536f, 0, 93000901, 150, 100000, 2, 24, 1, 0),
        Row(7, "Sorceress", 1, 8, 0, "staff", "", 1, 4, 900, 58, 5, 2, 8, 1.029f, 0, 93000201, 0, 100, 0, 0, 4, 0),
        Row(8, "Archer", 0, 2, 0, "bow", "", 1, 4, 800, 50, 6, 2, 1, 1.2f, 0, 93001301, 100, 70000, 4, 25, 3, 0),
        Row(9, "Pirates", 0, 3, 0, "handgun", "handgun", 0, 6, 800, 50, 7, 1, 6, 1.2f, 0.2f, 93000301, 150, 100000, 4, 70, 3, 0),
        Row(10, "Ninja", 1, 5, 3, "knife", "", 1, 2, 1000, 42, 6, 1, 1, 1.44f, 0.2f, 93000401, 100, 70000, 3, 150, 2, 0),
        Row(11, "Rogue", 1, 1, 0, "dagger", "dagger", 0, 3, 1000, 67, 5, 1, 8, 0.9f, 0.5f, 91001305, 150, 100000, 3, 550, 2, 5),
        Row(12, "Bard", 1, 7, 0, "instrument", "", 1, 3, 900, 47, 5, 0.2f, 8, 1.28f, 0.2f, 93001101, 150, 100000, 1, 65, 4, 0),
    ];

    /// <summary>
    /// The arguments go by position and many neighbours share a type, so two swapped numbers still
    /// compile; check a new line against this list. Job 1 gets code 30001001.
    /// </summary>
    private static AssetKnightData Row(
        int job, string name, int sex, int shot, int swing, string rightHand, string leftHand, float fireCenter, float fireForward,
        int hp, int attack, int defence, float special, float ultimate, float attackRate, float specialGrowth, int ability,
        int gems, int gold, int unlock, int unlockValue, int attribute, int status) =>
        new(job, 30001000 + job, job, name, job, sex, shot, swing, rightHand, leftHand, fireCenter, fireForward,
            hp, attack, defence, special, ultimate, attackRate, specialGrowth, ability, gems, gold, unlock, unlockValue, attribute, status);
}
