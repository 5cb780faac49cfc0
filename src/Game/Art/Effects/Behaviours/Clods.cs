using Drumroad.Game.Art.World;

namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>What a blow throws up is of the road that it struck: snow on snow, ash on ash.</summary>
public sealed class Clods : Component
{
    /// <summary>Darker than the road, or they would not be seen against it.</summary>
    private const float FreshShade = 0.85f, FallingShade = 0.6f;

    protected override void Enabled()
    {
        if (World.FindTag<Ground>(Ground.Underfoot) is not { } ground) return;
        Colour fresh = Colour.From(ground.RoadColour * FreshShade), falling = Colour.From(ground.RoadColour * FallingShade);
        var particles = GetComponent<ParticleSystem>()!;
        particles.Settings = particles.Settings with { Colours = [fresh, falling, falling] };
    }
}
