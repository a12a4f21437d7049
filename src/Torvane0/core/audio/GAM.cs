namespace Torvane0.Audio;

/// <summary>The way to the sound player of the current scene.</summary>
public static class GAM
{
    private static MWAudioManager? _instance;

    /// <summary>Found or made on first use; null when its template cannot be made.</summary>
    public static MWAudioManager? I => _instance = _instance.IfAlive()
        ?? Scene.Find<MWAudioManager>(includeInactive: true)
        ?? PrefabsType.MWAudioManager.InstantiateThis<MWAudioManager>(AssetLoadType.Builtin);
}
