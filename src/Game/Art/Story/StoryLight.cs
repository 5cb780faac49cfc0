using Drumroad.Game.Art.World;

namespace Drumroad.Game.Art.Story;

/// <summary>The light in which the little drum is seen while the tale is told.</summary>
internal static class StoryLight
{
    /// <summary>The night in which it all began.</summary>
    public static Atmosphere Night()
    {
        var night = new Atmosphere
        {
            Sun = new(0.4f, 1, 0.7f), SunColour = new(1, 1, 1.1f), Ambient = new(0.74f, 0.76f, 0.96f),
            SkySpan = new(-8, 54), FogStart = 200, FogEnd = 400, SkyColour = new(0.06f, 0.07f, 0.22f), FogColour = new(0.2f, 0.2f, 0.46f),
        };
        night.Skies[0] = Skies.Sky(Skies.Night);
        return night;
    }

    public static Atmosphere Dawn() => new()
    {
        Sun = new(-0.7f, 0.6f, 0.8f), SunColour = new(1.1f, 0.95f, 0.82f), Ambient = new(1, 0.9f, 0.95f),
        SkySpan = new(-30, 40), FogStart = 200, FogEnd = 400, SkyColour = new(0.45f, 0.55f, 0.95f), FogColour = new(1, 0.72f, 0.56f),
    };
}
