/*
 * Turns a pet's design and rank into a body mesh, a face and, for some families, a wing. Body
 * makes one Zoo for one pet: Shape adds the solids of the species to the shared figure and returns
 * where clothes sit, Dress hangs the outfit of the rank on those places, and Make turns the figure
 * into a mesh last. Face and Wing are apart from this and read only the design. Helpers such as
 * Legs and Nose add to the figure, while Cone, Rope and Spread only return something to build
 * with.
 */
using Drumroad.Game.Art.Monsters;
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art.Pets;

/// <summary>Shapes pets. Every species has a build of its own and a drawn face; what it wears tells its rank. None is red or pink: those hurt.</summary>
internal sealed partial class Zoo
{
    private const int Peach = 0xffb890, Bill = Orange;
    private const float Cell = .04f, Tolerance = .0035f;

    /// <summary>Where things are worn: a hat on the crown, a collar of some radius around the neck, a cloak from there to the rump.</summary>
    private readonly record struct Fit(Vector3 Crown, Vector3 Neck, float Collar, Vector3 Rump)
    {
        /// <summary>
        /// Lies further out for a wider collar, so that a lance or sceptre stands clear of the
        /// body: a collar of .3 gives x .64. The dressers take x and z from it and set heights of
        /// their own.
        /// </summary>
        public Vector3 Hand => V(Collar + .34f, .1f, Neck.Z + .1f);
    }

    private readonly int main, trim, deep;
    /// <summary>
    /// Gathers the parts of a single pet, which is why Body makes a new Zoo each time; a second pet
    /// in the same one would be joined to the first.
    /// </summary>
    private readonly Figure pet = new(Cell, Tolerance);

    private Zoo(Design design)
    {
        (main, trim) = (design.Main, design.Trim);
        deep = Dye.Mix(main, Ink, .4f);
    }

    /// <summary>
    /// Darker towards the ground: the shade is full at height .1 and gone at .8.
    /// </summary>
    private Dye Coat => Dye.Fade(Dye.Mix(main, Ink, .18f), main, V(0, .1f, 0), V(0, .8f, 0));

    /// <param name="rank">0 a baby, 1 with a scarf, 2 a knight, 3 a count, 5 a king.</param>
    public static MeshData Body(Design design, int rank)
    {
        var zoo = new Zoo(design);
        // Shape is the argument and so runs first; Dress cannot place anything before the species
        // has told its Fit.
        zoo.Dress(rank, zoo.Shape(design.Family));
        return zoo.pet.Make();
    }

    /// <summary>Friendly, unlike a monster's. On dark fur the eyes have whites.</summary>
    public static FaceDesign Face(Design design)
    {
        var face = new FaceDesign(Eyes.Bead, Mouth.Smile)
        {
            Lid = Dye.Mix(design.Main, Ink, .25f), Iris = Sky, Blush = Peach,
            Apart = .44f, EyeSize = .3f, MouthY = -.42f, MouthSize = .2f, Droop = 0, Scowl = -.2f,
        };
        // Each case changes only the fields it names and keeps the rest of the face above, so a
        // new default reaches all families that do not override it.
        return design.Family switch
        {
            "Cat" => face with { Eyes = Eyes.Moon, Iris = Yellow, EyeSize = .32f, MouthSize = .16f, Lid = Grey },
            "Badger" or "Raccoon" => face with { Eyes = Eyes.Moon, Iris = White, EyeSize = .24f, MouthY = -.56f, Blush = 0 },
            "Owl" => face with { Eyes = Eyes.Moon, Iris = Gold, EyeSize = .33f, Mouth = Mouth.None, Blush = 0 },
            "Woodpecker" or "Pelican" or "Penguin" or "Duck" or "Cuckoo" or "Elephant" => face with { Mouth = Mouth.None },
            "Toad" or "Crab" => face with { Eyes = Eyes.Moon, Iris = White, EyeY = .5f, EyeSize = .24f, MouthY = -.2f, MouthSize = .4f },
            "Monkey" => face with { Apart = .34f, EyeY = .2f, EyeSize = .26f, MouthY = -.46f, MouthSize = .36f, Blush = 0 },
            "Piglet" or "Calf" or "Pony" or "Dragon" or "Bear" or "Fox" => face with { EyeY = .22f, MouthY = -.58f },
            _ => face,
        };
    }

    /// <summary>One wing, spread to the right; null for what has none.</summary>
    public static Func<MeshData>? Wing(Design design) => design.Family switch
    {
        "Dragon" => () => new Sculpture().Add(Forms.Sheet(12, 2, .05f, DragonWing), Dye.Fade(design.Main, design.Trim, default, V(.5f, 0, 0))).Make(),
        "Woodpecker" or "Owl" or "Pelican" or "Penguin" or "Duck" or "Cuckoo" => () => new Sculpture()
            .Add(Forms.Sheet(5, 3, .07f, BirdWing), Dye.Fade(design.Main, design.Trim, V(.3f, 0, 0), V(.75f, 0, 0))).Make(),
        _ => null,
    };

    /// <summary>
    /// u runs from shoulder to tip and v from the front edge to the back. The wing narrows from .62
    /// deep at the shoulder to .32 at the tip, and its arch is highest near the middle, as sin(3u)
    /// is almost back to zero at u 1.
    /// </summary>
    private static Vector3 BirdWing(float u, float v) => V(u * .75f, .12f * MathF.Sin(u * 3), .2f - v * (.62f - .3f * u) - u * .12f);

    private static Vector3 DragonWing(float u, float v)
    {
        // u fans the wing out around the shoulder, from .1 down to -1.4 radians.
        var (sin, cos) = MathF.SinCos(.1f - u * 1.5f);
        // The sine is zero at u 0, 1/3, 2/3 and 1, which leaves four points on the edge with three
        // hollows between them. At v 1 the reach is 1.13 at the first point, but only .86 in the
        // hollow at u 1/6.
        float reach = .08f + v * (1.05f - .3f * u - .22f * MathF.Abs(MathF.Sin(u * 3 * MathF.PI)));
        return V(cos * reach - .1f, (.3f + sin * .55f) * reach, sin * reach * .6f);
    }

    private Fit Shape(string species) => species switch
    {
        "Hedgehog" => Hedgehog(),
        "Squirrel" => Squirrel(),
        "Piglet" => Piglet(),
        "Badger" => Badger(),
        "Monkey" => Monkey(),
        "Cat" => Cat(),
        "Calf" => Calf(),
        "Raccoon" => Raccoon(),
        "Fox" => Fox(),
        "Elephant" => Elephant(),
        "Bear" => Bear(),
        "Dragon" => Dragon(),
        "Rabbit" => Rabbit(),
        "Lamb" => Lamb(),
        "Mouse" => Mouse(),
        "Pony" => Pony(),
        "Woodpecker" or "Cuckoo" => Woodpecker(isOnSpring: species == "Cuckoo"),
        "Owl" => Owl(),
        "Pelican" => Pelican(),
        "Penguin" => Penguin(),
        "Duck" => Duck(),
        "Toad" => Toad(),
        "Crab" => Crab(),
        "Turtle" => Turtle(),
        "Snail" => Snail(),
        "Jellyfish" => Jellyfish(),
        _ => Curio(species),
    };

    private void Dress(int rank, Fit fit)
    {
        // A rank without a case, such as 0 or 4, adds nothing and never looks at the fit.
        switch (rank)
        {
            case 1: DressInScarf(fit); break;
            case 2: DressAsKnight(fit); break;
            case 3: DressAsCount(fit); break;
            case 5: DressAsKing(fit); break;
        }
    }

    private void DressInScarf(Fit fit)
    {
        var (_, neck, collar, _) = fit;
        var band = Ring(neck, collar, .1f);
        // The knot sits at the back of the neck, away from the face, and the pair makes two loose
        // ends from one strand.
        var knot = neck - V(0, 0, collar);
        var looseEnd = Forms.Strand([knot, knot + V(.4f, .2f, -.15f), knot + V(.85f, .16f, -.35f)], [.07f, .17f, .1f], .3f, knot - V(0, 3, -3));
        pet.Add(band, Teal);
        pet.Pair(looseEnd, Teal);
    }

    private void DressAsKnight(Fit fit)
    {
        var (crown, hand) = (fit.Crown, fit.Hand);
        // Measured from the crown, so the lance overtops small and tall species alike by the same
        // .75.
        var lanceTip = hand with { Y = crown.Y + .75f };
        // The profile is radius against height and starts at the ground, hence the move without a
        // y. Its last height must stay above .72, or the point would fold back into the guard.
        var lance = Forms.Lathe([new(.04f, .1f), new(.04f, .55f), new(.17f, .6f), new(.09f, .72f), new(0, lanceTip.Y)], 8).Move(hand.X, 0, hand.Z);
        var pennant = Forms.Loft([new(0, 0), new(.55f, -.14f), new(0, -.32f)], (1, .02f), (1, -.02f)).Move(hand.X, lanceTip.Y - .15f, hand.Z);
        pet.Helmet(crown - V(0, .12f, 0), .36f, Blue);
        pet.Add(lance, Silver);
        pet.Add(pennant, Blue);

        var shield = Forms.Dome(.3f, .1f, 10).Stand(V(-hand.X + .08f, .55f, hand.Z), V(-1, .1f, .7f));
        // Stands exactly as the shield does and is .03 wider. Move or tilt both together, or the
        // rim comes off.
        var shieldRim = Forms.Tube(.33f, .33f, .05f, .07f, 10).Stand(V(-hand.X + .08f, .55f, hand.Z), V(-1, .1f, .7f));
        pet.Add(shield, Blue);
        pet.Add(shieldRim, Gold);
    }

    private void DressAsCount(Fit fit)
    {
        var (crown, neck, collar, _) = fit;
        Cloak(fit, Violet, .2f);

        Vector2[] hatProfile = [new(0, 0), new(.58f, -.02f), new(.66f, .1f), new(.3f, .07f), new(.27f, .32f), new(0, .36f)];
        // Tilted about its own middle before it is moved. The other way round, the tilt would
        // carry it off the head.
        var hat = Forms.Lathe(hatProfile, 14).Turn(default, -10, 0, 10).Move(crown.X, crown.Y - .06f, crown.Z);
        Vector3[] featherPath = [crown + V(.24f, .08f, .1f), crown + V(.46f, .55f, -.1f), crown + V(.8f, .6f, -.5f)];
        var feather = Forms.Strand(featherPath, [.05f, .22f, 0], .35f, crown - V(0, 0, 3));
        var chain = Ring(neck, collar, .07f);
        pet.Add(hat, Violet);
        pet.Add(feather, White);
        pet.Add(chain, Gold);
    }

    private void DressAsKing(Fit fit)
    {
        var (crown, neck, collar, _) = fit;
        Cloak(fit, Blue, .42f);
        pet.Crown(crown - V(0, .08f, 0), .38f, jewel: Sky);

        // Wide enough to hide the top edge of the cloak: with a collar of .3 the middle of that
        // edge is about .085 from the heart of the ring, which is .13 thick.
        var ermine = Ring(neck, collar + .03f, .13f);
        var hand = fit.Hand;
        var sceptre = Forms.Lathe([new(.035f, .2f), new(.045f, crown.Y)], 6).Move(hand.X, 0, hand.Z);
        var star = Knights.Badge.Of(Emblem.Star, .26f, .08f).Move(hand.X, crown.Y + .1f, hand.Z);
        pet.Add(ermine, White);
        pet.Add(sceptre, Gold);
        pet.Add(star, Yellow);
    }

    private void Cloak(Fit fit, int colour, float flare)
    {
        var nape = fit.Neck + V(0, .06f, -fit.Collar * .9f);
        // Nape and rump must not coincide, as a vector without length has no direction and would
        // fill the cloak with NaN.
        var way = Vector3.Normalize(fit.Rump - nape);
        // A quarter turn of the way in the plane of y and z, which points at the body. A cloak
        // that hangs straight down, (0, -1, 0), gets (0, 0, 1), forwards; one along a level back,
        // (0, 0, -1), gets (0, -1, 0), down.
        var inward = V(0, way.Z, -way.Y);
        Vector3 Place(float u, float v)
        {
            // Half the width at v. With a collar of .3 the king's flare of .42 widens it from .38
            // at the nape to .96 at the end.
            float side = u * 2 - 1, half = fit.Collar + .08f + (.16f + flare) * v;
            // The square of the side bends both edges by .26 around the body, and the sine lifts
            // the cloth off the back halfway down but not at its ends.
            return Vector3.Lerp(nape, fit.Rump, v) + V(side * half, 0, 0) + inward * (side * side * .26f - .12f * MathF.Sin(v * MathF.PI));
        }
        var cloth = Forms.Sheet(8, 4, .05f, Place);
        // Runs from v .9 to 1.04, a little past the rump, and is twice as thick as the cloth, so
        // it wraps the end. Sharing Place keeps the two on one curve.
        var hem = Forms.Sheet(8, 1, .1f, (u, v) => Place(u, .9f + v * .14f));
        pet.Add(cloth, colour);
        // The colour tells king from count here; a cloak in another blue would get the golden hem.
        pet.Add(hem, colour == Blue ? White : Gold);
    }

    /// <summary>The piece that bears the face, which is so high and reaches so far to each side.</summary>
    private void Head(Clay clay, Dye paint, float high, float half) => pet.Face(0, high, half).Skin(clay, paint, Joint.Root);

    /// <summary>A muzzle or a marking: the face is drawn over it.</summary>
    private void Marking(Clay clay, Dye paint) => pet.Skin(clay, paint, Joint.Root);

    /// <summary>
    /// A nose is hardly larger than the usual cell, so it asks for one half as wide to stay round.
    /// </summary>
    private void Nose(Vector3 at, float size = .06f) => pet.Add(Ball(at, V(size * 1.25f, size, size)), Pitch, cell: .02f);

    private static Solid Cone(Vector3 foot, Vector3 way, float width, float length, float depth = 1) =>
        Forms.Lathe([new(width, 0), new(width * .7f, length * .45f), new(0, length)], 6, depth: depth, crease: .3f).Stand(foot, way);

    private static Solid Rope(Vector3[] path, params float[] widths) => Forms.Strand(path, widths, 1, V(6, 0, -9), 8, path.Length * 3, crease: .1f);

    private void PointedEars(Vector3 foot, Vector3 way, float width, float length, int inner)
    {
        var ear = Cone(foot, way, width, length, .5f);
        // Smaller than the ear but shifted forwards by .3 of the width: at the foot it reaches .3
        // + .31 = .61, past the ear's .5, and so shows in front only.
        var lining = Cone(foot + V(0, 0, width * .3f), way, width * .62f, length * .78f, .5f);
        pet.Pair(ear, main);
        pet.Pair(lining, inner);
    }

    private void RoundEars(Vector3 at, float size, int inner)
    {
        var ear = Ball(at, V(size, size, .07f));
        // Reaches .05 + .05 = .1 forwards against the ear's .07, so it shows in front and stays
        // hidden behind.
        var lining = Ball(at + V(0, 0, .05f), V(size * .64f, size * .64f, .05f));
        pet.Pair(ear, main);
        pet.Pair(lining, inner);
    }

    /// <param name="pairs">How far ahead each pair stands.</param>
    private void Legs(float apart, float high, float thick, Dye paint, params float[] pairs)
    {
        // A broad foot, a narrow ankle at .16, then up to the body; high has to be more than .16
        // for the profile to keep rising.
        Vector2[] leg = [new(thick * 1.1f, 0), new(thick * 1.15f, .07f), new(thick * .9f, .16f), new(thick * 1.1f, high)];
        // One value makes two legs, at plus and minus apart; a beast on all fours passes two, and
        // none at all gives no legs.
        foreach (float z in pairs) pet.Pair(Forms.Lathe(leg, 8, crease: .2f).Move(apart, 0, z), paint);
    }

    private void TwoFeet(float apart, int colour, float length = .2f) => pet.Pair(Ball(V(apart, .07f, .14f), V(.13f, .08f, length)), colour);

    /// <summary>Evenly spread directions, from straight up to so far down (1 is level, 2 straight down).</summary>
    private static IEnumerable<Vector3> Spread(int count, float down) => Enumerable.Range(0, count).Select(i =>
    {
        // The half step keeps the first direction off the pole. For 14 and a down of 1, up goes
        // from .964 to .036. Beyond a down of 2 the root could turn negative and yield NaN.
        float up = 1 - down * (i + .5f) / count, flat = MathF.Sqrt(1 - up * up);
        return V(MathF.Sin(i * Maths.GoldenAngle) * flat, up, MathF.Cos(i * Maths.GoldenAngle) * flat);
    });
}
