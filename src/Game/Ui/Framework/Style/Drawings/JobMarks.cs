namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>
/// What belongs to a job: "jobicon3" its sign, "attack_Knight2" its blow by weapon grade, "skill_Knight3" a skill,
/// "attribute1" a way of fighting.
/// </summary>
internal static class JobMarks
{
    private const string Sign = "jobicon", Attack = "attack_", Skill = "skill_", Way = "attribute";

    /// <summary>The jobs in their order, each with the colour of its field.</summary>
    private static readonly (string Name, string Light, string Dark)[] jobs =
    [
        ("Knight", "#8fc8ff", "#3a7ad8"), ("Berserker", "#ffb08a", "#d8502e"), ("LanceKnight", "#8fe4e0", "#26909c"), ("Wizard", "#d4b4ff", "#7844c8"),
        ("Gunner", "#ffd890", "#d8862a"), ("Samurai", "#ff9c94", "#b82c34"), ("Sorceress", "#c8ecff", "#5a8ce0"), ("Archer", "#b4ec94", "#3c9448"),
        ("Pirates", "#a8b4d8", "#4a4c84"), ("Ninja", "#d49ad8", "#6a2c78"), ("Rogue", "#c0e48c", "#5a8a34"), ("Bard", "#ffb8d4", "#d0508c"),
    ];

    /// <summary>Melee, throwing, shooting, magic: the job whose weapon stands for it.</summary>
    private static readonly int[] ways = [0, 9, 4, 6];

    // What happens behind the weapon: a plain field, a burst, a sweep, a ring of sparks.
    private static readonly string[] motions =
    [
        "",
        """
        <path d="M50 50L38-10h24zM50 50L110 38v24zM50 50l12 60H38zM50 50L-10 62V38z
        M50 50L84-4l18 18zM50 50l52 36-18 18zM50 50L16 104-2 86zM50 50L-2 14 16-4z"/>
        """,
        """<path d="M-6 92C18 96 82 74 106 8v34C84 92 30 112-6 106zM-6 62C22 62 66 44 84-6h14C84 60 30 84-6 80z"/>""",
        """
        <path d="M18 8l4 10 10 4-10 4-4 10-4-10-10-4 10-4zM82 62l5 12 12 5-12 5-5 12-5-12-12-5 12-5z
        M84 8l4 8 8 4-8 4-4 8-4-8-8-4 8-4zM16 70l4 9 9 4-9 4-4 9-4-9-9-4 9-4z"/>
        """,
    ];

    public static FlatArt? Make(string name)
    {
        if (DrawingBook.Number(name, Sign) is { } sign and > 0 && sign <= jobs.Length) return Disc(sign - 1);
        if (DrawingBook.Number(name, Way) is { } way and > 0 && way <= ways.Length) return Disc(ways[way - 1]);
        for (int job = 0; job < jobs.Length; job++)
        {
            if (DrawingBook.Number(name, Attack + jobs[job].Name) is { } grade) return Blow(job, Palette.Rarity(grade));
            if (DrawingBook.Number(name, Skill + jobs[job].Name) is { } skill) return SkillOf(job, skill);
        }
        return null;
    }

    private static LayeredArt Disc(int job)
    {
        var (name, light, dark) = jobs[job];
        return Bear(name, .66f, $"""
            <defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="{light}"/><stop offset="1" stop-color="{dark}"/></linearGradient></defs>
            <circle cx="50" cy="50" r="49" fill="url(#g)"/><circle cx="50" cy="50" r="43" fill="none" stroke="#fff" stroke-width="4" opacity=".5"/>
            """);
    }

    private static LayeredArt Blow(int job, (Colour Light, Colour Deep, Colour Dark) rarity) =>
        Bear(jobs[job].Name, .76f, Field(Hex(rarity.Light), Hex(rarity.Deep), 0));

    /// <summary>The attack is the weapon, the ultimate a bolt, the extra attack a volley and the talent a star.</summary>
    private static LayeredArt SkillOf(int job, int skill)
    {
        var (name, light, dark) = jobs[job];
        FlatArt weapon = SpriteBook.Find("job_" + name)!, bolt = SpriteBook.Find("bolt")!, star = SpriteBook.Find("star")!;
        return skill switch
        {
            <= 1 => Bear(name, .76f, Field(light, dark, 0)),
            2 => new(new(DrawingBook.Draw(Field("#ffb45a", "#e06a20", 1))), new(bolt, .02f, .06f, .8f), new(weapon, .52f, .52f, .44f)),
            3 => new(new(DrawingBook.Draw(Field("#8ff0d0", "#1e9a84", 2))),
                new(weapon, .04f, .04f, .48f), new(weapon, .48f, .2f, .48f), new(weapon, .14f, .48f, .48f)),
            _ => new(new(DrawingBook.Draw(Field("#c8a4ff", "#6838b8", 3))), new(star, .16f, .14f, .68f)),
        };
    }

    private static string Field(string light, string dark, int motion) => $"""
        <defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="{light}"/><stop offset="1" stop-color="{dark}"/></linearGradient>
        <clipPath id="c"><rect width="100" height="100" rx="22"/></clipPath></defs>
        <g clip-path="url(#c)"><rect width="100" height="100" fill="url(#g)"/><g fill="#fff" opacity=".45">{motions[motion]}</g></g>
        """;

    /// <summary>The job's weapon in the middle of a ground.</summary>
    private static LayeredArt Bear(string job, float size, string ground) =>
        new(new(DrawingBook.Draw(ground)), new(SpriteBook.Find("job_" + job)!, (1 - size) / 2, (1 - size) / 2, size));

    private static string Hex(Colour c) => $"#{c.R:x2}{c.G:x2}{c.B:x2}";
}
