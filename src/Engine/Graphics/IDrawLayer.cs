namespace Drumroad.Engine.Graphics;

/// <summary>Something flat that draws itself into the frame among the cameras, in the order of their depths.</summary>
public interface IDrawLayer
{
    float Depth { get; }
    bool IsShown { get; }
    void Draw(int width, int height);
}
