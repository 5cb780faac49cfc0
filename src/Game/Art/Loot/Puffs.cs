/*
 * Builds the poison puff: a single burst of nine smoke particles that go from green to a clear
 * plum. It does not play by being shown, so whoever shows it must start it.
 */
namespace Drumroad.Game.Art.Loot;

internal static class Puffs
{
    [Template("Effect/pt_poison")]
    private static SceneObject Poison()
    {
        var puff = new SceneObject("pt_poison");
        puff.Add(new ParticleSystem
        {
            PlaysWhenShown = false,
            Settings = new()
            {
                Burst = 9, Life = .8f, Area = new(.6f, .3f, .6f),
                Speed = 1.4f, Spread = 60, Gravity = -1, Drag = 1,
                Shape = ParticleShape.Smoke, Size = .9f, Sizes = [.4f, 1, .7f],
                Colours = [Colour.Rgb(0xb8f06a, 220), Colour.Rgb(0x7ac04a, 170), Colour.Rgb(Paint.Plum, 0)],
            },
        });
        return puff;
    }
}
