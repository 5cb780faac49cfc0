namespace Drumroad.Game.Art.Motion;

/// <summary>A point that floats after another: what a <see cref="Hair_bone"/> trails.</summary>
public sealed class Hair_dummy : Component
{
    public SceneObject? target { get; set; }
    public int speed { get; set; } = 18;

    protected override void LateUpdate()
    {
        if (target.IsAlive()) Object.Position = Maths.Lerp(Object.Position, target.Position, Hair_bone.Step * speed);
    }
}
