using Drumroad.Engine.Modelling;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.App;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Art.Effects;

/// <summary>What pets fire: an acorn, an arrow, a rocket or a star, in five grades.</summary>
internal static class PetShots
{
    private static readonly Hues[] grades = [Hues.Sand, Hues.Leaf, Hues.Sky, Hues.Violet, Hues.Gold];

    /// <param name="name">The kind and the grade: "2_5".</param>
    [TemplateFamily("BulletPet/bullet_pet_")]
    private static SceneObject? Build(string name)
    {
        if (name.Length != 3 || name[0] is < '1' or > '4' || name[2] is < '1' or > '5') return null;
        int kind = name[0] - '0', grade = name[2] - '0';
        var hues = grades[grade - 1];
        Recipe look = kind switch { 1 => Missiles.Acorn, 2 => Props.Arrow(hues), 3 => Props.Bomb, _ => Props.Star(hues) };
        var shot = new SceneObject("petShot") { Layer = Layers.AllyShot };
        shot.Add(new Bullet_Pet1 { rndPosX = kind == 3, perfectHoming = kind == 4 });
        shot.Add(new SphereCollider { Radius = 1.5f });
        var figure = shot.Solid(look, 0.9f + 0.08f * grade);
        if (kind != 2) figure.Spin(700, kind == 4 ? 'y' : 'x');
        return shot.Trail(hues.Main, 0.8f + 0.12f * grade, 0.35f);
    }
}
