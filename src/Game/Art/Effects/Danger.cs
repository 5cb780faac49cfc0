namespace Drumroad.Game.Art.Effects;

/// <summary>The one sign of all that hurts the player: a hot-pink rim, halo and wake.</summary>
internal static class Danger
{
    private const float HaloWidth = 1.15f, WakeWidth = 1.5f, WakeSeconds = 0.16f, SkillHalo = 4;

    /// <summary>Gives every solid of a finished shot the rim. Their materials become their own.</summary>
    public static SceneObject Rimmed(this SceneObject shot)
    {
        foreach (var solid in shot.GetComponentsBelow<MeshRenderer>().Where(r => r.Material.Shade is Shade.Toon or Shade.Flat))
        {
            solid.Material = solid.Material.Copy();
            solid.Material.Rim = Hues.Danger.Main;
        }
        return shot;
    }

    /// <summary>Rim and halo for a striking part of a rival's skill, which may be all light.</summary>
    public static void Threatening(this SceneObject part) => part.Rimmed().Add(new Halo { Radius = SkillHalo, Colour = Hues.Danger.Main.Fade(0.7f) });

    /// <summary>Rim, halo and wake for a finished shot that flies.</summary>
    /// <param name="radius">Of what is seen of it.</param>
    public static SceneObject Hurting(this SceneObject shot, float radius, Vector3 at = default)
    {
        shot.AddPart("halo", at).Add(new Halo { Radius = radius + HaloWidth, Colour = Hues.Danger.Main });
        return shot.Rimmed().Trail(Hues.Danger.Main.Fade(0.85f), WakeWidth * radius, WakeSeconds, at);
    }
}
