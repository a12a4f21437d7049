/*
 * Gives lowercase MD5 hex of bytes or of strings, joined by a NUL so that "ab", "c" and "a", "bc"
 * differ.
 */
using System.Security.Cryptography;
using System.Text;

namespace Torvane0.Content;

/// <summary>Fingerprints that tell whether content has changed.</summary>
internal static class Hash
{
    public static string Of(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));

    public static string Of(params IEnumerable<string> parts) => Of(Encoding.UTF8.GetBytes(string.Join('\0', parts)));
}
