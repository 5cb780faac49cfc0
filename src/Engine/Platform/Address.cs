namespace Drumroad.Engine.Platform;

/// <summary>A place on the web that a setting names. Without the setting there is none.</summary>
/// <param name="Setting">The environment variable.</param>
public sealed record Address(string Setting)
{
    public Uri? Uri => Parse(Environment.GetEnvironmentVariable(Setting));
    public bool IsSet => Uri is not null;

    /// <summary>Null for all but http and https.</summary>
    public static Uri? Parse(string? text) => Uri.TryCreate(text, UriKind.Absolute, out var uri) && IsWeb(uri) ? uri : null;

    internal static bool IsWeb(Uri uri) => uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps;
}
