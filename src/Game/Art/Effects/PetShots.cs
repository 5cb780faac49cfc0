using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Art.Effects;

/// <summary>What pets fire, in five grades: a lobbed acorn, an arrow, a bomb from anywhere above the road, or a star that never misses.</summary>
internal static class PetShots
{
    private const int Acorn = 1, Arrow = 2, Bomb = 3, Star = 4;
    private const float Reach = 1.5f, Lob = 22, TailSeconds = 0.35f;
    private static readonly Hues[] grades = [Hues.Sand, Hues.Leaf, Hues.Sky, Hues.Violet, Hues.Gold];

    /// <param name="name">The kind and the grade: "2_5".</param>
    [TemplateFamily("BulletPet/bullet_pet_")]
    private static SceneObject? Build(string name)
    {
        if (name.Length != 3 || name[0] is < '1' or > '4' || name[2] is < '1' or > '5') return null;
        int kind = name[0] - '0', grade = name[2] - '0';
        var hues = grades[grade - 1];
        Recipe look = kind switch { Acorn => Missiles.Acorn, Arrow => Props.Arrow(hues), Bomb => Props.Bomb, _ => Props.Star(hues) };
        var shot = new SceneObject("petShot") { Layer = Layers.AllyShot };
        if (kind == Acorn) shot.Add(new Bullet_Pet_Ark { velocityY = Lob });
        else shot.Add(new Bullet_Pet1 { rndPosX = kind == Bomb, perfectHoming = kind == Star });
        shot.Add(new SphereCollider { Radius = Reach });
        var figure = shot.Solid(look, 0.9f + 0.08f * grade);
        if (kind != Arrow) figure.Spin(700, kind == Star ? 'y' : 'x');
        shot.Add(new PetShotEnd { tail = shot.Tail(hues.Main, 0.8f + 0.12f * grade, TailSeconds) });
        return shot;
    }
}
