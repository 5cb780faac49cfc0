/*
 * Builds the face objects that are hung on a knight's head. Build looks up the job's FaceStyle,
 * takes a cached head mesh through RecipeOf and adds the components that draw and change the
 * expression. The mesh carries skin colour and ears, while eyes, brows and marks belong to the
 * picture that OnFace lays over the front.
 */
using Drumroad.Game.Art.Knights.Heads;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Faces;

/// <summary>The twelve faces: a bare head with a drawn picture over its front.</summary>
public static class Faces
{
    /// <summary>
    /// Keys are job names, matched without regard to case.
    /// </summary>
    private static readonly Dictionary<string, FaceStyle> styles = new(StringComparer.OrdinalIgnoreCase)
    {
        ["Knight"] = new(0x2f86e8, 0x7a3f1e) { Slant = 4 },
        ["Berserker"] = new(0xe07a1c, 0xa8321c)
        {
            Slant = 8, BrowWeight = 1.5f, EyeHeight = .90f, Skin = Complexion.Tanned, Mark = Mark.Warpaint, MarkColour = 0xd8402e,
        },
        ["LanceKnight"] = new(0x1fa8a0, Paint.Navy) { Slant = 7, EyeHeight = .93f },
        ["Wizard"] = new(0x8a4fe0, 0xd8d4ea) { Slant = -3, BrowWeight = 1.35f, EyeHeight = .96f },
        ["Gunner"] = new(Paint.Leaf, 0xa8702c) { Slant = 2, Mark = Mark.Freckles, MarkColour = 0xd88a5c },
        ["Samurai"] = new(0xb8402e, Paint.Pitch)
        {
            Slant = 9, EyeHeight = .84f, BrowWeight = 1.2f, Mark = Mark.Scar, MarkColour = 0xc8746a,
        },
        ["Sorceress"] = new(0x3fb8ee, 0x9fb4e0)
        {
            IsFemale = true, Slant = 5, EyeHeight = 1.05f, Skin = Complexion.Fair, Mark = Mark.Mole, MarkColour = 0x5a3040,
        },
        ["Archer"] = new(0x3fae5a, 0xb88a2c) { Slant = 6, HasPointedEars = true },
        ["Pirates"] = new(0x3a8ab0, 0x3c2a2e) { Slant = 3, BrowWeight = 1.4f, Skin = Complexion.Weathered, Mark = Mark.Eyepatch },
        ["Ninja"] = new(0xd8407a, Paint.Dusk) { IsFemale = true, Slant = 9, EyeHeight = .96f, Mask = 0x4a3a78 },
        ["Rogue"] = new(0x9ad83a, Paint.Ink) { IsFemale = true, Slant = 11, EyeHeight = .98f, Mark = Mark.Whiskers, MarkColour = 0x8a4a6a },
        ["Bard"] = new(0xee6aa8, 0xd89a4a)
        {
            IsFemale = true, Slant = 1, EyeHeight = 1.08f, EyeWidth = 1.04f, Skin = Complexion.Rosy, Mark = Mark.Star, MarkColour = Paint.Pink,
        },
    };

    /// <summary>
    /// Gives null for an unknown job. The order matters: KnightFace looks for the child named head
    /// when it wakes, and Emotion looks for the KnightFace and a child named speech, so Emotion
    /// goes last.
    /// </summary>
    [TemplateFamily("CharacterFace/face_")]
    private static SceneObject? Build(string job)
    {
        if (RecipeOf(job) is not { } recipe) return null;
        var style = styles[job];
        var face = new SceneObject("face_" + job);
        var head = new SceneObject("head", face);
        head.Add(new MeshRenderer { Mesh = MeshCache.Get(recipe), Material = new() { Shadow = 0.35f, Texture = KnightFace.Picture(style) } });
        face.Add(new KnightFace { Style = style });
        TalkBubble.Build(face);
        face.Add<Emotion>();
        return face;
    }

    public static Recipe? RecipeOf(string job)
    {
        if (!styles.TryGetValue(job, out var style)) return null;
        // Jobs with the same skin and ears share one mesh: the Sorceress gets face-ffe4d2.
        // Whatever else Head comes to read from the style must go into this key, or one job would
        // be given another's head.
        return new($"face-{style.Skin:x6}{(style.HasPointedEars ? "-pointed" : "")}", () => Head(style));
    }

    private static MeshData Head(FaceStyle style)
    {
        var ear = style.HasPointedEars ? PointedEar() : RoundEar();
        var head = new Sculpture { Cell = .05f, Tolerance = .0045f, Shade = .7f };
        head.Add(Skull.Clay(), style.Skin, picture: OnFace);
        // The ear is modelled on one side and mirrored. Its colour fades from the skin at x .9 to
        // a redder mix at 1.1, and smaller cells keep its thin shape.
        head.Add(ear.Mirror(), Dye.Fade(style.Skin, Dye.Mix(style.Skin, 0xf08a7a, .5f), V(.9f, .6f, 0), V(1.1f, .6f, 0)), cell: .035f);
        return WithFlatFront(head.Make());
    }

    private static Clay PointedEar()
    {
        var lobe = Ball(V(.93f, .66f, -.02f), V(.08f, .17f, .13f));
        // Tapers from .12 to .012 toward the tip and is flattened to .6 of its depth.
        var point = Limb(V(.92f, .70f, -.04f), V(1.42f, .98f, -.22f), .12f, .012f).Stretch(V(.95f, .7f, -.05f), V(1, 1, .6f));
        return Clay.Melt(.05f, lobe, point);
    }

    private static Clay RoundEar()
    {
        var lobe = Ball(V(.90f, .66f, -.02f), V(.09f, .15f, .11f));
        // Sits further out and forward than the lobe, so that the cut opens the ear to the front
        // and side.
        var hollow = Ball(V(1.0f, .67f, .04f), V(.05f, .09f, .06f));
        return lobe.Cut(hollow, .04f);
    }

    /// <summary>The front is lit as if it were flat: no edge of shade may cross the features.</summary>
    private static MeshData WithFlatFront(MeshData mesh)
    {
        for (int i = 0; i < mesh.Normals.Length; i++)
        {
            // A negative U lies outside the picture, and such vertices keep their own shading.
            if (mesh.Uvs![i].X < 0) continue;
            var n = mesh.Normals[i];
            // Fades the effect in with how far the surface faces forward: 0 at a normal Z of .15,
            // half at .4, full at .65, so that no seam shows at the rim. Even at full strength 15
            // percent of the true normal stays.
            float front = Math.Clamp((n.Z - .15f) / .5f, 0, 1);
            mesh.Normals[i] = Vector3.Normalize(Vector3.Lerp(n, new(n.X * .55f, .34f, .8f), front * .85f));
        }
        return mesh;
    }

    /// <summary>
    /// Covers x from -.8 to .8 and y from 1.56 down to -.04, so x 0, y .76 falls on the picture's
    /// centre. U falls as x grows, and V runs downward. Surfaces turned sideways or back get no
    /// picture, which would smear there.
    /// </summary>
    private static Vector2? OnFace(Vector3 p, Vector3 normal) => normal.Z < .12f ? null : new Vector2(.5f - p.X / 1.6f, (1.56f - p.Y) / 1.6f);
}
