namespace Torvane0.UI;

/// <summary>The footer that every out-game screen shares.</summary>
public sealed partial class OutgameCommonFooter : Component
{
    public static OutgameCommonFooter? Instance { get => field.IfAlive(); private set; }

    public void ForceRefresh(OutgameScreenType type)
    {
        // TODO(widgets): the footer
    }

    protected override void OnCreate() => Instance = this;
}
