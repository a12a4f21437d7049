using System.Security.Cryptography;
using System.Text;

namespace Torvane0.Net;

/// <summary>The cipher shared with the backend for the server time and ranking tokens: AES-256-CBC, written as Base64.</summary>
public static class ServerCipher
{
    private static byte[] IV => Convert.FromHexString(EasySaveUtility.GetServerTimeIV());

    public static string Encrypt(string text)
    {
        using var aes = CreateAes();
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(text), IV));
    }

    public static string Decrypt(string base64)
    {
        using var aes = CreateAes();
        return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(base64), IV));
    }

    private static Aes CreateAes()
    {
        var aes = Aes.Create();
        aes.Key = Convert.FromHexString(EasySaveUtility.GetServerTimeKey());
        return aes;
    }
}
