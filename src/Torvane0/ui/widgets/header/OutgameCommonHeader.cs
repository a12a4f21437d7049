namespace Torvane0.UI;

/// <summary>The header that every out-game screen shares.</summary>
public sealed partial class OutgameCommonHeader : Component
{
    public static OutgameCommonHeader? Instance { get => field.IfAlive(); private set; }

    public void ForceRefresh(OutgameScreenType screenType, bool isForceRefreshSkin)
    {
        // TODO(widgets): the header
    }

    protected override void OnCreate() => Instance = this;
}
