namespace Drumroad.Game.Battle.Team;

/// <summary>
/// On the cart each knight keeps a place, and what the player steers is the sight that all three shoot at.
/// Left alone it wanders from flyer to flyer and rests on each.
/// </summary>
internal sealed class CartRide
{
    private const int RidersBand = 18;
    /// <summary>Units a second by which the sight wanders.</summary>
    private const float IdleSweep = 24;
    /// <summary>Seconds that it rests on a flyer. Longer in later quests, where pets and wider shots clear more of the sky.</summary>
    private const float FirstRest = 0.45f, RestPerLevel = 0.1f, LongestRest = 2.6f, RestGrowsFrom = 8.5f;
    private const float SightPace = 22, CaughtSize = 0.8f;
    private const float ThrowTime = 0.6f, ThrowHeight = 3, ThrowSpread = 1.7f;
    private static readonly Vector3 restingSight = new(0, 7, 35);
    private static readonly Vector3[] seats = [new(0, 0, 1.5f), new(-2.9f, 0, -0.3f), new(2.9f, 0, -0.3f)];

    private readonly Cha_Control knights;
    private readonly SceneObject npc = Templates.Create("Npc/house_cart_in")!, aim = Templates.Create("aim")!.SetActive(false);
    private SceneObject? lastCaught;
    private float sightRests;

    public Vector3 FreeSight => restingSight with { X = knights.Formation.mainAllyPosX };

    public CartRide(Cha_Control knights)
    {
        this.knights = knights;
        if (npc.Part<ClipPlayer>("dino_ride")["run"] is { } run) run.Time = 0.14f;
        aim.Position = restingSight;
    }

    public void SeatOnCart()
    {
        foreach (var rider in knights.Allies)
        {
            rider.Steps._childCollider!.SetParent(npc.Part("house_cart/seats"), keepWorldPose: false);
            rider.Steps._childCollider.LocalPosition = seats[rider._index];
            rider.Gaze._sideRange = RidersBand;
            // There is no room up here to roll aside.
            rider.Steps._evadeCool = true;
        }
    }

    public void RideCart()
    {
        if (knights.autoOn) Wander();
        CarryAim();
        foreach (var rider in knights.Allies)
        {
            if (!rider._life || !rider._body.IsAlive()) continue;
            rider._body.Position = rider.Steps._childCollider!.Position;
            rider._anim?.SetFloat("Move_speed", 0);
            knights.Formation.Face(rider, aim.Position - rider._body.Position);
            rider.CarryEffects();
            knights.CountToExtraAttack(rider);
        }
    }

    public void PutSightAway() => aim.SetActive(false);

    public void ThrowOffCart()
    {
        foreach (var rider in knights.Allies.Where(a => a._life))
        {
            knights.LayDown(rider);
            knights.StartRoutine(Tumble(rider._body!));
        }
    }

    /// <summary>It rests however soon the flyer falls, so that strength does not make up for steering.</summary>
    private void Wander()
    {
        if ((sightRests -= Time.Delta) > 0 || !knights.Targeting.targetObj.IsAlive()) return;
        knights.Formation.mainAllyPosX = Maths.MoveTowards(knights.Formation.mainAllyPosX, knights.Targeting.targetObj.Position.X, IdleSweep * Time.Delta);
        if (knights.Targeting.targetObj == lastCaught || knights.Formation.mainAllyPosX != knights.Targeting.targetObj.Position.X) return;
        lastCaught = knights.Targeting.targetObj;
        float later = StageManager.Instance.m_PlayData.dungeonLevel - RestGrowsFrom;
        sightRests = Math.Clamp(FirstRest + RestPerLevel * later, FirstRest, LongestRest);
    }

    /// <summary>The sight follows the finger, and closes on the flyer that it has caught.</summary>
    private void CarryAim()
    {
        bool hasCaught = knights.Targeting.targetCollider.IsAlive();
        var place = hasCaught ? knights.Targeting.targetCollider!.Centre : FreeSight;
        aim.SetActive(knights.GetControlEnable());
        aim.Position = Maths.Lerp(aim.Position, place, SightPace * Time.Delta);
        aim.LocalScale = Maths.Lerp(aim.LocalScale, new(hasCaught ? CaughtSize : 1), SightPace * Time.Delta);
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
