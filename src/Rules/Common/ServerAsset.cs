using System.Globalization;

namespace Drumroad.Rules.Common;

/// <summary>The game's switches and numbers by name; a name without a value gives the caller's default.</summary>
public sealed class ServerAsset : Singleton<ServerAsset>
{
    private readonly Dictionary<string, string> values =
        AssetManager.Instance.ServerParam.GetList().ToDictionary(row => row._Key, row => row._Value);

    public string Get(string key, object? fallback) =>
        values.GetValueOrDefault(key) ?? Convert.ToString(fallback, CultureInfo.InvariantCulture) ?? "";

    public int GetInt(string key, object fallback) => int.Parse(Get(key, fallback), CultureInfo.InvariantCulture);
}
