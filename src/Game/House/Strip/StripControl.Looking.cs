/*
 * Steers the main knight's gaze through a weight, which a motion drops to 0 for its length, and
 * through a point that RandomLookPos returns. That method counts its timer down by the frame time,
 * so it has to be called once a frame. LookAtModeOn instead hands out an object to look at;
 * ResetLookPos takes it away and starts the idle gaze afresh.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;

namespace Drumroad.Game.House.Strip;

/// <summary>Where the main knight looks: at the player, around, or at the pointer.</summary>
public abstract partial class StripControl
{
    protected int lookWeight = 1;
    protected float delay_rndLook;
    protected Vector3 rndLookPos;

    public void SetLookWeight(int weight)
    {
        // Without a knight the new weight isn't stored, so the same call can still take effect
        // once there is one.
        if (script_mainAI is null || weight == lookWeight) return;
        lookWeight = weight;
        script_mainAI.SetLookWeight(weight);
    }

    /// <summary>Keeps the eyes off the player during a motion.</summary>
    public IEnumerator SetLookWeightDuration(float duration)
    {
        SetLookWeight(0);
        while (duration > 0 && !changeCha && !dragOn)
        {
            yield return null;
            duration -= Time.Delta;
        }
        // While objImpact is set the weight stays at 0, although the motion is over.
        if (!objImpact) SetLookWeight(1);
    }

    public void ResetLookPos()
    {
        delay_rndLook = Chance.Range(2f, 3f);
        rndLookPos = default;
        script_mainAI?.SetLookObj(null);
        script_mainAI?.LookSide(default, 0);
    }

    /// <summary>The idle gaze: at the player for most of the time.</summary>
    public Vector3 RandomLookPos()
    {
        if (changeCha) rndLookPos = default;
        else if (delay_rndLook >= 0) delay_rndLook -= Time.Delta;
        else if (Chance.Range(0, 10) > 6)
        {
            // Of the rolls 0 to 9, the three above 6 bring the gaze back to the camera for 1 to 5
            // seconds; the other seven give a glance aside of 0.5 to 2.
            rndLookPos = default;
            delay_rndLook = Chance.Range(1f, 5f);
        }
        else
        {
            // A random point on a unit sphere, stretched and without its depth: height 0.6 leaves
            // a width of 0.8, so with turn 0 the offset is (9.6, 1.8, 0).
            float turn = Chance.Range(0, MathF.Tau), height = Chance.Range(-1f, 1f), wide = MathF.Sqrt(1 - height * height);
            rndLookPos = new(MathF.Cos(turn) * wide * 12, height * 3, 0);
            delay_rndLook = Chance.Range(0.5f, 2f);
            script_mainAI?.LookSide(rndLookPos, delay_rndLook);
        }
        // The offset is stored without the camera's place, so the gaze goes along when the camera
        // moves.
        return rndLookPos + mainCam.Position;
    }

    /// <summary>Held still, the pointer draws all eyes.</summary>
    public void LookAtModeOn(bool on)
    {
        lookAtMode = on;
        var seen = on ? viewDummy : null;
        if (script_mainAI is null || script_ui?.IsBattleReady() == true)
        {
            for (int slot = 0; slot < KnightManager.TeamSize; slot++)
                KnightManager.Instance.GetGameTeamPlayer(slot)?.body?.GetComponent<StripKnight>()?.SetLookObj(seen);
        }
        else script_mainAI.SetLookObj(seen);
        viewDummy.SetActive(on);
        // Drops the particles already in the air, so that none from an earlier press linger.
        foreach (var sparks in viewDummy.GetComponentsBelow<ParticleSystem>()) sparks.Clear();
    }

    public SceneObject? CreatLookDummy() => Templates.Create(d_look_og);

    /// <summary>Pokes the main knight.</summary>
    public IEnumerator TouchBody(bool head, float delay)
    {
        script_mainAI?.SetLookWeightDirect();
        ResetLookPos();
        mainAnim?.Play(head ? "hit_head" : "hit_body");
        script_mainAI?.EmotionAction(eEmotionKind.exciting, 1);
        yield return Wait.Seconds(delay);
    }
}
