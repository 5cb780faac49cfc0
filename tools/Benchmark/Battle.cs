using System.Numerics;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Motion;

namespace Drumroad.Benchmark;

/// <summary>As much as a battle ever holds: running knights, monsters, flying shots, all with colliders.</summary>
internal static class Battle
{
    private const int Knights = 3, Monsters = 15, Shots = 300;

    public static string Frame()
    {
        var world = Fill();
        return Clock.Typical(600, () => world.Step());
    }

    public static string Garbage()
    {
        var world = Fill();
        for (int i = 0; i < 300; i++) world.Step();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) world.Step();
        return $"{(GC.GetAllocatedBytesForCurrentThread() - before) / 100} bytes";
    }

    private static World Fill()
    {
        var world = new World();
        for (int i = 0; i < Knights + Monsters; i++)
        {
            bool isKnight = i < Knights;
            var body = new SceneObject("body") { LocalPosition = isKnight ? new((i - 1) * 4, 0, 0) : new(i % 5 * 4 - 8, 0, 10 + i / 5 * 8), Layer = isKnight ? Layers.Knight : Layers.Monster };
            KnightRig.Build(body);
            body.Add(new CapsuleCollider { Offset = new(0, 2.2f, 0), Radius = 0.7f, Height = 5 });
            body.Add(new Animator { Controller = KnightMotions.Find("animator/ani_stage_Knight") }).SetFloat("Move_speed", 1);
        }
        for (int i = 0; i < Shots; i++)
        {
            var shot = new SceneObject("shot") { LocalPosition = new(i % 20 - 10, 2, i / 20 * 3), Layer = i % 2 == 0 ? Layers.AllyShot : Layers.MonsterShot };
            shot.Add(new SphereCollider { Radius = 0.4f });
            shot.Add<Shot>();
            if (i % 10 == 0) shot.Add(new ParticleSystem { Settings = new() { Rate = 20 } });
        }
        return world;
    }

    private sealed class Shot : Component
    {
        protected override void Update()
        {
            var place = Object.LocalPosition + new Vector3(0, 0, 20 * Time.Delta);
            Object.LocalPosition = place.Z > 45 ? place with { Z = 0 } : place;
        }
    }
}
