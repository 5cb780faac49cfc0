/*
 * Assembles knights from model templates and the knight list, without a player's data. Make and
 * Plain both start from Figure, which joins body, face and hair and sets the mood; Make then adds
 * weapons and the stage motions, Plain only the town motions. Part names given here, "face",
 * "hair" and "weapon", are what Flashback looks up to take a knight apart.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Motion;

namespace Drumroad.Game.Art.Story;

/// <summary>A job's knight in its own gear and with drawn weapons, for shows that need no player's knight.</summary>
public static class Hero
{
    private const string Shirt = "CharacterBody/body_CommonMale", BareHead = "CharacterHead/hair_Knight0";

    /// <summary>
    /// The face is not listed here; Models("Knight") has it, and Flashback.Prepare asks for that
    /// through Runners.
    /// </summary>
    public static IEnumerable<string> PlainModels => [Shirt, BareHead];

    /// <summary>The paths of all its models, to have them cast ahead.</summary>
    public static IEnumerable<string> Models(string job, int grade = 1) =>
    [
        $"CharacterBody/body_{job}{grade}", $"CharacterHead/hair_{job}{grade}", "CharacterFace/face_" + job,
        .. Weapons(Row(job)).Select(w => $"Weapon/wp_{w.Name}{grade}"),
    ];

    public static SceneObject Make(string job, int grade = 1, Mood mood = Mood.Normal)
    {
        var row = Row(job);
        var body = Figure(row, $"CharacterBody/body_{row._resName}{grade}", $"CharacterHead/hair_{row._resName}{grade}", mood);
        // A weapon whose template is not found is skipped, and the knight is still returned.
        foreach (var (name, grip) in Weapons(row))
            if (Templates.Create($"Weapon/wp_{name}{grade}", body.Part(grip)) is { } held) held.Named("weapon").LocalScale = new(1.25f);
        body.Add(new Animator { Controller = KnightMotions.Find(KnightMotions.OnStage(row._resName)), TellsEvents = false });
        return body;
    }

    /// <summary>The Knight without any gear, moving as in town.</summary>
    public static SceneObject Plain(Mood mood)
    {
        var body = Figure(Row("Knight"), Shirt, BareHead, mood);
        body.Add(new Animator { Controller = KnightMotions.Find(KnightMotions.Town), TellsEvents = false });
        return body;
    }

    private static SceneObject Figure(AssetKnightData row, string dress, string hair, Mood mood)
    {
        var body = Templates.Create(dress)!;
        var head = body.Part(KnightRig.HeadDummy);
        // Face and hair may be missing, but the body may not. The mood is set after this loop,
        // since the face component arrives with the face model.
        foreach (var (name, path) in new[] { ("face", "CharacterFace/face_" + row._resName), ("hair", hair) })
            if (Templates.Create(path, head) is { } part) part.Named(name).LocalPosition = new(0, 0, -0.1f);
        if (head.GetComponentsBelow<KnightFace>().FirstOrDefault() is { } face) face.Mood = mood;
        foreach (string hand in new[] { KnightRig.HandL, KnightRig.HandR })
            body.Part(hand).LocalScale = new(row._sex == defKnightSexType.Female ? 0.7f : 0.8f);
        return body;
    }

    /// <summary>"Hero/Archer3": a job and the grade of its gear.</summary>
    [TemplateFamily("Hero/")]
    private static SceneObject? Build(string name) => Make(name[..^1], name[^1] - '0', Mood.Joyful);

    /// <summary>
    /// Ignores case but compares the whole name. The job must be in the list, as callers use the
    /// row without a null check.
    /// </summary>
    private static AssetKnightData Row(string job) => AssetManager.Instance.KnightList.Find(k => k._resName.Equals(job, StringComparison.OrdinalIgnoreCase))!;

    /// <summary>
    /// An empty weapon name means an empty hand, so a job yields none, one or two entries, the
    /// right hand first.
    /// </summary>
    private static IEnumerable<(string Name, string Grip)> Weapons(AssetKnightData row) =>
        new[] { (row._weaponName_R, KnightRig.GripR), (row._weaponName_L, KnightRig.GripL) }.Where(w => w.Item1 != "");
}
