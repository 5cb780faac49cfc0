using Drumroad.Engine.Audio;

namespace Drumroad.Game.Art.Sounds;

/// <summary>All clips by name. A folder before the name ("soundEf/", "BGM/") makes no difference.</summary>
public static class Sounds
{
    private static readonly Dictionary<string, AudioClip> clips = Effects.All.Concat(Voices.All).Concat(Tunes.All).ToDictionary(c => c.Name, StringComparer.OrdinalIgnoreCase);

    public static IEnumerable<AudioClip> All => clips.Values;

    /// <summary>Null when there is no such clip, which plays as silence.</summary>
    public static AudioClip? Find(string path) => clips.GetValueOrDefault(path[(path.LastIndexOf('/') + 1)..]);
}
