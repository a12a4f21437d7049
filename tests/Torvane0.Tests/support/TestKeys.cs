using System.Security.Cryptography;
using System.Text.Json;

namespace Torvane0.Tests;

/// <summary>Keys made for this test run.</summary>
internal static class TestKeys
{
    /// <summary>The text of the key file that test profiles share.</summary>
    public static string File { get; } = NewFile();

    public static string NewFile() => JsonSerializer.Serialize(new
    {
        DBKey = $"x'{RandomNumberGenerator.GetHexString(64)}'",
        ServerTimeKey = RandomNumberGenerator.GetHexString(64),
        ServerTimeIV = RandomNumberGenerator.GetHexString(32),
        ABCryptKey = RandomNumberGenerator.GetInt32(1, 256),
    });
}
