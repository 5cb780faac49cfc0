using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

/// <summary>Something in the world that cameras see while it is shown.</summary>
public abstract class Drawable : Component
{
    protected override void Enabled() => DrawList.Of(World).Drawables.Add(this);
    protected override void Disabled() => DrawList.Of(World).Drawables.Remove(this);
}
