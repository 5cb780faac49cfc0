using System.Globalization;
using System.Text.Json;
using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model;

public enum SaveState
{
    /// <summary>Nobody has played yet.</summary>
    Empty,
    Sound,
    /// <summary>Written by a later version: not to be loaded, mended or written.</summary>
    Newer,
    /// <summary>Somebody has played, but the profile is gone or cannot be read.</summary>
    ProfileLost,
}

/// <summary>What the save file is as a whole, before anything is loaded from it.</summary>
public static partial class SavedGame
{
    private const string VersionKey = "version";
    private const int OldestVersion = 100;

    private static readonly int ownVersion = VersionInt(VersionManager.GameVersion);

    public static SaveState State => StateOf(SaveFile);

    /// <summary>Trades a save without a profile for the one before it. Due before anything is written, which would push that one out.</summary>
    public static void Rescue()
    {
        if (State == SaveState.ProfileLost) SaveFile.FallBack(older => StateOf(older) == SaveState.Sound);
    }

    /// <summary>Marks the save as this version's; false when it belongs to a later one.</summary>
    public static bool Adopt()
    {
        if (IsNewer(SaveFile)) return false;
        SaveFile.SetInt(VersionKey, ownVersion);
        return true;
    }

    public static SaveState StateOf(Store save)
    {
        if (IsNewer(save)) return SaveState.Newer;
        if (HasProfile(save)) return SaveState.Sound;
        return save.Has(GuildManager.ProfileKey) || save.Has(GuildManager.HeartKey + defHeart.Stage) ? SaveState.ProfileLost : SaveState.Empty;
    }

    private static bool IsNewer(Store save) => save.GetInt(VersionKey, OldestVersion) > ownVersion;

    private static bool HasProfile(Store save)
    {
        try
        {
            return Json.Read<TaGuildData>(save.GetText(GuildManager.ProfileKey, "null")) is not null;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>The digits of a version, joined. The build sees to it that each number has one digit: 1.10 would count above 2.0.</summary>
    private static int VersionInt(string version) => int.Parse(version.Replace(".", ""), CultureInfo.InvariantCulture);
}
