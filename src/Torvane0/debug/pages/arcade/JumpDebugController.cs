/*
 * Lays out a hidden panel beside an edge tab, then wires it up in OnStart. The tab shows and hides
 * the panel, the slider drives the virtual camera's orthographic size, and the button clears the
 * jump records.
 */
namespace Torvane0.Debugging;

/// <summary>The jumping game's debug panel, behind the debug button: the camera's zoom, and a reset of the records.</summary>
public sealed class JumpDebugController : Component
{
    private Button _tab = null!;
    private Node _panel = null!;
    private SliderWithText _zoom = null!;
    private ButtonWithText _reset = null!;

    protected override Node Layout()
    {
        // Held in a local because ButtonWithText takes both the button and that button's own
        // label.
        var reset = QuietButton("記録リセット");
        return DebugKit.DebugLayer(
            0,
            _tab = DebugKit.EdgeTab("Menu", slot: 0).Named("DebugButton"),
            _panel = Column(
                    Sliced("UI/Kit/Round").Tinted(Theme.Ink.WithAlpha(0.9f)).Filling(),
                    _zoom = Node.Create<SliderWithText>().Stretched(),
                    _reset = Node.Create(new ButtonWithText(reset, reset.Label!)))
                .Padded(Theme.Gap).Wide(520).At(Anchor.Left, 64, -160).With(new DebugUIContent()).Hidden());
    }

    protected override void OnStart()
    {
        _tab.OnClick.RefreshListenerWithSE(() => _panel.SetActive(!_panel.Active));
        // The scene must already hold a VirtualCamera, as its size is read at once. The tuple
        // assigns from left to right, so the range 1 to 15 is set before the starting value.
        var camera = Scene.Find<VirtualCamera>()!;
        (_zoom.Title, _zoom.MaxValue, _zoom.MinValue, _zoom.Value) = ("カメラ引き", 15, 1, camera.Lens.OrthographicSize);
        // Attached after the starting value, so filling the slider does not write to the camera.
        _zoom.OnValueChanged = size => camera.Lens = camera.Lens with { OrthographicSize = size };
        _reset.Button.OnClick.RefreshListenerWithSE(() =>
        {
            PlayerDatas.Clear<PlayerJumpEntity>();
            PlayerDatas.DropTable<PlayerJumpEntity>();
        });
    }
}
