/*
 * Reads and writes preferences as enciphered Base64 text. Numbers and records are turned into text
 * first, so writing goes through SetPrefsString and reading through Read and Decipher. A value
 * that cannot be deciphered reads as null, and Read then tries the ones set aside under the same
 * name. Writers set an unreadable value aside before replacing it. The IV and the pass phrase are
 * fixed at the first use of the class, and values written under others stay unreadable until those
 * return.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.Json;
using Org.BouncyCastle.Crypto;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Modes;
using Org.BouncyCastle.Crypto.Paddings;
using Org.BouncyCastle.Crypto.Parameters;

namespace Drumroad.Rules.Common;

/// <summary>
/// Preferences kept enciphered: Rijndael with blocks of 256 bits, under a key that follows from the stored name.
/// What was written under other settings than today's counts as missing, but is kept and comes back with them.
/// </summary>
public static class Crypto
{
    public const string DEFAULT_KEY = "drumroad";
    /// <summary>
    /// This needs Rijndael itself, as AES has blocks of 128 bits only. The IV must fill one block:
    /// 32 characters of one byte each.
    /// </summary>
    private const int BlockBits = 256;
    private const int KeyLength = 16;

    // Another length would not make a block or a key.
    private static readonly string IV = Setting("DRUMROAD_PREFERENCES_IV", "70413922581640379265108834717206");
    private static readonly string passPhrase = Setting("DRUMROAD_PREFERENCES_KEY", "threeknightsonadrums");
    /// <summary>
    /// A wrong key can by chance leave valid padding. Bytes that are not UTF-8 then throw here
    /// instead of passing as text, and Decipher turns that into null.
    /// </summary>
    private static readonly UTF8Encoding strictText = new(false, throwOnInvalidBytes: true);

    /// <summary>
    /// The full name is also part of the key. A change to the prefix would both hide the stored
    /// values and change their keys.
    /// </summary>
    public static string GetPrefsKey(string key) => $"{DEFAULT_KEY}_{key}";
    /// <summary>
    /// True also for a value that cannot be deciphered. The methods with a default rely on this to
    /// tell it from a missing one.
    /// </summary>
    public static bool HasPrefsKey(string key) => Preferences.Has(GetPrefsKey(key));

    /// <summary>
    /// Missing, unreadable and stored as empty all answer "" here.
    /// </summary>
    public static string GetPrefsString(string key) => Read(key) ?? "";

    /// <summary>The stored text; a missing one starts as the default and is stored as such.</summary>
    public static string GetPrefsString(string key, string missing)
    {
        if (key == "") return "";
        if (Read(key) is { } stored) return stored;
        // An unreadable value is still there, so the default is returned but not written over it.
        if (!HasPrefsKey(key)) SetPrefsString(key, missing);
        return missing;
    }

    public static void SetPrefsString(string key, string value)
    {
        if (key == "") return;
        string name = GetPrefsKey(key);
        // The empty text is stored as it is, and Decipher reads it back the same way.
        string enciphered = value == "" ? "" : EncryptString(value, KeyText(name), IV);
        // An empty result for a text that is not empty means that enciphering failed. The old
        // value then stays.
        if (enciphered == "" && value != "") return;
        // Must come before SetText, which would otherwise destroy a value that other settings
        // could still read.
        if (Decipher(name, name) is null) Preferences.SetAside(name);
        Preferences.SetText(name, enciphered);
    }

    public static long GetPrefsLong(string key) => GetNumber<long>(key, null);
    public static long GetPrefsLong(string key, long missing) => GetNumber<long>(key, missing);
    public static void SetPrefsLong(string key, long value) => SetNumber(key, value);

    /// <summary>
    /// A stored long beyond the range of int wraps and does not throw: 2147483648 reads as
    /// -2147483648.
    /// </summary>
    public static int GetPrefsInt(string key) => unchecked((int)GetPrefsLong(key));
    public static int GetPrefsInt(string key, int missing) => unchecked((int)GetPrefsLong(key, missing));
    public static void SetPrefsInt(string key, int value) => SetPrefsLong(key, value);

    public static double GetPrefsDouble(string key) => GetNumber<double>(key, null);
    public static double GetPrefsDouble(string key, double missing) => GetNumber<double>(key, missing);
    public static void SetPrefsDouble(string key, double value) => SetNumber(key, value);

    /// <summary>
    /// Every float fits exactly into a double, so one written by SetPrefsFloat comes back
    /// unchanged.
    /// </summary>
    public static float GetPrefsFloat(string key) => (float)GetPrefsDouble(key);
    public static float GetPrefsFloat(string key, float missing) => (float)GetPrefsDouble(key, missing);
    public static void SetPrefsFloat(string key, float value) => SetPrefsDouble(key, value);

    /// <summary>A record, or none when it is missing. A damaged one is set aside and answers none too.</summary>
    public static T? GetPrefsRecord<T>(string key)
    {
        string text = GetPrefsString(key);
        if (text == "") return default;
        try
        {
            return Json.Read<T>(text);
        }
        catch (JsonException)
        {
            Preferences.SetAside(GetPrefsKey(key));
            return default;
        }
    }

    public static void SetPrefsRecord<T>(string key, T value) => SetPrefsString(key, Json.Write(value));

    /// <summary>The cipher's first use takes longer than a frame. For any thread.</summary>
    public static void WarmUp()
    {
        // Runs both directions on a fixed text and touches no preferences.
        string key = KeyText(DEFAULT_KEY);
        DecryptRJ256(Decode(EncryptString(DEFAULT_KEY, key, IV)), key, IV);
    }

    public static byte[] Decode(string str) => Convert.FromBase64String(str);

    /// <summary>The enciphered message as Base64, or the empty text when it fails.</summary>
    public static string EncryptString(string message, string KeyString, string IVString)
    {
        try
        {
            return Convert.ToBase64String(Cipher(true, KeyString, IVString).DoFinal(Encoding.UTF8.GetBytes(message)));
        }
        catch (Exception e) when (e is CryptoException or ArgumentException)
        {
            Console.WriteLine("A Cryptographic error occurred: {0}", e.Message);
            return "";
        }
    }

    /// <summary>
    /// Throws on a damaged message or a wrong key; Decipher catches that. The trim removes a byte
    /// order mark, which GetString would leave in the text.
    /// </summary>
    public static string DecryptRJ256(byte[] cypher, string KeyString, string IVString) =>
        strictText.GetString(Cipher(false, KeyString, IVString).DoFinal(cypher)).TrimStart('\uFEFF');

    /// <summary>Null when missing, or when neither the value nor any that it has replaced can be deciphered.</summary>
    private static string? Read(string key)
    {
        string name = GetPrefsKey(key);
        if (!Preferences.Has(name)) return null;
        // Select is lazy, so deciphering stops at the first text that succeeds. An empty text
        // counts as found, since only null is passed over.
        return Preferences.WithSetAside(name).Select(place => Decipher(place, name)).FirstOrDefault(text => text is not null);
    }

    /// <summary>
    /// place says where the text lies, name makes the key. They differ for a value set aside, which
    /// was enciphered under its first name.
    /// </summary>
    private static string? Decipher(string place, string name)
    {
        string stored = Preferences.GetText(place);
        if (stored == "") return "";
        try
        {
            return DecryptRJ256(Decode(stored), KeyText(name), IV);
        }
        catch (Exception e) when (e is FormatException or CryptoException or ArgumentException)
        {
            // Covers text that is not Base64, wrong padding or length, and bytes that are not
            // UTF-8.
            return null;
        }
    }

    /// <summary>
    /// Without a default nothing is written as a start value and the answer is zero. With one, it
    /// is stored when the key is missing, or when the text is empty or no number. An undecipherable
    /// value (text null, key present) is left alone.
    /// </summary>
    private static T GetNumber<T>(string key, T? missing) where T : struct, INumber<T>
    {
        string? text = Read(key);
        if (T.TryParse(text, CultureInfo.InvariantCulture, out var number)) return number;
        // The text was deciphered but is no number. It is set aside before the default may replace
        // it.
        if (text is not (null or "")) Preferences.SetAside(GetPrefsKey(key));
        if (missing is { } start && (text is not null || !HasPrefsKey(key))) SetNumber(key, start);
        return missing ?? T.Zero;
    }

    /// <summary>
    /// The invariant culture here and in GetNumber keeps 1.5 from becoming "1,5" on some devices
    /// and failing to parse on others.
    /// </summary>
    private static void SetNumber<T>(string key, T value) where T : INumber<T> => SetPrefsString(key, value.ToString(null, CultureInfo.InvariantCulture));

    /// <summary>
    /// The pass phrase fills up what the name leaves open: a name of 10 characters takes its first
    /// 6. The phrase alone is longer than the key, so the slice cannot run past the end.
    /// </summary>
    private static string KeyText(string name) => (name + passPhrase)[..KeyLength];

    private static PaddedBufferedBlockCipher Cipher(bool enciphers, string key, string iv)
    {
        // A new cipher for each call: it holds state while it works, so calls from several threads
        // must not share one.
        var cipher = new PaddedBufferedBlockCipher(new CbcBlockCipher(new RijndaelEngine(BlockBits)), new Pkcs7Padding());
        cipher.Init(enciphers, new ParametersWithIV(new KeyParameter(Encoding.UTF8.GetBytes(key)), Encoding.UTF8.GetBytes(iv)));
        return cipher;
    }

    private static string Setting(string variable, string usual)
    {
        // A variable that is set but empty counts as not set.
        string value = Environment.GetEnvironmentVariable(variable) is { Length: > 0 } set ? set : usual;
        // A wrong length throws while the static fields are set up, so the class then fails at its
        // first use and not at some later value.
        return value.Length == usual.Length ? value : throw new InvalidOperationException($"{variable} must have {usual.Length} characters.");
    }
}
