/*
 * Turns a JSON document from the web into a list of games with their pictures. Fetch drops the
 * whole document if it denies this game or loses the roll; otherwise it loads the pictures one by
 * one and adds the entries that IsListed admits. Picture looks in the cache on disk before it
 * downloads, and Decode checks the size of both. A picture that fails is null, and its game stays
 * listed.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Drumroad.Game.Ui.Services;

public sealed record MoreGamePackage(string aosPackage, Texture? itemBGTexture);

/// <summary>The publisher's other games and the pictures of their popup, as a document on the web names them.</summary>
public sealed partial record MoreGameList(IReadOnlyList<MoreGamePackage> Games)
{
    /// <summary>In pixels. A small file can unpack to more than the computer has.</summary>
    private const int LongestSide = 2048;

    public static readonly MoreGameList Empty = new([]);

    public Texture? mainBGTexture { get; private init; }
    public Texture? gotItTexture { get; private init; }
    public Texture? itemBackBGTexture { get; private init; }
    public Texture? moreBGTexture { get; private init; }
    public Texture? startBGTexture { get; private init; }
    public Texture? closeBGTexture { get; private init; }

    /// <summary>For any thread. Empty when there is no document, it makes no sense, or its rate lies below the roll.</summary>
    public static async Task<MoreGameList> Fetch(int roll)
    {
        if (await Web.Get(Common.MoreGames.Uri) is not { } bytes || Read(bytes) is not { } document) return Empty;
        // With a RATE of 30, a roll of 30 passes and 31 gives Empty. A roll of 0 passes at any
        // rate from 0 up, and a missing RATE reads as 0.
        if (Common.Entries(document.DENY_APPID).Intersect(Common.OwnIds).Any() || document.RATE < roll) return Empty;
        var games = new List<MoreGamePackage>();
        // The record holds this same list object, so the games added below appear in it.
        var list = new MoreGameList(games)
        {
            mainBGTexture = await Picture(document.BG_IMG_URL_COL),
            gotItTexture = await Picture(document.GOTIT_IMG_URL),
            itemBackBGTexture = await Picture(document.ICONBACK_IMG_URL),
            moreBGTexture = await Picture(document.MORE_IMG_URL),
            startBGTexture = await Picture(document.START_IMG_URL),
            closeBGTexture = await Picture(document.X_IMG_URL),
        };
        // PACKAGE may be missing, and its entries may be null or lack an id; those are passed
        // over.
        foreach (var game in document.PACKAGE ?? [])
            if (game is { AOS_PACKAGE: { } id } && IsListed(game)) games.Add(new(id, await Picture(game.IMG_URL)));
        return list;
    }

    private static Document? Read(byte[] json)
    {
        try
        {
            // The JSON text null gives null as well, which Fetch treats like a broken document.
            return JsonSerializer.Deserialize<Document>(new MemoryStream(json));
        }
        catch (JsonException e)
        {
            Log.Note($"The list of games makes no sense: {e.Message}");
            return null;
        }
    }

    private static bool IsListed(Entry game)
    {
        // A match on either of the entry's two ids is enough to drop it.
        if (Common.OwnIds.Concat(Common.HiddenIds).Any(id => id == game.AOS_PACKAGE || id == game.iOS_APPID)) return false;
        string country = Common.userCountryCode;
        // Allowing beats denying: a country on both lists passes, and so does one on neither. An
        // allow list alone shuts nobody out.
        return Common.Entries(game.AOS_ALLOW_CONTRY_CODE).Contains(country) || !Common.Entries(game.AOS_DENY_CONTRY_CODE).Contains(country);
    }

    /// <summary>The address comes from outside: only a plain name may become a file of the cache.</summary>
    private static async Task<Texture?> Picture(string? address)
    {
        if (address is null) return null;
        // An address ending in "/hare" gives "hare". One that ends in a slash gives an empty name,
        // which PlainName refuses, so its picture is loaded but not cached.
        string name = address[(address.LastIndexOf('/') + 1)..];
        string? file = PlainName().IsMatch(name) ? Path.Combine(Common.PatchFileFullPathFromDisk, name) : null;
        // A cached file that no longer decodes falls through to the download.
        if (file is not null && FMUtil.ReadFile(file) is { } kept && Decode(kept) is { } known) return known;
        if (await Web.Get(Address.Parse(address + ".png")) is not { } png || Decode(png) is not { } picture) return null;
        // Written only after decoding, so an error page does not settle in the cache.
        if (file is not null) FMUtil.WriteFile(png, file);
        return picture;
    }

    /// <summary>
    /// Reads the bounds before any pixels are unpacked. A side of 2048 passes, 2049 gives null.
    /// </summary>
    private static Texture? Decode(byte[] png) =>
        SKBitmap.DecodeBounds(png) is { Width: > 0 and <= LongestSide, Height: <= LongestSide } ? Texture.Read(png) : null;

    // Some systems keep a few names for their devices.
    [GeneratedRegex(@"\A(?!(con|prn|aux|nul|com\d|lpt\d)(\.|\z))[a-z0-9_][a-z0-9_.-]{0,99}\z", RegexOptions.IgnoreCase)]
    private static partial Regex PlainName();

    /// <summary>
    /// The names are the JSON keys, matched by exact case, so renaming one silently leaves it null
    /// or 0.
    /// </summary>
    private sealed record Document(
        string? DENY_APPID, int RATE, Entry?[]? PACKAGE,
        string? BG_IMG_URL_COL, string? GOTIT_IMG_URL, string? ICONBACK_IMG_URL, string? MORE_IMG_URL, string? START_IMG_URL, string? X_IMG_URL);

    private sealed record Entry(string? AOS_PACKAGE, string? iOS_APPID, string? IMG_URL, string? AOS_ALLOW_CONTRY_CODE, string? AOS_DENY_CONTRY_CODE);
}
