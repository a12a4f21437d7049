namespace Torvane0.Tests;

/// <summary>A game test that reads the screen and taps it through the real input path.</summary>
public abstract class UiGameTest : GameTest
{
    /// <summary>Every text that shows, in drawing order.</summary>
    protected static string[] Texts => [.. Scene.FindAll<Label>().Select(label => label.PlainText).Where(text => text.Length > 0)];

    /// <summary>Taps where the frontmost such text is, whatever may cover it.</summary>
    protected static void Tap(string text) => Tap(Scene.FindAll<Label>().Last(label => label.PlainText == text));

    protected static void Tap(Node node)
    {
        GameLoop.Step();
        Input.Queue.PointerDown(HitTest.ScreenCenter(node));
        GameLoop.Step();
        Input.Queue.PointerUp(HitTest.ScreenCenter(node));
        GameLoop.Step();
    }

    /// <summary>Lets popups finish opening and closing, and refreshers tick.</summary>
    protected static void Settle() => GameLoop.Step(35);
}
