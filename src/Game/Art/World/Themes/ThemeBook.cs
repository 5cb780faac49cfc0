namespace Drumroad.Game.Art.World.Themes;

/// <summary>The themes of all maps by what follows "map" in their names.</summary>
internal static partial class ThemeBook
{
    public static Theme? Find(string name) => name.ToLowerInvariant() switch
    {
        _ => DaisyDowns,
    };
}
