/*
 * Checks where the camera looks and which virtual camera is live, in the flat view, both 3D views
 * and while watching others. The tests drive the player or the pointer through real input, let
 * frames pass, and compare the camera or the walls with the player's position.
 */
namespace Torvane0.Tests;

public sealed class CameraTests : MatchTest
{
    private static Vector2 Centre => Camera.Main!.ScreenToGround(Screen.Size / 2)!.Value;

    /// <summary>
    /// Assert.Single makes each read a check as well: it fails when no virtual camera, or more than
    /// one, is found.
    /// </summary>
    private static string LiveCamera => Assert.Single(Scene.FindAll<VirtualCamera>()).Name;

    [Fact]
    public void TheViewSettlesOnThePlayerAlsoAfterAShake()
    {
        StartMatch();
        HoldKey(Key.Right, 1);
        Run(Scene.Find<CameraManager>()!.ShakeAsync());
        Seconds(1);

        // The half unit on both axes leads from the player's anchor to the middle of his cell.
        Assert.InRange(Vector2.Distance(Centre, Me.AnchoredPosition + new Vector2(0.5f)), 0, 0.01f);
        Assert.Null(Scene.Find<CameraNoise>());
    }

    [Theory]
    [InlineData(Mode3DType.TPS)]
    [InlineData(Mode3DType.FPS)]
    public void InA3DViewOnlyTheCameraOfThePlayersFacingIsLive(Mode3DType mode)
    {
        StartMatch();
        Mode3DService.Instance.TPSCameraParameters.AlwaysModeType = mode;

        HoldKey(Key.Right, 0.6);
        Assert.Equal($"{mode}Right", LiveCamera);
        HoldKey(Key.Down, 0.6);
        Assert.Equal($"{mode}Down", LiveCamera);
    }

    [Fact]
    public void InTheThirdPersonViewTheWallBeforeThePlayerGivesWayWhicheverWayHeFaces()
    {
        StartMatch("[map]\n#####\n#.H.#\n#####");
        // The mode may change only once something listens for it, or the walls would miss the
        // switch.
        Until(() => Field.OnSwitchMode3D is not null);
        Mode3DService.Instance.TPSCameraParameters.AlwaysModeType = Mode3DType.TPS;
        Mode3DService.Instance.TPSCameraParameters.TransparentDistance = 4;

        foreach (var key in new[] { Key.Up, Key.Right, Key.Down })
        {
            HoldKey(key, 0.1);
            Seconds(2);
            // The comparison works both ways: blocks lower than the player must be see-through,
            // and the others must stay solid. Two seconds leave time for the fade.
            Assert.All(Scene.FindAll<WallBlock>(), block =>
                Assert.Equal(block.Node.Position.Y < Me.Node.Position.Y, block.Color.A < 1));
        }
    }

    [Fact]
    public void AWatcherDragsTheViewPastADeadZoneAndNoFurtherThanTheLimits()
    {
        StartMatch(npcs: 3);
        Mode3DService.Instance.TPSCameraParameters.AlwaysModeType = Mode3DType.TPS;
        var corner = Node.Create(new BarrierVertGrid { VertDir = VertDir.TopRight });
        // This corner sets the limit that the drag below runs into.
        corner.Node.LocalPosition = new Vector3(12, 8, 0);
        var camera = Mode2DCameraController.I!;
        camera.Init([corner]);
        Me.KillIfEnable(CauseOfDeath.KillOnDebug);
        Until(() => ResultController.I.IsAlive);
        CanvasController.Instance!.OnTapWatchGame();
        var start = camera.Node.AnchoredPosition;

        Input.Queue.PointerDown(new Vector2(620, 800));
        GameLoop.Step();
        // Fifteen pixels from where the pointer went down is still inside the dead zone, so the
        // view must not move.
        Input.Queue.PointerMove(new Vector2(605, 800));
        GameLoop.Step();
        Assert.Equal(start, camera.Node.AnchoredPosition);

        // A drag of several hundred pixels would go far past the corner, so the view stops exactly
        // at 12, 8.
        Input.Queue.PointerMove(new Vector2(10, 10));
        GameLoop.Step();
        Assert.Equal(new Vector2(12, 8), camera.Node.AnchoredPosition);
    }
}
