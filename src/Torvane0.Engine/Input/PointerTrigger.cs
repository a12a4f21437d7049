namespace Torvane0.Engine;

/// <summary>Makes a node a touch surface whose pointer events can be listened to. The node needs a graphic to be hit.</summary>
public sealed class PointerTrigger : Component, IPressHandler, IDragHandler
{
    public UiEvent<PointerEvent> Down { get; } = new();

    public UiEvent<PointerEvent> Up { get; } = new();

    public UiEvent<PointerEvent> Click { get; } = new();

    public UiEvent<PointerEvent> BeginDrag { get; } = new();

    public UiEvent<PointerEvent> Drag { get; } = new();

    public UiEvent<PointerEvent> EndDrag { get; } = new();

    void IPressHandler.OnPointerDown(PointerEvent pointer) => Down.Invoke(pointer);

    void IPressHandler.OnPointerUp(PointerEvent pointer) => Up.Invoke(pointer);

    void IPressHandler.OnPointerClick(PointerEvent pointer) => Click.Invoke(pointer);

    // A surface that nobody drags must not keep the list round it from scrolling.
    bool IDragHandler.WantsDrag(PointerEvent pointer) => BeginDrag.HasListeners || Drag.HasListeners || EndDrag.HasListeners;

    void IDragHandler.OnBeginDrag(PointerEvent pointer) => BeginDrag.Invoke(pointer);

    void IDragHandler.OnDrag(PointerEvent pointer) => Drag.Invoke(pointer);

    void IDragHandler.OnEndDrag(PointerEvent pointer) => EndDrag.Invoke(pointer);
}
