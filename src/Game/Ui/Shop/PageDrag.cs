namespace Drumroad.Game.Ui.Shop;

/// <summary>Draws a page aside with the pointer, wherever on it the drag begins.</summary>
internal sealed class PageDrag : Component, IDraggable
{
    private float drawn;

    /// <summary>Told how far the page was drawn to the right.</summary>
    public event Action<float>? Released;

    public bool CanDrag(Vector2 way) => true;
    public void Grab() => drawn = 0;
    public void Wheel(float notches) { }

    public void Drag(Vector2 way)
    {
        drawn += way.X;
        Object.Part("page").LocalPosition = new(drawn, 0, 0);
    }

    public void Release()
    {
        if (drawn != 0) Released?.Invoke(drawn);
    }
}
