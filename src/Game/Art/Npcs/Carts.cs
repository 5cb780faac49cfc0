/*
 * Builds the cart the knights ride, its wreck and the mark they aim at. Prepare builds the meshes
 * beforehand; Cart and Wreck then place them from the same tables of wheels and cargo through Load
 * and Piece, so the broken pieces start where the whole ones stood. The cart has ready-made clips
 * for running and swaying, while Wreck computes its clip from where each piece stands. Clips find
 * their targets by object name, so names and clips must change together.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.World.Props;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Npcs;

/// <summary>The cart on rails: room for three knights before its cargo, and what is left when it breaks.</summary>
internal static class Carts
{
    private const int Boards = 0xc8884a, Frame = Paint.Walnut, Tyres = 0x6a7098;
    private const float Deck = 1.28f, HalfWidth = 4.5f, Front = 3.4f, Back = -4.8f;

    private static readonly Recipe body = new("cart", MakeBody), wheel = new("cart-wheel", MakeWheel), plank = new("cart-plank", MakePlank);
    private static readonly Recipe sight = new("cart-sight", MakeSight);

    private static readonly (Prop Prop, float X, float Size)[] cargo =
    [
        (Roadside.Barrel(), -3.4f, .75f), (Sweets.Gift(0x4aa8d8, Paint.Cream), -1.7f, .9f), (Plants.Pumpkin(), 0, 1.1f),
        (Sweets.Gift(Paint.Violet, Paint.Yellow), 1.7f, .9f), (Roadside.Barrel(), 3.4f, .75f),
    ];
    /// <summary>
    /// Shared by Cart and Wreck, and also Wreck's test for what is a wheel, so no plank or cargo
    /// may stand at exactly one of these places.
    /// </summary>
    private static readonly Vector3[] wheels = [V(-HalfWidth, .86f, 2), V(HalfWidth, .86f, 2), V(-HalfWidth, .86f, -3.2f), V(HalfWidth, .86f, -3.2f)];
    private static readonly Vector3[] planks = [V(-2.8f, 1, 2.4f), V(2.6f, 1, 2.2f), V(-.6f, 1, -1), V(-3, 1, -2), V(3, 1, -1.8f), V(.4f, 1, 3.4f)];

    private static readonly Clip[] clips =
    [
        new ClipDraft("cart_run", .3f, loops: true) { PlayedAt = .3f }
            .Move("house_cart", (0, 0, 0, 0), (.08f, 0, .05f, 0), (.15f, 0, 0, 0), (.24f, 0, .03f, 0))
            .Make(),
        Sway("cart_left", 1), Sway("cart_right", -1),
    ];

    /// <summary>
    /// The cargo's meshes come from its props, so they are built by calling Mesh(0) and dropping
    /// the result.
    /// </summary>
    public static Task Prepare() =>
        Task.WhenAll(MeshCache.Prepare([body, wheel, plank, sight]), Task.Run(() => Array.ForEach(cargo, load => load.Prop.Mesh(0))));

    public static SceneObject Cart()
    {
        var cart = new SceneObject("house_cart_in");
        // Bounce and sway move this inner object only; the wheels and the animal hang on the outer
        // one and stay level.
        var deck = new SceneObject("house_cart", cart);
        deck.AddPart("seats", V(0, Deck, 0));
        deck.Add(new MeshRenderer { Mesh = MeshCache.Get(body) });
        Load(deck);
        foreach (var place in wheels) Piece(cart, MeshCache.Get(wheel), place).Spin(500);
        // Front + 5 is where the shafts of MakeBody end, at z 8.4.
        Escorts.Dino(cart.AddPart("dino_ride", V(0, 0, Front + 5)));
        cart.Add(new ClipPlayer(clips));
        return cart;
    }

    [Template("Npc/house_cart_broken")]
    private static SceneObject Wreck()
    {
        var wreck = new SceneObject("house_cart_broken");
        Load(wreck);
        foreach (var place in wheels) Piece(wreck, MeshCache.Get(wheel), place);
        foreach (var place in planks) Piece(wreck, MeshCache.Get(plank), place);
        var burst = new ClipDraft("cart_destroy", 1.2f) { PlayedAt = .5f };
        foreach (var (i, piece) in wreck.Children.Index())
        {
            // Keys are offsets from this place: a piece spreads to 1.7 times its x, and .15 -
            // way.Y brings it down to height .15, so cargo at 1.28 falls 1.13. The remainder i % 3
            // varies the top of the flight between 3.2, 2.7 and 2.2.
            var way = piece.LocalPosition;
            // The wheel's axle lies along x, so a quarter turn about z lays it flat.
            bool isWheel = wheels.Contains(way);
            burst.Move(
                    piece.Name, (0, 0, 0, 0), (.35f, way.X * .35f, 3.2f - .5f * (i % 3), way.Z * .2f, Ease.Out),
                    (.8f, way.X * .7f, .15f - way.Y, way.Z * .4f, Ease.In))
                .Turn(piece.Name, (0, 0, 0, 0), (.8f, 360, 70 * i, isWheel ? 90 : 0, Ease.Linear));
        }
        wreck.Add(new ClipPlayer(burst.Make()));
        return wreck;
    }

    /// <summary>Where the knights on the cart shoot. It stands a little before its place, so that it frames a flyer.</summary>
    [Template("aim")]
    private static SceneObject Sight()
    {
        var aim = new SceneObject("aim");
        aim.Solid(sight, 1, V(0, .4f, -2.5f), EffectKit.Bright).Spin(70, 'z');
        return aim;
    }

    private static void Load(SceneObject whole)
    {
        foreach (var (prop, x, size) in cargo) Piece(whole, prop.Mesh(0), V(x, Deck, Back + 1.1f)).LocalScale = new(size);
    }

    /// <summary>
    /// The number is the count of children before this one, which keeps the names unique within
    /// whole. Wreck's clip relies on that, and a piece removed between two calls would break it.
    /// </summary>
    private static SceneObject Piece(SceneObject whole, MeshData mesh, Vector3 place) =>
        whole.AddPart("piece" + whole.Children.Count, place).Add(new MeshRenderer { Mesh = mesh }).Object;

    /// <summary>
    /// A roll that dies away: 8, -5, 2, then 0 degrees, with side choosing which way it goes first.
    /// </summary>
    private static Clip Sway(string name, int side) => new ClipDraft(name, .7f) { PlayedAt = .5f }
        .Turn("house_cart", (0, 0, 0, 0), (.14f, 0, 0, 8 * side), (.34f, 0, 0, -5 * side), (.52f, 0, 0, 2 * side), (.7f, 0, 0, 0))
        .Make();

    private static MeshData MakeBody()
    {
        const int boards = 7;
        // These are half measures: inner is 4.2, so each of the seven boards has a half-width of
        // .6 and their centres run from -3.6 to 3.6.
        const float middle = (Front + Back) / 2, half = (Front - Back) / 2, inner = HalfWidth - .3f, board = inner / boards;
        var tailboard = Block(V(0, Deck + .1f, Back), V(inner, .32f, .12f), .05f);
        var shaft = Limb(V(1.1f, 1, Front - .2f), V(1.1f, 1.6f, Front + 5), .12f, .12f);
        var side = Block(V(inner, Deck + .25f, middle), V(.12f, .42f, half), .05f);
        var rail = Block(V(inner, Deck + .7f, middle), V(.17f, .09f, half + .1f), .04f);
        var cart = new Sculpture { Shade = .8f, Cell = .08f }
            .Add(tailboard, Frame)
            .Add(shaft.Mirror(), Frame)
            .Add(side.Mirror(), Frame)
            .Add(rail.Mirror(), Paint.Gold);
        for (int i = 0; i < boards; i++)
        {
            var floorboard = Craft.Box(2 * board - .06f, .3f, 2 * half).Move((2 * i + 1) * board - inner, Deck - .3f, middle);
            cart.Add(floorboard, Craft.Tone(Boards, i % 2 * .15f));
        }
        return cart.Make();
    }

    private static MeshData MakeWheel()
    {
        var tyre = Forms.Lathe([new(0, -.16f), new(.72f, -.16f), new(.86f, -.1f), new(.86f, .1f), new(.72f, .16f), new(0, .16f)], 16);
        var spoke = Block(default, V(.22f, .62f, .13f), .05f);
        return new Sculpture()
            .Add(tyre.Turn(default, 0, 0, 90), Tyres)
            .Add(spoke, Paint.Gold)
            .Make();
    }

    private static MeshData MakePlank()
    {
        var board = Block(default, V(1.5f, .14f, .55f), .05f);
        var splinter = Block(V(.2f, .1f, .5f), V(1, .1f, .25f), .04f).Turn(default, 0, 20, 6);
        return new Sculpture()
            .Add(board, Dye.Fade(Frame, Boards, V(-1.5f, 0, 0), V(1.5f, 0, 0)))
            .Add(splinter, Frame)
            .Make();
    }

    private static MeshData MakeSight()
    {
        var ring = Ring(default, 3.3f, .42f).Turn(default, 90, 0, 0);
        // Set below the centre first, so that each quarter turn about the origin carries it to
        // another side of the ring.
        var pointer = Craft.Cone(1, 2.5f, 6).Move(0, -4.9f, 0);
        var mark = new Sculpture { Shade = 0, Cell = .08f }.Add(ring, Paint.Cream);
        for (int i = 0; i < 4; i++) mark.Add(pointer.Turn(default, 0, 0, 90 * i), Paint.Gold);
        return mark.Make();
    }
}
