namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>A line that hangs straight down from its object, however that is held. Its "bobber" hangs at the end.</summary>
public sealed class Ef_fishingLine : Component
{
    public float length = 3;

    private Line myLineRender = null!;
    private SceneObject bobber = null!;

    protected override void Wake() => (myLineRender, bobber) = (GetComponent<Line>()!, Object.Part("bobber"));

    protected override void LateUpdate()
    {
        var targetPos = Object.Position - new Vector3(0, length * Object.WorldScale.Y, 0);
        (myLineRender.From, myLineRender.To) = (Object.Position, targetPos);
        bobber.Place(targetPos, Quaternion.Identity);
    }
}
