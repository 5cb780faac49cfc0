/*
 * Draws the Samurai's stance, run and an eight-beat loop of cuts, one shot a beat. Unlike a
 * hand-keyed blow, Attack computes its keys: each pass of the loop derives side, direction and
 * times from the cut's number and appends them to one list per part, and the lists go to the draft
 * at the end. Times count in beats, so the whole round lasts 2.5 s at an attack rate of 1.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>Two blades: glides low with both behind it, then eight cuts in one breath.</summary>
internal sealed class SamuraiMoves : Moves
{
    public override string Job => "Samurai";

    /// <summary>
    /// SoleL also steers the knee, which goes 0.6 of the way from the hips' heading to the sole's:
    /// -55 brings the left knee to about -33 degrees.
    /// </summary>
    protected override Stance Ready { get; } = new(
        (Hips, 0, -0.2f, 0), (HipsTurn, 8, 0, 0), (Chest, 14, -20, 0), (Head, 2, 0, 0),
        (FootR, 0.34f, 0.18f, 0.36f), (SoleR, 0, 4, 0), (FootL, -0.42f, 0.18f, -0.32f), (SoleL, 0, -55, 0),
        (HandR, 0.72f, 1.35f, 0.62f), (BladeR, -0.1f, 0.45f, 1), (HandL, -1.15f, 1.6f, -0.15f), (BladeL, -0.55f, 0.7f, 0.3f));

    protected override Gait Run { get; } = new()
    {
        Stride = 0.4f, Crouch = 0.18f, Bounce = 0.09f, Kick = 0.42f,
        Lean = 27, HipTwist = 12, HipRoll = 3, ShoulderTwist = 8, HeadPitch = -3,
        SwingR = 0.22f, SwingL = 0.22f,
        Arms = new((HandR, 1.04f, 1.22f, -0.34f), (HandL, -1.04f, 1.22f, -0.34f), (BladeR, 0.35f, -0.02f, -1), (BladeL, -0.35f, -0.02f, -1)),
    };

    /// <summary>Eight cuts: right and left take turns, falling and rising; the last pair cuts flat from both sides.</summary>
    protected override KnightDraft Attack(float beat)
    {
        var draft = new KnightDraft("attack", 8, Ready, loops: true) { Beat = beat, IsUpper = true };
        List<Key> chest = [], head = [], handR = [], handL = [], bladeR = [], bladeL = [];
        for (int cut = 0; cut < 8; cut++)
        {
            // Cuts 0, 1, 4 and 5 fall, 2 and 3 rise; 6 and 7 would count as rising too, so isFlat
            // has to be asked first below.
            bool isRight = cut % 2 == 0, isFlat = cut >= 6, isFalling = cut % 4 < 2;
            float side = isRight ? 1 : -1, fall = isFlat ? 0 : isFalling ? 1 : -1;
            // The two heights add up to 2.95, so a falling cut goes from 2.1 to 0.85 and a rising
            // one from 1.15 to 1.8.
            float startHeight = isFlat ? 1.5f : isFalling ? 2.1f : 1.15f, endHeight = 2.95f - startHeight;
            // All five moments stay inside the cut's own beat and in rising order, which keeps
            // every list sorted as cuts are appended; cut 3 strikes at 3.42.
            float drawn = cut + 0.1f, swung = cut + 0.34f, struck = cut + 0.42f, followed = cut + 0.45f, through = cut + 0.62f;
            var (hand, blade, otherHand, otherBlade) = isRight ? (handR, bladeR, handL, bladeL) : (handL, bladeL, handR, bladeR);

            chest.Add((drawn, 12 - 12 * fall, 36 * side, -7 * side * fall));
            chest.Add((struck, 16 + 10 * fall, -24 * side, 5 * side * fall, Ease.In));
            head.Add((followed, 3 * fall, -3 * side, 0));

            hand.Add((drawn, side, startHeight, -0.1f));
            hand.Add((struck, 0.5f * side, 1.5f, 0.86f, Ease.In));
            hand.Add((through, -0.1f * side, endHeight, 0.72f));

            blade.Add((drawn, 0.6f * side, 0.65f * fall, -0.6f));
            blade.Add((swung, 0.6f * side, 0.6f * fall, 0.7f));
            blade.Add((struck, 0, 0, 1));
            blade.Add((through, -0.9f * side, -0.4f * fall + 0.15f, 0.4f));

            // The idle hand is drawn back just after the strike, ready for its own cut: it gets
            // one key here and begins at drawn in the next beat.
            otherHand.Add((followed, -1.1f * side, 1.45f, -0.1f));
            otherBlade.Add((followed, -0.6f * side, 0.3f, -0.6f));
            draft.Event(struck, "BulletShoot", cut);
        }
        return draft
            .To(Chest, [.. chest])
            .To(Head, [.. head])
            .To(HandR, [.. handR])
            .To(HandL, [.. handL])
            .To(BladeR, [.. bladeR])
            .To(BladeL, [.. bladeL]);
    }
}
