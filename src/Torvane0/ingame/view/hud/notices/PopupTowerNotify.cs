/*
 * Lays out the banner with a picture that has no path yet, then OnStart gives it the texture for
 * the selected tower's game mode.
 */
namespace Torvane0.Ingame;

/// <summary>Tells the climber that the floor's exit has opened.</summary>
public sealed class PopupTowerNotify : PassingNotice
{
    private Image _image = null!;

    public static string Path() => $"{DirectoryType.Prefabs}/{DirectoryType.Outgame}/{DirectoryType.Tower}/PopupTowerNotify";

    protected override Node Layout() => Banner(_image = Icon(size: 128), "扉が開いた！", "出口へ急ごう");

    protected override void OnStart()
    {
        base.OnStart();
        // With no tower selected the key is null, and the path ends in plain "gateopen".
        var key = TowerService.SelectedTower?.GameModeType.ResourceKey();
        _image.SetTextureByPath($"{DirectoryType.Textures}/{DirectoryType.Outgame}/{DirectoryType.Tower}/gateopen{key}");
    }
}
