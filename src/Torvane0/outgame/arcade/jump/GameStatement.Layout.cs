/*
 * Builds the node tree of the jumping game: the character, the camera rig with its background, the
 * walls, floors and high score mark, and the canvas. The character, title and result are kept in
 * fields because OnStart subscribes to the first and makes itself the delegate of the other two.
 */
namespace Torvane0.Jump;

partial class GameStatement
{
    /// <summary>
    /// Half of what the camera sees, so the view is 18 units tall.
    /// </summary>
    private const float HalfViewHeight = 9;

    private JumpPlayer _player = null!;
    private JumpTitle _title = null!;
    private JumpResult _result = null!;

    protected override Node Layout()
    {
        // The target comes first because the virtual camera needs it as its Follow.
        var target = Node.Create<JumpCameraTarget>();
        var director = new VirtualCamera { Follow = target, Damping = 0.35f };
        var scene = new Node(
            "",
            _player = Node.Create<JumpPlayer>(),
            target,
            SideView.Cameras(HalfViewHeight, director, Node.Create<JumpBgSpriteManager>()),
            Node.Create<JumpWallManager>(),
            Node.Create<JumpBlockManager>(),
            Node.Create<JumpHighScore>(),
            Node.Create<JumpRetryFloor>(),
            Canvas.Create(
                "Canvas", children: [Node.Create<JumpHud>(), _title = Node.Create<JumpTitle>(), _result = Node.Create<JumpResult>()]));
        // Holds the camera at x = 0, so that the view moves only vertically. Cameras has put the
        // director on its node by now.
        director.With(new LockCameraX { m_XPosition = 0 });
        return scene;
    }
}
