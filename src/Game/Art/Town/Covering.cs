namespace Drumroad.Game.Art.Town;

/// <summary>What floors and walls are made of.</summary>
internal enum Covering { Boards, Tiles, Flags, Stripes, Drums, Stars, Bricks, Lawn, Road, Ceiling }
