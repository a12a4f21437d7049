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

    /// <summary>Opens a first visit's tutorial just after the frame that builds the screen, as both at once would stutter.</summary>
    public static async Task IntroduceAsync(string key, TutorialType tutorial)
    {
        if (!Take(key))
            return;

        await Wait.Frames(2);
        await tutorial.ShowPopupAsync(isAlwaysShowButton: true);
    }
}
