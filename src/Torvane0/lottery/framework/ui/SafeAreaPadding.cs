namespace Fenmoor.Shared.UI.Resolution;

/// <summary>Keeps a panel of the framework inside the safe area, the way the game's own canvases are kept.</summary>
public sealed class SafeAreaPadding : Component
{
    protected override void OnCreate() => Node.GetOrAddComponent<SafeAreaBounds>();
}
