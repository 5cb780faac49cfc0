using Drumroad.Game.Art.Monsters;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Blueprints;

/// <summary>Makes a monster of a figure: where it can be struck, and from where it attacks.</summary>
internal static class MonsterBlueprints
{
    private const float FistReach = 0.9f;

    /// <summary>As wide and as tall as the figure.</summary>
    public static CapsuleCollider Reach(MonsterDesign design) =>
        new() { Radius = design.Girth, Height = MathF.Max(design.Height, 2 * design.Girth), Offset = new(0, design.Height / 2, 0) };

    [TemplateFamily("Enemy/")]
    private static SceneObject? Monster(string name)
    {
        if (Monsters.DesignOf(name) is not { } design) return null;
        var monster = new SceneObject(name);
        var body = new SceneObject("body", monster) { Layer = design.HasParts ? Layers.BossPart : Layers.Monster };
        var trunk = body.Add(Reach(design));
        Monsters.Flesh(monster, design);
        if (design.FirePoints is var (first, second))
            monster.Add(new EnemyShootPos { attackPosTrans = [monster.Part(first.Path()), monster.Part(second.Path())] });
        if (design.HasParts) Divide(monster, trunk);
        return monster;
    }

    /// <summary>A giant's trunk and fists are struck one by one.</summary>
    private static void Divide(SceneObject giant, Collider trunk)
    {
        Monsters.Divide(giant);
        var parts = new ChildColliders();
        parts.colliders[Monsters.PartOf(Joint.Heart)] = trunk;
        foreach (var hand in (Joint[])[Joint.HandR, Joint.HandL])
        {
            var fist = new SceneObject("fist", giant.Part(hand.Path())) { Layer = Layers.BossPart };
            parts.colliders[Monsters.PartOf(hand)] = fist.Add(new SphereCollider { Radius = FistReach });
        }
        giant.Add(parts);
    }
}
