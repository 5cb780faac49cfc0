namespace Drumroad.Game.Art.Town;

/// <summary>A model in two meshes: what is solid, and what of it burns at night.</summary>
internal sealed class LitModel
{
    public Sculpture Solid { get; }
    public Sculpture Lamps { get; } = new() { Shade = 0 };

    public LitModel(Action<Sculpture, Sculpture> model, float shadeReach = 1.5f)
    {
        Solid = new() { Cell = 0.2f, Tolerance = 0.03f, ShadeReach = shadeReach, Shade = 0.85f };
        model(Solid, Lamps);
    }
}
