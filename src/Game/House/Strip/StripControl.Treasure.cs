/*
 * Shows the litter and runs the errand of sweeping up one piece. VisitTreasure stores the piece's
 * child index in eventActionIndex and picks a place to stand beside it. When the walk arrives,
 * ActiveObjImpact sees an index of 0 or more and starts GetTreasure, which sweeps, sets the index
 * back to -1 and frees the knight with DisactiveObj.
 */
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Town;

namespace Drumroad.Game.House.Strip;

/// <summary>The litter that lies about, and what knights find in it.</summary>
public abstract partial class StripControl
{
    private const float SweepSeconds = 0.5f, TreasureDistance = 1.6f;

    /// <summary>Shows the litter that the player's state says lies about.</summary>
    public void OnCreateHouseEventObject()
    {
        for (int i = 0; i < eventDummy.Children.Count; i++) eventDummy.Children[i].SetActive(GuildManager.Instance.GetHouseEventObj(i) != 0);
    }

    public IEnumerator GetTreasure()
    {
        int found = eventActionIndex;
        targetAni = "clean";
        yield return Wait.Seconds(SweepSeconds);
        // Too little strength brings a spoken line, and a failed sweep brings nothing; both leave
        // the litter shown and still reach the release below.
        if (!Sweeping.HasStrength(mainKnightPlayer)) StartRoutine(SpeechOn(script_mainAI, Localization.Get("speech_error_shortEnergy"), "", true, eEmotionKind.tired));
        else if (Sweeping.Sweep(mainKnightPlayer!, found))
        {
            pt_shine.BurstAt(eventDummy.Child(found)!.SetActive(false).Position);
            GetTreasure_CB();
        }
        yield return Wait.Seconds(SweepSeconds);
        eventActionIndex = -1;
        DisactiveObj();
    }

    /// <summary>Something was found, and paid for.</summary>
    protected virtual void GetTreasure_CB() { }

    /// <summary>Sends the main knight to what lies about.</summary>
    protected void VisitTreasure(SceneObject hit)
    {
        int found = eventDummy.Children.ToList().IndexOf(hit);
        if (found < 0 || mainCha is null) return;
        targetObj = hit;
        eventActionIndex = found;
        var place = hit.Position with { Y = 0 };
        var way = place - mainChaPos;
        // Stops short of the litter: coming from x 10 to a piece at x 4, the goal is 5.6. A knight
        // already on the spot has no direction to normalise, so it is left out.
        if (way.LengthSquared() > 0.0001f)
        {
            targetRot = Maths.LookRotation(way, Vector3.UnitY) ?? targetRot;
            place -= Vector3.Normalize(way) * TreasureDistance;
        }
        targetPos = place;
        targetAni = "";
        activeObjDistance = 0;
        script_mainAI?.SetLookObj(hit);
        script_cam.FixCam(hit, 0, 1, 0, false);
        CinemaOn(true);
    }
}
