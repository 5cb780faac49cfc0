namespace Drumroad.Engine.Platform;

/// <summary>Asks servers, off the game's thread. Whatever goes wrong, is too slow or too large answers null; so does no address, at once.</summary>
public static class Web
{
    public const int MostBytes = 4 << 20;
    private const float UsualSeconds = 10;

    private static readonly Lazy<HttpClient> client = new(() => new() { MaxResponseContentBufferSize = MostBytes });

    public static Task<byte[]?> Get(Uri? address, float seconds = UsualSeconds) => Ask(HttpMethod.Get, address, null, seconds);

    public static Task<byte[]?> Post(Uri? address, Dictionary<string, string> form, float seconds = UsualSeconds) =>
        Ask(HttpMethod.Post, address, new FormUrlEncodedContent(form), seconds);

    private static Task<byte[]?> Ask(HttpMethod method, Uri? address, HttpContent? content, float seconds) =>
        address is not null && Address.IsWeb(address) ? Task.Run(() => Send(method, address, content, seconds)) : Task.FromResult<byte[]?>(null);

    private static async Task<byte[]?> Send(HttpMethod method, Uri address, HttpContent? content, float seconds)
    {
        using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(seconds));
        using var request = new HttpRequestMessage(method, address) { Content = content };
        try
        {
            using var answer = await client.Value.SendAsync(request, limit.Token);
            return await answer.EnsureSuccessStatusCode().Content.ReadAsByteArrayAsync(limit.Token);
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or IOException or UriFormatException)
        {
            Log.Note($"No answer from {address.Host}: {e.Message}");
            return null;
        }
    }
}
