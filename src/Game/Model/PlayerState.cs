namespace Drumroad.Game.Model;

/// <summary>The owners of the player's state, in the order in which they load, clear and take their defaults.</summary>
public static class PlayerState
{
    public static IEnumerable<IPlayerData> Owners => [];

    public static void Load()
    {
        foreach (var owner in Owners) owner.LoadData();
    }

    public static void Clear()
    {
        foreach (var owner in Owners) owner.ClearData();
    }

    public static void BeginNew()
    {
        foreach (var owner in Owners) owner.SetDefaultData();
    }
}
