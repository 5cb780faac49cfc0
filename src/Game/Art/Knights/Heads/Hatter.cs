/*
 * Builds what sits on the hair as solids in two sculptures: fixed parts go to head, swinging ones
 * to trail. Crown is the way in: it picks one hat by the design's Hat name, then adds jewels by
 * grade, then raises the two crests. These steps share only the sculptures and the design, so one
 * run may fill both sculptures and the caller chooses which to turn into a mesh. The smaller
 * methods shape a solid around the origin, turn it, move it into place on the head and add it with
 * its colour.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>Hats, helmets and crowns. They sit over hair, which stands a tenth off the skull; plumes and ribbons go to the trailing part.</summary>
internal sealed partial class Hatter(Sculpture head, Sculpture trail, HeadDesign design)
{
    /// <summary>The hat's cloth, darker toward the brow.</summary>
    private Dye Felt => Shaded(design.Cloth, Paint.Pitch, .28f, 1.1f, 1.9f);

    /// <summary>Whether a hat hides all hair but the fringe.</summary>
    public static bool Covers(string hat) => hat is "Rogue" or "Hood" or "Ghost" or "Diver" or "Box" or "Mane";

    public void Crown()
    {
        PutOnHat();
        Enrich();
        Raise(design.Crest, design.Plumage.Main, design.Plumage.Light);
        // The second crest swaps the two plumage colours, so a pair of crests does not come out in
        // one tone.
        Raise(design.SecondCrest, design.Plumage.Light, design.Plumage.Main);
    }

    private void PutOnHat()
    {
        // There is no default case: an empty name, or a family such as "Hair" that is only a
        // hairstyle, adds nothing. A new hat needs a case here, an entry in Covers if it hides the
        // back hair, and a row in Enrich if its grade should show.
        switch (design.Hat)
        {
            case "Knight": WingedHelm(); break;
            case "Berserker": HornedBand(); break;
            case "LanceKnight": DragonHelm(); break;
            // Paired names share a shape but not its jewels: Enrich knows "Wizard" and not
            // "WitchHat".
            case "Wizard" or "WitchHat": WizardHat(); break;
            case "Gunner" or "Goggles": GoggleCap(); break;
            case "Samurai": Kabuto(); break;
            case "Sorceress" or "Tiara": CrystalCrown(); break;
            case "Archer": FeatherHat(); break;
            case "Pirates": Tricorn(); break;
            case "Ninja": NinjaBand(); break;
            case "Rogue": CatHood(); break;
            case "Bard" or "Beret": Beret(); break;

            case "Bicorne": Bicorne(); break;
            case "TopHat": TopHat(); break;
            case "Bowler": Bowler(); break;
            case "StrawHat": StrawHat(); break;
            case "Shako": Shako(); break;
            case "Cap": PeakedCap(); break;
            case "SailorCap": SailorCap(); break;
            case "Nightcap": Nightcap(); break;
            case "Jester": JesterCap(); break;
            case "Toque": Toque(); break;
            case "Turban": Turban(); break;
            case "Kerchief": Kerchief(); break;
            case "Cone": PartyHat(); break;
            case "Crown": KingsCrown(); break;
            case "Helm": StarHelm(); break;
            case "Halo": Halo(); break;
            case "Veil": Veil(); break;
            case "Wreath": Wreath(); break;
            // "Braids", like "Bun" and "Topknot" below, also sets the hair's tail in the wardrobe;
            // here it only gets its ornament.
            case "Ribbon" or "Braids": BigBow(); break;
            case "Bun" or "Topknot": Hairpin(); break;

            case "Hood": Hood(); break;
            case "Ghost": Ghost(); break;
            case "Diver": DiversBowl(); break;
            case "Box": CardboardBox(); break;
            case "RoundEars": RoundEars(); break;
            case "PointedEars": PointedEars(); break;
            case "LongEars": LongEars(); break;
            case "Horns": DragonHorns(); break;
            case "Antlers": Antlers(); break;
            case "Feelers": Feelers(); break;
            case "FrogEyes": FrogEyes(); break;
            case "Feathers": Feathers(); break;
            case "Mane": LionMane(); break;

            case "Beehive": Beehive(); break;
            case "Toadstool": Toadstool(); break;
            case "Pumpkin": Pumpkin(); break;
            case "Acorn": Acorn(); break;
            case "Petals": Petals(); break;
            case "Leaf": LeafClip(); break;
            case "Puff": Puff(); break;
            case "Snail": SnailShell(); break;
            case "Eggshell": Eggshell(); break;
            case "Cupcake": Cupcake(); break;
            case "Teapot": Teapot(); break;
            case "Pot": Saucepan(); break;
            case "PaperBoat": PaperBoat(); break;
        }
    }

    /// <summary>Jewels around the brow tell the grade of a job's headgear.</summary>
    private void Enrich()
    {
        (float y, float radius) = design.Hat switch
        {
            "Knight" or "LanceKnight" or "Samurai" or "Gunner" or "Berserker" => (1.22f, 1.12f),
            "Wizard" => (1.40f, 1.05f),
            "Archer" => (1.34f, 1.07f),
            "Ninja" => (1.14f, 1.11f),
            "Pirates" => (1.06f, 1.11f),
            "Bard" => (1.36f, .98f),
            "Rogue" => (1.66f, .62f),
            _ => default,
        };
        // Hats without a row above come out with y = 0 and stay plain. Grade 1 has no jewels
        // either.
        if (y == 0 || design.Grade < 2) return;
        // Each grade above the first adds one more jewel to a side: grade 2 gives one, grade 5
        // gives four, and grade 6 looks like 5 because of the cap.
        for (int i = 1; i < Math.Min(design.Grade, 5); i++)
            foreach (int s in BothSides)
            {
                // Jewels stand 19 degrees apart, counted from the middle of the face, which stays
                // free. For a radius of 1.12 the first lies at x = .36, z = 1.03, and the fourth,
                // at 76 degrees, is almost over the ear.
                float turn = i * 19 * s * MathF.PI / 180;
                Gem(V(MathF.Sin(turn) * radius, y, MathF.Cos(turn) * radius * .97f), .075f, i % 2 == 0 ? design.Trim : design.Accent);
            }
    }

    /// <summary>A helmet's bowl over the hair, tilted back by so many degrees.</summary>
    private void Bowl(float y, float height, int colour, float tilt) =>
        head.Add(Forms.Dome(1.07f, height, 22, .97f).Turn(default, tilt, 0, 0).Move(0, y, -.02f), colour);

    /// <summary>
    /// A ring around the hat. It has the same depth factor, turn and backward offset as Bowl, so a
    /// band given the bowl's y and tilt follows its rim; a radius above the bowl's 1.07 keeps it
    /// outside. The turn comes before the move, or the tilt would also shift the band.
    /// </summary>
    private void Band(float y, float height, float radius, int colour, float tilt) =>
        head.Add(Forms.Tube(radius, radius * .98f, height, .09f, 22, .97f).Turn(default, tilt, 0, 0).Move(0, y, -.02f), colour);

    /// <summary>A ridge over the head from front to back, in degrees from the crown.</summary>
    private static Solid Ridge(float from, float to, float top, float width, float height)
    {
        // The height at which the arc meets the sides of the head; top is measured from the same
        // origin, not from here.
        const float foot = 1.1f;
        Vector3[] path = [.. Enumerable.Range(0, 7).Select(i =>
        {
            float turn = (from + (to - from) * i / 6) * MathF.PI / 180;
            // Zero degrees is the crown and positive angles run to the back, as the face looks
            // along +z. Points that sink more than .05 below the foot are dropped: from -60 to 120
            // with top 2.1, the point at 90 degrees stays at 1.1 and the one at 120, at .6, goes.
            return V(0, foot + MathF.Cos(turn) * (top - foot), -MathF.Sin(turn) * 1.03f);
        }).Where(p => p.Y > foot - .05f)];
        // The widths are made from the filtered path so that their count matches its points.
        // Height is passed as a ratio to width, so width must not be zero.
        return Forms.Strand(path, [.. path.Select(_ => width)], height / width, V(0, foot, 0), 6, 10);
    }

    /// <summary>A feather, ribbon or stalk, darker toward its end.</summary>
    private void Strand(Vector3[] path, float[] widths, float flat, int colour, bool trails = false)
    {
        // The path needs at least one point, because its last one gives the reference height here
        // and the dark end of the fade below.
        var strand = Forms.Strand(path, widths, flat, V(0, path[^1].Y, 0), 8, 9, crease: .1f);
        var paint = Dye.Fade(Dye.Mix(colour, FoldShade, .22f), Lighter(colour, .08f), path[^1], path[0]);
        (trails ? trail : head).Add(strand, paint);
    }

    /// <summary>
    /// The place is given twice, to the solid and to its paint, and both must agree for the sparkle
    /// to sit on the stone.
    /// </summary>
    private void Gem(Vector3 at, float size, int colour) => head.Add(Diamond(size * .8f, size).Move(at), Sparkling(colour, at, size));

    /// <summary>The design's emblem on the front of a hat.</summary>
    private void FrontBadge(float y, float z, float size, float tilt = -10, int? colour = null) =>
        head.Add(Badge.Of(design.Emblem, size).Turn(default, tilt, 0, 0).Move(0, y, z), colour ?? design.Trim);
}
