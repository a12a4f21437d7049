namespace Torvane0.Core;

/// <summary>Notices the application going to the background and coming back. A window that only loses focus does neither.</summary>
public sealed class ApplicationBackgroundObserver : Component
{
    private bool _isBackground;

    /// <summary>True on going to the background. Raised once per change.</summary>
    public static event Action<bool>? ChangedBackgroundStatus;

    public static ApplicationBackgroundObserver? Instance { get; private set; }

    public static void Init()
    {
        Instance = Node.Create<ApplicationBackgroundObserver>();
        Instance.Node.KeepAcrossScenes = true;
    }

    protected override void OnCreate() => App.PauseChanged += OnApplicationPause;

    protected override void OnDestroy()
    {
        App.PauseChanged -= OnApplicationPause;
        ChangedBackgroundStatus = null;
    }

    private void OnApplicationPause(bool pauseStatus)
    {
        Debug.Log($"pauseStatus: {pauseStatus}");
        ChangeBackgroundStatus(pauseStatus);
    }

    private void ChangeBackgroundStatus(bool isBackground)
    {
        if (isBackground != _isBackground)
        {
            _isBackground = isBackground;
            ChangedBackgroundStatus?.Invoke(isBackground);
        }
    }
}
