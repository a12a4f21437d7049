namespace Torvane0.Engine;

// A pointer event goes to the nearest node, from the one that was hit upwards, that has a handler for it, and to all its handlers.

/// <summary>Takes presses. The release comes to the pressed node wherever it happens, or early when another node takes the drag.</summary>
public interface IPressHandler
{
    void OnPointerDown(PointerEvent pointer)
    {
    }

    void OnPointerUp(PointerEvent pointer)
    {
    }

    /// <summary>Follows the release when it happened over the pressed node and nothing was dragged.</summary>
    void OnPointerClick(PointerEvent pointer)
    {
    }
}

/// <summary>Takes drags that start on its node or below it.</summary>
public interface IDragHandler
{
    /// <summary>False hands this drag over to the nodes above.</summary>
    bool WantsDrag(PointerEvent pointer) => true;

    void OnBeginDrag(PointerEvent pointer)
    {
    }

    void OnDrag(PointerEvent pointer);

    void OnEndDrag(PointerEvent pointer)
    {
    }
}

/// <summary>Learns when the pointer comes over its node and when it leaves.</summary>
public interface IHoverHandler
{
    void OnHover(bool isOver);
}

/// <summary>Takes the wheel, which otherwise pinches.</summary>
public interface IScrollHandler
{
    void OnScroll(PointerEvent pointer);
}

/// <summary>Takes the keyboard while it is <see cref="Input.Focus"/>.</summary>
public interface IKeyboardHandler
{
    void OnText(string text);

    void OnKey(Key key);

    void OnFocusLost();
}
