/*
 * Builds the character's nodes: the figure, a foot trigger that reports only floors, and a body
 * and circle collider on the root, all kept in fields for the class's other half.
 */
namespace Torvane0.Jump;

partial class JumpPlayer
{
    /// <summary>Clear of the ground, because only a contact that begins makes it bounce.</summary>
    private const float StartHeight = 0.05f;

    private RigidBody _body = null!;
    private CircleCollider _circle = null!;
    private JumpPlayerFoot _foot = null!;
    private JumpFigure _figure = null!;

    /// <summary>
    /// The body starts kinematic, and RefreshGameStatement makes it dynamic only in the Now state.
    /// </summary>
    protected override Node Layout() => new Node(
            nameof(JumpPlayer),
            _figure = Node.Create<JumpFigure>(),
            new Node("Foot")
                .With(new BoxCollider { Size = new Vector2(0.6f, 0.2f), Offset = new Vector2(0, 0.1f) })
                .With(_foot = new JumpPlayerFoot(JumpFloor.Tag)))
    { LocalPosition = new Vector3(0, StartHeight, 0) }
        .With(_body = new RigidBody { IsKinematic = true })
        .With(_circle = new CircleCollider { Radius = 0.35f, Offset = new Vector2(0, 0.6f) });
}
