/*
 * Builds the hidden balloon and the clip that flies it in. Build hangs the mesh under a seat,
 * because Flight moves that child by its name while the carrier itself stays put. Near the end the
 * clip calls Landed, also by name, which tells the town's controller that the arrival is over.
 * Renaming the seat or the method therefore means changing Flight too.
 */
using Drumroad.Engine.Animation;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art;
using Drumroad.Game.Art.Town;
using static Drumroad.Game.Art.World.Props.Craft;

namespace Drumroad.Game.House.Town;

/// <summary>A balloon that brings new knights. Its end sets them down.</summary>
public sealed class Carrier : Component
{
    private const float Seconds = 5;

    /// <summary>The last moment of the clip.</summary>
    public void Landed() => World.FindTag<Cha_Control_House>("Player")?.ArrivalTown();

    internal static SceneObject Build()
    {
        var carrier = new SceneObject("toCastle").SetActive(false);
        var seat = new SceneObject("seat", carrier);
        new SceneObject("balloon", seat).Add(new MeshRenderer { Mesh = MeshCache.Get(Balloon) });
        carrier.Add(new ClipPlayer { Softness = 0 }).Add(Flight);
        carrier.Add<Carrier>();
        return carrier;
    }

    public static Recipe Balloon { get; } = new("town-balloon", () =>
    {
        int[] stripes = [0xd8403c, 0xfff0d4, 0x3f7fe0, 0xffc93d];
        var s = new Sculpture { ShadeReach = 1.4f };
        // Eight stripes of 45 degrees, each colour twice. Adding 1 keeps the index from going
        // negative: the angle's share runs from 0.5 to 1.5, the number from 4 to 12, and both ends
        // give colour 0, so the seam does not show.
        s.Add(Forms.Lathe([new(0.5f, 7), new(1.6f, 8.4f), new(2.6f, 10.2f), new(2.5f, 12), new(1.5f, 13.4f), new(0, 13.8f)], 16), new Dye(p => Dye.ToVector(stripes[(int)((MathF.Atan2(p.Z, p.X) / MathF.Tau + 1) * 8 + 0.5f) % 4])));
        s.Add(Forms.Tube(1.05f, 1.3f, 1, 0.12f, 14).Move(0, -0.1f, 0), 0xd8b070).Add(Pole(1, 0.1f, 1, 14).Move(0, -0.1f, 0), Things.Wood);
        // Four ropes, about a quarter turn apart, from the basket's rim in to the balloon's mouth.
        for (int i = 0; i < 4; i++) s.Add(Beam(V(MathF.Cos(i * 1.57f + 0.78f) * 1.2f, 0.9f, MathF.Sin(i * 1.57f + 0.78f) * 1.2f), V(MathF.Cos(i * 1.57f + 0.78f) * 0.7f, 7.4f, MathF.Sin(i * 1.57f + 0.78f) * 0.7f), 0.05f, 0.05f), Things.Cloth);
        return s.Add(Forms.Tube(0.55f, 0.5f, 0.4f, 0.1f, 12).Move(0, 6.8f, 0), Paint.Gold).Make();
    });

    /// <summary>
    /// The swaying dies out at 4.5 seconds and the seat is down at 4.6. The event comes at 4.98,
    /// just inside the clip.
    /// </summary>
    private static Clip Flight { get; } = new ClipDraft("toTown", Seconds)
        .Move("seat", (0, 18, 16, -3), (1.6f, 9, 9, -2), (3.2f, 3, 4, -1), (4.3f, 0.4f, 0.4f, 0), (4.6f, 0, 0, 0), (5, 0, 0, 0))
        .Turn("seat", (0, 0, 0, -7), (1, 0, 0, 6), (2.2f, 0, 0, -5), (3.4f, 0, 0, 4), (4.5f, 0, 0, 0))
        .Event(Seconds - 0.02f, "Landed")
        .Make();
}
