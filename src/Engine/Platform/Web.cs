using System.Net;

namespace Drumroad.Engine.Platform;

/// <summary>Asks servers, off the game's thread. Whatever goes wrong, is too slow or too large answers null; so does no address, at once.</summary>
public static class Web
{
    public const int MostBytes = 4 << 20;
    private const int MostRedirects = 5;
    private const float UsualSeconds = 10;

    // Left to itself, the client follows a server to addresses of any kind.
    private static readonly Lazy<HttpClient> client =
        new(() => new(new SocketsHttpHandler { AllowAutoRedirect = false }) { MaxResponseContentBufferSize = MostBytes });

    public static Task<byte[]?> Get(Uri? address, float seconds = UsualSeconds) => Ask(address, null, seconds);
    public static Task<byte[]?> Post(Uri? address, Dictionary<string, string> form, float seconds = UsualSeconds) => Ask(address, form, seconds);

    private static Task<byte[]?> Ask(Uri? address, Dictionary<string, string>? form, float seconds) =>
        address is not null && Address.IsWeb(address) ? Task.Run(() => Send(address, form, seconds)) : Task.FromResult<byte[]?>(null);

    private static async Task<byte[]?> Send(Uri address, Dictionary<string, string>? form, float seconds)
    {
        using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(seconds));
        try
        {
            for (int redirects = 0; ; redirects++)
            {
                using var answer = await (form is null
                    ? client.Value.GetAsync(address, limit.Token)
                    : client.Value.PostAsync(address, new FormUrlEncodedContent(form), limit.Token));
                if (redirects == MostRedirects || Onward(address, answer) is not { } next)
                    return await answer.EnsureSuccessStatusCode().Content.ReadAsByteArrayAsync(limit.Token);
                address = next;
                if (answer.StatusCode is not (HttpStatusCode.TemporaryRedirect or HttpStatusCode.PermanentRedirect)) form = null;
            }
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or IOException or UriFormatException)
        {
            Log.Note($"No answer from {address.Host}: {e.Message}");
            return null;
        }
    }

    /// <summary>Where a server sends the asker on to: only within the web, and never from https to http.</summary>
    private static Uri? Onward(Uri asked, HttpResponseMessage answer)
    {
        if ((int)answer.StatusCode / 100 != 3 || answer.Headers.Location is not { } place || !Uri.TryCreate(asked, place, out var next)) return null;
        return next.Scheme == asked.Scheme || next.Scheme == Uri.UriSchemeHttps ? next : null;
    }
}
