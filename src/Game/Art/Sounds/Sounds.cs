namespace Drumroad.Game.Art.Sounds;

/// <summary>All clips by name. A folder before the name ("soundEf/", "BGM/") makes no difference.</summary>
public static class Sounds
{
    private static readonly Dictionary<string, AudioClip> clips =
        Effects.All.Concat(Voices.All).Concat(Tunes.All).ToDictionary(c => c.Name, StringComparer.OrdinalIgnoreCase);

    public static IEnumerable<AudioClip> All => clips.Values;

    /// <summary>Null, which plays as silence, for no name. A name without a clip is a fault, and silent too.</summary>
    public static AudioClip? Find(string path)
    {
        var clip = clips.GetValueOrDefault(path[(path.LastIndexOf('/') + 1)..]);
        if (clip is null && path != "") Log.Fault($"There is no sound \"{path}\".");
        return clip;
    }
}
