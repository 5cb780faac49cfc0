using System.Numerics;
using Drumroad.Game;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;

namespace Drumroad.Trial;

/// <summary>How somebody plays.</summary>
/// <param name="Reaction">Seconds between looks at the road.</param>
/// <param name="DodgeRate">How many of a hundred dangers are noticed.</param>
/// <param name="UsesUltimates">Taps when a gauge is full.</param>
public sealed record Habits(float Reaction, int DodgeRate, bool UsesUltimates)
{
    public static Habits Attentive { get; } = new(0.25f, 80, true);
    /// <summary>Holds a finger on the screen, looks elsewhere and forgets the ultimates.</summary>
    public static Habits Careless { get; } = new(1.5f, 0, false);
    /// <summary>Never touches the screen.</summary>
    public static Habits Idle { get; } = new(float.PositiveInfinity, 0, false);
}

/// <summary>One finger on the screen of a battle: drags out of the way of shots and after coins, lets go to fight, taps for ultimates.</summary>
public sealed class Hand(World world, Cha_Control knights, Habits habits)
{
    /// <summary>Pixels that lead a knight one unit aside.</summary>
    private const float PixelsPerUnit = 20;
    private const float RoadHalf = 8, Reach = 2.4f;
    /// <summary>Seconds before a shot arrives that it is taken for a danger.</summary>
    private const float Foresight = 0.9f, Passed = -0.25f, PassedDealer = -0.6f;
    private const float TapTime = 0.05f, TapEvery = 2, DragPace = 30;
    private static readonly Vector2 rest = new(400, 420);

    private readonly Dictionary<SceneObject, Vector3> seen = [];
    /// <summary>Where shots will cross the knights' line.</summary>
    private readonly List<float> threats = [];
    private float untilLook, held, untilTap = TapEvery;
    private float startX, x, goal;
    private bool isDown, isTap, isDealerThreatened;

    public void Step()
    {
        if (Time.Delta > 0) Watch();
        untilLook -= Time.RealDelta;
        untilTap -= Time.RealDelta;
        if (untilLook <= 0 && !isTap)
        {
            untilLook = habits.Reaction * Chance.Range(0.7f, 1.3f);
            Look();
        }
        if (isDown)
        {
            held += Time.RealDelta;
            x = Maths.MoveTowards(x, goal, DragPace * Time.RealDelta);
            if (isTap && held > TapTime) isDown = isTap = false;
        }
        Input.Feed(rest + new Vector2((x - startX) * PixelsPerUnit, 0), isDown);
    }

    private void Look()
    {
        if (habits == Habits.Idle) return;
        if (habits.DodgeRate == 0)
        {
            // Drums on the screen with the fingers.
            if (Chance.Range(0, 3) > 0) Press(Chance.Range(-RoadHalf, RoadHalf));
            else isDown = false;
            return;
        }
        float at = knights.GetMainChaPos().X;
        if (knights.gameMode == GAMEMODE.TRANSPORT) Press(NearestFlyer() ?? at);
        else if (Danger(at) > 0 && Chance.Range(0, 100) < habits.DodgeRate) Press(Safest(at));
        else if (knights.gameMode != GAMEMODE.ESCORT && Coin(at) is { } coin && Danger(coin) == 0) Press(coin);
        else if (isDealerThreatened) Press(isDown ? goal : at);
        else if (isDown) isDown = false;
        else if (habits.UsesUltimates && untilTap <= 0) Tap();
    }

    private void Press(float to)
    {
        if (!isDown) (isDown, held, startX, x) = (true, 0, knights.GetMainChaPos().X, knights.GetMainChaPos().X);
        goal = to;
    }

    private void Tap()
    {
        Press(knights.GetMainChaPos().X);
        isTap = true;
        untilTap = TapEvery;
    }

    private float Safest(float at)
    {
        float best = at, least = float.MaxValue;
        for (float lane = -RoadHalf; lane <= RoadHalf; lane++)
        {
            float cost = Danger(lane) * 100 + MathF.Abs(lane - at);
            if (cost < least) (best, least) = (lane, cost);
        }
        return best;
    }

    private int Danger(float lane) => threats.Count(x => MathF.Abs(x - lane) < Reach);

    /// <summary>Follows every shot with the eyes.</summary>
    private void Watch()
    {
        threats.Clear();
        isDealerThreatened = false;
        foreach (var shot in world.Roots)
        {
            if (shot.Layer != Layers.MonsterShot) continue;
            if (!shot.IsActive)
            {
                seen.Remove(shot);
                continue;
            }
            var place = shot.Position;
            if (shot.GetComponent<Bullet_Enemy_Arc>() is { followsUntil: not null } stone)
            {
                isDealerThreatened = true;
                threats.AddRange([stone.LandsAt - Reach, stone.LandsAt, stone.LandsAt + Reach]);
                continue;
            }
            if (seen.TryGetValue(shot, out var before) && (place - before) / Time.Delta is { Z: < -1 } pace)
            {
                float arrival = place.Z / -pace.Z;
                if (arrival < Foresight && arrival > (knights.gameMode == GAMEMODE.ESCORT ? PassedDealer : Passed)) threats.Add(place.X + pace.X * arrival);
            }
            seen[shot] = place;
        }
    }

    private float? NearestFlyer() => world.FindTag<Respawn>("Respawn")!.Slots.FindLineObjSingle(0).Nearest?.Position.X;

    private float? Coin(float at)
    {
        float? nearest = null;
        foreach (var root in world.Roots)
        {
            if (!root.IsActive || root.GetComponent<CoinDrop>() is null || root.Position is not { Z: > -2 and < 14 } place) continue;
            float far = MathF.Abs(place.X - at);
            if (far is > 2 and < 10 && far <= MathF.Abs(nearest - at ?? 99)) nearest = place.X;
        }
        return nearest;
    }
}
