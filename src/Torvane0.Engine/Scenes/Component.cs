using System.Diagnostics.CodeAnalysis;

namespace Torvane0.Engine;

/// <summary>Behaviour on a node. It converts to its node, so a layout can store it in a field and place it in one expression.</summary>
public abstract partial class Component : SceneObject
{
    private CancellationTokenSource? _whileActive;

    /// <summary>Not yet set while <see cref="Layout"/> runs.</summary>
    public Node Node { get; private set; } = null!;

    public string Name => Node.Name;

    /// <summary>Switches this component's hooks, apart from its node's <see cref="Node.Active"/>.</summary>
    public bool Enabled
    {
        get;
        set
        {
            field = value;
            SyncHooks();
        }
    } = true;

    /// <summary>True between <see cref="OnEnable"/> and <see cref="OnDisable"/>.</summary>
    public bool IsActiveAndEnabled { get; private set; }

    /// <summary>For timed routines: cancelled when the node next becomes inactive or is destroyed.</summary>
    public CancellationToken WhileActive =>
        IsDestroyed || !Node.ActiveInHierarchy ? new CancellationToken(canceled: true) : (_whileActive ??= new()).Token;

    private protected override SceneObject? Holder => Node;

    [return: NotNullIfNotNull(nameof(component))]
    public static implicit operator Node?(Component? component) => component?.Node;

    /// <summary>Shows or hides the whole node.</summary>
    public void SetActive(bool active) => Node.SetActive(active);

    public T? GetComponent<T>() where T : class => Node.GetComponent<T>();

    public T? GetComponentInParent<T>() where T : class => Node.GetComponentInParent<T>();

    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class => Node.GetComponentInChildren<T>(includeInactive);

    public List<T> GetComponentsInChildren<T>(bool includeInactive = false) where T : class =>
        Node.GetComponentsInChildren<T>(includeInactive);

    /// <summary>A timed routine: runs the action later, unless the node becomes inactive first.</summary>
    public void After(double seconds, Action action) => RunAfter(Wait.Seconds(seconds, WhileActive), action).Forget();

    /// <summary>Destroys this component alone, at the end of the frame. <see cref="Node.Destroy"/> destroys the whole object.</summary>
    public void Remove() => DestroyLater();

    public override string ToString() => $"{GetType().Name} on {Node}";

    /// <summary>
    /// Builds the node that this component will sit on, with all its children, and wires the fields. <see cref="Node.Create{T}(Node)"/>
    /// and templates call it; no hook runs until the whole tree stands.
    /// </summary>
    protected virtual Node Layout() => new();

    /// <summary>Once, when first on an active node. The components of its layout have had theirs.</summary>
    protected virtual void OnCreate() { }

    /// <summary>At every activation.</summary>
    protected virtual void OnEnable() { }

    /// <summary>Once, before the first update: whoever created this has had time to set its fields.</summary>
    protected virtual void OnStart() { }

    protected virtual void OnFixedUpdate() { }

    protected virtual void OnUpdate() { }

    protected virtual void OnLateUpdate() { }

    /// <summary>Every step, once the cameras stand where they will draw from.</summary>
    protected virtual void OnCamerasMoved() { }

    protected virtual void OnDisable() { }

    /// <summary>Only for a component that was created; <see cref="SceneObject.Lifetime"/> ends either way.</summary>
    protected virtual void OnDestroy() { }

    private static async Task RunAfter(Task wait, Action action)
    {
        if (!await wait.SuppressCancellation())
            action();
    }
}
