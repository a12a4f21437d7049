/*
 * Checks the camera's conversions, the order and cost of drawing, tile layers and particle
 * effects, all without a window. `_camera` looks from 10 in front of the origin plane, and
 * `_painter` collects what it sees into a draw list. The tests read that list's batches, textures
 * and counts instead of pixels.
 */
namespace Torvane0.Engine.Tests;

public class DrawingTests : EngineTest
{
    private readonly Camera _camera;
    private readonly ScenePainter _painter = new();

    /// <summary>
    /// A field of view of 90 sees as far up as it looks ahead, so at the origin plane, 10 away, the
    /// top edge is at y = 10.
    /// </summary>
    public DrawingTests() => _camera = new Node { Position = new Vector3(0, 0, -10) }.AddComponent(new Camera { FieldOfView = 90 });

    [Fact]
    public void APerspectiveCameraConvertsBothWaysWithNoWindow()
    {
        // Expected at half the width, the full height and a depth of 10.
        var top = _camera.WorldToViewport(new Vector3(0, 10, 0));
        var back = _camera.ScreenToGround(_camera.WorldToScreen(new Vector3(3, -4, 0)).XY)!.Value;

        Assert.True(Vector3.Distance(new Vector3(0.5f, 1, 10), top) < 0.001f, $"{top}");
        Assert.True(Vector2.Distance(new Vector2(3, -4), back) < 0.001f, $"{back}");
        // A point behind the camera is told apart by its negative depth.
        Assert.True(_camera.WorldToViewport(new Vector3(0, 0, -11)).Z < 0);
    }

    [Fact]
    public void SpritesAreDrawnByOrderThenFarToNearAndOnlyWhenSeen()
    {
        // Added in the reverse of the expected order, so the result cannot come from the order of
        // creation. The camera is at z = -10, which makes z = -1 nearer than z = 1.
        AddSprite("front", order: 2);
        AddSprite("near", order: 1, z: -1);
        AddSprite("far", order: 1, z: 1);
        AddSprite("off the screen", order: 0).Node.Position = new Vector3(40, 0, 0);
        AddSprite("switched off", order: 0).Enabled = false;

        var batch = _painter.Paint().Batches[0];

        // Each sprite has a texture of its own, so the order of the texture slots shows the order
        // of drawing.
        Assert.Equal(["far", "near", "front"], Enumerable.Range(0, batch.TextureCount).Select(slot => batch.Textures[slot].Name));
    }

    [Fact]
    public void ASteadyFrameOfOneAtlasIsOneDrawCallAndAllocatesNothing()
    {
        for (int i = 0; i < 300; i++)
            new Node().AddComponent(new SpriteRenderer { Sprite = Sprite.White, SortingOrder = i % 7 });
        // The first painting may allocate its buffers; only the second is measured. The mixed
        // sorting orders give the sort some work.
        _painter.Paint();

        long before = GC.GetAllocatedBytesForCurrentThread();
        var list = _painter.Paint();

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.Equal((300, 1), (list.QuadCount, list.DrawCalls));
    }

    [Fact]
    public void ATileLayerGrowsIntoNegativeCellsAndAnswersWhileInactive()
    {
        var layer = new Node { Active = false }.AddComponent<Tilemap>();
        var tile = new Tile();
        layer.SetTile(new(2, 3), tile);
        layer.SetColor(new(2, 3), Color.Black);
        // The layer now spans -20 to 2 and -30 to 3, both ends included: 23 by 34. The colour set
        // earlier must survive the growth.
        layer.SetTile(new(-20, -30), tile);

        Assert.Equal((new Vector2Int(-20, -30), new Vector2Int(23, 34)), (layer.Origin, layer.Size));
        Assert.Equal(Color.Black, layer.GetColor(new(2, 3)));
        // -19.5 and -29.5 are the middle of cell (-20, -30), so negative positions round down. A
        // cell far outside the layer is simply empty.
        Assert.True(layer.HasTile(layer.WorldToCell(new Vector3(-19.5f, -29.5f, 0))));
        Assert.False(layer.HasTile(new(500, 0)));
    }

    [Fact]
    public void AParticleEffectRemovesItselfAfterItsLastParticle()
    {
        var effect = new Node().AddComponent(new ParticleSystem { Emitter = new Emitter { Burst = 5, Duration = 0.1f, Lifetime = 1 } });

        // Half a second in, the burst is complete and its particles still live. At 1.25 seconds
        // both the 0.1 of emission and the lifetime of 1 have passed.
        GameLoop.Step(30);
        Assert.Equal(5, effect.Count);
        GameLoop.Step(45);
        Assert.False(effect.IsAlive);
    }

    private static SpriteRenderer AddSprite(string name, int order, float z = 0)
    {
        // The name is what the order test reads back from the batch.
        var sprite = Sprite.Whole(Texture.FromPixels(name, 1, 1, [255, 255, 255, 255]), pixelsPerUnit: 1);
        return new Node { Position = new Vector3(0, 0, z) }.AddComponent(new SpriteRenderer { Sprite = sprite, SortingOrder = order });
    }
}
