using System.Numerics;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Tests;

public class GraphicsTests
{
    private const float Aspect = 0.625f;
    private readonly World world = new();

    [Theory]
    [InlineData(0, false)]
    [InlineData(180, false)]
    [InlineData(-125, true)]
    public void A_camera_finds_the_point_again_that_it_saw(float yaw, bool flat)
    {
        var camera = new SceneObject("camera") { LocalPosition = new(3, 4, 5), LocalEuler = new(20, yaw, 0) }.Add(new Camera { IsOrthographic = flat });
        var point = camera.Object.ToWorld(new(1.5f, -1, 12));
        var seen = camera.WorldToView(point, Aspect);
        Assert.InRange(seen.X, 0.51f, 1);
        Assert.InRange(seen.Y, 0, 0.49f);
        Assert.Equal(12, seen.Z, 3);
        var (origin, way) = camera.Ray(new(seen.X, seen.Y), Aspect);
        Assert.InRange(Vector3.Cross(point - origin, way).Length(), 0, 0.01f);
    }

    [Fact]
    public void A_narrow_picture_keeps_what_stands_at_the_sides()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        var side = new Vector3(3, 0, 10);
        Assert.Equal(camera.WorldToView(side, 0.625f).X, camera.WorldToView(side, 0.4f).X, 4);
        Assert.True(camera.WorldToView(side, 1).X < camera.WorldToView(side, 0.625f).X);
    }

    [Fact]
    public void An_effect_goes_when_its_last_particle_has_ended()
    {
        var effect = new SceneObject("effect");
        var particles = effect.Add(new ParticleSystem
        {
            WhenEmpty = WhenEmpty.Destroy,
            Settings = new() { Burst = 5, Rate = 10, Most = 8, Life = 0.5f, Variety = 0 },
        });
        Assert.Equal(5, particles.Count);
        for (int i = 0; i < 24; i++) world.Step();
        Assert.Equal(8, particles.Count);
        particles.Stop();
        world.Step(0.05f);
        Assert.True(effect.IsAlive());
        for (int i = 0; i < 40; i++) world.Step();
        Assert.False(effect.IsAlive());
    }

    [Fact]
    public void A_picture_comes_back_from_its_file()
    {
        string file = Path.GetTempFileName();
        new Texture(2, 1, [200, 100, 50, 255, 255, 0, 0, 0]).Save(file);
        var read = Texture.Load(file)!;
        Assert.Equal((2, 1, 200, 50, 0), (read.Width, read.Height, read.Pixels[0], read.Pixels[2], read.Pixels[7]));
        File.WriteAllText(file, "damaged");
        Assert.Null(Texture.Load(file));
        File.Delete(file);
    }
}
