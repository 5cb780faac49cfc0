/*
 * Models the things monsters throw, each as a recipe: a name and a function that sculpts the mesh
 * from simple shapes. Shapes with one fixed look are properties, made once, while Blob and Thorn
 * are methods, since they depend on the hues given. Inside a function the parts are shaped first,
 * then added to a Sculpture with their colours, and Make turns the whole into the result. Names
 * have to differ from recipe to recipe, as they tell the meshes apart.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Effects;

/// <summary>What monsters throw, about one unit in radius. What has a nose looks along z.</summary>
internal static class Missiles
{
    public static Recipe Seed { get; } = new("missile-seed", () =>
    {
        const int Stalk = 0xd8b070;
        var grain = Ball(V(0, 0, .75f), V(.16f, .16f, .4f));
        // Turned to lie along z and moved back, the stalk runs from z -0.2 to 0.6, so its front
        // end is buried in the grain, which begins at 0.35.
        var stalk = Forms.Lathe([new(.04f, 0), new(.04f, .8f)], 5).Ahead().Move(0, 0, -.2f);
        var hair = Forms.Strand([V(0, 0, -.1f), V(0, .45f, -.45f), V(0, .85f, -.55f)], [.05f, .06f, .13f], .6f, V(9, 0, 0), 5, 3);
        var seed = new Sculpture().Add(grain, Paint.Brown).Add(stalk, Stalk);
        // Nine copies of one hair, 40 degrees apart, close the full round.
        for (int i = 0; i < 9; i++) seed.Add(hair.Turn(default, 0, 0, i * 40), Paint.White);
        return seed.Make();
    });

    /// <summary>A ball, a little longer ahead, with a bright spot.</summary>
    public static Recipe Blob(Hues hues) => new($"missile-blob-{hues.Main.Hex():x}", () =>
    {
        // The large ball ends at z 0.95 and the small one reaches back to about -1.15, so melted
        // together they make a drop with its tail behind.
        var drop = Clay.Melt(.5f, Ball(V(0, 0, .1f), .85f), Ball(V(0, .1f, -.75f), .4f));
        var spot = Ball(V(-.25f, .62f, .35f), V(.3f, .16f, .24f));
        var dye = Dye.Fade(hues.Deep.Hex(), hues.Main.Hex(), V(0, -.7f, -.7f), V(0, .5f, .5f));
        return new Sculpture { Shade = .3f, Cell = .09f }.Add(drop, dye).Add(spot, hues.Core.Hex()).Make();
    });

    public static Recipe Cap { get; } = new("missile-cap", () =>
    {
        var cap = Forms.Dome(1, .8f);
        var stem = Forms.Lathe([new(.26f, -.7f), new(.32f, 0)], 10);
        // The centres lie just inside the dome, so that only a low bump of each dot shows above
        // the red.
        Clay[] dots =
            [Ball(V(0, .74f, 0), V(.3f, .12f, .3f)), Ball(V(.6f, .42f, .3f), .2f), Ball(V(-.5f, .46f, .42f), .18f), Ball(V(-.2f, .45f, -.66f), .2f)];
        var toadstool = new Sculpture { Cell = .08f }.Add(cap, Paint.Red).Add(stem, Paint.Cream);
        foreach (var dot in dots) toadstool.Add(dot, Paint.Blank);
        return toadstool.Make();
    });

    /// <summary>
    /// The name carries the main colour, so that thorns of different hues do not get the same mesh.
    /// </summary>
    public static Recipe Thorn(Hues hues) => new($"missile-thorn-{hues.Main.Hex():x}", () =>
    {
        // Widest at -0.5 and closed to a point at 1.4, which Ahead brings to the front.
        var thorn = Forms.Lathe([new(.1f, -1), new(.3f, -.5f), new(.2f, .3f), new(0, 1.4f)], 6).Ahead();
        return new Sculpture().Add(thorn, Dye.Fade(hues.Deep.Hex(), hues.Core.Hex(), V(0, 0, -.8f), V(0, 0, 1))).Make();
    });

    public static Recipe Butter { get; } = new("missile-butter", () =>
    {
        var butter = Block(default, V(.6f, .42f, .95f), .12f);
        // A little wider than the butter, 0.64 against 0.6, so that their sides do not fall
        // together. It sits low and towards the back, which leaves the front bare.
        var wrapper = Block(V(0, -.3f, -.35f), V(.64f, .2f, .64f), .08f);
        return new Sculpture { Cell = .08f }.Add(butter, Paint.Yellow).Add(wrapper, Paint.Snow).Make();
    });

    public static Recipe Flower { get; } = new("missile-flower", () =>
    {
        const int PalePetal = 0xffb0d0;
        var heart = Ball(default, V(.36f, .36f, .26f));
        var petal = Ball(V(0, .66f, 0), V(.3f, .42f, .12f));
        var flower = new Sculpture { Cell = .08f }.Add(heart, Paint.Gold);
        // Six petals 60 degrees apart in two colours by turns. The number has to stay even, or two
        // neighbours would be alike where the round closes.
        for (int i = 0; i < 6; i++) flower.Add(petal.Turn(default, 0, 0, i * 60), i % 2 == 0 ? Paint.Blossom : PalePetal);
        return flower.Make();
    });

    public static Recipe Wool { get; } = new("missile-wool", () =>
    {
        const int Underside = 0xd8ccec;
        // Each tuft turns 2.4 radians, about 137.5 degrees, from the last while the height climbs
        // from -1 at i = 0 to 1 at i = 8, which spreads them without visible rows. Normalising
        // sets the centres half a unit from the middle, so the fleece reaches about 0.98.
        Clay Tuft(int i) => Ball(Vector3.Normalize(V(MathF.Sin(i * 2.4f), i / 4f - 1, MathF.Cos(i * 2.4f)) + V(0, .001f, 0)) * .5f, .48f);
        var fleece = Clay.Melt(.2f, [.. Enumerable.Range(0, 9).Select(Tuft)]);
        return new Sculpture { Cell = .1f }.Add(fleece, Dye.Fade(Underside, Paint.Blank, V(0, -.8f, 0), V(0, .6f, 0))).Make();
    });

    public static Recipe Crow { get; } = new("missile-crow", () =>
    {
        const int Horn = 0xffb02e, Glare = 0xff5a4a, Feathers = 0x554a78;
        var body = Clay.Melt(.2f, Ball(default, V(.4f, .38f, .7f)), Ball(V(0, .2f, .6f), .32f));
        var beak = Forms.Lathe([new(.16f, 0), new(0, .5f)], 5).Ahead().Move(0, .16f, .85f);
        var crow = new Sculpture { Cell = .07f }.Add(body, Paint.Dusk).Add(beak, Horn);
        foreach (int side in BothSides)
        {
            var eye = Ball(V(.2f * side, .32f, .78f), .09f);
            // u runs from the body to the wing tip and v from the front edge to the back. The wing
            // is 0.9 deep at the body and 0.5 at the tip, while the tip is raised by 0.55 and
            // swept back by 0.3. side mirrors it.
            var wing = Forms.Sheet(4, 2, .08f, (u, v) => V(side * (.2f + u * 1.3f), .1f + u * .55f, .4f - v * (.9f - u * .4f) - u * .3f));
            crow.Add(eye, Glare).Add(wing, Feathers);
        }
        return crow.Make();
    });

    public static Recipe Pumpkin { get; } = new("missile-pumpkin", () =>
    {
        const int Rind = 0xff8a2c;
        // 0.898 radians is a seventh of a full turn, so the seven slices close the ring; a
        // different count needs a different angle. They are joined and not melted, which keeps the
        // grooves between them.
        Clay Slice(int i) => Ball(V(MathF.Sin(i * .898f) * .42f, 0, MathF.Cos(i * .898f) * .42f), V(.52f, .7f, .52f));
        Clay Eye(int side) => Ball(V(.28f * side, .12f, .86f), V(.14f, .18f, .1f));
        var fruit = Clay.Join([.. Enumerable.Range(0, 7).Select(Slice)]);
        var stalk = Forms.Strand([V(0, .55f, 0), V(.04f, .85f, 0), V(.25f, 1, 0)], [.16f, .12f, .1f], 1, V(9, 0, 0));
        var mouth = Ball(V(0, -.24f, .88f), V(.34f, .1f, .1f));
        return new Sculpture { Cell = .09f }
            .Add(fruit, Rind).Add(stalk, Paint.Green).Add(Eye(1), Paint.Black).Add(Eye(-1), Paint.Black).Add(mouth, Paint.Black).Make();
    });

    public static Recipe Biscuit { get; } = new("missile-biscuit", () =>
    {
        const int Dough = 0xd89a58;
        // The chips wind outwards in a spiral, from 0.2 off the middle at i = 0 to 0.68 at i = 6,
        // and so stay within the biscuit's radius of 0.92.
        Clay Chip(int i) => Ball(V(MathF.Sin(i * 2.4f) * (.2f + i * .08f), .2f, MathF.Cos(i * 2.4f) * (.2f + i * .08f)), .14f);
        var biscuit = new Sculpture { Cell = .08f }.Add(Drum(default, .92f, .2f, .1f), Dough);
        for (int i = 0; i < 7; i++) biscuit.Add(Chip(i), Paint.Walnut);
        return biscuit.Make();
    });

    /// <summary>An empty shell, spinning.</summary>
    public static Recipe Turtle { get; } = new("missile-turtle", () =>
    {
        const int Shell = 0x3f9a6a, Plates = 0x7ad88a;
        // 1.047 radians is 60 degrees, which fits the six plates added below. They lie around the
        // crown, which covers the top.
        Clay Scute(int i) => Ball(V(MathF.Sin(i * 1.047f) * .62f, .5f, MathF.Cos(i * 1.047f) * .62f), V(.22f, .1f, .22f));
        var rim = Forms.Tube(1.06f, 1.06f, .2f, .14f, 16).Move(0, -.14f, 0);
        var crown = Ball(V(0, .74f, 0), V(.28f, .1f, .28f));
        var shell = new Sculpture { Cell = .08f }.Add(Forms.Dome(1, .75f), Shell).Add(rim, Paint.Parchment);
        for (int i = 0; i < 6; i++) shell.Add(Scute(i), Plates);
        return shell.Add(crown, Plates).Make();
    });

    public static Recipe Sweet { get; } = new("missile-sweet", () =>
    {
        const int Sugar = 0xff5a9a, Paper = 0x6cc8ff;
        // The profile begins inside the ball, whose radius is 0.66, so no gap shows. It opens to
        // 0.46 and then folds back inwards, which leaves the end of the paper hollow. The two
        // turns about z lay one twist on each side.
        var twist = Forms.Lathe([new(0, .5f), new(.46f, 1.15f), new(.1f, 1.05f)], 8);
        return new Sculpture { Cell = .08f }
            .Add(Ball(default, .66f), Dye.Fade(Sugar, Paint.White, V(-.3f, 0, 0), V(.3f, 0, 0)))
            .Add(twist.Turn(default, 0, 0, 90), Paper)
            .Add(twist.Turn(default, 0, 0, -90), Paper).Make();
    });

    public static Recipe PaperPlane { get; } = new("missile-plane", () =>
    {
        const int Crease = 0xc8d4ff, Underside = 0xb0bcf0;
        // v runs from the nose to the tail. The width is multiplied by v, so everything meets in a
        // point at z 1.1 and spreads to 0.85 on each side at z -0.9. The tips rise by 0.22, which
        // gives the crease in the middle.
        var wings = Forms.Sheet(2, 2, .05f, (u, v) => V((u * 2 - 1) * v * .85f, .22f * MathF.Abs(u * 2 - 1) * v, 1.1f - 2 * v));
        // The keel hangs from the same crease line, so it starts at the same nose and gets
        // deepest, 0.5, at the tail.
        var keel = Forms.Sheet(1, 1, .05f, (u, v) => V(0, -u * .5f * v, 1.1f - 2 * v));
        return new Sculpture { Shade = .5f }.Add(wings, Dye.Fade(Crease, Paint.Blank, V(0, 0, 0), V(.6f, .2f, 0))).Add(keel, Underside).Make();
    });

    public static Recipe Egg { get; } = new("missile-egg", () =>
    {
        const int Speckles = 0xd88a5a;
        var shell = Ball(default, V(.62f, .62f, .85f));
        // The specks are centred just under the shell, so only their tops come through.
        Clay[] specks = [Ball(V(.3f, .46f, .1f), .12f), Ball(V(-.34f, .42f, -.3f), .15f), Ball(V(.2f, .4f, .55f), .1f)];
        var egg = new Sculpture { Cell = .08f }.Add(shell, Dye.Fade(Paint.Parchment, Paint.Ivory, V(0, -.5f, 0), V(0, .4f, 0)));
        foreach (var speck in specks) egg.Add(speck, Speckles);
        return egg.Make();
    });

    public static Recipe Acorn { get; } = new("missile-acorn", () =>
    {
        const int Nut = 0xd08a44, Cup = 0x7a4a2c, Stalk = 0x5a3a24;
        var nut = Forms.Lathe([new(.5f, -.1f), new(.5f, .2f), new(.34f, .62f), new(0, .95f)], 12).Ahead();
        // The nut points ahead, while the cup and stalk are turned the other way. The cup's radius
        // of 0.62 closes over the nut's 0.5, and the stalk starts at 0.4, inside the cup, which is
        // 0.5 deep.
        var cup = Forms.Dome(.62f, .5f, 12).Turn(default, -90, 0, 0);
        var stalk = Forms.Lathe([new(.08f, .4f), new(.1f, .72f)], 6).Turn(default, -90, 0, 0);
        return new Sculpture { Cell = .08f }.Add(nut, Nut).Add(cup, Cup).Add(stalk, Stalk).Make();
    });

    public static Recipe Gear { get; } = new("missile-gear", () =>
    {
        const int Worn = 0xe09a2c;
        // Moved down by half its height of 0.34, so that the wheel is centred on the teeth.
        var wheel = Forms.Tube(.78f, .78f, .34f, .4f, 16).Move(0, -.17f, 0);
        var tooth = Block(V(0, 0, .88f), V(.17f, .17f, .2f), .04f);
        var gear = new Sculpture().Add(wheel, Paint.Gold);
        // Eight teeth 45 degrees apart about y, so the gear lies flat. The cell size is given for
        // the teeth alone.
        for (int i = 0; i < 8; i++) gear.Add(tooth.Turn(default, 0, i * 45, 0), Worn, cell: .08f);
        return gear.Make();
    });

    public static Recipe Fin { get; } = new("missile-fin", () =>
    {
        const int Root = 0x3a5a9a, Tip = 0x8ab8f0;
        // The outline is drawn facing x and turned by 90 degrees about y below, to lie along z. It
        // reaches from -1.5 to 2.9 in height, so it is much larger than the other missiles.
        var fin = Plate([new(-1.7f, -1.5f), new(-1.4f, .2f), new(-.5f, 1.9f), new(.5f, 2.9f), new(.25f, 1.4f), new(.9f, -1.5f)], .6f, 1.1f);
        return new Sculpture { Cell = .1f }.Add(fin.Turn(default, 0, 90, 0), Dye.Fade(Root, Tip, V(0, -1, 0), V(0, 2.4f, 0))).Make();
    });
}
