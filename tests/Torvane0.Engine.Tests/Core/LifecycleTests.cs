/*
 * Pins down when components get their hooks, how long nodes and their work live, and how the node
 * tree is searched, cloned and laid out. Probe components write their name and hook into one
 * shared list, and AssertHooks compares that list and empties it, so a check covers what happened
 * since the one before. The order within these strings is therefore the contract under test.
 */
namespace Torvane0.Engine.Tests;

public sealed class LifecycleTests : EngineTest
{
    private readonly List<string> _hooks = [];

    [Fact]
    public void CreationAndEnableRunInsideTheCallAndStartBeforeTheFirstUpdate()
    {
        var probe = Spawn("a");
        Spawn("b");
        AssertHooks("a.create a.enable b.create b.enable");
        Assert.Same(probe, Scene.Find<Probe>());

        // Start hooks of both objects come before either update: they run as a pass of their own,
        // not object by object.
        GameLoop.Step();
        AssertHooks("a.start b.start a.update b.update");
    }

    [Fact]
    public void AnInactiveObjectGetsItsHooksAtItsFirstActivation()
    {
        var parent = new Node { Active = false };
        Spawn("a", parent);
        GameLoop.Step();
        AssertHooks("");

        parent.Active = true;
        GameLoop.Step();
        parent.Active = false;
        GameLoop.Step();
        // A second activation brings enable alone, since create and start happen once. No step
        // follows, so no further update is expected.
        parent.Active = true;
        AssertHooks("a.create a.enable a.start a.update a.disable a.enable");
    }

    [Fact]
    public void WhileInactiveRoutinesDieButTasksAndTimersGoOn()
    {
        var probe = Spawn("a");
        int routines = 0, ticks = 0;
        // At 60 steps a second 0.1 seconds are 6 steps. The routine is dropped when its node goes
        // inactive, and activating the node again does not revive it.
        probe.After(0.1, () => routines++);
        var task = Wait.Seconds(0.1, probe.Lifetime);
        // The 12 inactive steps give two ticks. The 60 steps after the destruction add none,
        // because the subscription ends with the probe.
        Observable.Interval(TimeSpan.FromSeconds(0.1)).Subscribe(_ => ticks++).AddTo(probe);

        probe.SetActive(false);
        GameLoop.Step(12);
        probe.SetActive(true);
        probe.Node.Destroy();
        GameLoop.Step(60);

        Assert.Equal((0, 2, true), (routines, ticks, task.IsCompletedSuccessfully));
    }

    [Fact]
    public void DestructionWaitsForTheEndOfTheFrameAndEndsEveryLifetime()
    {
        var parent = new Node();
        var doomed = new Node("doomed") { Active = false };
        parent.Add(doomed);
        var neverActive = Spawn("a", doomed);
        var token = neverActive.Lifetime;

        // Destroying only marks the subtree: until the frame ends, the parent still lists the
        // child and the probe counts as alive.
        doomed.Destroy();
        Assert.True(neverActive.IsAlive && neverActive.IsDestroying && parent.Children.Count == 1);

        GameLoop.Step();
        Assert.True(token.IsCancellationRequested);
        // IsAlive may be asked of a null reference and is then false.
        Assert.False(neverActive.IsAlive || doomed.IsAlive || ((Node?)null).IsAlive);
        Assert.Empty(parent.Children);
        Assert.Null(Scene.Find<Probe>(includeInactive: true));
        // A probe that was never active gets no create hook, and so no destroy hook either.
        AssertHooks("");
    }

    [Fact]
    public void ASceneLoadIsDeferredKeepsWhatIsKeptAndCreatesAllBeforeAnyStart()
    {
        Templates.Register(new Template(Templates.SceneFolder + "Room", () => new Node("", Spawn("a"), Spawn("b"))));
        var kept = new Node { KeepAcrossScenes = true };
        // The launch callback runs after the whole scene is created and enabled, but before any
        // start.
        App.Launch("Room", () => _hooks.Add("launch"));
        GameLoop.Step();
        AssertHooks("a.create a.enable b.create b.enable launch a.start b.start a.update b.update");

        // Loading only requests the change. The next step removes the old scene's objects, creates
        // the new ones, then starts and updates them, all in one frame.
        Scene.Load("Room");
        AssertHooks("");
        GameLoop.Step();
        AssertHooks("a.disable a.destroy b.disable b.destroy a.create a.enable b.create b.enable a.start b.start a.update b.update");
        Assert.True(kept.IsAlive);
    }

    [Fact]
    public void SearchesGoDepthFirstInSiblingOrder()
    {
        var root = Spawn("root");
        var second = Spawn("second", root);
        var first = Spawn("first", root);
        var inner = Spawn("inner", first);
        // "second" was added first, so this move makes sibling order differ from creation order
        // and shows which one the searches follow.
        first.Node.SetAsFirstSibling();
        second.SetActive(false);

        Assert.Equal([root, first, inner], Scene.FindAll<Probe>());
        Assert.Equal([root, first, inner, second], root.GetComponentsInChildren<Probe>(includeInactive: true));
        // The path starts below the node that is searched, so "root" is not part of it; the
        // scene-wide search accepts the same path.
        Assert.Same(inner.Node, root.Node.Find("first/inner"));
        Assert.Same(inner.Node, Scene.FindByPath("first/inner"));
    }

    [Fact]
    public void ACloneRefersToItsOwnPartsAndToTheSameOutsiders()
    {
        var (outside, part) = (new Node(), new Node("part"));
        // "part" lies inside the cloned tree and "outside" does not, so the copy's list must point
        // to its own child but to the same outsider.
        var original = new Node("root", part).AddComponent(new Holder { Nodes = [part, outside] });

        var copy = original.Node.Clone().GetComponent<Holder>()!;

        Assert.Equal([copy.Node.Children[0], outside], copy.Nodes);
        Assert.Equal([part, outside], original.Nodes);
    }

    [Fact]
    public void AChildFollowsItsParentsRectangleAndTransform()
    {
        var corner = new Node { AnchorMin = Vector2.One, AnchorMax = Vector2.One, AnchoredPosition = new(-10, -10) };
        var parent = new Node("", corner) { Size = new(100, 200) };
        // The child hangs on the parent's upper right corner, measured from the centre: (50, 100)
        // less 10 is (40, 90). After the resize it is (100, 100) less 10, then doubled by the
        // scale to (180, 180).
        Assert.Equal(new Vector3(40, 90, 0), corner.Position);

        parent.Size = new(200, 200);
        parent.LocalScale = new(2);
        Assert.Equal(new Vector3(180, 180, 0), corner.Position);
    }

    private Probe Spawn(string name, Node? parent = null) =>
        Node.Build(() => new Node(name).AddComponent(new Probe(_hooks)), parent).GetComponent<Probe>()!;

    /// <summary>
    /// Clears the list after comparing, so an expected empty string means no hook ran since the
    /// last call.
    /// </summary>
    private void AssertHooks(string expected)
    {
        Assert.Equal(expected, string.Join(' ', _hooks));
        _hooks.Clear();
    }

    private sealed class Holder : Component
    {
        public List<Node> Nodes = [];
    }

    private sealed class Probe(List<string> hooks) : Component
    {
        protected override void OnCreate() => hooks.Add($"{Name}.create");
        protected override void OnEnable() => hooks.Add($"{Name}.enable");
        protected override void OnStart() => hooks.Add($"{Name}.start");
        protected override void OnUpdate() => hooks.Add($"{Name}.update");
        protected override void OnDisable() => hooks.Add($"{Name}.disable");
        protected override void OnDestroy() => hooks.Add($"{Name}.destroy");
    }
}
