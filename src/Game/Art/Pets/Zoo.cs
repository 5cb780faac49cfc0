using System.Numerics;
using Drumroad.Engine.Modelling;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Pets;

/// <summary>Shapes pets. All animals share a round body and a large head; ears, nose, tail and back tell them apart, and what they wear tells their rank.</summary>
internal sealed class Zoo
{
    private const int Dark = 0x2e2440, White = 0xffffff;
    private static readonly int[] sides = [-1, 1];

    private readonly int main, trim, deep;
    private readonly Sculpture pet = new() { Cell = .045f, Tolerance = .005f, ShadeReach = .35f };

    private Zoo(Design design)
    {
        (main, trim) = (design.Main, design.Trim);
        deep = Dye.Mix(main, 0x4a2f4f, .35f);
    }

    /// <param name="rank">0 a baby, 1 with a scarf, 2 a knight, 3 a count, 5 a king.</param>
    public static MeshData Body(Design design, int rank)
    {
        var zoo = new Zoo(design);
        float top = zoo.Shape(design.Family);
        zoo.Dress(rank, top);
        return zoo.pet.Make();
    }

    /// <summary>One wing, spread to the right; null for what has none.</summary>
    public static Func<MeshData>? Wing(Design design) => design.Family switch
    {
        "Woodpecker" or "Owl" or "Pelican" or "Penguin" or "Duck" or "Cuckoo" or "Dragon" => () => new Sculpture()
            .Add(Forms.Sheet(5, 3, .07f, (u, v) => V(u * .75f, .12f * MathF.Sin(u * 3), .2f - v * (.62f - .3f * u) - u * .12f)), Dye.Fade(design.Main, design.Trim, V(.3f, 0, 0), V(.75f, 0, 0))).Make(),
        _ => null,
    };

    /// <summary>Answers how high the head is, for what is worn on it.</summary>
    private float Shape(string species)
    {
        switch (species)
        {
            case "Hedgehog":
                Animal();
                Ears(V(.34f, 1.36f, .14f), .14f);
                Snout(.16f, .14f);
                for (int i = 0; i < 26; i++)
                {
                    float turn = i * 2.4f, up = .1f + i * .05f;
                    var way = Vector3.Normalize(V(MathF.Sin(turn) * .8f, up, -MathF.Abs(MathF.Cos(turn)) - .15f));
                    pet.Add(Forms.Lathe([new(.085f, 0), new(0, .3f)], 4).Stand(V(0, .72f, -.02f) + way * .46f, way), Dye.Fade(deep, trim, V(0, .6f, 0), V(0, 1.4f, -.5f)));
                }
                break;
            case "Squirrel":
                Animal();
                Ears(V(.3f, 1.46f, .1f), .16f, pointed: true);
                Snout(.13f, .08f);
                pet.Add(Forms.Strand([V(0, .3f, -.45f), V(0, .7f, -.85f), V(0, 1.35f, -.75f), V(0, 1.5f, -.4f)], [.12f, .3f, .34f, 0], .8f, V(9, 0, 0), 8, 10), Dye.Fade(main, trim, V(0, .5f, 0), V(0, 1.5f, 0)));
                break;
            case "Piglet":
                Animal();
                Ears(V(.3f, 1.42f, .2f), .17f, pointed: true);
                pet.Add(Drum(default, .17f, .09f, .04f).Turn(default, 90, 0, 0).Move(0, .95f, .68f), trim);
                foreach (int s in sides) pet.Add(Ball(V(.06f * s, .95f, .77f), .03f), deep, cell: .03f);
                pet.Add(Forms.Strand([V(0, .5f, -.5f), V(.1f, .62f, -.62f), V(-.06f, .7f, -.66f), V(.02f, .8f, -.7f)], [.04f, .04f, .04f, .02f], 1, V(0, 9, 0)), trim);
                break;
            case "Badger" or "Raccoon":
                Animal();
                Ears(V(.34f, 1.4f, .08f), .15f);
                Snout(.17f, .16f);
                if (species == "Badger") pet.Add(Ball(V(0, 1.28f, .26f), V(.1f, .3f, .38f)), White);
                else foreach (int s in sides) pet.Add(Ball(V(.2f * s, 1.03f, .52f), V(.17f, .13f, .12f)), trim);
                Tail(.17f, species == "Badger" ? White : trim);
                break;
            case "Monkey":
                Animal();
                foreach (int s in sides) pet.Add(Ball(V(.52f * s, 1.05f, .12f), V(.16f, .2f, .08f)), trim);
                pet.Add(Ball(V(0, .98f, .38f), V(.36f, .3f, .28f)), trim);
                pet.Add(Forms.Strand([V(0, .3f, -.45f), V(0, .4f, -.95f), V(.1f, .9f, -1.1f), V(.25f, 1.05f, -.85f)], [.07f, .07f, .07f, .06f], 1, V(9, 0, 0)), main);
                break;
            case "Cat" or "Fox":
                Animal();
                Ears(V(.3f, 1.46f, .1f), .19f, pointed: true);
                Snout(.15f, species == "Fox" ? .2f : .07f);
                if (species == "Fox") Tail(.24f, White);
                else pet.Add(Forms.Strand([V(0, .3f, -.45f), V(0, .5f, -.85f), V(0, 1.1f, -.9f), V(.15f, 1.25f, -.8f)], [.08f, .08f, .07f, .05f], 1, V(9, 0, 0)), main);
                break;
            case "Calf":
                Animal();
                Ears(V(.48f, 1.2f, .08f), .15f, pointed: true, lean: 70);
                pet.Add(Ball(V(0, .9f, .5f), V(.27f, .19f, .2f)), 0xffc8c0).Add(Ball(V(.3f, 1.25f, .22f), V(.2f, .22f, .28f)), trim).Add(Ball(V(-.24f, .45f, -.22f), V(.26f, .26f, .3f)), trim);
                foreach (int s in sides) pet.Add(Forms.Lathe([new(.07f, 0), new(0, .2f)], 6).Move(.2f * s, 1.46f, .1f), 0xfff0d0);
                break;
            case "Elephant":
                Animal();
                foreach (int s in sides) pet.Add(Ball(V(.62f * s, 1.08f, 0), V(.3f, .36f, .08f)), main).Add(Ball(V(.62f * s, 1.08f, .05f), V(.2f, .25f, .06f)), trim);
                pet.Add(Forms.Strand([V(0, 1, .5f), V(0, .8f, .8f), V(0, .5f, .86f), V(0, .46f, 1.04f)], [.16f, .13f, .1f, .09f], 1, V(9, 0, 0), 8, 8), main);
                break;
            case "Bear" or "Mouse":
                Animal();
                Ears(V(.36f, 1.42f, .08f), species == "Mouse" ? .26f : .17f);
                Snout(.17f, .1f);
                if (species == "Mouse") pet.Add(Forms.Strand([V(0, .25f, -.45f), V(.1f, .2f, -.9f), V(-.1f, .35f, -1.2f)], [.045f, .04f, .02f], 1, V(0, 9, 0)), trim);
                break;
            case "Rabbit":
                Animal();
                foreach (int s in sides) pet.Add(Ball(V(.18f * s, 1.8f, .02f), V(.11f, .42f, .08f)).Turn(V(0, 1.4f, 0), 0, 0, -10 * s), main).Add(Ball(V(.18f * s, 1.8f, .07f), V(.06f, .32f, .05f)).Turn(V(0, 1.4f, 0), 0, 0, -10 * s), 0xffb0c8);
                Snout(.12f, .05f);
                pet.Add(Ball(V(0, .35f, -.52f), .17f), trim);
                break;
            case "Lamb":
                Animal(skin: trim);
                pet.Add(Clay.Melt(.12f, [.. Enumerable.Range(0, 11).Select(i => Ball(V(MathF.Sin(i * 2.4f) * .36f, .28f + i * .05f, MathF.Cos(i * 2.4f) * .34f - .12f), .25f))]), main);
                pet.Add(Clay.Melt(.1f, Ball(V(0, 1.45f, .12f), .24f), Ball(V(.22f, 1.4f, .1f), .19f), Ball(V(-.22f, 1.4f, .1f), .19f)), main);
                Ears(V(.48f, 1.1f, .1f), .13f, pointed: true, lean: 80);
                break;
            case "Toad":
                pet.Add(Clay.Melt(.2f, Ball(V(0, .5f, 0), V(.62f, .46f, .56f)), Ball(V(0, .72f, .2f), V(.5f, .34f, .4f))), Dye.Fade(trim, main, V(0, .2f, .3f), V(0, .6f, 0)));
                foreach (int s in sides) pet.Add(Ball(V(.28f * s, 1.02f, .2f), .19f), main);
                Eyes(.28f, 1.06f, .33f, .12f);
                pet.Add(Forms.Strand([V(-.36f, .66f, .46f), V(0, .56f, .62f), V(.36f, .66f, .46f)], [.025f, .03f, .025f], 1, V(0, 9, 0)), Dark);
                Feet(.34f);
                return 1;
            case "Woodpecker" or "Owl" or "Pelican" or "Penguin" or "Duck" or "Cuckoo":
                Bird(species);
                break;
            case "Dragon":
                Animal();
                Snout(.2f, .14f);
                foreach (int s in sides) pet.Add(Forms.Strand([V(.2f * s, 1.4f, .05f), V(.28f * s, 1.6f, -.05f), V(.26f * s, 1.78f, -.2f)], [.08f, .06f, 0], 1, V(0, 1, 0)), trim);
                for (int i = 0; i < 4; i++) pet.Add(Forms.Lathe([new(.1f, 0), new(0, .22f)], 4).Turn(default, -50, 0, 0).Move(0, 1.25f - i * .27f, -.32f - i * .1f), trim);
                pet.Add(Forms.Strand([V(0, .3f, -.4f), V(0, .2f, -.8f), V(.1f, .4f, -1.15f)], [.2f, .12f, 0], 1, V(0, 9, 0)), main);
                break;
            case "Crab":
                pet.Add(Ball(V(0, .5f, 0), V(.66f, .38f, .46f)), Dye.Fade(trim, main, V(0, .2f, 0), V(0, .6f, 0)));
                foreach (int s in sides)
                {
                    pet.Add(Limb(V(.2f * s, .7f, .2f), V(.22f * s, 1.05f, .25f), .06f, .06f), main).Add(Limb(V(.55f * s, .5f, .2f), V(.8f * s, .62f, .5f), .09f, .08f), main);
                    pet.Add(Ball(V(.84f * s, .78f, .6f), V(.2f, .24f, .16f)).Cut(Block(V(.84f * s, 1, .6f), V(.05f, .2f, .3f))), main);
                    for (int i = 0; i < 3; i++) pet.Add(Limb(V(.5f * s, .36f, -.1f - i * .12f), V(.8f * s, .04f, -.1f - i * .2f), .07f, .04f), deep);
                }
                Eyes(.22f, 1.1f, .3f, .13f);
                return .9f;
            case "Turtle" or "Snail":
                pet.Add(Clay.Melt(.2f, Ball(V(0, .62f, .62f), .3f), Limb(V(0, .3f, .4f), V(0, .18f, -.7f), .2f, .08f)), trim);
                if (species == "Turtle") pet.Add(Forms.Dome(.62f, .6f, 14).Move(0, .3f, -.1f), Dye.Fade(deep, main, V(0, .3f, 0), V(0, .8f, 0))).Add(Forms.Tube(.68f, .66f, .14f, .1f, 14).Move(0, .24f, -.1f), trim);
                else pet.Add(Ball(V(0, .75f, -.15f), V(.3f, .52f, .52f)), main).Add(Ring(default, .3f, .08f).Turn(default, 0, 0, 90).Move(.24f, .75f, -.15f), trim).Add(Ring(default, .3f, .08f).Turn(default, 0, 0, 90).Move(-.24f, .75f, -.15f), trim);
                Eyes(.15f, .72f, .84f, .09f);
                if (species == "Turtle") Feet(.4f, trim);
                return .95f;
            case "Jellyfish":
                pet.Add(Forms.Dome(.62f, .7f, 16).Move(0, .7f, 0), Dye.Fade(trim, main, V(0, .7f, 0), V(0, 1.3f, 0)));
                for (int i = 0; i < 8; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * .785f);
                    pet.Add(Forms.Strand([V(sin * .42f, .75f, cos * .42f), V(sin * .5f, .4f, cos * .5f), V(sin * .36f, .05f, cos * .36f)], [.09f, .08f, .03f], .7f, V(0, 0, 0)), trim);
                }
                Eyes(.2f, .92f, .5f, .11f);
                return 1.35f;
            default:
                return Curio(species);
        }
        Eyes(.23f, 1.04f, .59f, .12f);
        return 1.5f;
    }

    private void Animal(int? skin = null)
    {
        int coat = skin ?? main;
        pet.Add(Clay.Melt(.1f, Ball(V(0, .38f, -.1f), V(.35f, .36f, .4f)), Ball(V(0, 1.02f, .14f), V(.58f, .48f, .48f))), Dye.Fade(Dye.Mix(coat, 0x4a2f4f, .12f), coat, V(0, .1f, 0), V(0, .8f, 0)));
        pet.Add(Ball(V(0, .36f, .1f), V(.23f, .25f, .23f)), Dye.Mix(trim, White, .4f));
        foreach (int side in sides) pet.Add(Limb(V(.3f * side, .5f, .02f), V(.4f * side, .32f, .16f), .1f, .11f), Dye.Mix(coat, 0x4a2f4f, .12f));
        Feet(.24f, skin is null ? null : trim);
    }

    private void Bird(string species)
    {
        pet.Add(Clay.Melt(.14f, Ball(V(0, .44f, -.05f), V(.42f, .42f, .46f)), Ball(V(0, 1.04f, .1f), V(.48f, .43f, .43f))), main);
        pet.Add(Ball(V(0, .5f, .18f), V(.33f, .4f, .28f)), species is "Penguin" or "Pelican" ? White : Dye.Mix(trim, White, .3f));
        const int beak = 0xffa53a;
        switch (species)
        {
            case "Owl":
                foreach (int s in sides) pet.Add(Ball(V(.2f * s, 1.08f, .36f), V(.22f, .22f, .16f)), trim).Add(Forms.Lathe([new(.12f, 0), new(0, .28f)], 5).Turn(default, 0, 0, -22 * s).Move(.28f * s, 1.36f, .05f), main);
                pet.Add(Forms.Lathe([new(.07f, 0), new(0, .17f)], 5).Turn(default, 130, 0, 0).Move(0, .98f, .55f), beak);
                break;
            case "Pelican":
                pet.Add(Forms.Strand([V(0, 1, .45f), V(0, .96f, .85f), V(0, .86f, 1.2f)], [.15f, .13f, .05f], .5f, V(0, 9, 0)), beak).Add(Ball(V(0, .84f, .74f), V(.13f, .15f, .3f)), 0xffc878);
                break;
            case "Duck" or "Penguin":
                pet.Add(Ball(V(0, .96f, .6f), V(.2f, .065f, .2f)), beak);
                if (species == "Penguin") pet.Add(Ball(V(0, 1, .24f), V(.34f, .28f, .32f)), White);
                break;
            default:
                pet.Add(Forms.Lathe([new(.1f, 0), new(.05f, .35f), new(0, species == "Woodpecker" ? .62f : .4f)], 6).Turn(default, 90, 0, 0).Move(0, 1, .46f), beak);
                for (int i = 0; i < 3; i++) pet.Add(Forms.Strand([V(0, 1.4f, .2f - i * .14f), V(0, 1.66f - i * .05f, .1f - i * .16f), V(0, 1.74f - i * .08f, -.1f - i * .16f)], [.07f, .06f, 0], 1, V(9, 0, 0)), species == "Woodpecker" ? 0xe8453c : trim);
                break;
        }
        foreach (int s in sides) pet.Add(Ball(V(.17f * s, .05f, .12f), V(.13f, .05f, .2f)), beak);
        pet.Add(Forms.Sheet(2, 2, .08f, (u, v) => V((u - .5f) * (.3f + v * .25f), .42f + v * .12f, -.45f - v * .35f)), deep);
    }

    /// <summary>Things that somebody has grown fond of.</summary>
    private float Curio(string name)
    {
        float top = 1.2f, eyes = .75f, ahead = .5f;
        switch (name)
        {
            case "Egg":
                pet.Add(Ball(V(0, .68f, 0), V(.5f, .68f, .5f)), main).Add(Ball(V(.3f, 1, .2f), .13f), trim).Add(Ball(V(-.32f, .4f, .25f), .15f), trim).Add(Ball(V(-.2f, 1.1f, -.25f), .13f), trim);
                (top, ahead) = (1.3f, .48f);
                break;
            case "Sock":
                pet.Add(Clay.Melt(.2f, Limb(V(0, 1.1f, -.1f), V(0, .4f, -.1f), .3f, .33f), Limb(V(0, .3f, -.1f), V(0, .28f, .45f), .3f, .28f)), main).Add(Forms.Tube(.36f, .36f, .24f, .12f, 14).Move(0, 1.1f, -.1f), trim).Add(Ball(V(0, .26f, .58f), V(.25f, .22f, .2f)), trim);
                (top, eyes, ahead) = (1.35f, .85f, .2f);
                break;
            case "Teapot":
                pet.Add(Ball(V(0, .55f, 0), V(.58f, .48f, .58f)), main).Add(Forms.Dome(.36f, .16f, 14).Move(0, .95f, 0), trim).Add(Ball(V(0, 1.16f, 0), .09f), trim);
                pet.Add(Forms.Strand([V(.5f, .45f, 0), V(.78f, .6f, 0), V(.95f, .95f, 0)], [.13f, .1f, .07f], 1, V(0, 9, 0)), main).Add(Ring(default, .24f, .06f).Turn(default, 90, 0, 0).Move(-.65f, .6f, 0), trim);
                (eyes, ahead) = (.62f, .54f);
                break;
            case "Candle":
                pet.Add(Forms.Lathe([new(.4f, 0), new(.36f, .1f), new(.36f, 1), new(.28f, 1.06f)], 14), main).Add(Forms.Tube(.5f, .56f, .12f, .14f, 14), trim).Add(Ball(V(0, 1.35f, 0), V(.13f, .24f, .13f)), 0xffb02e).Add(Ball(V(0, 1.3f, .06f), V(.07f, .13f, .09f)), 0xfff6c0);
                (top, eyes, ahead) = (1, .7f, .33f);
                break;
            case "Pebble":
                pet.Add(Clay.Melt(.3f, Ball(V(0, .42f, 0), V(.6f, .4f, .5f)), Ball(V(.15f, .6f, -.05f), .36f)), Dye.Fade(deep, main, V(0, .1f, 0), V(0, .8f, 0)));
                (top, eyes, ahead) = (.95f, .55f, .47f);
                break;
            case "Rocket":
                pet.Add(Forms.Lathe([new(.2f, .1f), new(.4f, .3f), new(.42f, .8f), new(.28f, 1.25f), new(0, 1.6f)], 14), Dye.Fade(trim, main, V(0, 1, 0), V(0, 1.15f, 0)));
                for (int i = 0; i < 3; i++) pet.Add(Forms.Sheet(2, 2, .1f, (u, v) => V(0, .5f - v * .5f - u * .12f, -.3f - u * .38f)).Turn(default, 0, i * 120, 0), main);
                (eyes, ahead) = (.8f, .4f);
                break;
            case "Pony":
                Animal();
                Ears(V(.26f, 1.46f, .1f), .13f, pointed: true);
                pet.Add(Ball(V(0, .92f, .5f), V(.24f, .2f, .24f)), Dye.Mix(main, White, .4f)).Add(Forms.Strand([V(0, 1.5f, .35f), V(0, 1.6f, 0), V(0, 1.1f, -.42f), V(0, .7f, -.5f)], [.1f, .17f, .16f, 0], .7f, V(9, 0, 0)), trim).Add(Forms.Strand([V(0, .5f, -.45f), V(0, .6f, -.8f), V(0, .2f, -.95f)], [.1f, .18f, 0], .8f, V(9, 0, 0)), trim);
                (top, eyes, ahead) = (1.5f, 1.1f, .56f);
                break;
            case "Cannon":
                pet.Add(Forms.Tube(.42f, .36f, 1.1f, .14f, 14).Turn(default, 62, 0, 0).Move(0, .5f, -.35f), main).Add(Ball(V(0, .46f, -.35f), .42f), main);
                foreach (int s in sides) pet.Add(Drum(default, .38f, .08f, .03f).Turn(default, 0, 0, 90).Move(.5f * s, .38f, -.1f), trim).Add(Drum(default, .12f, .12f, .03f).Turn(default, 0, 0, 90).Move(.5f * s, .38f, -.1f), 0xffc93d);
                (top, eyes, ahead) = (1.15f, .95f, .18f);
                break;
            case "Popcorn":
                pet.Add(Forms.Lathe([new(.36f, 0), new(.52f, .85f)], 14), Dye.Fade(main, White, V(-.1f, 0, 0), V(.1f, 0, 0)));
                for (int i = 0; i < 12; i++) pet.Add(Ball(V(MathF.Sin(i * 2.4f) * .1f * MathF.Sqrt(i * 1.6f), .98f - i * .008f, MathF.Cos(i * 2.4f) * .1f * MathF.Sqrt(i * 1.6f)), .16f), i % 3 == 0 ? 0xffe8a0 : 0xfffaf0);
                (eyes, ahead) = (.52f, .46f);
                break;
            case "Ghost":
                pet.Add(Clay.Melt(.2f, Ball(V(0, .95f, 0), .52f), Limb(V(0, .8f, 0), V(0, .35f, -.1f), .5f, .42f)), main);
                for (int i = 0; i < 7; i++) pet.Add(Ball(V(MathF.Sin(i * .898f) * .34f, .16f, MathF.Cos(i * .898f) * .34f - .08f), V(.17f, .2f, .17f)), main);
                (top, eyes, ahead) = (1.42f, 1, .5f);
                break;
            default:
                pet.Add(Block(V(0, .5f, 0), V(.5f, .45f, .5f), .06f), main).Add(Block(V(0, .98f, 0), V(.56f, .1f, .56f), .04f), main)
                    .Add(Block(V(0, .54f, 0), V(.1f, .54f, .53f), .02f), trim).Add(Block(V(0, .54f, 0), V(.53f, .54f, .1f), .02f), trim);
                foreach (int s in sides) pet.Add(Ring(default, .17f, .07f).Turn(default, 90, 0, 40 * s).Move(.2f * s, 1.22f, 0), trim);
                (top, eyes, ahead) = (1.1f, .62f, .52f);
                break;
        }
        Eyes(.17f, eyes, ahead, .1f);
        return top;
    }

    private void Eyes(float apart, float high, float ahead, float size)
    {
        foreach (int s in sides)
            pet.Add(Smooth(V(apart * s, high, ahead - .02f), V(size, size * 1.25f, size * .7f)), Dark)
                .Add(Smooth(V(apart * s + size * .32f, high + size * .5f, ahead + size * .5f), new(size * .38f)), White)
                .Add(Smooth(V((apart + size * 1.25f) * s, high - size * 1.5f, ahead - size * .75f), V(size * .75f, size * .5f, size * .5f)), 0xff9aa8);
    }

    /// <summary>A small ball that shows no corners.</summary>
    private static Solid Smooth(Vector3 centre, Vector3 radii) =>
        Forms.Lathe([.. Enumerable.Range(0, 9).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 8), -MathF.Cos(i * MathF.PI / 8)))], 12, crease: -1).Warp(p => p * radii + centre);

    private void Ears(Vector3 at, float size, bool pointed = false, float lean = 22)
    {
        foreach (int s in sides)
        {
            var place = at with { X = at.X * s };
            if (!pointed) pet.Add(Ball(place, V(size, size, size * .5f)), main).Add(Ball(place + V(0, 0, size * .34f), V(size * .6f, size * .6f, size * .3f)), trim);
            else pet.Add(Forms.Lathe([new(size * .85f, -size * .6f), new(size * .7f, 0), new(0, size * 1.5f)], 6, depth: .55f).Turn(default, 0, 0, -lean * s).Move(place.X, place.Y, place.Z), Dye.Fade(main, deep, place, place + V(0, size * 1.5f, 0)));
        }
    }

    private void Snout(float size, float length) =>
        pet.Add(Limb(V(0, .92f, .5f), V(0, .89f, .54f + length), size * 1.25f, size * .85f), Dye.Mix(trim, White, .45f)).Add(Smooth(V(0, .95f, .56f + length + size * .65f), V(.085f, .065f, .06f)), Dark);

    private void Tail(float size, int tip) =>
        pet.Add(Forms.Strand([V(0, .3f, -.4f), V(0, .4f, -.75f), V(0, .75f, -1.05f), V(0, .95f, -1.1f)], [size * .5f, size, size * .9f, 0], 1, V(9, 0, 0), 8, 8), Dye.Fade(main, tip, V(0, .55f, -.85f), V(0, .8f, -1.05f)));

    private void Feet(float apart, int? colour = null)
    {
        foreach (int s in sides) foreach (float z in (float[])[-.3f, .2f]) pet.Add(Ball(V(apart * s, .09f, z), V(.13f, .1f, .16f)), colour ?? deep);
    }

    private void Dress(int rank, float top)
    {
        const int gold = 0xffc93d, red = 0xe8453c, blue = 0x3f7fe0;
        if (rank is 1 or 2) pet.Add(Forms.Tube(.4f, .38f, .13f, .1f, 14, depth: 1).Move(0, top * .43f, .02f), rank == 1 ? red : blue).Add(Forms.Sheet(2, 2, .05f, (u, v) => V((u - .5f) * .42f * (1 - v), top * .46f - v * .34f, .44f)), rank == 1 ? red : blue);
        if (rank == 2) pet.Add(Forms.Dome(.33f, .28f, 12).Move(0, top - .08f, .08f), 0xc9d1e0).Add(Forms.Strand([V(0, top + .18f, .12f), V(0, top + .45f, .02f), V(0, top + .4f, -.25f)], [.05f, .12f, 0], .6f, V(9, 0, 0)), red);
        if (rank is not (3 or 5)) return;
        bool isKing = rank == 5;
        pet.Add(Forms.Tube(.25f, .28f, isKing ? .16f : .1f, .05f, 14).Move(0, top - .03f, .06f), gold);
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.257f);
            float high = isKing ? .12f : .06f;
            pet.Add(Forms.Lathe([new(.07f, 0), new(0, isKing ? .2f : .13f)], 4).Move(sin * .26f, top + high, cos * .26f + .06f), gold).Add(Ball(V(sin * .26f, top + high + (isKing ? .2f : .13f), cos * .26f + .06f), .04f), isKing ? red : White, cell: .03f);
        }
        pet.Add(Forms.Sheet(6, 4, .06f, (u, v) => V((u * 2 - 1) * (.3f + v * .22f), top * .48f - v * top * .36f, -.36f - v * .3f - .12f * MathF.Cos((u * 2 - 1) * 1.5f))), Dye.Fade(isKing ? red : blue, Dye.Mix(isKing ? red : blue, 0x4a2f4f, .3f), V(0, .6f, 0), V(0, .1f, 0)));
        if (isKing) pet.Add(Forms.Tube(.42f, .38f, .12f, .12f, 14).Move(0, top * .45f, 0), White);
    }
}
