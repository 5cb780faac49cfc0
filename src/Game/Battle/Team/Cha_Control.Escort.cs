namespace Drumroad.Game.Battle.Team;

/// <summary>
/// What the knights see safely home: the dealer, or the cart. On the cart each keeps a place, and what the player steers is the sight
/// that all three shoot at. Left alone it wanders from flyer to flyer and rests on each.
/// </summary>
public sealed partial class Cha_Control
{
    private const int RidersBand = 18;
    /// <summary>Units a second by which the sight wanders, and from how far aside it catches a flyer.</summary>
    private const float IdleSweep = 24, SightReach = 3;
    /// <summary>Seconds that it rests on a flyer. Longer in later quests, where pets and wider shots clear more of the sky.</summary>
    private const float FirstRest = 0.45f, RestPerLevel = 0.1f, LongestRest = 2.6f, RestGrowsFrom = 8.5f;
    private const float SightPace = 22, CaughtSize = 0.8f;
    private const float ThrowTime = 0.6f, ThrowHeight = 3, ThrowSpread = 1.7f;
    private static readonly Vector3 restingSight = new(0, 7, 35);
    private static readonly Vector3[] seats = [new(0, 0, 1.5f), new(-2.9f, 0, -0.3f), new(2.9f, 0, -0.3f)];

    private SceneObject? npc, lastCaught;
    private float sightRests;

    private bool IsOnCart => gameMode == GAMEMODE.TRANSPORT;
    private Vector3 FreeSight => restingSight with { X = mainAllyPosX };

    /// <summary>From the cart: the run never slows, and what flies high is shot too.</summary>
    public void ReTargettingArea()
    {
        if (stageFinish) return;
        (closestObj, targetObj) = script_spawn.FindLineObjSingle(mainAllyPosX);
        if (!targetObj.IsAlive()) HoldFire();
        else AimAt(targetCollider = MathF.Abs(targetObj.Position.X - mainAllyPosX) <= SightReach ? Choose(targetObj).Collider : null);
        if (targetCollider is null) targetColliderPos = FreeSight;
    }

    private void CallDealer()
    {
        npc = Templates.Create("Npc/npc_dealer");
        if (npc is null) return;
        npc.Position = new(0, 0, -20);
        if (nightTime) ToonLook.Night.Apply(npc);
    }

    private void CallCart()
    {
        nightTime = true;
        GetComponent<Input_Transport>()!.SetSideLimit(sideLimit);
        script_spawn.Rotation_Run(MAXSPEED);
        npc = Templates.Create("Npc/house_cart_in");
        if (npc?.Part<ClipPlayer>("dino_ride")["run"] is { } run) run.Time = 0.14f;
        aim.Position = restingSight;
    }

    private void SeatOnCart()
    {
        foreach (var rider in Allies)
        {
            rider._childCollider!.SetParent(npc!.Part("house_cart/seats"), keepWorldPose: false);
            rider._childCollider.LocalPosition = seats[rider._index];
            rider._sideRange = RidersBand;
            // There is no room up here to roll aside.
            rider._evadeCool = true;
        }
    }

    private void RideCart()
    {
        myPos = default;
        if (autoOn) Wander();
        CarryAim();
        foreach (var rider in Allies)
        {
            if (!rider._life || !rider._body.IsAlive()) continue;
            rider._body.Position = rider._childCollider!.Position;
            rider._anim?.SetFloat("Move_speed", 0);
            Face(rider, aim.Position - rider._body.Position);
            CarryEffects(rider);
            CountToExtraAttack(rider);
        }
    }

    /// <summary>It rests however soon the flyer falls, so that strength does not make up for steering.</summary>
    private void Wander()
    {
        if ((sightRests -= Time.Delta) > 0 || !targetObj.IsAlive()) return;
        mainAllyPosX = Maths.MoveTowards(mainAllyPosX, targetObj.Position.X, IdleSweep * Time.Delta);
        if (targetObj == lastCaught || mainAllyPosX != targetObj.Position.X) return;
        lastCaught = targetObj;
        float later = StageManager.Instance.m_PlayData.dungeonLevel - RestGrowsFrom;
        sightRests = Math.Clamp(FirstRest + RestPerLevel * later, FirstRest, LongestRest);
    }

    /// <summary>The sight follows the finger, and closes on the flyer that it has caught.</summary>
    private void CarryAim()
    {
        bool hasCaught = targetCollider.IsAlive();
        var place = hasCaught ? targetCollider!.Centre : FreeSight;
        aim.SetActive(controlEnable);
        aim.Position = Maths.Lerp(aim.Position, place, SightPace * Time.Delta);
        aim.LocalScale = Maths.Lerp(aim.LocalScale, new(hasCaught ? CaughtSize : 1), SightPace * Time.Delta);
    }

    private void ThrowOffCart()
    {
        foreach (var rider in Allies.Where(a => a._life))
        {
            LayDown(rider);
            StartRoutine(Tumble(rider._body!));
        }
    }

    private static IEnumerator Tumble(SceneObject body)
    {
        Vector3 from = body.Position, to = new(from.X * ThrowSpread, 0, from.Z + 1);
        for (float share = 0; share < 1 && body.IsAlive();)
        {
            share = MathF.Min(1, share + Time.Delta / ThrowTime);
            body.Position = Vector3.Lerp(from, to, share) + Vector3.UnitY * (4 * ThrowHeight * share * (1 - share));
            yield return null;
        }
    }
}
