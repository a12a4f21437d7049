/*
 * Opens a real window on a virtual screen and follows input the whole way: xdotool sends it,
 * WindowInput polls it, the game loop handles it, and the middle pixel of a captured picture shows
 * the outcome. PlayUntil keeps these stages turning while the test waits, since X events arrive at
 * no fixed frame.
 */
using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using Torvane0.Engine;

namespace Torvane0.Desktop.Tests;

public class WindowTests
{
    private static readonly Color Red = Color.Hex(0xff0000);
    private static readonly Color Green = Color.Hex(0x00ff00);
    private static readonly Color Blue = Color.Hex(0x0000ff);

    [Fact]
    public void RealClicksAndKeysReachTheSceneAndChangeItsPixelsAlsoWhenLetterboxed()
    {
        using var screen = new VirtualScreen();
        // Must come before the window opens, because that is when the display is looked up.
        setenv("DISPLAY", screen.Display, 1);
        GameLoop.Reset(isVirtual: true);
        using var window = GameWindow.Open(new WindowOptions { Title = "Probe" });
        var input = new WindowInput();
        var square = Node.Create(new Image { Color = Red });
        square.Node.Size = new Vector2(100);
        square.Node.AddComponent<Button>().OnClick.AddListener(() => square.Color = Green);
        Canvas.Create("Canvas", children: square);
        string id = screen.Do("search --sync --onlyvisible --name Probe");

        PlayUntil(() => Middle() == Red);
        // At 1000 by 568 the window is far wider than it is high, which forces the letterbox.
        screen.Do($"windowmove {id} 0 0 windowsize --sync {id} 1000 568 windowfocus --sync {id}");
        // The resize must have reached the window library first, or the click would be mapped with
        // the old size.
        PlayUntil(() => Raylib_cs.Raylib.GetScreenWidth() == 1000);
        // The window's middle is (500, 284), so this click lands slightly off it but still on the
        // square.
        screen.Do($"mousemove --window {id} 510 290 click 1");
        PlayUntil(() => Middle() == Green);

        screen.Do("keydown Right");
        PlayUntil(() => Input.IsKeyHeld(Key.Right));
        // Blue is set only once the key is seen as held, so the last wait proves both the release
        // and a fresh drawing.
        square.Color = Blue;
        screen.Do("keyup Right");
        PlayUntil(() => !Input.IsKeyHeld(Key.Right) && Middle() == Blue);

        Color Middle()
        {
            using var picture = window.Capture();
            // Pixels take four bytes, row by row: in a 1000 by 568 picture the middle starts at
            // (284 * 1000 + 500) * 4 = 1138000.
            var pixel = picture.ReadPixels().AsSpan((picture.Height / 2 * picture.Width + picture.Width / 2) * 4);
            return Color.Hex((uint)(pixel[0] << 16 | pixel[1] << 8 | pixel[2]));
        }

        void PlayUntil(Func<bool> condition)
        {
            // The condition is tested first; otherwise input is polled, then the loop steps and
            // draws, so a step sees the newest input. After a minute the test fails instead of
            // hanging.
            for (var clock = Stopwatch.StartNew(); !condition(); GameLoop.Step(), window.Draw())
            {
                Assert.True(clock.Elapsed.TotalMinutes < 1, "the window never got there");
                input.Poll();
            }
        }
    }

    // The window library reads the process's own environment, which .NET only copies.
    [DllImport("libc")]
    private static extern int setenv(string name, string value, int overwrite);
}
