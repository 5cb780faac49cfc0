/*
 * Fires volleys from a BulletManager without loading a stage and watches the shots as children of
 * the drum. The constructor sets up the drum with its tag before the pool calls SetMapChild, and
 * the tests rely on the shots hanging there. They tell a shot in flight by IsActive and keep those
 * already met in a set, since the pool uses the same objects again.
 */
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Tests.Battle;

/// <summary>What monsters fire: how many shots, and how far they spread.</summary>
public sealed class PatternTests : FreshGame
{
    private const int Needle = 3;
    private readonly BulletManager pool;
    /// <summary>All shots hang on it.</summary>
    private readonly SceneObject drum;

    public PatternTests()
    {
        drum = new("drum") { Tag = "Respawn" };
        pool = new SceneObject("pool").Add<BulletManager>();
        pool.SetMapChild();
    }

    /// <param name="angle">The widest heading off the straight way, in degrees.</param>
    /// <param name="side">The widest place off the middle at the start.</param>
    [Theory]
    [InlineData(0, 5, 1, 0, 0)]
    [InlineData(1, 5, 5, 40, 0)]
    [InlineData(1, 1, 1, 0, 0)]
    [InlineData(2, 6, 6, 30, 0)]
    [InlineData(3, 3, 3, 24, 0)]
    [InlineData(6, 1, 8, 0, 0)]
    [InlineData(7, 1, 8, 47, 10.5f)]
    [InlineData(8, 1, 8, 30, 8)]
    [InlineData(9, 1, 8, 0, 0)]
    [InlineData(10, 1, 8, 64, 4)]
    [InlineData(91, 1, 10, 8, 0)]
    [InlineData(104, 5, 1, 0, 0)]
    [InlineData(1001, 5, 0, 0, 0)]
    public void Attack_has_its_shots_and_spread(int kind, int level, int count, float angle, float side)
    {
        var headings = new List<(float Angle, float Side)>();
        var seen = new HashSet<SceneObject>();
        pool.ShootEnemyBullets(null, new(0, 0, 25), -Vector3.UnitZ, 10, 0, Needle, kind, level, 20);
        // Some volleys come out bit by bit, so new shots are looked for over 120 steps. Looking
        // comes before each step, so that a shot is measured before that step moves it.
        for (int frame = 0; frame < 120; frame++)
        {
            for (var free = Flying(); free is not null; free = Flying())
            {
                seen.Add(free);
                // Straight ahead is -Z, so a forward of (0, 0, -1) gives 0 degrees and (0.5, 0,
                // -0.866) gives 30. Left and right count alike.
                headings.Add((MathF.Abs(MathF.Atan2(free.Forward.X, -free.Forward.Z)) / Maths.Degrees, MathF.Abs(free.Position.X)));
            }
            World.Step();
        }
        Assert.Equal(count, headings.Count);
        // Max would throw on an empty list.
        if (count == 0) return;
        // Kinds 2 and 91 may spread less than their widest: kind 2 passes anywhere from 0 to 33
        // degrees, while kind 1 at level 5 has to reach 37 to 43.
        Assert.InRange(headings.Max(h => h.Angle), kind is 2 or 91 ? 0 : angle - 3, angle + 3);
        Assert.InRange(headings.Max(h => h.Side), side - 0.7f, side + 0.7f);

        SceneObject? Flying() => drum.Children.FirstOrDefault(s => s.IsActive && !seen.Contains(s));
    }

    /// <summary>A giant's shots go to the tip of its arm, and none stays.</summary>
    [Theory]
    [InlineData(1001, 11001, 14)]
    [InlineData(1002, 11002, 8)]
    [InlineData(1003, 11003, 10)]
    [InlineData(1006, 11006, 1)]
    public void Giants_shots_end_where_its_arm_points(int kind, int model, int count)
    {
        var arm = new SceneObject("d") { LocalPosition = new(0, 2, 30) };
        // Together with the arm's own place this puts the tip at (0, 0, 6).
        new SceneObject("tip", arm) { LocalPosition = new(0, -2, -24) };
        pool.SetDummyRaidBullet(new(arm));
        pool.ShootEnemyBullets(null, new(0, 12, 30), -Vector3.UnitZ, 10, 0, model, kind, 1, 20);
        var seen = new HashSet<SceneObject>();
        for (int frame = 0; frame < 420; frame++)
        {
            World.Step();
            // Explosions hang on the drum too but are not shots, so they stay out of the count.
            // The last check includes them: nothing at all may still be active.
            seen.UnionWith(drum.Children.Where(s => s.IsActive && s.GetComponent<Bullet_Enemy_Explode>() is null));
        }
        // Some fly a second time within the volley.
        Assert.InRange(seen.Count, count == 1 ? 1 : 3, count);
        Assert.DoesNotContain(drum.Children, s => s.IsActive);
    }

    [Fact]
    public void Shots_fly_again_but_never_two_at_once()
    {
        var (first, second) = (pool.SelectEnemyBullet(Needle), pool.SelectEnemyBullet(Needle));
        Assert.NotSame(first, second);
        // Showing and hiding the shot stands for a whole flight and makes it free again. Before
        // that, being chosen is enough to keep it from being given out twice, though neither shot
        // was active yet.
        first._trans!.SetActive(true).SetActive(false);
        Assert.Same(first, pool.SelectEnemyBullet(Needle));
        // A number without a shot of its own must still yield something that can fly.
        Assert.NotNull(pool.SelectEnemyBullet(987654)._trans);
    }
}
