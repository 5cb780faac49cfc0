using System.Net.Mail;

namespace Drumroad.Engine.Platform;

/// <summary>The clipboard and the programs around the game. Both answer whether it worked.</summary>
public interface IDesktop
{
    bool Copy(string text);
    bool Open(Uri place);
}

/// <summary>Hands the desktop only what is safe to open: pages of the web, folders and empty letters. Tests and tools have none, and all fails.</summary>
public static class Desktop
{
    public static IDesktop? Current { get; set; }

    public static bool Copy(string text) => Current?.Copy(text) ?? false;
    public static bool OpenLink(Uri? page) => page is not null && Address.IsWeb(page) && Open(page);
    public static bool OpenFolder(string path) => Directory.Exists(path) && Open(new UriBuilder(Uri.UriSchemeFile, "") { Path = Escape(path) }.Uri);

    public static bool WriteMail(MailAddress to, string body) =>
        Uri.TryCreate($"mailto:{Uri.EscapeDataString(to.User)}@{to.Host}?body={Uri.EscapeDataString(body)}", UriKind.Absolute, out var letter) && Open(letter);

    private static bool Open(Uri place) => Current?.Open(place) ?? false;

    /// <summary>A percent sign in a folder's name would be read as the start of a code.</summary>
    private static string Escape(string path) => Path.GetFullPath(path).Replace("%", "%25");
}
