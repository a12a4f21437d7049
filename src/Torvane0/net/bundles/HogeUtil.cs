namespace Torvane0.AssetBundle.Runtime.Service;

/// <summary>The scramble of a file's first bytes, which keeps other tools from recognising it.</summary>
public static class HogeUtil
{
    private const int ScrambledBytes = 49;
    private const int UploadKey = 0x6B;

    private static int _HogeInt;

    /// <summary>The deployment's bundle key.</summary>
    public static int HogeInt
    {
        get
        {
            if (_HogeInt == 0)
            {
                Debug.AssetBundleLog($"RuntimePlatform :{AssetBundleUtil.GetPlatformDirectoryName()}");
                _HogeInt = EasySaveUtility.KeyFile.Get<int>("ABCryptKey");
            }

            return _HogeInt;
        }
    }

    /// <summary>A plain copy of a file from the content server.</summary>
    public static byte[] DeHoge(byte[] source) => Flip([.. source], HogeInt);

    /// <summary>Scrambles an upload in place.</summary>
    public static byte[] EnHoge(byte[] plainFile) => Flip(plainFile, UploadKey);

    private static byte[] Flip(byte[] bytes, int key)
    {
        var mask = (byte)(key + bytes.Length);
        foreach (ref var value in bytes.AsSpan(0, Math.Min(ScrambledBytes, bytes.Length)))
            value ^= mask == 0 ? (byte)key : mask;
        return bytes;
    }
}
