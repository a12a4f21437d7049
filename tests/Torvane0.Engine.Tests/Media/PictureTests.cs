/*
 * Covers pictures stored as stacked bands and the lifetime of textures loaded from an asset pack.
 * Bands are built as small PNGs and joined in memory. The lifetime test relies on garbage
 * collection: a pack must hand out the same sprite while it is in use, yet not keep its texture
 * alive afterwards.
 */
namespace Torvane0.Engine.Tests;

public class PictureTests : EngineTest
{
    private static readonly byte[] Red = [255, 0, 0, 255];
    private static readonly byte[] Blue = [0, 0, 255, 255];

    [Fact]
    public void BandsLieOneBelowTheOtherAndBrokenOnesAreRefused()
    {
        byte[] banded = EncodedPicture.Join([Png(1, 2, [.. Red, .. Blue]), Png(1, 1, Red)]);

        var texture = Texture.FromEncoded("Banded", banded);

        Assert.Equal((1, 3), (texture.Width, texture.Height));
        Assert.Equal([.. Red, .. Blue, .. Red], texture.ReadPixels());
        // One missing byte, or bands of widths 1 and 2, make `Open` return null.
        Assert.Null(EncodedPicture.Open(banded[..^1]));
        Assert.Null(EncodedPicture.Open(EncodedPicture.Join([Png(1, 1, Red), Png(2, 1, [.. Red, .. Blue])])));
    }

    [Fact]
    public void APacksTextureStaysWhileOneOfItsSpritesIsUsedAndNoLonger()
    {
        var frame = new PackFrame("Dot", 0, 0, 1, 1, Scale: 1, PixelsPerUnit: 1, default, default);
        var file = new PackFile([new PackEntry("Dot", AssetKind.Sprite, 0, [frame])], [Png(1, 1, Red)]);
        var pack = AssetPack.Open(file.ToBytes())!;

        var texture = UseForAWhile(pack);
        GC.Collect();

        Assert.False(texture.IsAlive);
        Assert.Equal(Red, pack.Load<Sprite>("Dot")!.Texture.ReadPixels());
    }

    /// <summary>
    /// The sprite is held only by this method's local, so the caller can collect it after the
    /// return. The weak reference lets the caller watch the texture without keeping it.
    /// </summary>
    private static WeakReference UseForAWhile(AssetPack pack)
    {
        var sprite = pack.Load<Sprite>("Dot")!;
        GC.Collect();
        Assert.Same(sprite, pack.Load<Sprite>("Dot"));
        return new WeakReference(sprite.Texture);
    }

    private static byte[] Png(int width, int height, byte[] rgba) => Texture.FromPixels("Band", width, height, rgba).EncodePng();
}
