namespace Torvane0.Engine;

/// <summary>Settings that belong to the device and not to the player's save. Written on <see cref="Save"/> and on pause.</summary>
public static class Preferences
{
    private const string FileName = "preferences.json";

    private static KeyValueFile? _file;
    private static string? _folder;

    private static KeyValueFile Store
    {
        get
        {
            if (_file is null || _folder != App.DataPath)
            {
                _folder = App.DataPath;
                _file = KeyValueFile.Open(Path.Combine(_folder, FileName));
            }

            return _file;
        }
    }

    public static int GetInt(string key, int fallback = 0) => Store.Get(key, fallback);

    public static float GetFloat(string key, float fallback = 0) => Store.Get(key, fallback);

    public static string GetString(string key, string fallback = "") => Store.Get(key, fallback);

    public static void SetInt(string key, int value) => Store.Set(key, value);

    public static void SetFloat(string key, float value) => Store.Set(key, value);

    public static void SetString(string key, string value) => Store.Set(key, value);

    public static void DeleteAll() => Store.Clear();

    /// <summary>A failed write is logged; the values stay in memory and the next save tries again.</summary>
    public static void Save()
    {
        try
        {
            _file?.Save();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences could not be saved: {error.Message}");
        }
    }
}
