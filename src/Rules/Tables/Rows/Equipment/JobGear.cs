/*
 * Computes the gear of thirteen jobs from one line per job. Lines walks jobs and grades, calls
 * Head, Body or Weapon for each pair and stamps sex, job and event type on the result. Pieces then
 * adds a grade-6 form of each grade-5 piece through PieceRows.Transcended and BestForm, and the
 * two plain bodies.
 */
namespace Drumroad.Rules.Tables.Rows.Equipment;

/// <summary>Heads, bodies and weapons of the jobs, and the plain bodies under them.</summary>
internal static class JobGear
{
    /// <summary>The job's own abilities as its grade-5 head and body carry them; lower grades carry lower forms.</summary>
    private readonly record struct Job(string Name, int Sex, int Head3, int Head4, int Body3, int Body4);

    // In the order of the job numbers. No knight has the last job yet.
    private static readonly Job[] Jobs =
    [
        new("Knight", 0, 91000105, 91000705, 91000605, 91000705),
        new("Berserker", 0, 92000310, 91000305, 91000805, 91000305),
        new("LanceKnight", 0, 91000305, 91000405, 91001005, 91000205),
        new("Wizard", 0, 91000805, 91000605, 91000205, 91001005),
        new("Gunner", 0, 91000405, 91000805, 91000405, 91000605),
        new("Samurai", 0, 91000605, 91000805, 91001410, 91000405),
        new("Sorceress", 1, 91000805, 91000405, 91000805, 91000205),
        new("Archer", 0, 91000205, 91000805, 91000205, 91000405),
        new("Pirates", 0, 91000205, 91001410, 91000605, 91001005),
        new("Ninja", 1, 91001410, 91001705, 91000205, 91000605),
        new("Rogue", 1, 91001205, 91000405, 91001205, 91000805),
        new("Bard", 1, 91000905, 91001605, 91001705, 91001407),
        new("Wukong", 0, 91000605, 91000805, 91001410, 91000405),
    ];

    private const int FutureJob = 13;

    /// <summary>
    /// By grade, from 0 to 5, and set on heads only; grades 4 and 5 share a bonus.
    /// </summary>
    private static readonly int[] SetBonuses = [0, 92000102, 92000103, 92000104, 91002001, 91002001];

    public static IEnumerable<AssetEquipData> Pieces()
    {
        var heads = Lines(0, Head).ToArray();
        var bodies = Lines(1, Body).ToArray();
        // The last job's weapons must go before the grade-6 forms are numbered: twelve weapons
        // fill 20115 to 20126, and a thirteenth would take 20127, the first wing of Trinkets.
        var weapons = Lines(1, Weapon).Where(weapon => weapon._jobType != FutureJob).ToArray();
        // Grade-6 weapons are numbered by name but indexed by job: the Archer's comes first as
        // 20115, yet gets 5 × 8 = 40, the index of its grade-5 weapon.
        return heads.Concat(bodies).Concat(weapons)
            .Concat(PieceRows.Transcended(heads, 20054, 3500).Select(BestForm))
            .Concat(PieceRows.Transcended(bodies, 20000, 3500).Select(BestForm))
            .Concat(PieceRows.Transcended(weapons, 20115, 0).Select(BestForm).Select(weapon => weapon with { _index = 5 * weapon._jobType }))
            .Append(PlainBody(0, "body_CommonMale"))
            .Append(PlainBody(1, "body_CommonFeMale"));
    }

    private static IEnumerable<AssetEquipData> Lines(int lowestGrade, Func<Job, int, int, AssetEquipData> piece)
    {
        for (var job = 1; job <= Jobs.Length; job++)
            for (var grade = lowestGrade; grade <= 5; grade++)
                yield return piece(Jobs[job - 1], job, grade) with
                {
                    _sexType = Jobs[job - 1].Sex,
                    _jobType = job,
                    _eventType = job == FutureJob ? -1 : 0,
                };
    }

    private static AssetEquipData Head(Job job, int number, int grade)
    {
        // Job 12 ends at 125, and the last job goes on at 126 instead of 130.
        var index = (number == FutureJob ? 126 : 10 * number) + grade;
        return Dress(6000 + index, index, defEquipSlotType.Costume1, grade, "hair_" + job.Name, job.Head3, job.Head4) with { _setType = SetBonuses[grade] };
    }

    private static AssetEquipData Body(Job job, int number, int grade)
    {
        // Bodies start at grade 1, so the base 125 also gives 126 as the last job's first index.
        var index = (number == FutureJob ? 125 : 10 * number) + grade;
        return Dress(7000 + index, index, defEquipSlotType.Costume2, grade, "body_" + job.Name, job.Body3, job.Body4);
    }

    private static AssetEquipData Weapon(Job job, int number, int grade)
    {
        var index = 5 * (number - 1) + grade;
        return PieceRows.New(8000 + index, index, defEquipSlotType.Weapon, grade, $"weapon_{job.Name}{grade}") with { _magicStone = 0, _abilExCode1 = 0 };
    }

    /// <summary>
    /// The third ability starts at grade 2 and the fourth at grade 3, both lowered from their
    /// grade-5 form by AtGrade. At grade 3, 91000705 becomes 91000703, while 92000310 falls by two
    /// a grade to 92000306.
    /// </summary>
    private static AssetEquipData Dress(int number, int index, int type, int grade, string name, int ability3, int ability4) =>
        PieceRows.New(number, index, type, grade, name + grade,
            grade > 0 ? 92000100 + 2 * grade : 0,
            grade > 0 ? 92000200 + 2 * grade : 0,
            grade > 1 ? AtGrade(ability3, grade) : 0,
            grade > 2 ? AtGrade(ability4, grade) : 0);

    // Abilities of more than five grades rise by two at a time.
    private static int AtGrade(int ability, int grade) => ability - (5 - grade) * (ability % 100 > 5 ? 2 : 1);

    /// <summary>
    /// Needs a name that ends in its one-digit grade: "hair_Knight5" becomes "hair_Knight9".
    /// _uniqueID still holds the grade-5 number, so head 6015 gives _subindex 6016 in place of the
    /// value from Transcended.
    /// </summary>
    private static AssetEquipData BestForm(AssetEquipData piece) => piece with
    {
        _subindex = piece._uniqueID + 1,
        _resName = piece._resName[..^1] + (piece._type == defEquipSlotType.Weapon ? 6 : 9),
    };

    private static AssetEquipData PlainBody(int sex, string name) =>
        PieceRows.New(7000 + sex, sex, defEquipSlotType.Costume2, 0, name) with { _sexType = sex, _jobType = -1 };
}
