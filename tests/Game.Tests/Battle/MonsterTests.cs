/*
 * Checks monsters from their models and clips to the damage they take, how they freeze and how
 * each mode sets them on the road. The battle tests Open a stage, let Spawn build one monster from
 * a table row, strike it with BulletHit and Run some time to see what is left. Spawn needs an
 * opened stage, because it hands over the Respawn found in the loaded scene.
 */
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Art.Monsters;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.World;
using static Drumroad.Rules.Tables.GAMEMODE;

namespace Drumroad.Game.Tests.Battle;

public sealed class MonsterTests : StageFixture
{
    private Respawn Road => World.FindTag<Respawn>("Respawn")!;

    [Fact]
    public void Every_monster_has_a_model_and_can_do_what_the_game_asks_of_it()
    {
        foreach (var row in AssetManager.Instance.MonList.GetList()) Assert.True(Monsters.Recipe(row._resName) is not null, row._resName);
        foreach (string name in (string[])["enemy14", "enemy1005", "enemy49"])
        {
            var monster = Templates.Create("Enemy/" + name)!;
            // Triangles holds three entries to a triangle, so 500 to 10,000 triangles mean 1,500
            // to 30,000 entries.
            Assert.InRange(MeshCache.Get(Monsters.Recipe(name)!).Triangles.Length / 3, 500, 10000);
            var clips = monster.GetComponent<ClipPlayer>()!;
            foreach (string clip in (string[])["ready_enemy", "move_enemy", "attack_enemy", "attack_enemy_i", "down_enemy", "faint", "dead_enemy"])
                Assert.NotNull(clips[clip]);
            bool hasFirePoints = monster.GetComponent<EnemyShootPos>() is { } fire && fire.attackPosTrans.All(p => p is not null);
            // Of the three samples only enemy1005 may have both a full set of fire points and the
            // second ranged clip. The others must lack at least one of them.
            Assert.Equal(name == "enemy1005", hasFirePoints && clips["attack_enemy_i2"] is not null);
        }
    }

    [Fact]
    public void Damage_meets_resistance_and_leaves_its_mark()
    {
        Open(EXPLORE, AssetManager.Instance.StageList[0]);
        // A copy made by with, so the table's own row keeps its values for other users.
        var row = AssetManager.Instance.MonList.FindIndex(1)! with
        {
            _attribute_melee = 30, _attribute_range = -50, _attribute_gun = 100, _attribute_magic = 0,
        };
        (string Case, int Kind, short Attribute, short Status, int Damage, int Taken, int LeftAfterThreeSeconds)[] cases =
        [
            ("resisted", EnemyKind.Ground, defAttribute.Melee, 0, 999, 699, 4301),
            ("weak spot", EnemyKind.Ground, defAttribute.Range, 0, 1000, 1500, 3500),
            ("immune", EnemyKind.Ground, defAttribute.Gun, 0, 1000, 0, 5000),
            ("without attribute", EnemyKind.Large, 0, 0, 1000, 1000, 4000),
            ("poisoned five times", EnemyKind.Ground, defAttribute.Magic, bulletStat.Status.Poison, 100, 100, 4400),
            ("boss still entering", EnemyKind.Boss, defAttribute.Magic, 0, 100, 0, 5000),
        ];
        // Resistance is a percentage taken off: 999 at 30 leaves 699.3, cut to 699, and 5000 - 699
        // = 4301. At -50 it adds half, so 1000 becomes 1500. Poison takes 100 at the blow and 500
        // more in the three seconds, which leaves 4400. Each case gets a new monster, so no status
        // carries over.
        foreach (var c in cases)
        {
            var monster = Spawn(row, c.Kind, 5000);
            var hit = new bulletStat { _attribute = c.Attribute, _status = c.Status, _damage = c.Damage, _initPower = 100 };
            // BulletHit returns what the blow itself took. Damage that follows from poison shows
            // only in hp after the run.
            Assert.True(c.Taken == monster.BulletHit(hit, monster.Object), c.Case);
            Run(3);
            Assert.True(c.LeftAfterThreeSeconds == monster.hp, $"{c.Case}: {monster.hp}");
        }

        var last = Spawn(row, EnemyKind.Ground, 10);
        last.BulletHit(new() { _damage = 10 }, last.Object);
        // Life ends within the call, the object a moment later, and a blow on the dead takes 0.
        Assert.False(last.life);
        Run(0.05f);
        Assert.False(last.Object.IsAlive());
        Assert.Equal(0, last.BulletHit(new() { _damage = 10 }, last.Object));
    }

    [Fact]
    public void A_frozen_monster_stands_whatever_it_is_about()
    {
        Open(EXPLORE, AssetManager.Instance.StageList[0]);
        var flyer = Spawn(AssetManager.Instance.MonList.FindIndex(1)!, EnemyKind.Flyer, 5000);
        // How far the flyer gets in a tenth of a second. Each call also moves the battle on by
        // that time.
        float Way()
        {
            var from = flyer.Object.Position;
            Run(0.1f);
            return Vector3.Distance(from, flyer.Object.Position);
        }
        Assert.True(Way() > 3);
        // The blow carries a status and no damage, so only the freeze can stop the flyer. Two
        // seconds later it must have worn off.
        flyer.BulletHit(new() { _status = bulletStat.Status.Freeze }, flyer.Object);
        Assert.Equal(0, Way());
        Run(2);
        Assert.True(Way() > 0);
    }

    /// <summary>What stands on the road at the start, and the level of the first and of the last pass with their gold.</summary>
    [Theory]
    [InlineData(EXPLORE, 10101, 0, "10 enemy1, 2 enemy12", "1 1, 2 1")]
    [InlineData(EXPLORE, 10306, 0, "10 enemy13, 2 enemy15", "18 3, 19 3")]
    [InlineData(UNDEAD, 15301, 0, "11 enemy40, 2 enemy45", "6 1, 7 1")]
    [InlineData(RESCUE, 20101, 2, "11 enemy2, 2 enemy8", "11 2, 12 2")]
    [InlineData(DUNGEON, 20501, 3, "13 dunEnemy1", "13 3, 13 3")]
    [InlineData(PVPCONTROL, 40102, 0, "3 knights", "0 1, 0 1")]
    public void Each_mode_fills_the_road_in_its_own_way(int mode, int stageId, int daily, string expected, string levels)
    {
        // Set before Open, so that the level is there when the stage fills its road. Reflection
        // reaches the property's setter.
        typeof(StagePlayData).GetProperty(nameof(StagePlayData.dungeonLevel))!.SetValue(StageManager.Instance.m_PlayData, daily);
        Open(mode, AssetManager.Instance.StageList.FindID(stageId));
        var road = Road;
        // Objects whose names begin with "body" are counted together as knights. Groups run from
        // the largest down, and equal ones keep the order in which they were met.
        var met = road.Slots.Live
            .Select(o => o.Name.StartsWith("body") ? "knights" : o.Name)
            .GroupBy(n => n)
            .OrderByDescending(g => g.Count())
            .Select(g => $"{g.Count()} {g.Key}");
        Assert.Equal(expected, string.Join(", ", met));

        string first = $"{road.stageLV} {road.goldDropLv}";
        // Steering and knights are switched off, so that only the loop turns the road.
        Knights.GetComponent<SteeringInput>()!.ControlStop();
        Knights.IsOn = false;
        // Gives up after 1200 turns of 40. A road that never finishes is then caught by the levels
        // compared below, unless they already match.
        for (int i = 0; i < 1200 && !road.regenFinish; i++)
        {
            road.Rotation_Run(40);
            World.Step();
        }
        Assert.Equal(levels, $"{first}, {road.stageLV} {road.goldDropLv}");
    }

    /// <summary>
    /// The numbers name kinds of coin, from the largest down, and one may come twice, as 0 does for
    /// 370. An amount of 9 is too small for any coin and gives none.
    /// </summary>
    [Theory]
    [InlineData(370, "3 2 1 0 0")]
    [InlineData(219, "3 0")]
    [InlineData(9, "")]
    public void Gold_falls_in_the_largest_coins(int amount, string coins) => Assert.Equal(coins, string.Join(' ', Drops.Coins(amount)));

    private Enemy_Control Spawn(AssetMonData row, int kind, int hp)
    {
        var monster = Templates.Create("Enemy/" + row._resName)!.Add<Enemy_Control>();
        monster.SetStat(Road, row, new(1, hp, hp, 10), kind, 14);
        // Placed last, so that each monster starts from the same spot whatever SetStat did before.
        monster.Object.Position = new(0, -20, 55);
        return monster;
    }
}
