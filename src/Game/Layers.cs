using System.Runtime.CompilerServices;

namespace Drumroad.Game;

/// <summary>The layers of scene objects, and which of them meet.</summary>
public static class Layers
{
    /// <summary>Widgets, and those that work while input is locked.</summary>
    public const int Gui = 5, GuiSystem = 6;
    /// <summary>Props of the town that notice knights.</summary>
    public const int Prop = 0;
    public const int Monster = 8, BossPart = 13, Hurdle = 14;
    public const int Building = 9, EventObject = 11;
    /// <summary>Around a knight: what flies into it can be dodged.</summary>
    public const int DodgeSensor = 12;
    /// <summary>Around a knight: draws pickups in.</summary>
    public const int OrbCollector = 15;
    public const int Pickup = 21;
    public const int AllyShot = 16, MonsterShot = 17, EnemyKnightShot = 18;
    /// <summary>Shields, dust and the like about the knights; close-ups leave it out.</summary>
    public const int ShotFigure = 24;
    /// <summary>A knight's body, in the town too.</summary>
    public const int Knight = 19;
    public const int EnemyKnight = 23;
    public const int Escort = 22;
    /// <summary>The wave that sweeps shots off the road.</summary>
    public const int Eraser = 27;

    [ModuleInitializer]
    internal static void Arrange()
    {
        LayerMatrix.Meet(AllyShot, Monster, BossPart, Hurdle, EnemyKnight);
        LayerMatrix.Meet(EnemyKnightShot, Knight, Eraser);
        LayerMatrix.Meet(MonsterShot, DodgeSensor, Knight, Escort);
        LayerMatrix.Meet(Knight, Monster, Hurdle, Prop);
        LayerMatrix.Meet(Monster, Escort);
        LayerMatrix.Meet(OrbCollector, Pickup);
    }
}
