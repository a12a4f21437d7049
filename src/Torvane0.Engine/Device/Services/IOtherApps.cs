namespace Torvane0.Engine;

/// <summary>The other applications on the device, and the values shared with them.</summary>
public interface IOtherApps
{
    IReadOnlyList<string> InstalledPackages { get; }

    /// <summary>Empty when nobody has stored one.</summary>
    string GetSharedValue(string groupId, string key);

    void SetSharedValue(string groupId, string key, string value);
}
