using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

/// <summary>Something in the world that cameras see while it is shown.</summary>
public abstract class Drawable : Component
{
    protected override void Enabled() => Stage.Of(World).Drawables.Add(this);
    protected override void Disabled() => Stage.Of(World).Drawables.Remove(this);
}
