using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Modes;

/// <summary>A dealer walks behind the knights and must arrive.</summary>
internal sealed class EscortRules(Referee referee) : QuestRules(referee)
{
    private const int DealersHits = 5, DealersStone = 92;
    /// <summary>Degrees of the way: so a slow team meets no more stones than a quick one.</summary>
    private const float PeltEvery = 58;
    private static readonly Vector3 start = new(0, 0, -20);

    private SceneObject? npc;

    public override void Prepare()
    {
        Referee.Charge.Entrust(DealersHits);
        Road.StartRoutine(PeltDealer());
    }

    public override void CallCompany()
    {
        npc = Templates.Create("Npc/npc_dealer")!;
        npc.Position = start;
        if (Knights.nightTime) ToonLook.Night.Apply(npc);
        Knights.Formation.HasDealer = true;
    }

    public override void Begin() => Knights.Opening.ShowTip("EscortGuideMsg", Opening.LongTip);

    public override void LoseCharge()
    {
        if (npc.IsAlive())
        {
            Knights.StartRoutine(Knights.DeadRotation(npc));
            Knights.View.ShowFallen(npc);
            npc = null;
        }
        base.LoseCharge();
    }

    /// <summary>The knights shield the dealer from what flies low, so now and then the nearest monster throws over their heads.</summary>
    private IEnumerator PeltDealer()
    {
        while (!Knights.GetControlEnable()) yield return null;
        for (float next = Road.maxRotX; !Referee.IsOver; next -= PeltEvery)
        {
            Enemy_Control? thrower;
            while (Road.maxRotX > next || (thrower = Road.Slots.FindNearObj()?.GetComponent<Enemy_Control>()) is null) yield return null;
            thrower.Throw(DealersStone);
        }
    }
}
