namespace Drumroad.Game.Battle.Team;

/// <summary>Passes a clip's "SetEvent" on to another object under a name of the template's choice.</summary>
public sealed class AnimationReciever : Component
{
    /// <summary>The parent when none is given.</summary>
    public SceneObject? target;
    public string eventName = "SetEvent";

    public void SetEvent() => target?.SendMessage(eventName, Object);

    protected override void Start() => target ??= Object.Parent;
}
