namespace Torvane0.Engine;

/// <summary>Later layers draw in front, whatever the orders within them.</summary>
public enum SortingLayer
{
    Background = -1,
    Default,
    UI,
    Popup,
    Front,
}

public enum DrawSpace
{
    /// <summary>World units, seen through the cameras.</summary>
    World,

    /// <summary>Screen units, sorted among what the topmost camera sees.</summary>
    Camera,

    /// <summary>Screen units, over every camera.</summary>
    Overlay,
}

/// <summary>Anything that draws. All share one scale: layer, then order, then the farther first, then the older first.</summary>
public abstract class Renderer : Component
{
    internal static readonly ActiveList<Renderer> All = new();
    private static int _lastSequence;

    private Renderer? _host;
    private (Node? Parent, Node? Root) _hostFoundUnder;

    public SortingLayer SortingLayer { get; set; }
    public int SortingOrder { get; set; }

    /// <summary>From 0 to 31; a camera draws the layers in its <see cref="Camera.CullingMask"/>.</summary>
    public int CullingLayer { get; set; }

    /// <summary>A custom look in place of the standard one.</summary>
    public Material? Material { get; set; }

    /// <summary>That of the nearest renderer above, so that a sprite or an effect placed on a canvas is measured in its units.</summary>
    public virtual DrawSpace Space => Host?.Space ?? DrawSpace.World;

    /// <summary>Whether some camera sees it right now. It needs no window.</summary>
    public bool IsVisible => IsActiveAndEnabled && (Space != DrawSpace.World || Camera.AnySees(this));

    internal int Sequence { get; private set; }

    /// <summary>Between equals, what lies on another renderer draws in front of it.</summary>
    internal int Nesting => Host is { } host ? host.Nesting + 1 : 0;

    /// <summary>Solid things draw first and hide what is behind them, whatever its order.</summary>
    protected internal virtual bool IsSolid => false;

    /// <summary>The point by whose distance it is sorted.</summary>
    internal virtual Vector3 Foot => Node.Position;

    private protected Renderer? Host
    {
        get
        {
            if (Node.Parent is not { } parent)
                return null;
            var place = (parent, parent.Root);
            if (_hostFoundUnder != place)
                (_host, _hostFoundUnder) = (parent.GetComponentInParent<Renderer>(), place);
            return _host;
        }
    }

    /// <summary>Adds its quads. The list's transform is the node's on entry.</summary>
    public abstract void Draw(DrawList list);

    /// <summary>False when nothing of it can be inside the view.</summary>
    protected internal virtual bool IsSeenFrom(CameraView view) => true;

    protected override void OnEnable()
    {
        if (Sequence == 0)
            Sequence = ++_lastSequence;
        All.Add(this);
    }

    protected override void OnDisable() => All.Remove(this);
}
