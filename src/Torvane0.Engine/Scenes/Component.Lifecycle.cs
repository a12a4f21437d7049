/*
 * Decides which lifecycle hooks a component is owed and runs them in order. Attach ties it to a
 * node once, and SyncHooks then compares the wanted state with the current one, running OnCreate
 * the first time and leaving OnEnable and OnDisable to SetRunning. While hooks are held, SyncHooks
 * does nothing until ReleaseHooks. End closes the cycle for good.
 */
namespace Torvane0.Engine;

partial class Component
{
    private bool _isHeld;
    private bool _isCreated;
    private bool _isStarted;
    private bool _isEnding;

    internal Node BuildLayout() => Layout();

    internal void Attach(Node node, bool holdHooks)
    {
        if (Node is not null)
            throw new InvalidOperationException($"{this} is already on a node.");
        (Node, _isHeld) = (node, holdHooks);
        Scene.Register(this);
    }

    internal void ReleaseHooks()
    {
        _isHeld = false;
        SyncHooks();
    }

    /// <summary>Runs whichever hooks are owed. A hook may change the state again, so each step reads it afresh.</summary>
    internal void SyncHooks()
    {
        if (Node is null || _isHeld || _isEnding)
            return;
        if (!Node.ActiveInHierarchy)
            EndRoutines();
        else if (!_isCreated)
        {
            // Set before the hook runs, because OnCreate may set Enabled and so enter SyncHooks
            // again; OnCreate would otherwise run twice.
            _isCreated = true;
            Log.Guard(this, static self => self.OnCreate());
        }
        SetRunning(_isCreated && !_isEnding && Enabled && Node.ActiveInHierarchy);
    }

    internal void Start()
    {
        // A component switched off and on before its start is queued twice, and the second entry
        // stops here. One that is off now is queued again when it next runs.
        if (_isStarted || !IsActiveAndEnabled)
            return;
        _isStarted = true;
        Log.Guard(this, static self => self.OnStart());
        // OnStart may have switched the component off, and joining then would leave a stopped
        // component in the update lists.
        if (IsActiveAndEnabled)
            ComponentHooks.Join(this);
    }

    internal void FixedUpdate() => OnFixedUpdate();

    internal void Update() => OnUpdate();

    internal void LateUpdate() => OnLateUpdate();

    internal void CamerasMoved() => OnCamerasMoved();

    internal void End()
    {
        if (_isEnding)
            return;
        // Set first, so that a change of state made by OnDisable or OnDestroy cannot bring the
        // component back through SyncHooks.
        _isEnding = true;
        SetRunning(false);
        if (_isCreated)
            Log.Guard(this, static self => self.OnDestroy());
        Scene.Unregister(this);
        EndLifetime();
        EndRoutines();
    }

    private protected override void DestroyNow()
    {
        End();
        Node.Detach(this);
    }

    private void SetRunning(bool running)
    {
        if (IsActiveAndEnabled == running)
            return;
        IsActiveAndEnabled = running;
        if (!running)
        {
            ComponentHooks.Leave(this);
            Log.Guard(this, static self => self.OnDisable());
            return;
        }

        if (_isStarted)
            ComponentHooks.Join(this);
        else
            ComponentHooks.QueueStart(this);
        Log.Guard(this, static self => self.OnEnable());
    }

    private void EndRoutines()
    {
        var routines = _whileActive;
        _whileActive = null;
        Cancel(routines);
    }
}
