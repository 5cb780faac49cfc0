/*
 * Fires one shot of each kind by itself and checks where on the drum it is after a given time, or
 * that it has gone. The shot is built from its class name, switched off, placed, and switched on
 * again, so that its flight starts from the right spot. Positions are compared as angles around
 * the drum, which makes the table independent of the radius.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Tests.Battle;

/// <summary>How shots fly. They start above the road: monsters' 30 degrees of drum ahead of the knights, the knights' own at 0.</summary>
public sealed class FlightTests : FreshGame
{
    /// <summary>
    /// NaN equals nothing, not even itself, so the test has to ask with IsNaN whether the shot
    /// should be gone.
    /// </summary>
    private const float Ended = float.NaN;

    /// <summary>
    /// The rows follow from speed and delay: the direct shot falls from 30 to 15 degrees in one
    /// second, so it is past the knights and gone by three. The accelerating one is still at 30
    /// after 0.9 s.
    /// </summary>
    [Theory]
    [InlineData("Bullet_Enemy_direct", 1, 15)]
    [InlineData("Bullet_Enemy_direct", 3, Ended)]
    [InlineData("Bullet_Enemy_accelate", 0.9f, 30)]
    [InlineData("Bullet_Enemy_accelate", 2, 22.5f)]
    [InlineData("Bullet_Enemy_delay", 2, 15)]
    [InlineData("Bullet_Enemy_homing", 1.5f, 30)]
    [InlineData("Bullet_Enemy_homing", 2.5f, 15)]
    [InlineData("Bullet_Enemy_reflection", 1, 15)]
    [InlineData("Bullet_Enemy_refraction", 1, 15)]
    [InlineData("Bullet_Enemy_refraction", 3, Ended)]
    [InlineData("Bullet_Enemy_boomerang", 1.8f, 7.7f)]
    [InlineData("Bullet_Enemy_boomerang", 3.7f, Ended)]
    [InlineData("Bullet_Enemy_bress", 0.5f, 15)]
    [InlineData("Bullet_Enemy_Arc", 1.3f, 0)]
    [InlineData("Bullet_Enemy_Arc", 2.3f, Ended)]
    [InlineData("Bullet_Enemy_Drop", 2.7f, Ended)]
    [InlineData("Bullet_Enemy_Target", 1, 16.3f)]
    [InlineData("Bullet_Enemy_Target", 3.5f, Ended)]
    [InlineData("Bullet_Enemy_close", 0.9f, 30)]
    [InlineData("Bullet_Enemy_close", 1.3f, Ended)]
    [InlineData("Bullet_ally", 0.5f, 20)]
    [InlineData("Bullet_ally", 0.9f, Ended)]
    [InlineData("Bullet_ally_decrease", 1.7f, 30.6f)]
    [InlineData("Bullet_ally_decrease", 1.9f, Ended)]
    [InlineData("Bullet_ally_delay", 1, 20)]
    [InlineData("Bullet_ally_missile", 1.1f, 20)]
    [InlineData("Bullet_ally_reflect", 2.1f, Ended)]
    [InlineData("Bullet_homing", 0.5f, 20)]
    [InlineData("Bullet_homing", 0.8f, Ended)]
    public void Shot_is_where_its_kind_should_be(string kind, float seconds, float degrees)
    {
        bool isMonsters = kind.Contains("Enemy");
        var shot = Templates.Create(() =>
        {
            var o = new SceneObject(kind);
            o.Add(new SphereCollider());
            // What some of them turn
            new SceneObject("figure", o).Add<RotationAxis>();
            // The class is found by the kind's name, so a misspelt row throws here.
            o.Add((Component)Activator.CreateInstance(typeof(BulletManager).Assembly.GetType("Drumroad.Game.Battle.Projectiles." + kind)!)!);
            return o;
        })!;
        shot.SetActive(false);
        shot.Place(new(0, 1, 0), Maths.Euler(0, isMonsters ? 180 : 0, 0));
        // Monsters' shots face the knights and are carried 30 degrees ahead; those of the knights
        // stay at 0.
        if (isMonsters) Drum.Carry(shot, Vector3.UnitX, 30);
        shot.SetActive(true);

        Run(seconds - 0.001f);
        Assert.Equal(float.IsNaN(degrees), !shot.IsActive);
        // The axis lies one radius below the origin, hence the radius added to Y. Starting at (0,
        // 1, 0) gives 0 degrees; one degree of error is allowed.
        if (shot.IsActive) Assert.Equal(degrees, MathF.Atan2(shot.Position.Z, shot.Position.Y + Drum.Radius) / Maths.Degrees, 1f);
    }
}
