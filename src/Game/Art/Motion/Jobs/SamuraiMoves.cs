using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>Two blades: glides low with both behind it, then eight cuts in one breath.</summary>
internal sealed class SamuraiMoves : Moves
{
    public override string Job => "Samurai";

    protected override Stance Ready { get; } = new(
        (Hips, 0, -0.2f, 0), (HipsTurn, 8, 0, 0), (Chest, 14, -20, 0), (Head, 2, 0, 0),
        (FootR, 0.34f, 0.18f, 0.36f), (SoleR, 0, 4, 0), (FootL, -0.42f, 0.18f, -0.32f), (SoleL, 0, -55, 0),
        (HandR, 0.72f, 1.35f, 0.62f), (BladeR, -0.1f, 0.45f, 1), (HandL, -1.15f, 1.6f, -0.15f), (BladeL, -0.55f, 0.7f, 0.3f));

    protected override Gait Run { get; } = new()
    {
        Arms = new((HandR, 1.04f, 1.22f, -0.34f), (HandL, -1.04f, 1.22f, -0.34f), (BladeR, 0.35f, -0.02f, -1), (BladeL, -0.35f, -0.02f, -1)),
        Stride = 0.4f, Lean = 27, Crouch = 0.18f, Bounce = 0.09f, Kick = 0.42f, ShoulderTwist = 8, HipTwist = 12, HipRoll = 3, SwingR = 0.22f, SwingL = 0.22f, HeadPitch = -3,
    };

    protected override KnightDraft Attack(float beat)
    {
        var draft = new KnightDraft("attack", 8, Ready, loops: true) { Beat = beat, IsUpper = true };
        List<Key> chest = [], head = [], handR = [], handL = [], bladeR = [], bladeL = [];
        for (int cut = 0; cut < 8; cut++)
        {
            // Right and left take turns, falling and rising; the last pair cuts flat from both sides.
            bool isRight = cut % 2 == 0;
            float s = isRight ? 1 : -1, t = cut, high = cut >= 6 ? 1.5f : cut % 4 < 2 ? 2.1f : 1.15f, low = 2.95f - high;
            float fall = cut >= 6 ? 0 : high > low ? 1 : -1;
            chest.AddRange([(t + 0.1f, 12 - 12 * fall, 36 * s, -7 * s * fall), (t + 0.42f, 16 + 10 * fall, -24 * s, 5 * s * fall, Ease.In)]);
            head.Add((t + 0.45f, 3 * fall, -3 * s, 0));
            var (hand, blade, otherHand, otherBlade) = isRight ? (handR, bladeR, handL, bladeL) : (handL, bladeL, handR, bladeR);
            hand.AddRange([(t + 0.1f, 1.0f * s, high, -0.1f), (t + 0.42f, 0.5f * s, 1.5f, 0.86f, Ease.In), (t + 0.62f, -0.1f * s, low, 0.72f)]);
            blade.AddRange([(t + 0.1f, 0.6f * s, 0.65f * fall, -0.6f), (t + 0.34f, 0.6f * s, 0.6f * fall, 0.7f), (t + 0.42f, 0, 0, 1), (t + 0.62f, -0.9f * s, -0.4f * fall + 0.15f, 0.4f)]);
            otherHand.Add((t + 0.45f, -1.1f * s, 1.45f, -0.1f));
            otherBlade.Add((t + 0.45f, -0.6f * s, 0.3f, -0.6f));
            draft.Event(t + 0.42f, "BulletShoot", cut);
        }
        return draft.To(Chest, [.. chest]).To(Head, [.. head]).To(HandR, [.. handR]).To(HandL, [.. handL]).To(BladeR, [.. bladeR]).To(BladeL, [.. bladeL]);
    }
}
