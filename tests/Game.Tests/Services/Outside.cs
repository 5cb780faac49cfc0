using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Drumroad.Game.Tests.Services;

/// <summary>The world outside the game: a server on the loopback address, the settings that name it, and a desktop that only takes notes.</summary>
internal sealed class Outside : IDesktop, IDisposable
{
    private readonly HttpListener server = new();
    private readonly List<string> settings = [];

    public Outside()
    {
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            Root = $"http://{free.LocalEndpoint}/";
        }
        server.Prefixes.Add(Root);
        server.Start();
        _ = Task.Run(Serve);
        Desktop.Current = this;
    }

    public string Root { get; }
    public ConcurrentDictionary<string, byte[]> Pages { get; } = [];
    /// <summary>Where the server sends those who ask for a path.</summary>
    public ConcurrentDictionary<string, string> Moved { get; } = [];
    /// <summary>Path and body of every request.</summary>
    public ConcurrentQueue<string> Asked { get; } = [];
    /// <summary>No answer leaves before this is done.</summary>
    public Task Gate { get; set; } = Task.CompletedTask;
    /// <summary>All that was copied or opened.</summary>
    public List<string> Handed { get; } = [];

    public void Say(string path, string text) => Pages[path] = Encoding.UTF8.GetBytes(text);
    public void Set(Address address, string path) => Set(address.Setting, Root + path);

    public void Set(string setting, string value)
    {
        settings.Add(setting);
        Environment.SetEnvironmentVariable(setting, value);
    }

    public bool Copy(string text)
    {
        Handed.Add(text);
        return true;
    }

    public bool Open(Uri place) => Copy(place.AbsoluteUri);

    public void Dispose()
    {
        foreach (string setting in settings) Environment.SetEnvironmentVariable(setting, null);
        Desktop.Current = null;
        server.Abort();
    }

    private async Task Serve()
    {
        while (true) _ = Answer(await server.GetContextAsync());
    }

    private async Task Answer(HttpListenerContext call)
    {
        string path = call.Request.Url!.AbsolutePath[1..];
        Asked.Enqueue($"{path} {await new StreamReader(call.Request.InputStream).ReadToEndAsync()}".Trim());
        await Gate;
        if (Pages.TryGetValue(path, out var page)) await call.Response.OutputStream.WriteAsync(page);
        else if (Moved.TryGetValue(path, out string? place)) call.Response.Redirect(place);
        else call.Response.StatusCode = (int)HttpStatusCode.NotFound;
        call.Response.Close();
    }
}
