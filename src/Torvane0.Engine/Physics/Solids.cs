/*
 * Moves the game's rigid bodies by mirroring them into an external physics solver and copying the
 * result back. Step drops the twins and fixtures that no longer hold, sends the position and
 * velocity of each active body, mirrors the solid colliders that have no fixture yet, lets the
 * solver advance, and then reads positions and velocities back. The two maps and the world are
 * shared static state that is discarded together. Send has to run before Mirror, which looks up an
 * owned collider's twin in Bodies.
 */
using nkast.Aether.Physics2D.Dynamics;
using Point = nkast.Aether.Physics2D.Common.Vector2;
using Polygon = nkast.Aether.Physics2D.Common.Vertices;
using Twin = nkast.Aether.Physics2D.Dynamics.Body;

namespace Torvane0.Engine;

/// <summary>Moves the rigid bodies. The solver keeps a twin of each body and each solid collider, and only while there is a body.</summary>
internal static class Solids
{
    /// <summary>A moving box has its corners cut, or it would catch on the seam between two boxes that it slides along.</summary>
    private const float Chamfer = 0.04f;

    private static readonly Dictionary<RigidBody, Twin> Bodies = [];
    private static readonly Dictionary<Collider, Solid> Colliders = [];
    private static World? _world;

    public static void Step()
    {
        if (RigidBody.Active.Count == 0)
        {
            // The twins and fixtures in both maps belong to the world, so all three go at once.
            // The next body to appear gets a new world, and the solid colliders are mirrored
            // afresh.
            Bodies.Clear();
            Colliders.Clear();
            _world = null;
            return;
        }

        var world = _world ??= new World(Point.Zero);
        DropStale(world);
        foreach (var body in RigidBody.Active)
            Send(body, world);
        foreach (var collider in Collider.Active)
        {
            if (!collider.IsTrigger && !Colliders.ContainsKey(collider))
                Colliders[collider] = Mirror(collider, world);
        }

        world.Step(Time.Delta);
        foreach (var (body, twin) in Bodies)
        {
            body.Node.Position = new Vector3(twin.Position.X, twin.Position.Y, body.Node.Position.Z);
            body.Velocity = new Vector2(twin.LinearVelocity.X, twin.LinearVelocity.Y);
        }
    }

    private static void DropStale(World world)
    {
        // Fixtures go before bodies, while the twins that carry them are still in the world. A
        // Dictionary allows removal during its own enumeration.
        foreach (var (collider, solid) in Colliders)
        {
            // An owned fixture rides on its twin, so it holds while the owner is active. A still
            // one was built in world coordinates, so a changed shape drops it here and Step
            // mirrors it again.
            bool isInPlace = solid.Owner?.IsActiveAndEnabled ?? collider.Shape == solid.Shape;
            if (collider is { IsActiveAndEnabled: true, IsTrigger: false } && isInPlace)
                continue;
            if (solid.Owner is null)
                world.Remove(solid.Fixture.Body);
            else
                solid.Fixture.Body.Remove(solid.Fixture);
            Colliders.Remove(collider);
        }

        foreach (var (body, twin) in Bodies)
        {
            if (!body.IsActiveAndEnabled && Bodies.Remove(body))
                world.Remove(twin);
        }
    }

    private static void Send(RigidBody body, World world)
    {
        var position = ToPoint(body.Node.Position.XY);
        if (!Bodies.TryGetValue(body, out var twin))
        {
            Bodies[body] = twin = world.CreateBody(position);
            (twin.FixedRotation, twin.SleepingAllowed) = (true, false);
        }

        body.Accelerate(Time.Delta);
        twin.BodyType = body.IsDynamic ? BodyType.Dynamic : BodyType.Kinematic;
        twin.LinearVelocity = ToPoint(body.Velocity);
        // The limit is a squared distance, so it stands for 0.0001 units. A node moved by 0.001
        // gives 1e-6 and the twin follows; one moved by 0.00005 gives 2.5e-9 and the solver's own
        // position stands.
        if ((twin.Position - position).LengthSquared() > 1e-8f)
            twin.Position = position;
    }

    private static Solid Mirror(Collider collider, World world)
    {
        // A collider whose body is inactive is mirrored as a still one. The owner's group is
        // negated below because the solver never lets two fixtures with the same negative group
        // collide.
        var owner = collider.Body is RigidBody { IsActiveAndEnabled: true } body ? body : null;
        var (shape, twin) = (collider.Shape, owner is null ? world.CreateBody() : Bodies[owner]);
        var center = shape.Center - new Vector2(twin.Position.X, twin.Position.Y);

        // A still box is only its four edges: on a large polygon the solver can pick the far face, and push a body out through that.
        var fixture = shape.Radius > 0 ? twin.CreateCircle(shape.Radius, density: 0, ToPoint(center))
            : owner is null ? twin.CreateLoopShape(Outline(shape, cut: 0))
            : twin.CreatePolygon(Outline(shape with { Center = center }, Chamfer), density: 0);
        (fixture.Friction, fixture.CollisionGroup) = (0, (short)-(owner?.Group ?? 0));
        return new Solid(fixture, shape, owner);
    }

    private static Polygon Outline(Shape box, float cut)
    {
        // Half the corners are listed and the rest are their negatives, anticlockwise. With a half
        // size of (1, 0.5) and a cut of 0.04, the first four are (1, -0.46), (1, 0.46), (0.96,
        // 0.5) and (-0.96, 0.5).
        var (x, y) = (box.HalfSize.X, box.HalfSize.Y);
        Vector2[] half = cut > 0 ? [new(x, cut - y), new(x, y - cut), new(x - cut, y), new(cut - x, y)] : [new(x, -y), new(x, y)];
        return new Polygon(half.Concat(half.Select(corner => -corner))
            .Select(corner => ToPoint(box.Center + box.Axis * corner.X + box.CrossAxis * corner.Y)));
    }

    private static Point ToPoint(Vector2 vector) => new(vector.X, vector.Y);

    private readonly record struct Solid(Fixture Fixture, Shape Shape, RigidBody? Owner);
}
