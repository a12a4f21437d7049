/*
 * Checks when overlapping colliders tell each other of entering, staying and leaving. `Add` puts a
 * circle at the origin, so any two overlap from the start, and its `Listener` writes down what it
 * hears with the other's tag. An overlap is reported to both sides, even if just one of them has a
 * `Body`.
 */
namespace Torvane0.Engine.Tests;

public class TriggerTests : EngineTest
{
    [Fact]
    public void BothSidesHearAnOverlapThatTheyWereBornInUntilOneIsMovedAway()
    {
        var (bullet, human) = (Add("bullet", hasBody: true), Add("human", hasBody: false));

        // The first step brings the enter and the second the stay. After the move there is one
        // exit, and the further step adds nothing.
        GameLoop.Step(2);
        bullet.Node.Position = new Vector3(5, 0, 0);
        GameLoop.Step(2);

        Assert.Equal(["enter human", "stay human", "exit human"], bullet.Heard);
        Assert.Equal(["enter bullet", "stay bullet", "exit bullet"], human.Heard);
    }

    [Fact]
    public void NothingIsHeardWithoutABodyOrByWhatIsBeingDestroyed()
    {
        var (wall, doomed) = (Add("wall", hasBody: false), Add("doomed", hasBody: false));
        GameLoop.Step(2);
        Assert.Empty(wall.Heard);

        // The new body would make the overlap count, but the node is destroyed before the next
        // step.
        doomed.Node.AddComponent<Body>();
        doomed.Node.Destroy();
        GameLoop.Step(2);
        Assert.Empty(doomed.Heard);
    }

    private static Listener Add(string tag, bool hasBody)
    {
        var node = new Node { Tag = tag };
        node.AddComponent<CircleCollider>();
        if (hasBody)
            node.AddComponent<Body>();
        return node.AddComponent<Listener>();
    }

    private sealed class Listener : Component, ITriggerListener
    {
        public List<string> Heard { get; } = [];

        public void OnTriggerEnter(Collider other) => Heard.Add($"enter {other.Tag}");

        public void OnTriggerStay(Collider other) => Heard.Add($"stay {other.Tag}");

        public void OnTriggerExit(Collider other) => Heard.Add($"exit {other.Tag}");
    }
}
