using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Art.Effects;

/// <summary>The shots of monsters by number. Whatever they look like, the sign of <see cref="Danger"/> says that they hurt.</summary>
internal static class MonsterShots
{
    /// <summary>What strikes is smaller than what is seen: a near miss is one.</summary>
    private const float Body = 0.45f, BlastRadius = 1.5f;
    private const float DropMark = 6;

    private static readonly Dictionary<int, Func<SceneObject>> shots = new()
    {
        [0] = () => Flying(new Bullet_Enemy_flex(), Missiles.Seed, 1.3f),
        [1] = () => Flying(new Bullet_Enemy_direct(), Missiles.Blob(Hues.Leaf), 1),
        [2] = () => Thrown(new Bullet_Enemy_Arc { randRotation = true }, Missiles.Cap, 1.1f),
        [3] = () => Flying(new Bullet_Enemy_direct { speed = 20 }, Missiles.Thorn(Hues.Leaf), 1.2f),
        [4] = () => Flying(new Bullet_Enemy_wave(), Missiles.Blob(Hues.Sky), 1),
        [5] = () => Flying(new Bullet_Enemy_accelate { accel = 22 }, Missiles.Butter, 1.1f, 'y'),
        [6] = () => Thrown(new Bullet_Enemy_Arc(), Missiles.Blob(Hues.Ice), 1.2f),
        [7] = () => Flying(new Bullet_Enemy_wave(), Missiles.Flower, 1.2f, 'z'),
        [8] = () => Flame(new Bullet_Enemy_direct(), Hues.Fire, 1),
        [9] = () => Flying(new Bullet_Enemy_reflection(), Missiles.Wool, 1.2f, 'x'),
        [10] = () => Flying(new Bullet_Enemy_homing { speed = 24, distance = 4 }, Missiles.Crow, 1.2f),
        [11] = () => Thrown(new Bullet_Enemy_Arc { randRotation = true }, Missiles.Pumpkin, 1.1f),
        [12] = () => Flying(new Bullet_Enemy_boomerang(), Missiles.Biscuit, 1.3f, 'y'),
        [13] = () => Flying(new Bullet_Enemy_reflection { speed = 19 }, Missiles.Turtle, 1.3f, 'y'),
        [14] = () => Flying(new Bullet_Enemy_flex(), Missiles.Blob(Hues.Gold), 0.9f),
        [15] = () => Thrown(new Bullet_Enemy_Arc(), Missiles.Blob(Hues.Ember), 1),
        [16] = () => Flying(new Bullet_Enemy_wave(), Missiles.Wool, 1.2f, 'y'),
        [17] = () => Flying(new Bullet_Enemy_delay { speed = 24, distance = 6 }, Missiles.Sweet, 1.2f, 'z'),
        [18] = () => Flying(new Bullet_Enemy_refraction(), Props.Crystal(Hues.Violet, 3), 1, 'z'),
        [19] = () => Flying(new Bullet_Enemy_flex { speed = 18 }, Missiles.PaperPlane, 1.4f),
        [20] = () => Thrown(new Bullet_Enemy_Arc(), Missiles.Blob(Hues.Sky), 1.2f),
        [21] = () => Dropped(Props.Crystal(Hues.Ice, 0), 1.8f),
        [22] = () => Flame(new Bullet_Enemy_homing { speed = 22 }, Hues.Gold, 1),
        [23] = () => Flame(new Bullet_Enemy_accelate { accel = 24 }, Hues.Ember, 1.2f),
        [24] = () => Flying(new Bullet_Enemy_direct { speed = 13 }, Props.Rock(Hues.Sand), 1.1f, 'x'),

        // From flyers
        [91] = () => Thrown(new Bullet_Enemy_Target { speed = 17 }, Missiles.Egg, 1.1f),

        // Over the knights' heads, at the dealer behind them
        [92] = () => Thrown(new Bullet_Enemy_Arc { dz = -5, followsUntil = 0.6f, randRotation = true }, Props.Rock(Hues.Sand), 1.1f),

        // From the masters of the chapters: an ordinary shot, and one for their second attack
        [102] = () => Flame(new Bullet_Enemy_direct(), Hues.Ember, 1.2f),
        [104] = () => Flying(new Bullet_Enemy_flex(), Missiles.Acorn, 1.3f, 'z'),
        [105] = () => Flame(new Bullet_Enemy_wave(), Hues.Venom, 1.1f),
        [106] = () => Flying(new Bullet_Enemy_delay { delay = 0.6f, speed = 21 }, Missiles.Gear, 1.4f, 'y'),
        [107] = () => Flying(new Bullet_Enemy_reflection(), Props.Note(Hues.Gold), 1.2f),
        [1001] = () => Spike(Hues.Sand, 1),
        [1002] = () => Flame(new Bullet_Enemy_bress(), Hues.Fire, 0.75f),
        [1003] = () => Stomp(Hues.Ice),
        [1004] = () => Flying(new Bullet_Enemy_boomerang(), Missiles.Acorn, 1.8f, 'y'),
        [1005] = () => Flame(new Bullet_Enemy_homing { speed = 30, distance = 6 }, Hues.Venom, 2),
        [1006] = () => Spike(Hues.Gold, 0.8f),
        [1007] = () => Flying(new Bullet_Enemy_reflection { speed = 21 }, Props.Note(Hues.Violet), 1.5f),
        [1008] = Fin,

        // From the far dreams
        [108] = () => Flame(new Bullet_Enemy_wave(), Hues.Night, 1.3f),
        [109] = () => Flying(new Bullet_Enemy_flex(), Props.Star(Hues.Gold), 1.4f, 'y'),
        [110] = () => Flying(new Bullet_Enemy_direct(), Props.Crystal(Hues.Frost, 3), 1.3f, 'z'),
        [111] = () => Flying(new Bullet_Enemy_delay(), Missiles.PaperPlane, 1.8f),
        [1009] = () => Flame(new Bullet_Enemy_refraction(), Hues.Night, 1.6f),
        [1010] = () => Dropped(Props.Rock(Hues.Violet), 1.3f),
        [1011] = () => Spike(Hues.Frost, 1),
        [1012] = () => Flying(new Bullet_Enemy_homing { speed = 28 }, Props.Star(Hues.Venom), 2, 'y'),

        // From the giants of the clan's raids: blows, what they throw, and what bursts out after a blow
        [10001] = () => Blow(Hues.Ember),
        [10004] = () => Flying(new Bullet_Enemy_Raid_direct { speed = 34 }, Missiles.Egg, 2.4f),
        [10005] = () => Blow(Hues.Violet),
        [11001] = () => Flying(new Bullet_Enemy_Raid_arc(), Props.Rock(Hues.Sand), 2),
        [11002] = () => Flame(new Bullet_Enemy_Raid_direct { speed = 30 }, Hues.Leaf, 2.2f),
        [11003] = () => Flame(new Bullet_Enemy_Raid_direct { speed = 42 }, Hues.Fire, 1.8f),
        [11004] = Pillar,
        [11005] = () => StandingSpike(Hues.Violet),
        [11006] = Beam,
        [100001] = () => Flying(new Bullet_Enemy_direct(), Props.Rock(Hues.Sand), 1.2f, 'x'),
        [100003] = () => StandingSpike(Hues.Sand),
        [100005] = () => Flame(new Bullet_Enemy_wave(), Hues.Violet, 1.2f),
        [100006] = () => Flame(new Bullet_Enemy_accelate(), Hues.Ember, 1.2f),
    };

    /// <summary>Answers null for a number without a shot of its own; the pool then takes the first.</summary>
    [TemplateFamily("BulletEnemy/bulletEnemy")]
    private static SceneObject? Build(string number) =>
        !int.TryParse(number, out int n) ? null : shots.TryGetValue(n, out var make) ? make() : n is >= 30 and < 40 ? Dream(n - 30) : null;

    [Template("BulletEnemy/explode")]
    private static SceneObject Explosion()
    {
        var blast = Shot(new SphereCollider { Radius = BlastRadius });
        blast.Add<Bullet_Enemy_Explode>();
        return blast.Impact(Hues.Danger, 5)
            .Particles(new() { Burst = 9, Life = 0.5f, Speed = 9, Size = 2, Drag = 0.98f, Shape = ParticleShape.Smoke, Sizes = [0.7f, 1, 0.3f], Colours = [Hues.Fire.Core, Hues.Ember.Main, Hues.Night.Main.Fade(0.4f)] })
            .Light(Sheen.Ring(0.7f, 4, Hues.Danger.Edge), new Flare { duration = 0.35f, endScale = new(4) }, 0.9f, new(0, -1.6f, 0)).Parent!;
    }

    [Template("BulletEnemy/meteo")]
    private static SceneObject Meteor()
    {
        const float Size = 1.8f;
        var meteor = Dropped(Props.Crust, Size, randTarget: true);
        meteor.Glow(Size);
        return meteor.Rimmed().Particles(new()
        {
            Rate = 40, Life = 0.35f, Speed = 2, Size = 1.6f, Area = new(0.7f, 0.3f, 0.7f), Shape = ParticleShape.Flame,
            Colours = [Hues.Fire.Main, Hues.Danger.Main, Hues.Danger.Main.Fade(0)],
        }, new(0, Size, 0));
    }

    /// <summary>What nobody survives when the time is up.</summary>
    [Template("BulletEnemy/finishBullet")]
    private static SceneObject Finish() => Flame(new Bullet_Enemy_direct { speed = 25 }, Hues.Night, 2.2f);

    /// <summary>Ground that bursts under a giant's blow.</summary>
    [Template("BulletEnemy/pt_ground")]
    private static SceneObject BrokenGround() => BattleEffects.GroundBreak();

    private static SceneObject Dream(int kind)
    {
        var hues = new[] { Hues.Night, Hues.Violet, Hues.Ice, Hues.Frost, Hues.Gold }[kind % 5];
        return kind < 5 ? Flying(new Bullet_Enemy_wave(), Props.Star(hues), 1.2f, 'y') : Flame(new Bullet_Enemy_flex(), hues, 1.1f);
    }

    /// <summary>Something solid that flies low over the road.</summary>
    /// <param name="spin">The axis about which it turns; none if it shows its nose.</param>
    private static SceneObject Flying(EnemyBullet flight, Recipe look, float size, char spin = '-')
    {
        var shot = Shot(new SphereCollider { Radius = Body * size }, flight);
        var figure = shot.Solid(look, size);
        if (spin != '-') figure.Spin(420, spin);
        shot.AddPart("shadow", new(0, -1.9f, 0)).Add(new BlobShadow { Radius = 0.9f * size });
        return shot.Hurting(size);
    }

    private static SceneObject Flame(EnemyBullet flight, Hues hues, float size)
    {
        var shot = Shot(new SphereCollider { Radius = Body * size }, flight);
        shot.Solid(Missiles.Blob(hues), 0.85f * size, material: EffectKit.Bright);
        shot.AddPart("shadow", new(0, -1.9f, 0)).Add(new BlobShadow { Radius = 0.8f * size });
        return shot.Hurting(0.85f * size).Particles(new()
        {
            Rate = 24, Life = 0.3f, Speed = 1.5f, Size = size, Area = new(0.3f, 0.3f, 0.3f), Shape = ParticleShape.Flame,
            Colours = [hues.Main, Hues.Danger.Main, Hues.Danger.Main.Fade(0)],
        });
    }

    /// <summary>Something that comes down and bursts; a mark on the road runs along below it.</summary>
    private static SceneObject Thrown(LandingBullet flight, Recipe look, float size)
    {
        var shot = Shot(new SphereCollider { Radius = Body * size }, flight);
        shot.Solid(look, size);
        flight.shadow = shot.AddPart("mark");
        GroundMark.Make(flight.shadow).LocalScale = new(BlastRadius);
        return shot.Hurting(size);
    }

    /// <summary>Something that falls out of the sky on a mark.</summary>
    private static SceneObject Dropped(Recipe look, float size, bool randTarget = false)
    {
        var flight = new Bullet_Enemy_Drop { randTarget = randTarget };
        var shot = Shot(new SphereCollider { Radius = Body * size }, flight);
        shot.Solid(look, size);
        flight.shadow = shot.AddPart("mark");
        GroundMark.Make(flight.shadow).LocalScale = new(BlastRadius / DropMark);
        return shot.Hurting(size);
    }

    /// <summary>Spikes that run along the road.</summary>
    private static SceneObject Spike(Hues hues, float size)
    {
        var shot = Shot(new CapsuleCollider { Radius = 1.6f * size, Height = 7 }, new Bullet_Enemy_spike_simple { duration = 0.5f });
        shot.AddPart("spike").Solid(Props.Spike(hues, 4), size, new(0, 0.4f, 0));
        GroundMark.Make(shot.AddPart("mark", new(0, -1.8f, 0))).LocalScale = new(1.5f * size);
        return shot.Rimmed().Particles(Shards(hues), new(0, -1.5f, 0));
    }

    /// <summary>A fin that leaps through the road as through water.</summary>
    private static SceneObject Fin()
    {
        var shot = Shot(new SphereCollider { Radius = 2.2f }, new Bullet_Enemy_spike());
        shot.AddPart("spike").Solid(Missiles.Fin, 1.4f);
        shot.AddPart("spray", new(0, -1.8f, 0)).Add(new ParticleSystem { PlaysWhenShown = false, Settings = new() { Burst = 16, Life = 0.6f, Speed = 12, Spread = 50, Size = 1.2f, Gravity = 28, Shape = ParticleShape.Drop, Colours = [Hues.Sky.Core, Hues.Sky.Main, Hues.Sky.Deep.Fade(0)] } });
        GroundMark.Make(shot.AddPart("mark", new(0, -1.8f, 0))).LocalScale = new(2.6f);
        return shot.Rimmed();
    }

    /// <summary>The ground bursts where a giant's arm comes down.</summary>
    private static SceneObject Blow(Hues hues)
    {
        var blow = Shot(new SphereCollider { Radius = 5 }, new Bullet_Enemy_Raid_close(), penetrates: true);
        blow.RoadRing(Hues.Danger.Edge, 8, 0.5f);
        return blow.Impact(hues, 9, new(0, 2, 0))
            .Particles(new() { Burst = 16, Life = 0.9f, Speed = 16, Spread = 55, Size = 1.6f, Gravity = 32, Spin = 400, Shape = ParticleShape.Shard, Colours = [Hues.Sand.Main, Hues.Sand.Deep, Hues.Sand.Deep] })
            .Particles(new() { Burst = 12, Life = 0.8f, Speed = 11, Spread = 85, Size = 2.8f, Drag = 0.97f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.2f], Colours = [Hues.Sand.Core, Hues.Sand.Main.Fade(0)] });
    }

    /// <summary>A heavy boss stamps, and where the knights stood spikes burst out of the road.</summary>
    private static SceneObject Stomp(Hues hues)
    {
        const float Reach = 3, Warning = 1.1f;
        var flight = new Bullet_Enemy_close { duration = Warning };
        var stomp = Shot(new SphereCollider { Radius = Reach * 0.8f }, flight, penetrates: true);
        flight.mark = stomp.AddPart("mark");
        GroundMark.Make(flight.mark.AddPart("lift", new(0, 0.2f, 0))).LocalScale = new(Reach);
        flight.blow = stomp.AddPart("blow").Particles(Shards(hues));
        flight.blow.AddPart("spikes").Add(new Flare { duration = 0.3f, startScale = new(1, 0, 1) }).Object.Solid(Props.Spike(hues, 7), 1.1f);
        return stomp.Rimmed();
    }

    private static SceneObject Pillar()
    {
        var pillar = Shot(new CapsuleCollider { Radius = 1.8f, Height = 12, Offset = new(0, 5, 0) }, new Bullet_Enemy_Raid_pillar(), penetrates: true);
        pillar.Light(Sheen.Tube(14, Hues.Danger.Fade, 16, 1.8f, 1.6f, 1.6f), 0.9f).LocalEuler = new(-90, 0, 0);
        GroundMark.Make(pillar.AddPart("mark", new(0, 0.2f, 0))).LocalScale = new(2.2f);
        return pillar;
    }

    private static SceneObject StandingSpike(Hues hues)
    {
        var shot = Shot(new CapsuleCollider { Radius = 1.7f, Height = 7, Offset = new(0, 2, 0) }, new Bullet_Enemy_Raid_spike(), penetrates: true);
        shot.Solid(Props.Spike(hues, 4), 1.1f);
        return shot.Rimmed().Particles(Shards(hues));
    }

    private static ParticleSettings Shards(Hues hues) => new()
    {
        Burst = 7, Life = 0.5f, Speed = 9, Spread = 60, Size = 0.9f, Gravity = 24, Spin = 300,
        Shape = ParticleShape.Shard, Colours = [hues.Main, hues.Deep, hues.Deep],
    };

    private static SceneObject Beam()
    {
        var beam = Shot(new SphereCollider { Radius = 1.8f }, new Bullet_Enemy_Raid_beam(), penetrates: true);
        beam.AddPart("line").Add(new Line { Width = 3, Colour = Hues.Danger.Main, EndColour = Hues.Danger.Main });
        var pulses = beam.Picture(Sheen.Tube(1, new(Hues.Danger.Core, Hues.Danger.Core), 10, 0.7f, 0.7f), Flipbooks.Streaks, order: 1);
        pulses.Add(new Ef_ani_UV_tiling { isVertical = true, aniSpeed = 2, tiles = 5 });
        return beam.Particles(new() { Rate = 40, Life = 0.4f, Speed = 12, Spread = 70, Size = 1, Gravity = 20, Stretch = 0.04f, Shape = ParticleShape.Streak, Colours = [Hues.Fire.Core, Hues.Fire.Main, Hues.Ember.Deep.Fade(0)] });
    }

    /// <summary>What every shot of a monster is made of besides its look.</summary>
    private static SceneObject Shot(Collider reach, EnemyBullet? flight = null, bool penetrates = false)
    {
        var shot = new SceneObject("shot") { Layer = Layers.MonsterShot };
        shot.Add(new Bullet_Stat { penetration = penetrates });
        shot.Add(reach);
        if (flight is not null) shot.Add(flight);
        return shot;
    }
}
