using Drumroad.Game.Art.Knights;

namespace Drumroad.Game.House.Strip;

/// <summary>Where the main knight looks: at the player, around, or at the pointer.</summary>
internal sealed class MainGaze(StripControl strip, MainWalker walker)
{
    private int lookWeight = 1;
    private float delay_rndLook;
    private Vector3 rndLookPos;

    public void SetLookWeight(int weight)
    {
        if (walker.Mind is null || weight == lookWeight) return;
        lookWeight = weight;
        walker.Mind.SetLookWeight(weight);
    }

    /// <summary>Keeps the eyes off the player during a motion.</summary>
    public IEnumerator SetLookWeightDuration(float duration)
    {
        SetLookWeight(0);
        while (duration > 0 && !walker.changeCha && !strip.Hand.dragOn)
        {
            yield return null;
            duration -= Time.Delta;
        }
        if (!walker.objImpact) SetLookWeight(1);
    }

    public void ResetLookPos()
    {
        delay_rndLook = Chance.Range(2f, 3f);
        rndLookPos = default;
        walker.Mind?.SetLookObj(null);
        walker.Mind?.LookSide(default, 0);
    }

    /// <summary>How far beside the player the idle gaze rests: not at all, for most of the time.</summary>
    public Vector3 Wander()
    {
        if (walker.changeCha) rndLookPos = default;
        else if (delay_rndLook >= 0) delay_rndLook -= Time.Delta;
        else if (Chance.Range(0, 10) > 6)
        {
            rndLookPos = default;
            delay_rndLook = Chance.Range(1f, 5f);
        }
        else
        {
            float turn = Chance.Range(0, MathF.Tau), height = Chance.Range(-1f, 1f), wide = MathF.Sqrt(1 - height * height);
            rndLookPos = new(MathF.Cos(turn) * wide * 12, height * 3, 0);
            delay_rndLook = Chance.Range(0.5f, 2f);
            walker.Mind?.LookSide(rndLookPos, delay_rndLook);
        }
        return rndLookPos;
    }

    /// <summary>Draws its eyes to the pointer's fireflies, or those of the whole team while nobody is steered.</summary>
    public void WatchPointer(bool on)
    {
        var seen = on ? strip.viewDummy : null;
        if (walker.Mind is null || strip.IsLineup)
        {
            for (int slot = 0; slot < KnightManager.TeamSize; slot++)
                KnightManager.Instance.GetGameTeamPlayer(slot)?.body?.GetComponent<StripKnight>()?.SetLookObj(seen);
        }
        else walker.Mind.SetLookObj(seen);
        strip.viewDummy.SetActive(on);
        foreach (var sparks in strip.viewDummy.GetComponentsBelow<ParticleSystem>()) sparks.Clear();
    }
}
