/*
 * Gives UI tests a canvas and short ways to build boxes, labels and scrollers. Tests put nodes
 * under `Root` and then act on them with `Gesture`, which queues pointer input and steps the game
 * loop so that the usual hit testing decides who receives it.
 */
namespace Torvane0.Engine.Tests;

/// <summary>An overlay canvas, and gestures through the real input path. Positions are from the middle of the screen.</summary>
public abstract class UiTest : EngineTest
{
    protected UiTest() => Root = Canvas.Create("Canvas");

    protected Node Root { get; }

    /// <summary>
    /// The image gives the node something for the pointer to hit. With no parent the node stays
    /// loose, for instance to be handed to another canvas.
    /// </summary>
    protected static Node Box(float width, float height, Node? parent = null, float x = 0, float y = 0)
    {
        var node = new Node { SizeDelta = new(width, height), AnchoredPosition = new(x, y) };
        node.AddComponent<Image>();
        node.SetParent(parent);
        return node;
    }

    protected static Label Text(string text, float width, float height, Node? parent = null)
    {
        var label = new Node { SizeDelta = new(width, height) }.AddComponent(new Label { Text = text, FontSize = 20, LineSpacing = 1.5f });
        label.Node.SetParent(parent);
        return label;
    }

    /// <summary>Presses at the first point, moves through the others a step apart and lets go.</summary>
    protected static void Gesture(params (float X, float Y)[] path)
    {
        // The path needs at least one point. A path of n points takes n + 1 steps, because the
        // release has a step of its own.
        var points = Array.ConvertAll(path, point => Screen.Size / 2 + new Vector2(point.X, point.Y));
        Input.Queue.PointerDown(points[0]);
        foreach (var point in points)
        {
            Input.Queue.PointerMove(point);
            GameLoop.Step();
        }
        Input.Queue.PointerUp(points[^1]);
        GameLoop.Step();
    }

    /// <summary>
    /// The content stretches across the view and has the given length only along the scrolling
    /// direction. Its pivot is at the top left, so it grows away from the start.
    /// </summary>
    protected static T Scroller<T>(Node view, float length, bool isHorizontal = false) where T : ScrollView, new()
    {
        var content = new Node
        {
            AnchorMin = isHorizontal ? Anchor.BottomLeft : Anchor.TopLeft,
            AnchorMax = isHorizontal ? Anchor.TopLeft : Anchor.TopRight,
            Pivot = Anchor.TopLeft,
            SizeDelta = isHorizontal ? new(length, 0) : new(0, length),
        };
        view.Add(content).AddComponent<Mask>();
        return view.AddComponent(new T { Content = content, IsHorizontal = isHorizontal });
    }
}
