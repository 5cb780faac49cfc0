namespace Drumroad.Game.Art.World;

/// <summary>What the road is made of.</summary>
public enum Paving { Dirt, Sand, Cobbles, Planks, Slabs, Snow, Rails, Ash, Carpet }
