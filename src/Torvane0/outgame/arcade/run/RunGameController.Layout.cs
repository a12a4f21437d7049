/*
 * Builds the node tree of the running scene: the cameras, the jump button, the plates at the top
 * and the result controller. It also fills _jumpButton, which OnCreate listens to, and _safeArea,
 * in which the countdown is shown.
 */
namespace Torvane0.Run.Ingame;

partial class RunGameController
{
    /// <summary>
    /// The view is twice this, 22 units high. RunMapController and RunGoal size the camera area and
    /// the goal's trigger from it, so a change here reaches them too.
    /// </summary>
    public const float HalfViewHeight = 11;

    /// <summary>How far ahead of the runner the camera looks.</summary>
    public const float CameraLead = 3.7f;

    private Node _safeArea = null!;
    private PointerTrigger _jumpButton = null!;

    protected override Node Layout() => new(
        "",
        SideView.Cameras(HalfViewHeight, new VirtualCamera { FollowOffset = new Vector3(CameraLead, 0, -10) })
            .With(new RunCameraController()),
        Canvas.Create("Canvas", children:
        [
            JumpButton(),
            _safeArea = FullScreen(
                Column(Row(Node.Create<RunMapIndexView>(), Spring(), Node.Create<RunCoinCounter>()), Node.Create<RunProgressSlider>())
                    .Gap(8).Wide(Screen.Width - 2 * Theme.Gap).At(Anchor.Top, 0, -Theme.Margin)),
            Node.Create<RunResultController>(),
        ]));

    // The whole screen is the button; its picture only says so.
    private Node JumpButton() => Blocker(Color.Clear).Named("ButtonJump")
        .With(_jumpButton = new PointerTrigger())
        .With(new KeyboardPad())
        .Holding(
            Sliced("Outgame/Run/Shade").Across(Anchor.Bottom, 368),
            Column(Picture("Outgame/Run/JumpButton", 176, 176), Outlined("タップ / スペースでジャンプ")).Gap(8).At(Anchor.Bottom, 0, 56));
}
