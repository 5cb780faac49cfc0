/*
 * Makes villagers and hens from designs of its own and gives each the clips for its part. Raise
 * builds a villager for both Captive and Bystander, which differ in the clip that plays at first;
 * a bystander also gets an AI_NPC, which changes clips by name. Poultry nests a hen in an object
 * that an Animal_manager moves about. Recipes names the villagers' meshes by their index in folk,
 * as Raise names its objects, and Prepare hands them to the mesh cache.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Monsters;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Npcs;

/// <summary>Who lives along the road and does no harm: villagers, in a cage or waving at the knights, and their hens.</summary>
internal static class Villagers
{
    private const int Skin = Paint.Parchment;
    private const float Size = 1.25f;

    /// <summary>
    /// Static fields are set in the order they stand in, and the clips below read these paths, so
    /// they must come first.
    /// </summary>
    private static readonly string root = Joint.Root.Path(), head = Joint.Head.Path(), right = Joint.ArmR.Path(), left = Joint.ArmL.Path();
    private static readonly MonsterDesign[] folk = [Villager(0x48b0a0, Paint.Copper, Paint.Lamplight), Villager(0x6a88e0, Paint.Straw, Paint.Ivory)];
    private static readonly MonsterDesign hen = Hen();

    /// <summary>A leap for joy with both arms up, then off the road in hops.</summary>
    private static readonly Clip cheer = new ClipDraft("fun_npc", 2)
        .Move(root, t => V(-6 * Leaving(t), MathF.Abs(MathF.Sin(t * MathF.Tau)) * (t < 1 ? 2.2f : .9f), 0))
        .Turn(root, t => V(0, -80 * MathF.Min(1, Leaving(t) * 8), 0))
        .Size(root, t => new Vector3(MathF.Min(1, (2 - t) * 5)))
        .Turn(right, t => Raised(t, 1))
        .Turn(left, t => Raised(t, -1))
        .Make();

    /// <summary>
    /// Half a turn of the sine per second over 2 seconds is one full swing, so the loop joins
    /// without a jerk.
    /// </summary>
    private static readonly Clip rest = new ClipDraft("idle_npc1", 2, loops: true) { PlayedAt = .3f }
        .Turn(head, t => V(0, 14 * MathF.Sin(t * MathF.PI), 0))
        .Make();

    /// <summary>
    /// AI_NPC looks up this clip, the one above and the one below by name and sets speeds of .6, .3
    /// and .6, the same as PlayedAt here.
    /// </summary>
    private static readonly Clip wave = new ClipDraft("idle_npc2", 1, loops: true) { PlayedAt = .6f }
        .Turn(right, t => Raised(t, 1))
        .Turn(head, t => V(0, 0, 8 * MathF.Sin(t * MathF.Tau)))
        .Make();

    private static readonly Clip hop = new ClipDraft("idle_npc3", 1, loops: true) { PlayedAt = .6f }
        .Move(root, t => V(0, .6f * MathF.Abs(MathF.Sin(t * MathF.Tau)), 0))
        .Turn(right, t => Raised(t, 1))
        .Turn(left, t => Raised(t, -1))
        .Make();

    /// <summary>
    /// Two pecks and a pause: down to 55 degrees, partly up, down again, then upright from .8 to
    /// the end. Animal_manager plays it by name while the hen stands.
    /// </summary>
    private static readonly Clip peck = new ClipDraft("idle_free", 1, loops: true)
        .Turn(Joint.Heart.Path(), (0, 0, 0, 0), (.2f, 55, 0, 0), (.35f, 35, 0, 0), (.5f, 55, 0, 0), (.8f, 0, 0, 0))
        .Make();

    private static readonly Clip waddle = new ClipDraft("move_free", .4f, loops: true) { PlayedAt = .4f }
        .Turn(root, t => V(0, 0, 12 * MathF.Sin(t * 2.5f * MathF.Tau)))
        .Make();

    public static IEnumerable<Recipe> Recipes =>
        folk.Select((design, i) => Monsters.Monsters.Recipe("villager" + i, design)).Append(Monsters.Monsters.Recipe("hen", hen));

    public static Task Prepare() => MeshCache.Prepare([.. Recipes]);

    /// <summary>Calls for help until the cage breaks.</summary>
    public static SceneObject Captive(SceneObject cage) => Raise(cage, Chance.Range(0, folk.Length), hop);

    /// <summary>
    /// Numbers past the end wrap round: with two designs, 0, 1, 2 give 0, 1, 0. A negative number
    /// could give a negative index and throw.
    /// </summary>
    public static SceneObject Bystander(SceneObject place, int number) => Raise(place, number % folk.Length, rest).Add<AI_NPC>().Object;

    /// <param name="pen">How far it strays from its place, to the sides and along the road.</param>
    public static SceneObject Poultry(SceneObject place, Vector2 pen)
    {
        // Two objects, so that Animal_manager can move and turn the outer one while the clips rock
        // the figure inside it. Both clips must be in the player before the manager first asks for
        // them.
        var animal = place.AddPart("animal");
        var player = Monsters.Monsters.Flesh(animal.AddPart("hen"), hen).GetComponent<ClipPlayer>()!;
        player.Add(peck);
        player.Add(waddle);
        return animal.Add(new Animal_manager { pen = pen, myAnimation = player }).Object;
    }

    private static SceneObject Raise(SceneObject parent, int number, Clip usual)
    {
        var villager = Monsters.Monsters.Flesh(new("villager" + number), folk[number]);
        var player = villager.GetComponent<ClipPlayer>()!;
        foreach (var clip in (Clip[])[cheer, rest, wave, hop]) player.Add(clip);
        player.Default = usual.Name;
        player.Play(usual.Name);
        villager.SetParent(parent, keepWorldPose: false).LocalScale = new(Size);
        return villager;
    }

    /// <summary>
    /// Zero for the first second, then the seconds since. It drives cheer: one second of leaping in
    /// place, then 6 units along x. Times 8 and capped at 1, it finishes the turn of 80 degrees
    /// within an eighth of a second.
    /// </summary>
    private static float Leaving(float time) => MathF.Max(0, time - 1);

    /// <summary>
    /// Swings twice a second between 83 and 127 degrees; side mirrors it for the other arm.
    /// </summary>
    private static Vector3 Raised(float time, int side) => V(0, 0, side * (105 + 22 * MathF.Sin(time * 2 * MathF.Tau)));

    private static MonsterDesign Villager(int smock, int hair, int hat)
    {
        return new(smock, Sculpt)
        {
            Face = new(Eyes.Bead, Mouth.Smile)
            {
                Lid = Paint.Walnut, Iris = Paint.Brown, Blush = 0xffb090,
                EyeSize = .24f, EyeY = 0, Droop = 0, Scowl = -.25f,
            },
            Temper = new(Walk.March),
            Head = V(0, 1.6f, 0),
            Arm = V(.45f, 1.45f, .1f),
            Leg = V(.3f, .4f, 0),
            Scale = 1,
        };

        // The three colours are captured from the call, so both designs in folk share this shape
        // and differ in colour alone.
        void Sculpt(Figure f)
        {
            var dress = Forms.Lathe([new(0, .35f), new(.78f, .35f), new(.6f, 1.1f), new(.3f, 1.7f)], 12);
            var apron = Ball(V(0, .9f, .42f), V(.42f, .48f, .26f));
            f.Add(dress, smock, Joint.Heart);
            f.Add(apron, Paint.Ivory, Joint.Heart);

            var skull = Ball(V(0, 2.35f, .08f), V(.92f, .82f, .84f));
            // The hair reaches higher than the skull, 3.44 against 3.17, but less far forward, .76
            // against .92, so it leaves the face free.
            var locks = Clay.Join(Ball(V(0, 2.62f, -.16f), V(1.02f, .82f, .92f)), Ball(V(.9f, 1.95f, -.1f), .3f).Mirror());
            var sunhat = Forms.Lathe([new(0, 0), new(1.2f, 0), new(.72f, .16f), new(.55f, .55f), new(0, .66f)], 14).Turn(default, -22, 0, 0);
            f.Face(0, 2.3f, .9f);
            f.Skin(skull, Skin, Joint.Head);
            f.Add(locks, hair, Joint.Head);
            f.Add(sunhat.Move(0, 3.05f, -.3f), hat, Joint.Head);

            var sleeve = Limb(V(.45f, 1.45f, .1f), V(1.05f, .85f, .25f), .18f, .16f);
            var hand = Ball(V(1.15f, .75f, .28f), .22f);
            var shoe = Ball(V(.3f, .18f, .15f), V(.22f, .2f, .34f));
            f.Pair(sleeve, smock, Joint.ArmR);
            f.Pair(hand, Skin, Joint.ArmR);
            f.Pair(shoe, Paint.Walnut, Joint.LegR);
        }
    }

    private static MonsterDesign Hen()
    {
        // No head joint is placed and no face given: head, comb, beak and eyes hang on the heart,
        // the one joint that peck bends.
        return new(Paint.Ivory, Sculpt) { Heart = V(0, .4f, 0), Leg = V(.18f, .3f, 0), Scale = 1 };

        void Sculpt(Figure f)
        {
            var body = Clay.Melt(.25f, Ball(V(0, .65f, 0), V(.5f, .45f, .6f)), Ball(V(0, 1.15f, .38f), .3f), Ball(V(0, .95f, -.55f), V(.12f, .32f, .22f)));
            var comb = Ball(V(0, 1.5f, .38f), V(.07f, .15f, .2f));
            var beak = Limb(V(0, 1.12f, .62f), V(0, 1.08f, .86f), .11f, .03f);
            var eye = Ball(V(.2f, 1.22f, .58f), .07f);
            var wing = Ball(V(.46f, .68f, -.05f), V(.12f, .26f, .38f));
            var leg = Limb(V(.18f, .3f, 0), V(.18f, .05f, .1f), .07f, .07f);
            f.Add(body, Paint.Ivory, Joint.Heart);
            f.Add(comb, 0xe8703a, Joint.Heart);
            f.Add(beak, Paint.Gold, Joint.Heart);
            f.Pair(eye, Paint.Black, Joint.Heart);
            f.Pair(wing, 0xf0d8b0, Joint.Heart);
            f.Pair(leg, Paint.Gold, Joint.LegR);
        }
    }
}
