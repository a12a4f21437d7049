namespace Torvane0.Engine;

/// <summary>How a node is sized by its content and by the group that it is in. Without one, a node keeps the size it was given.</summary>
public sealed class LayoutItem : Component
{
    private int _laidOut;

    /// <summary>Takes the width from the node's text or group.</summary>
    public bool FitsWidth { get; set; }

    public bool FitsHeight { get; set; }

    /// <summary>Takes the whole width of a column or a stack.</summary>
    public bool StretchesWidth { get; set; }

    /// <summary>Takes the whole height of a row or a stack.</summary>
    public bool StretchesHeight { get; set; }

    /// <summary>The node's share of the room left over along a row or a column.</summary>
    public float Grow { get; set; }

    /// <summary>Leaves the node to its anchors, out of the group's flow.</summary>
    public bool IsFloating { get; set; }

    public float MinWidth { get; set; }

    public float MinHeight { get; set; }

    public float MaxWidth { get; set; } = float.PositiveInfinity;

    public float MaxHeight { get; set; } = float.PositiveInfinity;

    internal int Signature => HashCode.Combine(
        (FitsWidth, FitsHeight, StretchesWidth, StretchesHeight), Grow, IsFloating, MinWidth, MinHeight, MaxWidth, MaxHeight);

    protected override void OnEnable() => UiSystem.Items.Add(this);

    protected override void OnDisable() => UiSystem.Items.Remove(this);

    /// <summary>True once after anything changed that this node's layout reads.</summary>
    internal bool TakeChange()
    {
        var previous = _laidOut;
        _laidOut = HashCode.Combine(Signature, Node.Size, Node.GetComponent<ILayoutContent>()?.ContentVersion);
        return previous != _laidOut;
    }
}
