namespace Torvane0.Engine;

/// <summary>A device with no sister application: a shared value is seen by this process alone.</summary>
internal sealed class NoOtherApps : IOtherApps
{
    private readonly Dictionary<(string Group, string Key), string> _values = [];

    public IReadOnlyList<string> InstalledPackages => [];

    public string GetSharedValue(string groupId, string key) => _values.GetValueOrDefault((groupId, key), "");

    public void SetSharedValue(string groupId, string key, string value) => _values[(groupId, key)] = value;
}
