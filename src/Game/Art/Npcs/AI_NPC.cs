/*
 * Keeps a figure alternating between a resting clip and one of two gestures, in an endless routine
 * that starts in Enabled.
 */
namespace Drumroad.Game.Art.Npcs;

/// <summary>A bystander: rests, does one of two other things for a moment, rests again.</summary>
public sealed class AI_NPC : Component
{
    private int action = 1;

    protected override void Start()
    {
        foreach (var (clip, speed) in (ReadOnlySpan<(string, float)>)[("idle_npc1", 0.3f), ("idle_npc2", 0.6f), ("idle_npc3", 0.6f)])
            if (GetComponent<ClipPlayer>()?[clip] is { } state) state.Speed = speed;
    }

    protected override void Enabled() => StartRoutine(Act());

    private IEnumerator Act()
    {
        for (float delay = Chance.Range(1f, 4); ;)
        {
            yield return Wait.Seconds(delay);
            // Taken before action changes, because it settles both the next clip and its length: 1
            // to 2 seconds for clip 2 or 3, 2 to 5 for clip 1.
            bool rested = action == 1;
            action = rested ? Chance.Range(2, 4) : 1;
            delay = rested ? Chance.Range(1f, 2) : Chance.Range(2f, 5);
            GetComponent<ClipPlayer>()?.CrossFade("idle_npc" + action);
        }
    }
}
