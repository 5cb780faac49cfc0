/*
 * Checks that a job's attack template touches monsters standing across the road and stops striking
 * after its time. Both theories hand a template path, a distance ahead and a running time to the
 * shared Strikes method. It lines up Post objects on the monster layer, launches the template from
 * the origin, runs the world and reads the counters that each Post raises from its trigger events.
 */
using Drumroad.Game.Battle;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Tests.Battle;

/// <summary>Every job's extra attack and ultimate reach what stands on the road, and are over in time.</summary>
public sealed class UltimateTests : StageFixture
{
    /// <summary>
    /// Stands in for a monster and only counts. Hits rises for any collider that enters, Strikes
    /// just for one whose object carries a Skill_stat, so a touch by a bare projectile counts as a
    /// hit but not as a strike.
    /// </summary>
    private sealed class Post : Component
    {
        public int Hits { get; private set; }
        /// <summary>Of those, by parts of an ultimate.</summary>
        public int Strikes { get; private set; }

        protected override void TriggerEnter(Collider own, Collider other)
        {
            Hits++;
            if (other.GetComponent<Skill_stat>() is not null) Strikes++;
        }
    }

    [Theory]
    [InlineData("Knight")]
    [InlineData("Berserker")]
    [InlineData("LanceKnight")]
    [InlineData("Wizard")]
    [InlineData("Gunner")]
    [InlineData("Samurai")]
    [InlineData("Sorceress")]
    [InlineData("Archer")]
    [InlineData("Pirates")]
    [InlineData("Ninja")]
    [InlineData("Rogue")]
    public void Ultimate_strikes_the_road(string job) => Strikes("SkillCharge/charge_attack_" + job, 16, 9);

    [Theory]
    [InlineData("Knight", 12)]
    [InlineData("Berserker", 12)]
    [InlineData("LanceKnight", 12)]
    [InlineData("Wizard", 12)]
    [InlineData("Gunner", 12)]
    [InlineData("Samurai", 12)]
    [InlineData("Sorceress", 16)]
    [InlineData("Archer", 12)]
    [InlineData("Ninja", 12)]
    [InlineData("Rogue", 19)]
    public void Extra_attack_strikes_the_road(string job, float ahead) => Strikes($"Bullet/bullet_{job}_burst3", ahead, 6);

    private void Strikes(string path, float ahead, float seconds)
    {
        Enter();
        Knights.RunControl(0);
        var posts = new List<Post>();
        // Nine posts from -8 to 8. With a radius of 1.4 and a spacing of 2 their capsules overlap,
        // so nothing passes between them unnoticed.
        for (int x = -8; x <= 8; x += 2)
        {
            var post = new SceneObject("post") { Layer = Layers.Monster };
            post.Add(new CapsuleCollider { Radius = 1.4f, Height = 7, Offset = new(0, 1, 0) });
            posts.Add(post.Add<Post>());
            post.Position = Drum.Surface(new(x, 0, ahead));
        }
        Run(0.1f);
        // Touches that came from setting up the posts are taken as the base, so the later check
        // needs at least one new hit.
        int before = posts.Sum(p => p.Hits);
        foreach (var knight in Knights.cha) knight.Begin(Busy.Watching);

        var attack = Templates.Create(path)!;
        attack.SetBullet(new bulletStat { _initPower = 10, _isPvpBullet = true });
        attack.SetActive(false);
        // Placed while switched off, so that it becomes active at the origin.
        attack.Place(Vector3.Zero, Quaternion.Identity);
        attack.SetActive(true);
        attack.MagicStart();
        Run(seconds);
        Assert.True(posts.Sum(p => p.Hits) > before);

        // Whoever comes later is not struck any more.
        int strikes = posts.Sum(p => p.Strikes);
        // Switching the posts off and on lets them enter anew whatever collider is still there.
        // Strikes must stay equal, so no part of the ultimate may still be touching them.
        foreach (var post in posts) post.Object.SetActive(false).SetActive(true);
        Run(0.1f);
        Assert.Equal(strikes, posts.Sum(p => p.Strikes));
    }
}
