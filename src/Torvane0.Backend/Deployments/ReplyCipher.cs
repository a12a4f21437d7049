namespace Torvane0.Backend;

/// <summary>The cipher of times, tokens and score proofs: AES-256-CBC under the deployment's key, written as Base64.</summary>
internal sealed class ReplyCipher(DeploymentKeys keys)
{
    private readonly byte[] _key = Convert.FromHexString(keys.CipherKey);
    private readonly byte[] _iv = Convert.FromHexString(keys.CipherIv);

    public string Encipher(string text)
    {
        using var aes = CreateAes();
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(text), _iv));
    }

    /// <summary>Null when the text was not enciphered with this key.</summary>
    public string? Decipher(string base64)
    {
        try
        {
            using var aes = CreateAes();
            return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(base64), _iv));
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            return null;
        }
    }

    private Aes CreateAes()
    {
        var aes = Aes.Create();
        aes.Key = _key;
        return aes;
    }
}
