/*
 * Builds what the bard's music looks like: a flying note with echoes, rings on the road for the
 * two songs, and a small circling note. Shot and HealingSong follow the rank, while RousingSong
 * and Note look the same at any level. Both songs draw their particles from the shared Notes
 * settings and override what differs.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.Knights.Weapons;

namespace Drumroad.Game.Art.Effects.Jobs;

internal static class BardArts
{
    public static JobStyle Style { get; } = new([Hues.Gold, Hues.Jade, Hues.Sky], ParticleShape.Note, 8);

    public static SceneObject Shot(SceneObject shot, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        // The tilt goes to the mesh that Solid returns, not to "figure", which stays free to be
        // turned as a whole.
        shot.AddPart("figure").Solid(Props.Note(colours), 1.3f * rank.Size).LocalEuler = new(40, 0, 0);
        for (int i = 0; i < (rank.IsFiner ? 3 : 2); i++)
        {
            // Echoes shrink as they fall behind: at size 1 they measure 2.6, 1.9 and 1.2, at 0.9,
            // 2.1 and 3.3 behind the note.
            var echo = Sheen.Sickle((2.6f - 0.7f * i) * rank.Size, 0.8f * rank.Size, 120, colours.Edge);
            shot.Light(echo, 0.8f, new(0, 0, -0.9f - 1.2f * i));
        }
        return rank.IsPlain ? shot : shot.Particles(Style.Motes(rank, 0));
    }

    public static SceneObject HealingSong(SceneObject song, Rank rank) =>
        song.RoadRing(Hues.Leaf.Edge, 5, 0.6f).Particles(Notes(Hues.Leaf) with { Burst = 6 + rank.Level }, new(0, 1, 0));

    /// <summary>A great lute rings out above her.</summary>
    public static SceneObject RousingSong(SceneObject song)
    {
        var lute = song.AddPart("lute", new(0, 8, 0));
        lute.Add(new Flare { duration = 1.5f, fadeFrom = 1, ease = Flare.UpAndDown });
        lute.Solid(Weapons.RecipeOf("instrument4")!, 3.4f).LocalEuler = new(-55, 90, 90);
        // The rings start at 0.25, 0.55 and 0.85 seconds.
        for (int i = 0; i < 3; i++) song.RoadRing(Hues.Gold.Edge, 10, 0.9f, delay: 0.25f + i * 0.3f, inner: 0.6f);
        return song.Particles(Notes(Hues.Gold) with { Rate = 24, Duration = 1, Speed = 9, Spread = 80, Size = 1.7f }, new(0, 7, 0));
    }

    /// <summary>One of those that circle her.</summary>
    public static SceneObject Note()
    {
        var note = new SceneObject("note");
        note.Solid(Props.Note(Hues.Jade), 0.95f, material: EffectKit.Bright).LocalEuler = new(25, 0, 0);
        return note.Trail(Hues.Jade.Core, 0.35f, 0.3f);
    }

    /// <summary>
    /// Sets neither Rate nor Burst, so a caller has to add one with "with", as both songs do.
    /// </summary>
    private static ParticleSettings Notes(Hues colours) => new()
    {
        Life = 1, Speed = 6, Spread = 30, Size = 1.1f, Sway = 3, Shape = ParticleShape.Note, IsTurned = false, Sizes = [0.3f, 1, 0.7f],
        Colours = colours.Sparks,
    };
}
