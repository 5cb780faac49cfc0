/*
 * Checks which addresses the game fetches or opens, and when it gives a server up. Each test has
 * its own Outside without a town around it, and a refusal shows as null from Web.Get or false from
 * Desktop.
 */
namespace Drumroad.Game.Tests.Services;

public sealed class WebTests : IDisposable
{
    private readonly Outside outside = new();

    public void Dispose() => outside.Dispose();

    /// <summary>
    /// The limit itself still passes and one byte more does not; "missing" has no page and gets a
    /// 404.
    /// </summary>
    [Theory]
    [InlineData("page", Web.MostBytes, true)]
    [InlineData("page", Web.MostBytes + 1, false)]
    [InlineData("missing", 1, false)]
    public async Task Only_a_good_answer_of_bearable_size_arrives(string path, int size, bool arrives)
    {
        outside.Pages["page"] = new byte[size];
        Assert.Equal(arrives ? size : null, (await Web.Get(new(outside.Root + path)))?.Length);
    }

    [Theory]
    [InlineData("/page", true)]
    [InlineData("/moved", false)]
    [InlineData("ftp://HERE/page", false)]
    [InlineData("file://localhost/etc/hosts", false)]
    public async Task A_server_is_followed_only_within_the_web_and_not_in_circles(string place, bool arrives)
    {
        outside.Say("page", "found");
        // HERE becomes the running server's host and port, so that the ftp case differs only in
        // its scheme. "/moved" leads back to itself.
        outside.Moved["moved"] = place.Replace("HERE", new Uri(outside.Root).Authority);
        Assert.Equal(arrives, await Web.Get(new(outside.Root + "moved")) is not null);
    }

    [Fact]
    public async Task A_slow_server_is_given_up()
    {
        outside.Say("page", "late");
        // The answer is held for 5 seconds against a limit of .2.
        outside.Gate = Task.Delay(5000);
        Assert.Null(await Web.Get(new(outside.Root + "page"), seconds: .2f));
    }

    [Theory]
    [InlineData("")]
    [InlineData("file:///etc/hosts")]
    [InlineData("/bin/sh")]
    [InlineData("javascript:alert(1)")]
    [InlineData("ftp://127.0.0.1/list")]
    public void What_is_not_the_web_is_neither_fetched_nor_opened(string text)
    {
        Assert.Null(Address.Parse(text));
        Uri.TryCreate(text, UriKind.Absolute, out var place);
        // The task must be complete at once, so nothing was asked of a server. For the empty text
        // TryCreate yields null, which both calls have to bear.
        Assert.True(Web.Get(place) is { IsCompleted: true, Result: null });
        Assert.False(Desktop.OpenLink(place));
        Assert.Empty(outside.Handed);
    }

    [Fact]
    public void A_folder_is_opened_whatever_its_name()
    {
        // Unescaped, the # would cut the path short and %41 would turn into an A. Reading the path
        // back from the link must give the same name.
        var folder = Directory.CreateTempSubdirectory("my #1 photos 100%41 é");
        Assert.True(Desktop.OpenFolder(folder.FullName));
        Assert.Equal(folder.FullName, new Uri(outside.Handed.Single()).LocalPath);
        folder.Delete();
    }
}
