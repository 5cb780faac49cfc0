/*
 * Covers the parts of graphics that can be checked by their data: the camera's projection and its
 * way back, smaller copies of pictures, painting into an atlas in the background, the life of
 * particles, and texture files.
 */
using System.Numerics;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Graphics.Gpu;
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
        // The point is given in the camera's own space: to the right, below the middle and 12
        // ahead. So whatever the yaw, X must lie above 0.5, Y below it, and the depth must be 12.
        var point = camera.Object.ToWorld(new(1.5f, -1, 12));
        var seen = camera.WorldToView(point, Aspect);
        Assert.InRange(seen.X, 0.51f, 1);
        Assert.InRange(seen.Y, 0, 0.49f);
        Assert.Equal(12, seen.Z, 3);
        var (origin, way) = camera.Ray(new(seen.X, seen.Y), Aspect);
        // The cross product vanishes only when the point lies on the line of the ray.
        Assert.InRange(Vector3.Cross(point - origin, way).Length(), 0, 0.01f);
    }

    [Fact]
    public void A_narrow_picture_keeps_what_stands_at_the_sides()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        var side = new Vector3(3, 0, 10);
        // From 0.625 down to 0.4 the visible width stays the same, so the side point keeps its X.
        // A wider picture shows more, and the point moves towards the middle.
        Assert.Equal(camera.WorldToView(side, 0.625f).X, camera.WorldToView(side, 0.4f).X, 4);
        Assert.True(camera.WorldToView(side, 1).X < camera.WorldToView(side, 0.625f).X);
    }

    /// <summary>
    /// Bytes are averaged one by one and rounded: one 255 among four gives 0x40, two give 0x80. An
    /// odd last row or column is left out, as the third point in the second and third case shows.
    /// </summary>
    [Theory]
    [InlineData(2, new uint[] { 0xff0000ff, 0xff00ff00, 0xffff0000, 0xff0000ff }, 0xff404080)]
    [InlineData(1, new uint[] { 0xffffffff, 0, 0x12345678 }, 0x80808080)]
    [InlineData(3, new uint[] { 0x10203040, 0x30405060, 0xffffffff }, 0x20304050)]
    public void A_smaller_copy_is_the_mean_of_each_channel(int width, uint[] points, uint mean)
    {
        int height = points.Length / width;
        Assert.Equal([mean], Mipmap.Halve(points, ref width, ref height));
    }

    [Fact]
    public void A_frame_goes_on_without_a_slow_picture_and_a_later_one_brings_it()
    {
        var (atlas, easel) = (new Atlas(), new Easel());
        using var finish = new ManualResetEventSlim();
        var (icon, text) = (atlas.Reserve(8, 8), atlas.Reserve(20, 4));
        // This painter blocks until the test releases it, standing for a slow picture.
        easel.Paint(icon, _ => finish.Wait(TimeSpan.FromSeconds(30)), mayBeLate: true);
        easel.Paint(text, _ => { });
        easel.Begin();
        easel.Finish(TimeSpan.FromMilliseconds(4));
        // Finish returns with the text although the icon still hangs. The two widths differ, so
        // they serve to tell the patches apart.
        Assert.Equal([text.Width], text.Page.Patches.Select(patch => patch.Width));

        finish.Set();
        SpinWait.SpinUntil(() =>
        {
            // Painting ends on another thread at an unknown time, so Finish is asked again,
            // without waiting, until it has taken the icon in.
            easel.Finish(default);
            return !icon.IsLate;
        }, TimeSpan.FromSeconds(30));
        Assert.Equal([text.Width, icon.Width], text.Page.Patches.Select(patch => patch.Width));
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
        // The burst of 5 is there at once; the steady rate then adds more until Most holds the
        // count at 8.
        Assert.Equal(8, particles.Count);
        particles.Stop();
        world.Step(0.05f);
        // Stop ends only the birth of particles. The object must live until those in flight have
        // ended.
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
        // The second pixel has alpha 0, which must survive the file like the colours of the first.
        Assert.Equal((2, 1, 200, 50, 0), (read.Width, read.Height, read.Pixels[0], read.Pixels[2], read.Pixels[7]));
        File.WriteAllText(file, "damaged");
        Assert.Null(Texture.Load(file));
        File.Delete(file);
    }
}
