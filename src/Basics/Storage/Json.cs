using System.Collections;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Drumroad.Basics.Storage;

/// <summary>
/// Records as JSON: public fields and properties under their exact names, what is missing at its default,
/// texts and lists null only where they are declared so.
/// </summary>
public static class Json
{
    private static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyFields = true,
        IgnoreReadOnlyProperties = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { FillGaps } },
    };

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, options);

    /// <exception cref="JsonException">The text is damaged.</exception>
    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, options);

    /// <summary>
    /// Has the code that writes and reads such records compiled now.
    /// Only what the sample holds is compiled: a list needs an entry. For any thread.
    /// </summary>
    public static void WarmUp<T>(T sample) => Read<T>(Write(sample));

    public static void Save<T>(this Store store, string key, T record) => store.SetText(key, Write(record));

    /// <summary>The record under a key, or none when it is missing or empty. A damaged text is set aside and answers none too.</summary>
    public static T? Load<T>(this Store store, string key)
    {
        string text = store.GetText(key);
        if (text == "") return default;
        try
        {
            return Read<T>(text);
        }
        catch (JsonException)
        {
            store.SetAside(key);
            return default;
        }
    }

    /// <summary>A list of records under a key, without empty places, or none as for <see cref="Load"/>.</summary>
    public static List<T>? LoadList<T>(this Store store, string key) where T : class => store.Load<List<T?>>(key)?.OfType<T>().ToList();

    private static void FillGaps(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        var members = type.Properties
            .Where(p => p is { Get: not null, Set: not null, IsGetNullable: false } && p.PropertyType.IsAssignableTo(typeof(IEnumerable)))
            .ToArray();
        if (members.Length == 0) return;
        type.OnDeserialized = record =>
        {
            foreach (var member in members)
                if (member.Get!(record) is null) member.Set!(record, Empty(member.PropertyType));
        };
    }

    private static object? Empty(Type type) =>
        type == typeof(string) ? "" : type.IsArray ? Array.CreateInstance(type.GetElementType()!, 0) : type.IsAbstract ? null : Activator.CreateInstance(type);
}
