namespace Drumroad.Game.App;

/// <summary>Named values that a caller hands to a popup or a screen. Case does not matter; a missing name reads as none.</summary>
public sealed class ActionParam
{
    private readonly Dictionary<string, object?> values = new(StringComparer.OrdinalIgnoreCase);

    public object? this[string name]
    {
        get => values.GetValueOrDefault(name);
        set => values[name] = value;
    }

    public bool IsExist(string name) => values.ContainsKey(name);
    public T Get<T>(string name, T missing) => values.TryGetValue(name, out var value) && value is T found ? found : missing;
}
