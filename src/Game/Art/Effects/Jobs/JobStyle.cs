namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>What the attacks of one job have in common to the eye.</summary>
/// <param name="Palette">Of levels 1 and 2, 3 and 4, 5 and 6.</param>
/// <param name="Motif">What its particles look like.</param>
/// <param name="Points">Of the star below it when it casts.</param>
internal sealed record JobStyle(Hues[] Palette, ParticleShape Motif, int Points)
{
    public Hues HuesOf(Rank rank) => Palette[(rank.Level - 1) / 2];

    /// <summary>What a shot sheds as it flies.</summary>
    public ParticleSettings Motes(Rank rank, float rate = 10) => new()
    {
        Rate = rate + 5 * rank.Level, Life = 0.4f, Speed = 2, Size = 0.7f, Area = new(0.5f, 0.3f, 0.3f), Spin = 200, Shape = Motif,
        Colours = HuesOf(rank).Sparks,
    };

    /// <summary>Strength gathers around a caster. The streaks wait until they are played.</summary>
    public SceneObject Gathering()
    {
        var colours = Palette[0];
        var ready = new SceneObject("ready");
        ready.Waiting(new()
        {
            Rate = 34, Duration = 1.6f, Life = 0.9f, Speed = 7, Spread = 4, Area = new(2.6f, 0.1f, 2.6f), Size = 0.45f, Stretch = 0.12f,
            Shape = ParticleShape.Streak, IsGlow = true, Colours = [colours.Core.Fade(0), .. colours.Sparks],
        });
        MagicCircle.Add(ready, colours, Points, 9, 2.2f);
        return ready.Particles(new()
        {
            Rate = 12, Duration = 1.6f, Life = 1, Speed = 3.5f, Spread = 10, Area = new(2.4f, 0.2f, 2.4f), Size = 0.7f, Spin = 120, Shape = Motif,
            Sizes = [0.2f, 1, 0.4f], Colours = colours.Sparks,
        });
    }
}
