namespace Torvane0.UI;

/// <summary>A list inside another scroll view, to which it leaves a drag that starts sideways.</summary>
public class ScrollEventBypass : BaseScrollRect
{
    /// <summary>A drag that starts with this much vertical movement is the list's, however slanted it is.</summary>
    public float ScrollThreshold { get; set; } = 20;

    public override bool WantsDrag(PointerEvent pointer) =>
        base.WantsDrag(pointer) || (Interactable && Math.Abs(pointer.Delta.Y) >= ScrollThreshold);
}
