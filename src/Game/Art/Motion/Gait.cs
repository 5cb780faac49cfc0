namespace Drumroad.Game.Art.Motion;

/// <summary>The temper of a knight's run. One stride is two steps; the right foot lands at its start.</summary>
internal sealed record Gait
{
    /// <summary>How high the hip joint is over the ankle when the figure stands straight, and a leg just short of its full length.</summary>
    private const float HipHeight = 0.72f, LegLength = 0.71f;
    private static readonly Vector3 armSwing = new(-0.1f, 0.26f, 0.64f);
    /// <summary>The pitch of a sole: on the ground from 0 to 1, in the air from 1 to 2.</summary>
    private static readonly Curve soles = new(
    [
        (0, -8, 0, 0), (0.3f, 0, 0, 0), (1, 40, 0, 0),
        (1.2f, 85, 0, 0), (1.45f, 60, 0, 0), (1.75f, 5, 0, 0), (1.9f, -14, 0, 0), (2, -8, 0, 0),
    ]);

    /// <summary>Units of ground a second that the feet are made for.</summary>
    public float Speed { get; init; } = 13.7f;
    public float Stride { get; init; } = 0.42f;
    public float Lean { get; init; } = 16;
    /// <summary>How far the hips sink on a bearing leg. The deeper, the further the foot can go with the ground.</summary>
    public float Crouch { get; init; } = 0.16f;
    public float Bounce { get; init; } = 0.27f;
    /// <summary>How high the heel kicks up behind, and the knee rises ahead.</summary>
    public float Kick { get; init; } = 0.62f;
    public float Knee { get; init; } = 0.34f;
    public float FeetApart { get; init; } = 0.24f;
    public float HipTwist { get; init; } = 14;
    public float HipRoll { get; init; } = 8;
    public float ShoulderTwist { get; init; } = 21;
    /// <summary>Steady turn of the chest, for those who run side on.</summary>
    public float ChestYaw { get; init; }
    public float HeadPitch { get; init; } = -2;
    /// <summary>How much of the full swing each arm does around its place in <see cref="Arms"/>.</summary>
    public float SwingR { get; init; } = 1;
    public float SwingL { get; init; } = 1;
    /// <summary>Where the hands are in the middle of their swing.</summary>
    public required Stance Arms { get; init; }
    public float CapeLift { get; init; } = 30;
    /// <summary>Whether the feet go the other way.</summary>
    public bool IsBack { get; init; }

    public Clip Make(string name)
    {
        // The share of the stride in which one foot is on the ground.
        float ground = Contact / (Speed * Stride);
        var flight = Flight();
        return new KnightDraft(name, Stride, Arms, loops: true) { CarriesBlows = true }
            .To(Part.Hips, t => Hips(At(t), ground))
            .To(Part.HipsTurn, t => new(Lean * 0.55f, -HipTwist * Wave(At(t)), HipRoll * Wave(At(t) - 0.08f)))
            .To(Part.Chest, t => new(Lean + 3 * Wave(2 * At(t) - 0.1f), ChestYaw + ShoulderTwist * Wave(At(t) - 0.03f), -3 * Wave(At(t) - 0.1f)))
            .To(Part.Head, t => new(HeadPitch + 2 * Wave(2 * At(t) - 0.3f), 2 * Wave(At(t) - 0.1f), 2.5f * Wave(At(t) - 0.2f)))
            .To(Part.FootR, t => Foot(At(t), ground, FeetApart, flight))
            .To(Part.FootL, t => Foot(At(t) + 0.5f, ground, -FeetApart, flight))
            .To(Part.SoleR, t => new(Sole(At(t), ground), 6, 0))
            .To(Part.SoleL, t => new(Sole(At(t) + 0.5f, ground), -6, 0))
            .To(Part.HandR, t => Hand(Arms[Part.HandR], At(t) + 0.5f, SwingR, 1))
            .To(Part.HandL, t => Hand(Arms[Part.HandL], At(t), SwingL, -1))
            .To(Part.Cape, t => new(CapeLift + 8 * Wave(2 * At(t) - 0.35f), 7 * Wave(At(t) - 0.3f), 4 + 16 * Wave(2 * At(t) - 0.6f)))
            .Event(0, "FootStep")
            .Event(Stride / 2, "FootStep")
            .Make();

        float At(float time) => (IsBack ? Stride - time : time) / Stride;
    }

    /// <summary>Giving way step by step, the eyes ahead.</summary>
    public Gait InRetreat() => AtEase() with { IsBack = true, Speed = Speed * 0.5f, Stride = 0.36f, Lean = Lean * 0.2f, CapeLift = 2 };

    /// <summary>The same temper at a third of the speed.</summary>
    public Gait AtEase() => this with
    {
        Speed = Speed * 0.3f,
        Stride = 0.5f,
        Lean = Lean * 0.45f,
        Bounce = 0.09f,
        Crouch = 0.11f,
        Kick = 0.16f,
        Knee = 0.16f,
        HipTwist = HipTwist * 0.7f,
        ShoulderTwist = ShoulderTwist * 0.6f,
        SwingR = SwingR * 0.55f,
        SwingL = SwingL * 0.55f,
        CapeLift = 14,
    };

    /// <summary>Three times as fast: bent forward, arms left behind, feet a blur.</summary>
    public Gait AtFullTilt() => this with
    {
        Speed = Speed * 3,
        Stride = 0.3f,
        Lean = Lean + 18,
        Bounce = 0.1f,
        Crouch = Crouch + 0.06f,
        Arms = Arms.With((Part.HandR, 1.05f, 1.5f, -0.62f), (Part.HandL, -1.05f, 1.5f, -0.62f)),
        SwingR = 0.14f,
        SwingL = 0.14f,
        CapeLift = 50,
    };

    /// <summary>How far a foot on the ground is carried back: as far as the leg reaches.</summary>
    private float Contact => 1.6f * MathF.Sqrt(LegLength * LegLength - (HipHeight - Crouch) * (HipHeight - Crouch));

    /// <summary>1 when the right foot lands, -1 when the left one does.</summary>
    private static float Wave(float phase) => MathF.Cos(phase * MathF.Tau);

    private Vector3 Hips(float phase, float ground)
    {
        // Thrown up from each foot, falling free, and caught by a knee that gives a little.
        float step = Wrap(2 * phase), bearing = 2 * ground;
        float air = (step - bearing) / (1 - bearing);
        float height = step < bearing ? -0.2f * MathF.Sin(step / bearing * MathF.PI) : 4 * air * (1 - air);
        return new(0.08f * Wave(phase - ground), -Crouch + Bounce * height, 0.03f * Wave(2 * phase - 0.2f));
    }

    private Vector3 Foot(float phase, float ground, float side, Curve flight)
    {
        phase = Wrap(phase);
        float front = Contact / 2 + 0.04f, back = front - Contact;
        if (phase < ground)
        {
            // The heel comes off while the toes still bear.
            float part = phase / ground;
            return new(side, 0.18f + 0.12f * part * part * part, front + (back - front) * part);
        }
        float swing = (phase - ground) / (1 - ground);
        var place = flight.At(swing);
        return new(side * (1 + 0.25f * MathF.Sin(swing * MathF.PI)), place.Y, place.Z + (swing < 0.5f ? back + 0.39f : front - 0.47f));
    }

    /// <summary>The way of a foot through the air, from 0 to 1: the heel kicks up behind, the knee rises, the foot reaches ahead.</summary>
    private Curve Flight() => new(
    [
        (0, 0, 0.3f, -0.39f), (0.2f, 0, 0.18f + Kick * 0.9f, -0.62f), (0.42f, 0, 0.18f + Kick, -0.3f),
        (0.7f, 0, 0.18f + Knee, 0.42f), (0.88f, 0, 0.3f, 0.62f), (1, 0, 0.18f, 0.47f, Ease.In),
    ]);

    private static float Sole(float phase, float ground)
    {
        phase = Wrap(phase);
        return soles.At(phase < ground ? phase / ground : 1 + (phase - ground) / (1 - ground)).X;
    }

    private static Vector3 Hand(Vector3 middle, float phase, float amount, int side)
    {
        float wave = Wave(phase - 0.03f);
        // Hands rise to the front and come in, and fly low and wide behind.
        return middle + new Vector3(armSwing.X * side * wave, armSwing.Y * wave + 0.07f * wave * wave, armSwing.Z * wave) * amount;
    }

    private static float Wrap(float phase) => phase - MathF.Floor(phase);
}
