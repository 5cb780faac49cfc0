/*
 * Trails the rearmost knight and passes each trigger contact to the referee's Charge. A hit that
 * returns false brings a spoken line, a short flash and three seconds without collisions; one that
 * returns true plays the death clip. Without a referee the dealer stands still but still flashes
 * when touched.
 */
using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.World;

/// <summary>Walks behind the knights and trusts them.</summary>
public sealed class Npc_Dealer : Component
{
    private const int Calls = 3;
    private const float Behind = 3, Follows = 4, Turns = 3, FlashTime = 0.1f, Untouchable = 3;

    private Referee? referee;
    private Collider body = null!;

    protected override void Wake()
    {
        referee = World.FindComponent<Referee>();
        body = GetComponent<Collider>()!;
    }

    protected override void Update()
    {
        if (referee is null) return;
        var leader = referee.Knights.GetLastChaPos();
        var goal = new Vector3(leader.X, 0, leader.Z - Behind);
        // Covers a share of the remaining way each frame, about a fifteenth at 60 frames a second,
        // so the dealer slows as it closes in.
        Object.Position = Maths.Lerp(Object.Position, goal, Time.Delta * Follows);
        // Mostly forward, however far aside the way leads.
        if (Maths.LookRotation(goal - Object.Position + new Vector3(0, 0, 10), Vector3.UnitY) is { } turn)
            Object.Rotation = Maths.Lerp(Object.Rotation, turn, Time.Delta * Turns);
    }

    protected override void TriggerEnter(Collider own, Collider other)
    {
        if (referee?.Charge.Hit() == true)
        {
            // Guard isn't started on this path, so nothing here switches the collider on again.
            body.IsOn = false;
            GetComponent<ClipPlayer>()?.Play("die_npc");
            return;
        }
        referee?.Display.NpcSpeechOn(Object, $"dealer_hit{Chance.Range(1, Calls + 1)}");
        StartRoutine(Flash());
        StartRoutine(Guard());
    }

    private IEnumerator Flash()
    {
        ToonLook.Hit.Apply(Object);
        yield return Wait.Seconds(FlashTime);
        ToonLook.Day.Apply(Object);
    }

    private IEnumerator Guard()
    {
        body.IsOn = false;
        yield return Wait.Seconds(Untouchable);
        body.IsOn = true;
    }
}
