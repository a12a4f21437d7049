using System.Runtime.CompilerServices;

namespace Torvane0.Extension.TextureExtension;

/// <summary>Puts a picture on a UI image or a sprite renderer, by resource path or by address.</summary>
public static partial class TextureExtension
{
    /// <summary>What an image shows while its picture loads: nothing.</summary>
    public static readonly Color DefaultLoadingColor = new(0, 0, 0, 0);

    private static readonly Vector2 Centre = new(0.5f);

    /// <summary>Downloads end in any order, and a recycled cell must show the picture that it asked for last.</summary>
    private static readonly ConditionalWeakTable<Image, string> LastAddresses = [];

    public static void SetTexture(this Image? img, Texture? texture)
    {
        if (img.IsAlive && texture != null)
            img.Sprite = Sprite.Whole(texture, Vector2.Zero, Sprite.DefaultPixelsPerUnit * texture.Scale);
    }

    public static void SetTexture(this SpriteRenderer renderer, Texture texture, Vector2 pivot, float pixelsPerUnit) =>
        renderer.Sprite = Sprite.Whole(texture, pivot, pixelsPerUnit * texture.Scale);

    public static void SetTextureByPath(this Image? img, string? path, AssetLoadType type = AssetLoadType.AssetBundle)
    {
        if (!img.IsAlive || string.IsNullOrEmpty(path) || MWResourceLoad.Load<Sprite>(path, type) is not { } sprite)
            return;

        img.Sprite = sprite;
        // A download that may still run comes too late.
        if (LastAddresses.Remove(img))
            img.Color = Color.White;
    }

    public static void SetTextureByPath(
        this SpriteRenderer renderer, string? path, AssetLoadType type = AssetLoadType.AssetBundle,
        float pixelsPerUnit = Sprite.DefaultPixelsPerUnit) => renderer.SetTextureByPath(path, Centre, type, pixelsPerUnit);

    public static void SetTextureByPath(
        this SpriteRenderer renderer, string? path, Vector2 pivot, AssetLoadType type = AssetLoadType.AssetBundle,
        float pixelsPerUnit = Sprite.DefaultPixelsPerUnit)
    {
        if (string.IsNullOrEmpty(path))
            Log.Error($"path is null. {path}");
        else if (MWResourceLoad.Load<Sprite>(path, type, withError: false) is { } sprite)
            renderer.Sprite = Recut(sprite, pivot, pixelsPerUnit);
        else
            Log.Error($"texture is null. {path}");
    }

    public static Task SetTextureByPathAddressablesAsync(this Image? img, Node owner, string? path) =>
        img.SetTextureByPathAddressablesAsync(owner, path, DefaultLoadingColor);

    /// <summary>The image has the loading colour meanwhile, and is white afterwards.</summary>
    public static async Task SetTextureByPathAddressablesAsync(this Image? img, Node owner, string? path, Color loadingColor)
    {
        if (!img.IsAlive || string.IsNullOrEmpty(path))
            return;

        img.Color = loadingColor;
        LastAddresses.AddOrUpdate(img, path);
        var sprite = await owner.LoadAsync<Sprite>(path);
        if (!owner.IsAlive || !LastAddresses.TryGetValue(img, out var last) || last != path)
            return;

        img.Sprite = sprite ?? img.Sprite;
        img.Color = Color.White;
    }

    public static Task SetTextureByPathAddressablesAsync(
        this SpriteRenderer renderer, string? path, float pixelsPerUnit = Sprite.DefaultPixelsPerUnit, CancellationToken token = default) =>
        renderer.SetTextureByPathAddressablesAsync(path, Centre, pixelsPerUnit, token);

    public static async Task SetTextureByPathAddressablesAsync(
        this SpriteRenderer renderer, string? path, Vector2 pivot, float pixelsPerUnit, CancellationToken token = default)
    {
        if (string.IsNullOrEmpty(path))
        {
            Log.Error("path is null.");
            return;
        }

        var sprite = await renderer.Node.LoadAsync<Sprite>(path);
        token.ThrowIfCancellationRequested();
        if (sprite is null)
            Log.Warning($"texture is null. {path}");
        else
            renderer.Sprite = Recut(sprite, pivot, pixelsPerUnit);
    }

    /// <summary>The picture stays in its atlas, and the pixels per unit count in the units that it was drawn in.</summary>
    private static Sprite Recut(Sprite sprite, Vector2 pivot, float pixelsPerUnit) =>
        new(sprite.Name, sprite.Texture, sprite.Rect, pivot, pixelsPerUnit * sprite.Scale, sprite.Border) { Scale = sprite.Scale };
}
