namespace Drumroad.Game.Art.Monsters;

/// <summary>The bones that every monster has. Right is the monster's own right, at positive x.</summary>
internal enum Joint { Root, Heart, Head, Jaw, Tip, ArmR, ArmL, HandR, HandL, LegR, LegL, Tail }
