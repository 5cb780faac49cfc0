namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>A line that hangs straight down from its object, however that is held. Its first child hangs at the end.</summary>
public sealed class Ef_fishingLine : Component
{
    public float length = 3;

    private Line? myLineRender;

    protected override void Wake() => myLineRender = GetComponent<Line>();

    protected override void LateUpdate()
    {
        var targetPos = Object.Position - new Vector3(0, length * Object.WorldScale.Y, 0);
        if (myLineRender is not null) (myLineRender.From, myLineRender.To) = (Object.Position, targetPos);
        Object.Child(0)?.Place(targetPos, Quaternion.Identity);
    }
}
