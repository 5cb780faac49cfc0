namespace Drumroad.Engine.Graphics;

/// <summary>Something flat that draws itself into the frame among the cameras, in the order of their depths.</summary>
public interface IDrawLayer
{
    float Depth { get; }
    bool IsShown { get; }
    /// <summary>Comes for all layers before anything is drawn: what it leaves to workers is done while the cameras draw.</summary>
    void Prepare(int width, int height);
    void Draw(int width, int height);
}
