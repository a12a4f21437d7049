/*
 * Compares the time for a frame of 1000 circling sprites drawn by the engine with the time for the
 * same frame drawn by direct Raylib calls. Each turn of the loop steps and draws the engine's
 * scene, then draws the bare one at the same game time. PositionOf serves both, so they differ in
 * how they draw and not in what. The medians, their ratio and the engine's allocations are
 * reported.
 */
using System.Diagnostics;
using Raylib_cs;

namespace Torvane0.Playtest;

/// <summary>The engine's overhead: the same moving sprites drawn through it and through bare calls to the window library.</summary>
internal static class SceneBenchmark
{
    private const int SpriteCount = 1000;
    private const int SpriteSide = 48;
    private const int WarmUpFrames = 120;
    private const int MeasuredFrames = 300;

    [Benchmark("scene")]
    public static object Run()
    {
        GameLoop.Reset(isVirtual: true);
        using var window = GameWindow.Open(new WindowOptions { IsHidden = true });
        BuildScene();
        // Needs the open window, since Raylib can load textures only once a graphics context
        // exists.
        var bareTexture = LoadBareTexture();
        var (engine, bare, allocated) = (new double[MeasuredFrames], new double[MeasuredFrames], 0L);

        // The two take turns, so that whatever else the machine is doing slows both alike.
        for (int frame = -WarmUpFrames; frame < MeasuredFrames; frame++)
        {
            long bytesBefore = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            GameLoop.Step();
            window.Draw();
            long middle = Stopwatch.GetTimestamp();
            // Read before the bare drawing, so the bytes are the engine's alone.
            long bytes = GC.GetAllocatedBytesForCurrentThread() - bytesBefore;
            DrawBare(bareTexture);
            if (frame < 0)
                continue;
            // Comes before the engine's line because this span runs until the call itself, while
            // the engine's has a fixed end.
            bare[frame] = Stopwatch.GetElapsedTime(middle).TotalMilliseconds;
            engine[frame] = Stopwatch.GetElapsedTime(start, middle).TotalMilliseconds;
            allocated += bytes;
        }

        return new
        {
            engine_ms = Math.Round(Median(engine), 3),
            bare_ms = Math.Round(Median(bare), 3),
            ratio = Math.Round(Median(engine) / Median(bare), 3),
            alloc_bytes_per_frame = (double)allocated / MeasuredFrames,
            draw_calls = window.DrawCalls,
        };
    }

    /// <summary>
    /// For 300 frames this is index 150, the upper of the middle two. A few slow frames hardly move
    /// it, unlike a mean.
    /// </summary>
    private static double Median(double[] times) => times.Order().ElementAt(times.Length / 2);

    /// <summary>
    /// A circle of 48 units around a fixed home, with the index as a phase in radians. It depends
    /// only on index and Time.Now, so repeated calls within a frame agree.
    /// </summary>
    private static Vector2 PositionOf(int index)
    {
        var home = new Vector2(Noise.Hash(index, 0), Noise.Hash(index, 1)) * Screen.Size;
        var (sin, cos) = MathF.SinCos((float)Time.Now + index);
        return home + new Vector2(cos, sin) * SpriteSide;
    }

    private static void BuildScene()
    {
        // Half the screen's height as the lens size makes one unit one pixel, and the camera's
        // place at the centre puts the origin in a corner, as the bare coordinates need.
        var camera = new Node("Camera").AddComponent(new Camera { Lens = Lens.Orthographic(Screen.Height / 2) });
        camera.Node.Position = (Screen.Size / 2).WithZ(-10);
        // Scales the figure to 48 units: a width of 96 pixels gives 2 pixels per unit.
        var sprite = Sprite.Whole(SampleArt.Figure.Texture, pixelsPerUnit: SampleArt.Figure.Rect.Width / SpriteSide);
        for (int index = 0; index < SpriteCount; index++)
        {
            var node = new Node("Sprite");
            // Orders 0 to 49 repeat, so 20 sprites share each and the engine has sorting to do.
            node.AddComponent(new SpriteRenderer { Sprite = sprite, SortingOrder = index % 50 });
            node.AddComponent(new Mover(index));
        }
    }

    /// <summary>Filtered as the engine filters, since sampling is most of the cost on a software renderer.</summary>
    private static Texture2D LoadBareTexture()
    {
        var image = Raylib.LoadImageFromMemory(".png", SampleArt.Figure.Texture.EncodePng());
        var texture = Raylib.LoadTextureFromImage(image);
        Raylib.UnloadImage(image);
        // The mipmaps must exist before the trilinear filter can blend between them.
        Raylib.GenTextureMipmaps(ref texture);
        Raylib.SetTextureFilter(texture, GraphicsDriver.IsSoftware ? TextureFilter.Bilinear : TextureFilter.Trilinear);
        return texture;
    }

    private static void DrawBare(Texture2D texture)
    {
        var source = new Rectangle(0, 0, texture.Width, texture.Height);
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        for (int index = 0; index < SpriteCount; index++)
        {
            // The origin of half a side centres the sprite on its position.
            var target = new Rectangle(PositionOf(index), SpriteSide, SpriteSide);
            Raylib.DrawTexturePro(texture, source, target, new Vector2(SpriteSide / 2), 0, Raylib_cs.Color.White);
        }
        Raylib.EndDrawing();
    }

    private sealed class Mover(int index) : Component
    {
        /// <summary>
        /// Runs within GameLoop.Step, so moving the nodes counts towards the engine's time.
        /// </summary>
        protected override void OnUpdate() => Node.LocalPosition = PositionOf(index).WithZ(0);
    }
}
