/*
 * Turns what a subclass models into recipes and scene objects for an animal and its stall.
 * BuildAnimal hangs a head on a body and gives them a looping idle clip; BuildStall, called
 * separately, sets up the stall, its lamps and its lights. Recipes lists the models both of them
 * use, under names made from Name.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>
/// One of the town's animals with a trade. The animal can be taken away to be looked at from near; its stall stays.
/// It is modelled about its feet and faces z, its head about the neck.
/// </summary>
internal abstract class Resident
{
    protected abstract string Name { get; }
    protected virtual Vector3 Neck => default;
    protected virtual void Body(Sculpture s) { }
    protected virtual void Head(Sculpture s) { }
    protected abstract void Stall(Sculpture s, Sculpture lamps);
    /// <summary>Seconds of a breath.</summary>
    protected virtual float Breath => 2.6f;
    protected virtual IEnumerable<(Vector3 Place, float Size)> Lights => [];
    protected virtual void Enliven(SceneObject stall) { }

    public IEnumerable<Recipe> Recipes => [.. AnimalRecipes, StallRecipe, LampRecipe];
    /// <summary>
    /// Lists what BuildAnimal shows. The two are overridden separately, so a change to one has to
    /// be matched in the other.
    /// </summary>
    protected virtual IEnumerable<Recipe> AnimalRecipes => [BodyRecipe, HeadRecipe];

    private Recipe BodyRecipe => new($"town-{Name}-body", () => Fine(Body));
    private Recipe HeadRecipe => new($"town-{Name}-head", () => Fine(Head));
    private Recipe StallRecipe => new($"town-{Name}-stall", () => new LitModel(Stall).Solid.Make());
    /// <summary>
    /// Stall is handed over afresh for both the solid and the lamp recipe, and one half of the
    /// result is kept, so it must model the same thing each time. A stall without lamps is allowed.
    /// </summary>
    private Recipe LampRecipe => new($"town-{Name}-lamps", () => new LitModel(Stall).Lamps.Make()) { MayBeEmpty = true };

    public virtual void BuildAnimal(SceneObject building)
    {
        // One material for body and head, so a change to it shows on both.
        var skin = new Material();
        var npc = new SceneObject("npc", building);
        npc.Add(new MeshRenderer { Recipe = BodyRecipe, Material = skin });
        // The name matters: Idle turns the part called "head". Being a child of npc, it also
        // follows the body's breathing.
        var head = new SceneObject("head", npc) { LocalPosition = Neck };
        head.Add(new MeshRenderer { Recipe = HeadRecipe, Material = skin });
        npc.Add(new ClipPlayer(Idle(Breath)));
    }

    public void BuildStall(SceneObject place, Material lamps, Action<SceneObject, Vector3, float> shine)
    {
        place.Add(new MeshRenderer { Recipe = StallRecipe });
        new SceneObject("lamps", place).Add(new MeshRenderer { Recipe = LampRecipe, Material = lamps });
        foreach (var (at, size) in Lights) shine(place, at, size);
        Enliven(place);
    }

    private static MeshData Fine(Action<Sculpture> model)
    {
        // Smaller steps than the stall asks for, as the animal may be looked at from near.
        var s = new Sculpture { Cell = 0.11f, Tolerance = 0.014f, ShadeReach = 0.8f };
        model(s);
        return s.Make();
    }

    /// <summary>Breathes, and looks for customers.</summary>
    private static Clip Idle(float breath)
    {
        // One full wave per breath. The clip lasts four breaths, 10.4 seconds at 2.6, so the swell
        // is back at 0 when it loops.
        float Swell(float t) => MathF.Sin(t * MathF.Tau / breath);
        return new ClipDraft("idle", breath * 4, loops: true)
            .Size("", t => new(1 - 0.008f * Swell(t), 1 + 0.018f * Swell(t), 1))
            .Turn("head",
                (0, 0, 0, 0), (breath * 0.7f, 4, 0, 5), (breath * 1.2f, 0, 24, 2), (breath * 1.8f, 0, 26, 0),
                (breath * 2.3f, 5, 0, -5), (breath * 2.9f, 0, -26, -2), (breath * 3.5f, 0, -24, 0))
            .Make();
    }

    /// <summary>Two round eyes with a light in each.</summary>
    public static void Eyes(Sculpture s, Vector3 at, float size)
    {
        foreach (int side in BothSides)
        {
            // Give the eye on the positive side; the other is its mirror image.
            var eye = at with { X = at.X * side };
            var way = V(side * 0.28f, 0, 1);
            var pupil = Forms.Dome(size, size * 0.5f, 12).Stand(eye, way);
            // The shift in x is not mirrored, so both glints lie to the same side, as if lit by
            // one lamp.
            var glint = Forms.Dome(size * 0.34f, size * 0.2f, 7).Stand(eye + V(size * 0.3f, size * 0.36f, size * 0.42f), way);
            s.Add(pupil, Paint.Black);
            s.Add(glint, Paint.Blank);
        }
    }
}
