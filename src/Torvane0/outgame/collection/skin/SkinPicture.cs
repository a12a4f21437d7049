namespace Torvane0.Outgame;

/// <summary>A skin's portrait, or the silhouette of a monster that the player has not met.</summary>
public sealed class SkinPicture : Component
{
    private Image _thumb = null!;
    private Image _shadowBlue = null!;

    public void Show(string path, bool isSilhouette = false) => ShowAsync(path, isSilhouette).Forget();

    protected override Node Layout() => Box(0, 0, _thumb = Icon().Filling(), _shadowBlue = Icon().Filling().Hidden());

    private async Task ShowAsync(string path, bool isSilhouette)
    {
        _thumb.SetActive(!isSilhouette);
        _shadowBlue.SetActive(isSilhouette);
        await (isSilhouette ? _shadowBlue : _thumb).SetTextureByPathAddressablesAsync(Node, path);
        _shadowBlue.Color = Color.Black;
    }
}
