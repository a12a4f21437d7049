namespace Torvane0.Core;

/// <summary>Application state that several features share.</summary>
public static class CommonService
{
    private static readonly SceneRef<Camera> LiveCamera = new();

    /// <summary>A plain "x.y.z"; empty until start-up has recorded it.</summary>
    public static string CurrentAppVersion { get; set; } = "";

    /// <summary>Set by a failed download until the time server answers; account transfer asks it before it takes the device for offline.</summary>
    public static bool IsAirPlaneMode { get; set; }

    /// <summary>Set once a match has been played that counts towards the store-review prompt.</summary>
    public static bool CanShowReviewPopup { get; set; }

    /// <summary>The scene's main camera, looked up again once the remembered one has been destroyed.</summary>
    public static Camera? CameraMain => LiveCamera.Value ??= Camera.Main;

    public static async Task InitAsync()
    {
        await MainThread.Switch();
        CurrentAppVersion = App.Version;
    }
}
