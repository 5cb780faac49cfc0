namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>A drawn sheet whose player can be stopped, and tells which tile it shows.</summary>
public sealed class Ef_ani_loop_simple : Ef_ani_loop
{
    public int index => Tile;

    public void EfOff() => Object.SetActive(false);
}
