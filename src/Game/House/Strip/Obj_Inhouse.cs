using Drumroad.Game.House.Town;

namespace Drumroad.Game.House.Strip;

/// <summary>A work spot, or the part of a building that can be tapped: how to use it, and who does.</summary>
public sealed class Obj_Inhouse : Component
{
    /// <summary>What a knight does on arrival.</summary>
    public string aniName = "idle3";
    /// <summary>How near counts as arrived.</summary>
    public float activeDistance = 0.2f;
    /// <summary>Whether a knight keeps its eyes on the work.</summary>
    public bool stareObj = true;
    /// <summary>The ID of the building that a tap means.</summary>
    public int objCollisionType;

    private SceneObject? interactedCha;

    public void SetInteracted(SceneObject? target) => interactedCha = target;

    public StripKnight? GetInteractedPlayer() => interactedCha.IsAlive() ? interactedCha.GetComponent<StripKnight>() : null;

    /// <summary>Whether its knight stands here with tools in hand and energy to spare.</summary>
    public bool IsReadyWork() => GetInteractedPlayer() is Cha_AI_House worker && worker.GetAutoAction();

    /// <summary>Sends the knight away, so that another can take its place.</summary>
    public void SendDetachObject()
    {
        var leaving = GetInteractedPlayer();
        interactedCha = null;
        leaving?.JudgeRandomAction();
    }

    /// <summary>A knight that isn't the present user changes nothing.</summary>
    public void LeavingObject(SceneObject target)
    {
        if (target == interactedCha) interactedCha = null;
    }
}
