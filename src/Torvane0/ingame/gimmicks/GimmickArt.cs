namespace Torvane0.Ingame.Gimmick;

/// <summary>The pictures and sounds of gimmicks. An upright picture has its pivot at its foot, a flat one in its middle.</summary>
public static class GimmickArt
{
    /// <summary>Above the ground and its decoration, and below every row of walls and characters.</summary>
    public const int FloorOrder = 2;

    /// <summary>Added to a row's order for what characters of that row step on.</summary>
    public const int Underfoot = -5;

    public static Sprite Load(string name) => Art.Sprite(ResourcesData.GimmickPath + name);

    /// <summary>The picture, or its blocky form in the dot display mode.</summary>
    public static Sprite LoadForDisplayMode(string name) => Load(IngameService.IsDotMode ? name + "_april" : name);

    /// <summary>From above a picture stands on the near edge of its cell; among the 3D blocks, in the middle.</summary>
    public static Vector3 Foot(bool is3D) => new(0.5f, is3D ? 0.5f : 0, 0);

    public static SpriteRenderer Upright(string? name = null, float x = 0.5f) => Piece(name, x, 0);

    public static SpriteRenderer Flat(string name) => Piece(name, 0.5f, 0.5f);

    /// <summary>A picture at an offset; a <paramref name="lift"/> draws it over others of the same order.</summary>
    public static SpriteRenderer Piece(string? name, float x = 0, float y = 0, int lift = 0) =>
        new Node(name ?? "Picture") { LocalPosition = new(x, y, lift * -0.001f) }
            .AddComponent(new SpriteRenderer { Sprite = name is null ? null : Load(name) });

    /// <summary>Loads a skin's portrait, scaled to a height in cells.</summary>
    public static async Task ShowPortraitAsync(this SpriteRenderer renderer, SkinEntity skin, float height, CancellationToken token)
    {
        await renderer.SetTextureByPathAddressablesAsync(SkinService.ThumbnailPath(skin), token: token);
        if (renderer.Sprite is { } portrait)
            renderer.Node.LocalScale = new(height / portrait.Size.Y, height / portrait.Size.Y, 1);
    }

    public static void PlaySe(string name) => GAM.I?.PlayOneShotSeAsync(name).Forget();
}
