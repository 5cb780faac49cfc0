namespace Drumroad.Game.Art.Motion;

/// <summary>What knights say with their bodies. Every gesture begins and ends at rest.</summary>
internal static partial class Gestures
{
    /// <summary>The left wrist on its hip, and the elbows that stick out over hands there.</summary>
    private static readonly Vector3 leftOnHip = new(-0.74f, 1.12f, -0.05f), leftAkimbo = new(-1, 0.1f, -0.3f), rightAkimbo = new(1, 0.1f, -0.3f);

    public static IEnumerable<KnightDraft> All =>
    [
        Bow, Victorious, Proud, Bazinga, Shame, Fright, Clapping, Frustration, Glance, Gloom, Stretch, LookOut, Laugh, Nod, Disappointed, Angry, DoubledUp,
        Greeting, Refuse, Salute, Sorry, Steady, Thumb, Pain, Oops, Lose, Exhausted, What, CheerUp, Encourage, Think,
        GetItem, GetItem2, Gift, HitHead, HitBody, LevelUp, Drink,
    ];
}
