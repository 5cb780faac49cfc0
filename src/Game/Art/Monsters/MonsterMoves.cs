/*
 * Draws the keyframe clips by which monsters stand, move, attack, faint, rise and die, and hands
 * them out in a ready ClipPlayer. Player looks up the clips for a temper and boss flag, has Draw
 * make them when there are none yet, and then sets speed and layer from plays. Each clip method
 * opens a draft with Start, adds turns, moves and sizes for bones, and ends with Make. Attacks
 * come in pairs, WindUp with Strike and WindUpSlam with Slam; the second takes up poses the first
 * ends in, so edit both together.
 */
using System.Collections.Concurrent;

namespace Drumroad.Game.Art.Monsters;

/// <summary>
/// The clips of all monsters, drawn from their temper. Times are seconds as they are seen. A shot leaves the monster when its
/// "attack_enemy_i" begins, so that the wind-up ends at its furthest point.
/// </summary>
internal static class MonsterMoves
{
    /// <summary>How the game plays each clip; higher layers cover lower ones.</summary>
    private static readonly Dictionary<string, (float Speed, int Layer)> plays = new()
    {
        ["ready_enemy"] = (0.2f, 0), ["move_enemy"] = (0.3f, 0), ["run_enemy"] = (0.7f, 0), ["show_enemy"] = (0.5f, 0),
        ["attack_enemy"] = (0.4f, 0), ["attack_enemy_i"] = (0.4f, 0), ["attack_enemy2"] = (0.4f, 0), ["attack_enemy_i2"] = (0.4f, 0),
        ["faint"] = (0.2f, 2), ["down_enemy"] = (0.2f, 3), ["dead_enemy"] = (0.4f, 4),
    };

    /// <summary>
    /// The clips are shared by all players of the same temper and flag. Two threads asking at once
    /// may both draw them, but one array is kept and returned to both.
    /// </summary>
    private static readonly ConcurrentDictionary<(Temper Temper, bool IsBoss), Clip[]> drawn = new();

    public static ClipPlayer Player(Temper temper, bool isBoss)
    {
        var player = new ClipPlayer(drawn.GetOrAdd((temper, isBoss), key => Draw(key.Temper, key.IsBoss)));
        // The table names clips that a given monster may lack, such as run_enemy for a boss, so a
        // missing state is passed over.
        foreach (var (name, (speed, layer)) in plays)
            if (player[name] is { } state) (state.Speed, state.Layer) = (speed, layer);
        return player;
    }

    private static Clip[] Draw(Temper t, bool isBoss)
    {
        List<Clip> clips = [Ready(t), Move(t), WindUp(t), Strike(t), Faint(t), Down(t), Dead(t)];
        if (isBoss) clips.AddRange([WindUpSlam(t), Slam(t)]);
        else clips.Add(Run(t));
        return [.. clips];
    }

    private static Clip Ready(Temper t)
    {
        float length = 1.1f * Pace(t), give = .045f * t.Softness, sway = 4 * t.Sway;
        var ready = Start("ready_enemy", length, loops: true);
        // One wave per loop for times 1; late is a share of a wave, so head and tip trail behind
        // the body. The count has to be whole, or the loop jumps where it starts again. A quarter
        // of the way in, Wave(at) is 1 and the heart leans by 4 degrees times Sway.
        float Wave(float at, float late = 0, int times = 1) => MathF.Sin((at / length * times - late) * MathF.Tau);
        ready.Size(Joint.Root, at => Squash(give * Wave(at, times: 2)));
        ready.Turn(Joint.Heart, at => new(0, 0, sway * Wave(at)));
        ready.Turn(Joint.Head, at => new(2 * Wave(at, .1f, 2), 3 * t.Sway * Wave(at, .2f), -sway * .6f * Wave(at, .12f)));
        ready.Turn(Joint.Tip, at => new(7 * Wave(at, .2f, 2), 0, -14 * t.Sway * Wave(at, .2f)));
        ready.Turn(Joint.Tail, at => new(0, 16 * Wave(at, .1f), 0));
        // Wings and the idle arm swing both turn the arm bones, so just one of them may be drawn.
        if (t.Flap > 0) ready.Flap(t, length, 4);
        else
        {
            ready.Turn(Joint.ArmR, at => new(6 * Wave(at, .1f, 2), 0, 7 * Wave(at, .05f, 2)));
            ready.Turn(Joint.ArmL, at => new(6 * Wave(at, .15f, 2), 0, -7 * Wave(at, .05f, 2)));
        }
        if (t.Walk == Walk.Glide) ready.Move(Joint.Root, at => new(0, .16f * t.Height * Wave(at), 0));
        return ready.Make();
    }

    private static Clip Move(Temper t) => t.Walk switch
    {
        Walk.March => March(t),
        Walk.Scuttle => Scuttle(t),
        Walk.Glide => Glide(t),
        _ => Hop(t),
    };

    /// <summary>Crouch, leap, and a landing that shakes the body.</summary>
    private static Clip Hop(Temper t)
    {
        // Key times are shares of p, so weight stretches the whole leap evenly: at Weight 4 Pace
        // is 2 and p is 1.46 seconds. The body is in the air from .12 to .62 of it, and the
        // deepest squash follows at .68, just after the landing.
        float p = .73f * Pace(t), s = t.Softness, rock = t.Walk == Walk.Gallop ? 16 : 6;
        return Start("move_enemy", p)
            .Size(Joint.Root, (0, One), (.1f * p, Squash(-.2f * s)), (.24f * p, Squash(.2f * s)), (.42f * p, Squash(.05f * s)), (.58f * p, Squash(.1f * s)),
                (.68f * p, Squash(-.3f * s)), (.82f * p, Squash(.1f * s)), (p, One))
            .Move(Joint.Root, (.12f * p, 0, 0, 0), (.38f * p, 0, 1.3f * t.Height, 0, Ease.Out), (.62f * p, 0, 0, 0, Ease.In))
            .Turn(Joint.Root, (0, 0, 0, 0), (.2f * p, -rock, 0, 0), (.5f * p, rock, 0, 0), (.66f * p, rock * .6f, 0, 0), (p, 0, 0, 0))
            .Turn(Joint.Head, (0, 0, 0, 0), (.14f * p, 12, 0, 0), (.34f * p, -12, 0, 0), (.7f * p, 16, 0, 0), (.86f * p, -5, 0, 0), (p, 0, 0, 0))
            .Turn(Joint.Tip, (0, 0, 0, 0), (.26f * p, -34, 0, 0), (.56f * p, 20, 0, 0), (.74f * p, 40, 0, 0), (.88f * p, -16, 0, 0), (p, 0, 0, 0))
            .Turn(Joint.Tail, (0, 0, 0, 0), (.3f * p, 40, 0, 0), (.72f * p, -30, 0, 0), (p, 0, 0, 0))
            .Both(Joint.ArmR, (0, 0, 0, 0), (.1f * p, 0, 0, -20), (.38f * p, -20, 0, 62), (.66f * p, 0, 0, -16), (p, 0, 0, 0))
            .Both(Joint.LegR, (0, 0, 0, 0), (.1f * p, 10, 0, 0), (.3f * p, 46, 0, 0), (.56f * p, -34, 0, 0), (.68f * p, 0, 0, 0), (p, 0, 0, 0))
            .Make();
    }

    private static Clip March(Temper t)
    {
        float p = .8f * Pace(t), stride = 38, rise = .2f * t.Height;
        // A single sine over the clip holds two steps, one per half. Its absolute value lifts the
        // body twice, highest when the legs are furthest apart.
        float Step(float at) => MathF.Sin(at / p * MathF.Tau);
        var march = Start("move_enemy", p);
        march.Move(Joint.Root, at => new(0, rise * MathF.Abs(Step(at)), 0));
        // The bracket is -1 at both ends, which would start and stop the clip squashed; End brings
        // it to 0 there so that it meets the resting pose. The lean and the late Tip below need
        // End for the same reason.
        march.Size(Joint.Root, at => Squash(.05f * t.Softness * (2 * MathF.Abs(Step(at)) - 1) * End(at, p)));
        march.Turn(Joint.Root, at => new(5 * End(at, p), 0, 0));
        march.Turn(Joint.Heart, at => new(0, -9 * Step(at), 8 * Step(at)));
        march.Turn(Joint.Head, at => new(0, 6 * Step(at), -8 * Step(at)));
        march.Turn(Joint.Tip, at => new(0, 0, -18 * Step(at - .06f) * End(at, p)));
        march.Turn(Joint.LegR, at => new(-stride * Step(at), 0, 0));
        march.Turn(Joint.LegL, at => new(stride * Step(at), 0, 0));
        march.Turn(Joint.ArmR, at => new(stride * .9f * Step(at), 0, 0));
        march.Turn(Joint.ArmL, at => new(-stride * .9f * Step(at), 0, 0));
        march.Turn(Joint.Tail, at => new(0, 26 * Step(at), 0));
        return march.Make();
    }

    private static Clip Scuttle(Temper t)
    {
        float p = .72f * Pace(t);
        float Step(float at, float late = 0) => MathF.Sin((at / p * 4 - late) * MathF.Tau) * End(at, p);
        var scuttle = Start("move_enemy", p);
        scuttle.Move(Joint.Root, at => new(0, .1f * MathF.Abs(Step(at)), 0));
        scuttle.Turn(Joint.Root, at => new(0, 0, 5 * Step(at)));
        // The turn about z lags a quarter wave behind the turn about x, so the foot goes round in
        // a loop instead of to and fro.
        scuttle.Turn(Joint.LegR, at => new(26 * Step(at), 0, 14 * Step(at, .25f)));
        scuttle.Turn(Joint.LegL, at => new(-26 * Step(at), 0, 14 * Step(at, .25f)));
        scuttle.Turn(Joint.ArmR, at => new(0, 0, 18 * End(at, p) + 6 * Step(at)));
        scuttle.Turn(Joint.ArmL, at => new(0, 0, -18 * End(at, p) + 6 * Step(at)));
        scuttle.Turn(Joint.Tip, at => new(12 * Step(at), 0, 0));
        return scuttle.Make();
    }

    private static Clip Glide(Temper t)
    {
        float p = .78f * Pace(t);
        var glide = Start("move_enemy", p)
            .Move(Joint.Root, (0, 0, 0, 0), (.16f * p, 0, -.15f, 0), (.5f * p, 0, .5f * t.Height, 0), (p, 0, 0, 0))
            .Turn(Joint.Root, (0, 0, 0, 0), (.16f * p, -12, 0, 0), (.45f * p, 24, 0, 0), (.8f * p, -5, 0, 0), (p, 0, 0, 0))
            .Size(Joint.Root, (0, One), (.16f * p, Squash(-.1f * t.Softness)), (.42f * p, Squash(.12f * t.Softness)), (p, One))
            .Turn(Joint.Tip, (0, 0, 0, 0), (.3f * p, -30, 0, 0), (.8f * p, 16, 0, 0), (p, 0, 0, 0))
            .Turn(Joint.Tail, (0, 0, 0, 0), (.3f * p, 34, 0, 0), (.8f * p, -14, 0, 0), (p, 0, 0, 0));
        if (t.Flap > 0) glide.Flap(t, p, 3);
        else glide.Both(Joint.ArmR, (0, 0, 0, 0), (.2f * p, 0, 0, 30), (.5f * p, 26, 0, -24), (p, 0, 0, 0));
        return glide.Make();
    }

    /// <summary>Long enough to be seen coming.</summary>
    private static Clip WindUp(Temper t)
    {
        float p = Pace(t), s = t.Softness;
        var wind = Start("attack_enemy", p).Size(Joint.Root, (0, One), (.35f * p, Squash(-.12f * s)), (.7f * p, Squash(-.2f * s)), (p, Squash(-.17f * s)));
        // The last third trembles with strength held back.
        float Tremble(float at) => at < .6f * p ? 0 : MathF.Sin(at * 90) * 1.6f;
        // The lean is kept as a curve to be sampled, as the tremble has to be added to it at each
        // moment.
        var back = t.Blow == Blow.Butt
            ? new Curve([(0, 0, 0, 0), (.7f * p, -20, 0, 0), (p, -17, 0, 0)])
            : new Curve([(0, 0, 0, 0), (.7f * p, -12, 0, 0), (p, -11, 0, 0)]);
        // The tremble sways 1.6 degrees at 90 radians a second, about 14 times a second at any
        // weight.
        wind.Turn(Joint.Root, at => back.At(at) + new Vector3(0, 0, Tremble(at)));
        // Each blow adds the limbs it needs to the same draft. The last key of each is where
        // Strike takes that limb up: Throw leaves ArmR at (-112, 0, 28), and Strike opens with
        // those angles. Butt falls to the default.
        var whole = t.Blow switch
        {
            Blow.Spit => wind
                .Size(Joint.Heart, (0, One), (.8f * p, 1.14f, 1.05f, 1.14f), (p, 1.12f, 1.06f, 1.12f))
                .Turn(Joint.Head, (0, 0, 0, 0), (.7f * p, -16, 0, 0)),
            Blow.Throw => wind
                .Turn(Joint.Heart, (0, 0, 0, 0), (.7f * p, 0, 34, 0), (p, 0, 30, 0))
                .Turn(Joint.ArmR, (0, 0, 0, 0), (.7f * p, -120, 0, 30), (p, -112, 0, 28))
                .Turn(Joint.ArmL, (0, 0, 0, 0), (.7f * p, -50, 0, -20)),
            Blow.Spin => wind
                .Turn(Joint.Heart, (0, 0, 0, 0), (.75f * p, 0, -70, 0), (p, 0, -64, 0))
                .Both(Joint.ArmR, (0, 0, 0, 0), (.7f * p, 0, 0, 40)),
            Blow.Snap => wind
                .Turn(Joint.Head, (0, 0, 0, 0), (.7f * p, -18, 0, 0))
                .Turn(Joint.Jaw, (0, 0, 0, 0), (.7f * p, 34, 0, 0), (p, 30, 0, 0))
                .Both(Joint.ArmR, (0, 0, 0, 0), (.7f * p, -30, 0, 50)),
            _ => wind
                .Turn(Joint.Head, (0, 0, 0, 0), (.7f * p, -14, 0, 0))
                .Both(Joint.ArmR, (0, 0, 0, 0), (.7f * p, 40, 0, 24))
                .Turn(Joint.Tip, (0, 0, 0, 0), (.7f * p, -30, 0, 0)),
        };
        return whole.Make();
    }

    private static Clip Strike(Temper t)
    {
        float p = .46f * Pace(t), s = t.Softness;
        var strike = Start("attack_enemy_i", p)
            .Size(Joint.Root, (0, Squash(-.17f * s)), (.14f * p, Squash(.24f * s)), (.4f * p, Squash(-.08f * s)), (.7f * p, Squash(.03f * s)), (p, One))
            .Turn(Joint.Tip, (0, -30, 0, 0), (.2f * p, 44, 0, 0), (.5f * p, -18, 0, 0), (p, 0, 0, 0));
        // A spitter stays on its spot and recoils; the others lunge .8 forward along z, the way
        // the monster faces, and return to 0.
        if (t.Blow == Blow.Spit) strike.Turn(Joint.Root, (0, -11, 0, 0), (.12f * p, 12, 0, 0), (.3f * p, -10, 0, 0), (p, 0, 0, 0));
        else
        {
            strike.Turn(Joint.Root, (0, -17, 0, 0), (.16f * p, 26, 0, 0), (.42f * p, 18, 0, 0), (p, 0, 0, 0));
            strike.Move(Joint.Root, (0, 0, 0, 0), (.16f * p, 0, .15f, .8f), (.45f * p, 0, 0, .7f), (p, 0, 0, 0));
        }
        // Spin turns from -64 past 380 and settles at 360, which looks the same as 0, so the clip
        // ends in the resting pose. A last key of 0 would unwind the whole turn in view.
        var whole = t.Blow switch
        {
            Blow.Spit => strike
                .Size(Joint.Heart, (0, 1.12f, 1.06f, 1.12f), (.14f * p, .9f, 1, .9f), (.5f * p, 1.03f, 1, 1.03f), (p, One))
                .Turn(Joint.Head, (0, -16, 0, 0), (.12f * p, 18, 0, 0), (p, 0, 0, 0)),
            Blow.Throw => strike
                .Turn(Joint.Heart, (0, 0, 30, 0), (.18f * p, 0, -42, 0), (.5f * p, 0, -30, 0), (p, 0, 0, 0))
                .Turn(Joint.ArmR, (0, -112, 0, 28), (.16f * p, 10, 0, -10), (.5f * p, 30, 0, -10), (p, 0, 0, 0))
                .Turn(Joint.ArmL, (0, -50, 0, -20), (.2f * p, 30, 0, -10), (p, 0, 0, 0)),
            Blow.Spin => strike
                .Turn(Joint.Heart, (0, 0, -64, 0), (.7f * p, 0, 380, 0, Ease.Out), (p, 0, 360, 0))
                .Both(Joint.ArmR, (0, 0, 0, 40), (.4f * p, 0, 0, 76), (p, 0, 0, 0)),
            Blow.Snap => strike
                .Turn(Joint.Head, (0, -18, 0, 0), (.14f * p, 20, 0, 0), (p, 0, 0, 0))
                .Turn(Joint.Jaw, (0, 30, 0, 0), (.16f * p, -2, 0, 0), (p, 0, 0, 0))
                .Both(Joint.ArmR, (0, -30, 0, 50), (.14f * p, 20, 0, -24), (p, 0, 0, 0)),
            _ => strike
                .Turn(Joint.Head, (0, -14, 0, 0), (.14f * p, 20, 0, 0), (.5f * p, 8, 0, 0), (p, 0, 0, 0))
                .Both(Joint.ArmR, (0, 40, 0, 24), (.16f * p, -40, 0, 20), (p, 0, 0, 0)),
        };
        return whole.Make();
    }

    /// <summary>Up into the air with all its weight. It comes down as the shot begins.</summary>
    private static Clip WindUpSlam(Temper t)
    {
        // The rise grows with Weight itself, the time with its root: at Weight 4 the jump is 6
        // high and the clip lasts 1.7 seconds. The body hangs at the top from .68 to .8 of the
        // clip, then reaches the ground exactly at the end, where Slam starts.
        float p = .85f * Pace(t), s = t.Softness;
        return Start("attack_enemy2", p)
            .Size(Joint.Root, (0, One), (.3f * p, Squash(-.24f * s)), (.46f * p, Squash(.2f * s)), (.72f * p, One), (p, Squash(.16f * s)))
            .Move(Joint.Root, (.34f * p, 0, 0, 0), (.68f * p, 0, 1.5f * t.Weight, 0, Ease.OutHard), (.8f * p, 0, 1.5f * t.Weight, 0), (p, 0, 0, 0, Ease.InHard))
            .Turn(Joint.Root, (0, 0, 0, 0), (.3f * p, 12, 0, 0), (.7f * p, -16, 0, 0), (p, 4, 0, 0))
            .Turn(Joint.Head, (0, 0, 0, 0), (.3f * p, 14, 0, 0), (.7f * p, -20, 0, 0), (p, 10, 0, 0))
            .Both(Joint.ArmR, (0, 0, 0, 0), (.3f * p, 30, 0, 0), (.66f * p, -165, 0, 16), (.82f * p, -165, 0, 16), (p, -30, 0, 10, Ease.InHard))
            .Both(Joint.LegR, (.34f * p, 0, 0, 0), (.6f * p, 36, 0, 0), (p, 0, 0, 0))
            .Turn(Joint.Jaw, (0, 0, 0, 0), (.7f * p, 26, 0, 0), (p, 26, 0, 0))
            .Make();
    }

    private static Clip Slam(Temper t)
    {
        float p = .7f * Pace(t), s = t.Softness;
        // Opens in the closing pose of WindUpSlam for size, root, head, arms and jaw. The flattest
        // moment is at .08, a squash of -.34 times Softness, and the bones are back at rest at the
        // end.
        return Start("attack_enemy_i2", p)
            .Size(Joint.Root, (0, Squash(.16f * s)), (.08f * p, Squash(-.34f * s)), (.3f * p, Squash(.1f * s)), (.5f * p, Squash(-.05f * s)), (p, One))
            .Turn(Joint.Root, (0, 4, 0, 0), (.1f * p, 16, 0, 0), (.5f * p, 8, 0, 0), (p, 0, 0, 0))
            .Turn(Joint.Head, (0, 10, 0, 0), (.12f * p, 24, 0, 0), (.4f * p, -8, 0, 0), (p, 0, 0, 0))
            .Both(Joint.ArmR, (0, -30, 0, 10), (.08f * p, 4, 0, 26), (.5f * p, 0, 0, 22), (p, 0, 0, 0))
            .Turn(Joint.Jaw, (0, 26, 0, 0), (.1f * p, 0, 0, 0), (.3f * p, 20, 0, 0), (p, 0, 0, 0))
            .Turn(Joint.Tip, (0, 0, 0, 0), (.14f * p, 40, 0, 0), (.34f * p, -24, 0, 0), (.6f * p, 10, 0, 0), (p, 0, 0, 0))
            .Make();
    }

    private static Clip Faint(Temper t)
    {
        // Fixed at half a second whatever the weight. Each wave runs once per loop, so both ends
        // meet whatever its lag.
        const float p = .5f;
        float Wave(float at, float late = 0) => MathF.Sin((at / p - late) * MathF.Tau);
        var faint = Start("faint", p, loops: true);
        faint.Size(Joint.Root, at => Squash(.08f * t.Softness * Wave(at)));
        faint.Turn(Joint.Heart, at => new(10 * Wave(at), 0, 10 * Wave(at, .25f)));
        faint.Turn(Joint.Head, at => new(-14 * Wave(at, .1f), 0, 14 * Wave(at, .35f)));
        faint.Turn(Joint.Tip, at => new(30 * Wave(at, .2f), 0, 30 * Wave(at, .45f)));
        // The 70 degrees hold the arm out to the side and the wave plays around that; the left one
        // is held the other way and lags half a wave, so the arms flail in turn.
        faint.Turn(Joint.ArmR, at => new(50 * Wave(at), 0, 70 + 30 * Wave(at, .25f)));
        faint.Turn(Joint.ArmL, at => new(50 * Wave(at, .5f), 0, -70 - 30 * Wave(at, .75f)));
        faint.Turn(Joint.LegR, at => new(40 * Wave(at), 0, 0));
        faint.Turn(Joint.LegL, at => new(-40 * Wave(at), 0, 0));
        return faint.Make();
    }

    private static Clip Down(Temper t)
    {
        // Even with Softness 0 the squash keeps .4 of its strength, so a stiff monster still rises
        // visibly. With Softness 1 it starts at half height and 1.41 times as wide.
        float p = .6f * Pace(t), s = .4f + .6f * t.Softness;
        return Start("down_enemy", p)
            .Size(Joint.Root, (0, Squash(-.5f * s)), (.12f * p, Squash(-.44f * s)), (.32f * p, Squash(.18f * s)),
                (.5f * p, Squash(-.1f * s)), (.7f * p, Squash(.04f * s)), (p, One))
            .Turn(Joint.Root, (0, 0, 0, 0), (.3f * p, 0, 0, 6), (.6f * p, 0, 0, -4), (p, 0, 0, 0))
            .Turn(Joint.Head, (0, 20, 0, 0), (.3f * p, -14, 0, 0), (.5f * p, 6, 0, 12), (.75f * p, 0, 0, -8), (p, 0, 0, 0))
            .Turn(Joint.Tip, (0, 60, 0, 0), (.3f * p, -40, 0, 0), (.55f * p, 20, 0, 0), (p, 0, 0, 0))
            .Both(Joint.ArmR, (0, 0, 0, 80), (.3f * p, 0, 0, 20), (p, 0, 0, 0))
            .Make();
    }

    /// <summary>Staggers, topples backwards, and goes out like a dream.</summary>
    private static Clip Dead(Temper t) => Start("dead_enemy", 1.8f)
        .Size(Joint.Root, (0, Squash(.2f)), (.15f, One), (.86f, One), (.94f, Squash(-.14f)), (1.08f, One),
            (1.3f, 1.06f, 1.06f, 1.06f), (1.7f, .02f, .02f, .02f, Ease.InBack))
        .Turn(Joint.Root, (0, -8, 0, 0), (.22f, -6, 0, 11), (.46f, -10, 0, -9), (.62f, -14, 0, 2),
            (.9f, -84, 0, 4, Ease.In), (1, -76, 0, 4), (1.1f, -84, 0, 4))
        .Move(Joint.Root, (.6f, 0, 0, 0), (.9f, 0, .5f * t.Weight, 0))
        .Turn(Joint.Head, (0, -20, 0, 0), (.22f, 0, 20, 12), (.46f, 0, -20, -12), (.9f, -14, 0, 0), (1.05f, 6, 0, 0))
        .Turn(Joint.Jaw, (0, 30, 0, 0), (.9f, 20, 0, 0))
        .Both(Joint.ArmR, (0, 0, 0, 60), (.46f, -30, 0, 40), (.66f, -60, 0, 70), (.95f, -20, 0, 84), (1.1f, 0, 0, 60))
        .Both(Joint.LegR, (.6f, 0, 0, 0), (.9f, -40, 0, 10), (1.1f, -10, 0, 12))
        .Make();

    private static Clip Run(Temper t)
    {
        float p = .34f * Pace(t);
        float Step(float at, float late = 0) => MathF.Sin((at / p - late) * MathF.Tau);
        var run = Start("run_enemy", p, loops: true);
        run.Move(Joint.Root, at => new(0, .34f * MathF.Abs(Step(at)), 0));
        // The steady offsets, 20 for the body here and -80 for the arms below, are not faded at
        // the ends as in March, because the clip loops and holds its pose.
        run.Turn(Joint.Root, at => new(20, 0, 4 * Step(at)));
        run.Turn(Joint.Head, at => new(-16 + 5 * Step(2 * at), 0, -5 * Step(at)));
        run.Turn(Joint.LegR, at => new(-60 * Step(at), 0, 0));
        run.Turn(Joint.LegL, at => new(60 * Step(at), 0, 0));
        run.Turn(Joint.ArmR, at => new(-80 + 14 * Step(at), 0, 10));
        run.Turn(Joint.ArmL, at => new(-80 - 14 * Step(at), 0, -10));
        return run.Make();
    }

    /// <summary>
    /// A name missing from plays throws here, so a new clip needs its entry first. The draft and
    /// the player's state take their speed from the same table, so a change there reaches both.
    /// </summary>
    private static ClipDraft Start(string name, float seconds, bool loops = false) => new(name, seconds, loops) { PlayedAt = plays[name].Speed };

    /// <summary>
    /// Keys suit poses and a function suits a rhythm; each of these wrappers turns the Joint into
    /// the bone path the draft works with.
    /// </summary>
    private static ClipDraft Turn(this ClipDraft draft, Joint joint, params ReadOnlySpan<Key> keys) => draft.Turn(joint.Path(), keys);
    private static ClipDraft Turn(this ClipDraft draft, Joint joint, Func<float, Vector3> angles) => draft.Turn(joint.Path(), angles);
    private static ClipDraft Move(this ClipDraft draft, Joint joint, params ReadOnlySpan<Key> keys) => draft.Move(joint.Path(), keys);
    private static ClipDraft Move(this ClipDraft draft, Joint joint, Func<float, Vector3> shift) => draft.Move(joint.Path(), shift);
    private static ClipDraft Size(this ClipDraft draft, Joint joint, params ReadOnlySpan<Key> keys) => draft.Size(joint.Path(), keys);
    private static ClipDraft Size(this ClipDraft draft, Joint joint, Func<float, Vector3> scale) => draft.Size(joint.Path(), scale);

    private static void Flap(this ClipDraft draft, Temper t, float length, int beats)
    {
        // The shift of .15 lets the wing go further one way than the other: Flap 40 swings between
        // 34 and -46. The beats must be whole for a loop to close, and side -1 gives the left wing
        // the mirrored angle.
        Vector3 Wing(float at, int side) => new(0, 0, side * t.Flap * (MathF.Sin(at / length * beats * MathF.Tau) - .15f));
        draft.Turn(Joint.ArmR, at => Wing(at, 1)).Turn(Joint.ArmL, at => Wing(at, -1));
    }

    /// <summary>The right limb as drawn and the left one as its mirror image.</summary>
    private static ClipDraft Both(this ClipDraft draft, Joint right, params ReadOnlySpan<Key> keys)
    {
        // A mirror across x 0 keeps the turn about x and reverses those about y and z; the rest of
        // the key is copied. Thus (-20, 0, 62) on the right becomes (-20, 0, -62) on the left.
        var mirrored = new Key[keys.Length];
        for (int i = 0; i < keys.Length; i++) mirrored[i] = keys[i] with { Y = -keys[i].Y, Z = -keys[i].Z };
        return draft.Turn(right, keys).Turn(right.OtherSide(), mirrored);
    }

    private static Vector3 One => Vector3.One;

    /// <summary>Higher and thinner, or lower and wider, at the same volume.</summary>
    private static Vector3 Squash(float by)
    {
        // Width and depth each take one over the root of the height, so the product of all three
        // stays 1. A value of .44 gives height 1.44 and sides of .83. It has to stay above -1, or
        // the size is no longer a finite number.
        float side = 1 / MathF.Sqrt(1 + by);
        return new(side, 1 + by, side);
    }

    /// <summary>0 at both ends of a clip, 1 within.</summary>
    private static float End(float at, float length) => MathF.Min(1, MathF.Min(at, length - at) / (.15f * length));

    /// <summary>
    /// The root softens the effect: Weight 1.4 makes a clip 1.18 times as long and .9 gives .95.
    /// Weight must be above zero, as clip times are divided by lengths built from it.
    /// </summary>
    private static float Pace(Temper t) => MathF.Sqrt(t.Weight);
}
