using System.Security.Cryptography;

namespace Torvane0.Utils.StringUtil;

/// <summary>Random identifiers and small text shapes.</summary>
public static class StringUtil
{
    /// <summary>Leaves out the characters that are easily misread: i, j, l, o, I, O, 0 and 1.</summary>
    private const string ReadableAlphabet = "abcdefghkmnpqrstuvwxyzABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    /// <summary>A short id that a person can copy. It ignores the game's seed, or clients with one seed would share their ids.</summary>
    public static string GenerateDeprecatedUniqueID(int length) => RandomNumberGenerator.GetString(ReadableAlphabet, Math.Max(0, length));

    public static string GenerateUuiDv4() => Guid.NewGuid().ToString("N");

    public static string[] CommaToArrayStr(this string commaStr) => commaStr.Split(',');

    public static string ToRarityStarString(int rarity) => new('★', Math.Max(0, rarity));

    /// <summary>Every character followed by a space.</summary>
    public static string Spaced(this string source) => string.Concat(source.EnumerateRunes().Select(rune => $"{rune} "));
}
