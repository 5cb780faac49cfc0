/*
 * Builds the pirates' cannon shot, their bomb and the dressing of their ship. Shot and Bomb follow
 * the rank, and Shot draws its main tracer and its shrapnel with the same Tracer helper. Bomb also
 * sets the timing: its clip swells the figure and raises the events that end the fuse. Ship takes
 * no rank and adds the hull, two bow waves and foam to the given object.
 */
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Effects.Jobs;

internal static class PiratesArts
{
    public static JobStyle Style { get; } = new([Hues.Gold, Hues.Fire, Hues.Jade], ParticleShape.Drop, 8);

    public static SceneObject Shot(SceneObject shot, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        float size = rank.Size * 0.85f;
        Tracer(shot.AddPart("figure"), colours, size);
        // The higher level of a colour pair adds a half-size tracer on either side, slightly
        // behind the main one.
        if (rank.IsFiner)
            foreach (int side in BothSides) Tracer(shot.AddPart("shrapnel", new(0.9f * side * size, 0, -0.8f)), colours, 0.5f * size);
        // A single burst of four puffs goes forward with the shot, in sand and night colours at
        // any rank.
        return shot.Impact(colours, 2.2f * size).Particles(new()
        {
            Burst = 4, Life = 0.45f, Speed = 4, Direction = Vector3.UnitZ, Spread = 40, Size = 1, Drag = 0.95f, Shape = ParticleShape.Smoke,
            Sizes = [0.5f, 1, 1.2f], Colours = [Hues.Sand.Core, Hues.Night.Main.Fade(0.5f), Hues.Night.Main.Fade(0)],
        });
    }

    /// <summary>Its "figure" swells, and calls "EventOn" and "ExitOn" when the fuse has burnt down.</summary>
    public static SceneObject Bomb(SceneObject bomb, Rank rank, float fuse)
    {
        var figure = bomb.AddPart("figure");
        // The mesh spins while the clip scales its parent "figure", so the two motions do not
        // overwrite each other.
        figure.Solid(Props.Bomb, rank.Size).Spin(420);
        // With a fuse of 2 seconds the bomb swells from 1.4 on, calls "EventOn" at 2 and "ExitOn"
        // at 2.02. The clip runs 0.05 past the fuse so that both events fall within it; keep that
        // margin above 0.02.
        figure.Playing(new ClipDraft("fuse", fuse + 0.05f)
            .Size("", (0, 1, 1, 1), (fuse * 0.7f, 1, 1, 1), (fuse, 1.5f, 1.5f, 1.5f))
            .Event(fuse, "EventOn")
            .Event(fuse + 0.02f, "ExitOn"));
        return bomb.Particles(new()
        {
            Rate = 40, Life = 0.25f, Speed = 3, Size = 0.6f, Shape = ParticleShape.Spark, Colours = [Hues.Gold.Core, Hues.Gold.Main, Hues.Fire.Main.Fade(0)],
        }, new(0, 1.2f, 0));
    }

    public static void Ship(SceneObject ship)
    {
        var bowWave = new ParticleSettings
        {
            Rate = 90, Life = 0.6f, Speed = 11, Spread = 24, Size = 1.3f, Gravity = 26, Area = new(0.3f, 0.1f, 2.4f), Shape = ParticleShape.Drop,
            Sizes = [0.6f, 1, 0.6f], Colours = [Hues.Ice.Core, Hues.Ice.Main, Hues.Sky.Main.Fade(0)],
        };
        var foam = new ParticleSettings
        {
            Rate = 40, Life = 0.6f, Speed = 4, Spread = 80, Size = 2, Area = new(2, 0.1f, 3), Drag = 0.95f, Shape = ParticleShape.Smoke,
            Sizes = [0.4f, 1, 1.2f], Colours = [Hues.Ice.Core, Hues.Ice.Core.Fade(0.7f), Hues.Ice.Main.Fade(0)],
        };
        ship.Solid(Props.Ship, 1.15f);
        // Both waves share one set of settings and differ only in direction, outward and up from
        // their own side of the bow.
        foreach (int side in BothSides) ship.Particles(bowWave with { Direction = new(side, 1, 0.1f) }, new(side * 1.4f, 0.3f, 2));
        ship.Particles(foam, new(0, 0.4f, -1));
    }

    private static void Tracer(SceneObject whole, Hues colours, float size)
    {
        // Colours run from a clear, dark tail to a bright nose. At size 1 the tube is 4.2 long and
        // begins 3.2 behind, so 1 leads the origin.
        var heat = new Ramp(colours.Deep.Fade(0), colours.Deep.Fade(0.8f), colours.Main, colours.Main, colours.Core, colours.Core);
        whole.Light(Sheen.Tube(4.2f * size, heat, 10, 0.05f, 0.3f, 0.5f, 0.52f, 0), 1, new(0, 0, -3.2f * size));
    }
}
