using Drumroad.Game.Art.Effects;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Blueprints;

/// <summary>What pets fire, in five grades: a lobbed acorn, an arrow, a bomb from anywhere above the road, or a star that never misses.</summary>
internal static class PetShotBlueprints
{
    private const float Reach = 1.5f, Lob = 22;

    /// <param name="name">The kind and the grade: "2_5".</param>
    [TemplateFamily("BulletPet/bullet_pet_")]
    private static SceneObject? Build(string name) => name is not [var kind, _, >= '1' and <= '5' and var grade] ? null : kind switch
    {
        '1' => Shot(new Bullet_Pet_Ark { velocityY = Lob }, PetShots.Acorn, grade - '0'),
        '2' => Shot(new Bullet_Pet1(), PetShots.Arrow, grade - '0'),
        '3' => Shot(new Bullet_Pet1 { rndPosX = true }, PetShots.Bomb, grade - '0'),
        '4' => Shot(new Bullet_Pet1 { perfectHoming = true }, PetShots.Star, grade - '0'),
        _ => null,
    };

    private static SceneObject Shot(Component flight, Action<SceneObject, int> look, int grade)
    {
        var shot = Hull.Shot(flight, Reach);
        shot.Name = "petShot";
        look(shot, grade);
        shot.Add(new PetShotEnd { tail = PetShots.Tail(shot, grade) });
        return shot;
    }
}
