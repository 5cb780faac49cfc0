/*
 * Models the three gifts of a run and the clips that move them. Each template ends in Build, which
 * sets a body and a lid under the node "box" and gives the gift its clips, starting with the drop.
 * Gift and Loot share the box shapes through Boxed and differ in colours and clasp or bow; Trophy
 * brings its own foot, bowl and lid, and one more clip. The clips address nodes by the paths
 * "box", "box/lid" and "box/bowl", so renaming a node cuts it off from its movement.
 */
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.Ui.Result;

/// <summary>What a run brings home: it drops before the knights, waits and springs open.</summary>
internal static class GiftBoxes
{
    /// <summary>
    /// Size is the edge of a gift box, and its other measures are mostly fractions of it. The cup
    /// has its own: the bowl sits at StemHeight and the lid rests at CupHeight.
    /// </summary>
    private const float Size = 1.9f, CupHeight = 2.1f, StemHeight = .9f;
    private const int CupGold = 0xffc93d, CupShine = 0xffeaa0, CupBlue = 0x4a7ad8;

    /// <summary>
    /// It falls from 9 up, lands at .34, bounces to 1.1 at .52 and lands again at .7. The squash
    /// keys come just after each landing, at .4 and .75, so a change to one landing time has to be
    /// made in all three tracks.
    /// </summary>
    private static readonly Clip drop = new ClipDraft("giftBox_drop", .95f)
        .Move("box", (0, 0, 9, 0), (.34f, 0, 0, 0, Ease.In), (.52f, 0, 1.1f, 0, Ease.Out), (.7f, 0, 0, 0, Ease.In), (.95f, 0, 0, 0))
        .Turn("box", (0, 0, -40, 12), (.34f, 0, 0, 0), (.52f, 0, 6, -4), (.7f, 0, 0, 0), (.95f, 0, 0, 0))
        .Size("box",
            (0, .9f, 1.15f, .9f), (.34f, .92f, 1.12f, .92f), (.4f, 1.22f, .7f, 1.22f), (.52f, .95f, 1.08f, .95f),
            (.7f, 1, 1, 1), (.75f, 1.1f, .86f, 1.1f), (.95f, 1, 1, 1))
        .Make();

    /// <summary>Something inside wants out.</summary>
    private static readonly Clip wait = new ClipDraft("giftBox_wait", 1.5f, loops: true)
        .Turn("box", (0, 0, 0, 0), (.1f, 0, 0, 5), (.2f, 0, 0, -5), (.3f, 0, 0, 4), (.4f, 0, 0, -3), (.5f, 0, 0, 0), (1.5f, 0, 0, 0))
        .Size("box", (0, 1, 1, 1), (.1f, 1.05f, .94f, 1.05f), (.25f, .97f, 1.06f, .97f), (.5f, 1, 1, 1), (1.5f, 1, 1, 1))
        .Make();

    /// <summary>The cup hangs its head, and the lid slides off.</summary>
    private static readonly Clip droop = new ClipDraft("giftBox_fail", 1.4f)
        .Turn("box/bowl", (0, 0, 0, 0), (.3f, 0, 0, -6), (.8f, 0, 0, 74, Ease.In), (1, 0, 0, 60, Ease.Out), (1.4f, 0, 0, 68))
        .Move("box/lid", (0, 0, 0, 0), (.3f, .1f, 0, 0), (.7f, -1, -.3f, 0, Ease.In), (1, -2.3f, -CupHeight, .3f, Ease.In), (1.4f, -2.5f, -CupHeight, .4f))
        .Turn("box/lid", (0, 0, 0, 0), (.3f, 0, 0, -6), (.7f, 0, 0, 50), (1, 0, 0, -12), (1.2f, 0, 0, 6), (1.4f, 0, 0, 0))
        .Make();

    [Template("get_giftbox")]
    private static SceneObject Gift() => Boxed("giftbox", 0xff7a66, 0xffe27a, hasBow: true);

    [Template("get_monloot")]
    private static SceneObject Loot() => Boxed("monloot", 0xb87a48, 0xffc93d, hasBow: false);

    [Template("get_pvpflag")]
    private static SceneObject Trophy()
    {
        // The droop clip goes to the cup alone, since it turns "box/bowl", a node that the boxes
        // do not have.
        var cup = Build("pvpflag", CupFoot, CupLid, CupHeight, droop);
        // The bowl is a node of its own so that it can tip while the foot stands. It hangs under
        // "box", beside the lid, so the squash of the whole cup carries it along but its own tilt
        // does not carry the lid.
        new SceneObject("bowl", cup.Part("box")) { LocalPosition = new(0, StemHeight, 0) }
            .Add(new MeshRenderer { Mesh = MeshCache.Get(new("pvpflag-bowl", CupBowl)) });
        return cup;
    }

    /// <summary>
    /// The lid rests at .72 of Size, 1.368, a little lower than the body's top at .74, 1.406, so
    /// that it overlaps the edge and no gap shows.
    /// </summary>
    private static SceneObject Boxed(string name, int paper, int ribbon, bool hasBow) =>
        Build(name, () => Body(paper, ribbon), () => Lid(paper, ribbon, hasBow), Size * .72f);

    /// <summary>
    /// The height is both where the lid rests and what Open needs to bring it down to the ground,
    /// so the two cannot drift apart. The mesh names are built from the gift's name, which must
    /// therefore differ from gift to gift.
    /// </summary>
    private static SceneObject Build(string name, Func<MeshData> body, Func<MeshData> lid, float height, params Clip[] own)
    {
        var gift = new SceneObject("get_" + name);
        var box = new SceneObject("box", gift);
        box.Add(new MeshRenderer { Mesh = MeshCache.Get(new(name + "-box", body)) });
        new SceneObject("lid", box) { LocalPosition = new(0, height, 0) }.Add(new MeshRenderer { Mesh = MeshCache.Get(new(name + "-lid", lid)) });
        // One sphere serves all the gifts: it reaches from -.95 to 2.85, and so over the cup,
        // whose knob ends at 2.1 + .62 = 2.72.
        gift.Add(new SphereCollider { Offset = new(0, Size * .5f, 0), Radius = Size });
        gift.Add(new ClipPlayer([drop, wait, Open(height), .. own]) { Default = "giftBox_drop" });
        return gift;
    }

    /// <summary>The lid flies off from that height and lands beside it.</summary>
    private static Clip Open(float height) => new ClipDraft("giftBox_open", 1.1f)
        .Size("box", (0, 1, 1, 1), (.16f, 1.16f, .74f, 1.16f), (.28f, .86f, 1.26f, .86f), (.45f, 1.06f, .95f, 1.06f), (.6f, 1, 1, 1), (1.1f, 1, 1, 1))
        .Move("box/lid", (0, 0, 0, 0), (.18f, 0, -.1f, 0), (.5f, -.9f, 3, -.4f, Ease.Out), (1.1f, -2.5f, .22f - height, .5f, Ease.In))
        .Turn("box/lid", (0, 0, 0, 0), (.18f, 0, 0, 0), (1.1f, -20, 40, 360))
        .Make();

    private static MeshData CupFoot()
    {
        var plinth = Box(1.3f, .34f, 1.3f);
        var plate = Box(.7f, .18f, .06f).Move(0, .08f, .65f);
        // The profile starts at .34, on top of the plinth, and its tip goes .16 beyond StemHeight
        // into the bowl, which hides the joint.
        var stem = Forms.Lathe([new(.52f, .34f), new(.46f, .44f), new(.18f, .56f), new(.14f, .8f), new(.22f, StemHeight), new(0, StemHeight + .16f)]);
        return new Sculpture { ShadeReach = .8f, Shade = .4f }.Add(plinth, CupBlue).Add(plate, CupShine).Add(stem, CupGold).Make();
    }

    private static MeshData CupBowl()
    {
        // Measured from the bowl's own node, 2.1 - .9 = 1.2, which puts the rim at CupHeight,
        // where the lid rests.
        const float depth = CupHeight - StemHeight;
        var bowl = Forms.Lathe([new(0, 0), new(.36f, .08f), new(.66f, .36f), new(.8f, .76f), new(.84f, depth)], 24);
        var rim = Forms.Tube(.9f, .92f, .14f, .14f, 24).Move(0, depth - .1f, 0);
        // The bowl has no inner wall. This nearly flat dark disc closes its mouth and passes for
        // the hollow once the lid is gone.
        var hollow = Forms.Dome(.8f, .02f, 24).Move(0, depth, 0);
        var gem = Forms.Dome(.24f, .18f, 14).Turn(default, 100, 0, 0).Move(0, .7f, .76f);
        var cup = new Sculpture { ShadeReach = .8f, Shade = .4f }
            .Add(bowl, Dye.Fade(Tone(CupGold, -.12f), CupGold, default, V(0, depth * .6f, 0))).Add(rim, CupShine).Add(hollow, 0x8a5420).Add(gem, CupBlue);
        // Side mirrors the handle in x. Its ends, at .76 and .6, lie within the bowl's wall so
        // that no open end shows.
        foreach (int side in (int[])[-1, 1])
        {
            Vector3[] handle = [V(side * .76f, 1, 0), V(side * 1.24f, 1.06f, 0), V(side * 1.28f, .6f, 0), V(side * .6f, .32f, 0)];
            cup.Add(Forms.Strand(handle, [.11f, .12f, .11f, .09f], 1, V(0, 0, 9), 8, 14), CupGold);
        }
        return cup.Make();
    }

    private static MeshData CupLid()
    {
        var knob = Forms.Lathe([new(.06f, .26f), new(.18f, .42f), new(.14f, .56f), new(0, .62f)], 14);
        return new Sculpture { ShadeReach = .8f, Shade = .4f }.Add(Forms.Dome(.82f, .32f, 24), CupGold).Add(knob, CupBlue).Make();
    }

    /// <summary>
    /// The ribbons stand out a little from the paper, .745 against .74 in height and 1.03 against 1
    /// in width, because faces in the same plane would flicker. The dark plate on top looks like
    /// the inside when the lid flies off; at .84 of the width it leaves a rim of paper around it.
    /// </summary>
    private static MeshData Body(int paper, int ribbon) => new Sculpture { ShadeReach = 1.2f, Shade = .7f }
        .Add(Box(Size, Size * .74f, Size), Dye.Fade(Tone(paper, -.16f), paper, default, V(0, Size * .7f, 0)))
        .Add(Box(Size * .24f, Size * .745f, Size * 1.03f), ribbon)
        .Add(Box(Size * 1.03f, Size * .745f, Size * .24f), ribbon)
        .Add(Box(Size * .84f, .03f, Size * .84f).Move(0, Size * .735f, 0), 0x5a3040)
        .Make();

    private static MeshData Lid(int paper, int ribbon, bool hasBow)
    {
        var lid = new Sculpture { ShadeReach = 1, Shade = .6f }
            .Add(Box(Size * 1.12f, Size * .22f, Size * 1.12f), Tone(paper, .14f))
            .Add(Box(Size * .26f, Size * .24f, Size * 1.15f), ribbon)
            .Add(Box(Size * 1.15f, Size * .24f, Size * .26f), ribbon);
        if (!hasBow)
        {
            // The clasp is turned about its upright axis, so it is laid over by 90 degrees to face
            // forward. At .57 of Size it starts just before the lid's front face, which lies at
            // .56.
            var clasp = Forms.Lathe([new(Size * .16f, 0), new(Size * .2f, Size * .06f), new(0, Size * .1f)], 16);
            return lid.Add(clasp.Turn(default, 90, 0, 0).Move(0, Size * .06f, Size * .57f), Tone(ribbon, .3f)).Make();
        }
        var knot = V(0, Size * .24f, 0);
        foreach (int side in (int[])[-1, 1])
        {
            float reach = side * Size;
            // The loop starts and ends at the knot, and the dome added last covers the place where
            // both loops meet.
            Vector3[] loop = [knot, V(reach * .26f, Size * .5f, 0), V(reach * .48f, Size * .36f, 0), V(reach * .24f, Size * .22f, 0), knot];
            lid.Add(Forms.Strand(loop, [Size * .06f, Size * .1f, Size * .11f, Size * .09f, Size * .06f], 1, V(0, 0, 9), 8, 14), ribbon);
        }
        return lid.Add(Forms.Dome(Size * .11f, Size * .14f, 12).Move(0, Size * .22f, 0), Tone(ribbon, -.1f)).Make();
    }
}
