using System.Security.Cryptography;

namespace Torvane0.Core;

/// <summary>Reads the deployment's key file, and keeps a few device values in a store of their own.</summary>
public static class EasySaveUtility
{
    public const string KeyFileName = "Data.bytes";

    private const string StoreFileName = "values.json";
    private const string RandomKeyTag = "RandomKey";
    private const string RandomKeyAlphabet = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz";
    private const int RandomKeyLength = 7;

    private static bool InitializeRandomKeyFlag;

    /// <summary>The key file as it is shipped.</summary>
    public static string PackagedKeyFilePath => Path.Combine(App.PackagePath, "Data", KeyFileName);

    /// <summary>The copy that start-up makes in the data folder.</summary>
    public static string CopiedKeyFilePath => Path.Combine(ApplicationExtension.PersistentDataPath, KeyFileName);

    /// <summary>The key file that this platform reads. A missing file or tag is an error that reaches the reader.</summary>
    public static KeyValueFile KeyFile =>
        KeyValueFile.Open(ApplicationExtension.IsEditor || ApplicationExtension.Is_iOS ? PackagedKeyFilePath : CopiedKeyFilePath);

    private static KeyValueFile Store => KeyValueFile.Open(Path.Combine(ApplicationExtension.PersistentDataPath, StoreFileName));

    public static string GetDBKey() => ApplicationExtension.IsEditor ? "" : KeyFile.Get<string>("DBKey");

    public static string GetServerTimeKey() => KeyFile.Get<string>("ServerTimeKey");

    public static string GetServerTimeIV() => KeyFile.Get<string>("ServerTimeIV");

    /// <summary>A key that is made anew in every process.</summary>
    public static string GetRandomKey()
    {
        if (!InitializeRandomKeyFlag)
        {
            InitRandomKey(RandomKeyLength);
        }

        return KeyFile.Get<string>(RandomKeyTag);
    }

    public static void InitRandomKey(int numDidit)
    {
        var key = RandomNumberGenerator.GetString(RandomKeyAlphabet, numDidit);
        Write(KeyFile, RandomKeyTag, key);
        Write(KeyValueFile.Open(CopiedKeyFilePath), RandomKeyTag, key);
        InitializeRandomKeyFlag = true;
    }

    /// <summary>The stored value; when there is none, <paramref name="defaultValue"/> is stored and returned.</summary>
    public static bool Get(string key, bool defaultValue) => GetOrStore(key, defaultValue);

    /// <inheritdoc cref="Get"/>
    public static string GetStr(string key, string defaultValue) => GetOrStore(key, defaultValue);

    public static T Load<T>(string key, T fallback) => Store.Get(key, fallback);

    public static void Save<T>(string key, T value) => Write(Store, key, value);

    private static T GetOrStore<T>(string key, T defaultValue)
    {
        if (Store.TryGet<T>(key, out var value))
        {
            return value;
        }

        Save(key, defaultValue);
        return defaultValue;
    }

    private static void Write<T>(KeyValueFile file, string tag, T value)
    {
        file.Set(tag, value);
        file.Save();
    }
}
