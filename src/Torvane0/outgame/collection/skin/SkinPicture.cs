namespace Torvane0.Outgame;

/// <summary>A skin's portrait, or the silhouette of a monster that the player has not met.</summary>
public sealed class SkinPicture : Component
{
    private Image _thumb = null!;
    private Image _shadowBlue = null!;

    public void Show(string path, bool isSilhouette = false) => ShowAsync(path, isSilhouette).Forget();

    /// <summary>For a portrait larger than its thumbnail, which stands in until the skin's sheet is there.</summary>
    public void ShowLarge(SkinEntity skin) => ShowLargeAsync(skin).Forget();

    protected override Node Layout() => Box(0, 0, _thumb = Icon().Filling(), _shadowBlue = Icon().Filling().Hidden());

    private async Task ShowLargeAsync(SkinEntity skin)
    {
        await ShowAsync(SkinService.ThumbnailPath(skin), isSilhouette: false);
        if (await skin.GetSpriteArray(Node) is [var standing, ..])
            _thumb.Sprite = standing;
    }

    private async Task ShowAsync(string path, bool isSilhouette)
    {
        _thumb.SetActive(!isSilhouette);
        _shadowBlue.SetActive(isSilhouette);
        await (isSilhouette ? _shadowBlue : _thumb).SetTextureByPathAddressablesAsync(Node, path);
        _shadowBlue.Color = Color.Black;
    }
}
