namespace Torvane0.UI;

/// <summary>Remembers on this device which screens have introduced themselves.</summary>
public static class FirstVisit
{
    /// <summary>True only the first time that it is asked about a key.</summary>
    public static bool Take(string key)
    {
        if (Preferences.GetInt(key) > 0)
            return false;

        Preferences.SetInt(key, 1);
        Preferences.Save();
        return true;
    }
}
