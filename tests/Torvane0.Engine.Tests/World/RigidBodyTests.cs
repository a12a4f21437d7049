/*
 * Checks how bodies fall, land, slide, stop and stack, using one-unit boxes made by `Mover` and
 * fixed ones made by `Solid`. Positions are box centres, so a body at rest on a floor whose top is
 * at 0 stands at 0.5. Each test sets up a scene, steps the loop and compares where the body has
 * come to.
 */
namespace Torvane0.Engine.Tests;

public class RigidBodyTests : EngineTest
{
    /// <summary>
    /// The distance from exact contact, or the speed left over at rest, that the tests accept.
    /// </summary>
    private const float Skin = 0.03f;

    [Fact]
    public void ABodyLandsOnASolidAndFallsOnOnceThatHasGone()
    {
        var (floor, body) = (Solid(0, -0.5f, 4, 1), Mover(0, 30));

        GameLoop.Step(240);
        Assert.Equal(0.5f, body.Node.Position.Y, Skin);
        Assert.Equal(0, body.Velocity.Y, Skin);

        floor.Node.Destroy();
        GameLoop.Step(60);
        Assert.True(body.Node.Position.Y < -3);
    }

    [Fact]
    public void ABodySlidesOverSeamsAndStopsAtAWallUntilThatMoves()
    {
        for (int x = 0; x < 20; x++)
            Solid(x, -0.5f, 1, 1);
        // The wall's near face is at 11.5, so the body's centre stops at 11. Once the wall stands
        // at 15, it stops at 14.
        var (wall, body) = (Solid(12, 1, 1, 2), Mover(0, 0.5f));

        // 100 steps at 6 a second cover 10 units, over the seams between the floor tiles.
        Push(100);
        Assert.Equal(10, body.Node.Position.X, 0.1f);
        Push(60);
        Assert.Equal(11, body.Node.Position.X, Skin);
        wall.Node.Position = new Vector3(15, 1, 0);
        Push(60);
        Assert.Equal(14, body.Node.Position.X, Skin);

        void Push(int steps)
        {
            for (; steps > 0; steps--)
            {
                // The sideways speed is set again before each step, so the body keeps pressing on
                // the wall and moves on once it has gone. The vertical speed is left alone.
                body.Velocity = body.Velocity with { X = 6 };
                GameLoop.Step();
            }
        }
    }

    [Fact]
    public void ABodyStaysOnTopOfALongDeepSolid()
    {
        Solid(20, -4, 44, 8);
        var body = Mover(0, 0.5f);

        body.Velocity = new Vector2(6, 0);
        // 400 steps at 6 a second make 40, still short of the solid's end at 42. The speed is set
        // just once, so any braking by the floor would show.
        GameLoop.Step(400);

        Assert.Equal(40, body.Node.Position.X, 0.1f);
        Assert.Equal(0.5f, body.Node.Position.Y, Skin);
    }

    /// <summary>
    /// Speeds add up to 1 at the start, 5 from the impulse, a second of doubled gravity, and -1
    /// from the force. A kinematic body keeps its 1 and a frozen one ends at 0.
    /// </summary>
    [Theory]
    [InlineData(false, false, 1 + 5 + 2 * RigidBody.Gravity - 1)]
    [InlineData(true, false, 1)]
    [InlineData(false, true, 0)]
    public void OnlyADynamicBodyFeelsGravityImpulsesAndForces(bool isKinematic, bool isFrozen, float speedAfterASecond)
    {
        var body = Mover(0, 0);
        (body.IsKinematic, body.IsFrozen, body.GravityScale, body.Velocity) = (isKinematic, isFrozen, 2, Vector2.UnitY);

        body.AddImpulse(new Vector2(0, 5));
        // A force acts for one step only, so -60 at 60 steps a second changes the speed by -1.
        body.AddForce(new Vector2(0, -Time.StepsPerSecond));
        GameLoop.Step(Time.StepsPerSecond);

        Assert.Equal(speedAfterASecond, body.Velocity.Y, 0.01f);
    }

    [Theory]
    [InlineData(0, false, true)]
    [InlineData(1, false, false)]
    [InlineData(0, true, false)]
    public void BodiesStackUnlessTheyShareAGroupOrOneIsATrigger(short group, bool isTrigger, bool stacks)
    {
        Solid(0, -0.5f, 4, 1);
        var (_, upper) = (Mover(0, 0.5f, group), Mover(0, 2, group));
        GameLoop.Step();

        // The collider changes after a first step, when the body is already in the world.
        upper.GetComponent<Collider>()!.IsTrigger = isTrigger;
        GameLoop.Step(90);

        // Stacked, the upper body rests at about 1.5; otherwise it sinks through the lower one.
        // Sharing group 0 does not let bodies pass, while sharing group 1 does.
        Assert.Equal(stacks, upper.Node.Position.Y > 1.4f);
    }

    private static BoxCollider Solid(float x, float y, float width, float height) =>
        new Node { Position = new Vector3(x, y, 0) }.AddComponent(new BoxCollider { IsTrigger = false, Size = new Vector2(width, height) });

    private static RigidBody Mover(float x, float y, short group = 0) =>
        Solid(x, y, 1, 1).Node.AddComponent(new RigidBody { Group = group });
}
