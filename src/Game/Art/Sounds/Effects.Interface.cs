/*
 * Synthesises the sounds of buttons, windows, rewards and boxes. OfInterface lists each name with
 * its level and recipe; most recipes are short, so that they do not lag behind the finger, while
 * Cart and Rattle accompany something that lasts for seconds. Star and Ball take a note and serve
 * several sounds, so a change to either is heard in all of them. Recipes join their layers with +,
 * and Room comes after the layers it is meant to surround.
 */
using Drumroad.Engine.Audio.Synthesis;
using static Drumroad.Engine.Audio.Synthesis.Tape;

namespace Drumroad.Game.Art.Sounds;

public static partial class Effects
{
    /// <summary>What the screens say.</summary>
    private static Effect[] OfInterface =>
    [
        new("click", -24, Click),
        new("openUI", -24, Open),
        new("closeUI", -24, Close),
        new("blocked", -23, Blocked),
        new("dragOn", -24, PickUp),
        new("dragOff", -23, PutDown),
        new("getItem", -21, () => Run(0.055f, f => Struck(f, 0.4f, bell), 12, 16, 19, 24).Room(0.5f, 0.15f)),
        new("getCoin", -23, Coin),
        new("snd_star0", -19, () => Star(7)),
        new("snd_star1", -19, () => Star(11)),
        new("snd_star2", -18, LastStar),
        new("snd_dropBox", -18, DropBox),
        new("snd_openBox", -18, OpenBox),
        new("snd_boxDrop", -20, BouncingBall),
        new("ui_rattle", -21, Rattle),
        new("ui_cart", -20, Cart),
    ];

    private static Tape Click()
    {
        var pop = Sine(520, 1150, 0.06f).Fall(4);
        var tick = Noise(0.008f).High(3000).Fall() * 0.3f;
        return pop + tick;
    }

    private static Tape Open()
    {
        // The counterpart of Close: here the notes go up and glide up, there the same two go down
        // and glide down, and the breath turns with them. Change both or they no longer match.
        var notes = Run(0.05f, f => Sine(f, f * 1.15f, 0.13f).Fall(4), 4, 11);
        var breath = Noise(0.2f).Band(700, 3000).Arc() * 0.3f;
        return notes + breath;
    }

    private static Tape Close()
    {
        var notes = Run(0.05f, f => Sine(f, f * 0.85f, 0.13f).Fall(4), 11, 4);
        var breath = Noise(0.18f).Band(2600, 600).Arc() * 0.3f;
        return notes + breath;
    }

    private static Tape Blocked()
    {
        var high = Square(175, 150, 0.08f).Low(900).Fall(2);
        var low = Square(140, 120, 0.13f).Low(800).Fall(3);
        // Then puts the second buzz after the first and not over it: 0.08 and 0.13 make 0.21
        // seconds.
        return high.Then(low);
    }

    private static Tape PickUp()
    {
        var pop = Sine(260, 560, 0.09f).Fall(2);
        var tick = Noise(0.03f).Band(2200).Fall() * 0.3f;
        return pop + tick;
    }

    private static Tape PutDown()
    {
        var plop = Sine(430, 190, 0.11f).Fall(3);
        var knock = Struck(300, 0.12f, wood) * 0.5f;
        return plop + knock;
    }

    private static Tape Coin()
    {
        var clink = Struck(2350, 0.16f, metal);
        // Higher, longer and 0.045 late, so that one coin gives two clear clinks.
        var ring = Struck(3150, 0.3f, metal).At(0.045f) * 0.8f;
        return clink + ring;
    }

    private static Tape LastStar()
    {
        // Continues the row of the first two stars, 7 and 11, with 14; the sparkle on top marks it
        // as the last.
        var star = Star(14);
        var sparkle = Run(0.05f, f => Struck(f, 0.5f, bell) * 0.5f, 19, 23, 26, 31).At(0.08f);
        return star + sparkle;
    }

    private static Tape DropBox()
    {
        var thud = Sine(130, 55, 0.2f).Fall(4);
        var knock = Struck(190, 0.2f, wood);
        var bounce = Struck(230, 0.12f, wood).At(0.13f) * 0.4f;
        return thud + knock + bounce;
    }

    private static Tape OpenBox()
    {
        var creak = Saw(90, 140, 0.22f).Band(900, 1500).Tremble(38, 0.9f) * 0.5f;
        // Starts at 0.2, just before the creak ends at 0.22, so that no silence opens between
        // them.
        var sparkle = Run(0.05f, f => Struck(f, 0.6f, bell), 12, 16, 19, 23, 26, 28).At(0.2f).Room(0.7f);
        return creak + sparkle;
    }

    private static Tape BouncingBall()
    {
        var drop = Ball(0);
        // The gaps shrink from 0.16 to 0.1 and the loudness halves each time, as with a real ball;
        // the rising notes make it seem lighter.
        var bounce = Ball(3).At(0.16f) * 0.5f;
        var lastBounce = Ball(5).At(0.26f) * 0.25f;
        return drop + bounce + lastBounce;
    }

    private static Tape Cart()
    {
        var cart = Noise(3).Low(260).Tremble(5, 0.8f).Arc() * 1.6f;
        // Two pitches take turns as the hooves do. The last of the fourteen falls at 0.2 + 13 *
        // 0.19 = 2.67, within the three seconds of the cart.
        for (int hoof = 0; hoof < 14; hoof++) cart += Struck(hoof % 2 == 0 ? 420 : 510, 0.1f, wood).At(0.2f + hoof * 0.19f) * 0.5f;
        var bells = Run(0.14f, f => Struck(f, 0.6f, bell), 12, 19).At(0.05f) * 0.5f;
        return cart + bells;
    }

    private static Tape Star(int note)
    {
        // The step of 0 strikes the note and the one twelve above it together.
        var octave = Run(0, f => Struck(f, 0.8f, bell), note, note + 12);
        var glint = Noise(0.12f).High(5000).Fall() * 0.3f;
        return (octave + glint).Room(0.6f);
    }

    private static Tape Ball(int note)
    {
        // Note turns the number into a pitch, which the wave and the knock share, so they move
        // together.
        var plop = Sine(Note(note), Note(note) * 0.7f, 0.09f).Fall(4);
        var knock = Struck(Note(note) * 3, 0.06f, wood) * 0.5f;
        return plop + knock;
    }

    /// <summary>The peg of a wheel that runs out in seven and a half seconds.</summary>
    private static Tape Rattle()
    {
        var rattle = new Tape([]);
        // The old gap is added before it grows by 3.5 percent. The ticks fall at 0, 0.045, about
        // 0.092 and so on, some 56 in all, and the gap has reached about 0.3 when the last one
        // sounds near 7.24.
        for (float at = 0, gap = 0.045f; at < 7.4f; at += gap, gap *= 1.035f) rattle += Struck(1250, 0.04f, wood).At(at);
        return rattle;
    }
}
