namespace Torvane0.Extension.TextureExtension;

/// <summary>Reloads the image on its node only when the path changes. Created on its own, it brings a blank image with it.</summary>
public class ImageRefresher : Component
{
    private string? _imagePath;

    public Image Image => field ??= GetComponent<Image>() ?? throw new InvalidOperationException($"{Node} has no image.");

    /// <summary>Accepts a path; false when there is nothing new to load.</summary>
    public bool Init(string? path, bool isForce = false)
    {
        if (!isForce && (string.IsNullOrEmpty(path) || path == _imagePath))
            return false;

        _imagePath = path;
        return true;
    }

    public void Refresh(string? path, AssetLoadType assetLoadType = AssetLoadType.AssetBundle, bool isForce = false)
    {
        if (Init(path, isForce))
            Image.SetTextureByPath(path, assetLoadType);
    }

    public Task RefreshAddressablesAsync(Node owner, string? path, bool isForce = false) =>
        RefreshAddressablesAsync(owner, path, TextureExtension.DefaultLoadingColor, isForce);

    public Task RefreshAddressablesAsync(Node owner, string? path, Color loadingColor, bool isForce = false) =>
        Init(path, isForce) ? Image.SetTextureByPathAddressablesAsync(owner, path, loadingColor) : Task.CompletedTask;

    protected override Node Layout() =>
        Node.Create(new Image { IsBlankWithoutSprite = true, PreserveAspect = true, RaycastTarget = false });
}
