namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>Moves the tutorial's hand from widget to widget, and remembers its way for players who go back.</summary>
internal sealed class HandTrail(SceneObject hub)
{
    private readonly List<SceneObject> pointedAt = [];
    private SceneObject? mark_tutorial;

    public bool IsOn(SceneObject target) => mark_tutorial.IsAlive() && mark_tutorial.Parent == target && mark_tutorial.ActiveSelf;

    public void Put(SceneObject target, Vector3 place)
    {
        pointedAt.Remove(target);
        pointedAt.Add(target);
        // A screen that was thrown away has taken the hand along.
        if (!mark_tutorial.IsAlive()) mark_tutorial = Templates.Create("UI/mark_tutorial", hub)!;
        mark_tutorial.SetParent(target, keepWorldPose: false);
        mark_tutorial.LocalPosition = place + new Vector3(target.GetComponent<HitArea>()?.Centre ?? default, 0);
        mark_tutorial.LocalScale = Vector3.One;
        mark_tutorial.SetActive(true);
    }

    public void Hide()
    {
        pointedAt.Clear();
        if (mark_tutorial.IsAlive()) mark_tutorial.SetActive(false);
    }

    /// <summary>When what it points at has closed, the hand returns to what led there. False when all of that is gone too.</summary>
    public bool KeepInSight()
    {
        int last = pointedAt.FindLastIndex(target => target is { IsDestroyed: false, IsActive: true });
        if (last == pointedAt.Count - 1) return true;
        if (last < 0) return false;
        pointedAt.RemoveRange(last + 1, pointedAt.Count - last - 1);
        Put(pointedAt[last], default);
        return true;
    }
}
