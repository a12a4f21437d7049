/*
 * Shows a debug text over a wall while the battle can be played, following whatever is pushed into
 * Data.
 */
namespace Torvane0.Outgame;

/// <summary>A wall's row and place in its wave, for debugging.</summary>
[Prefab(PrefabsType.AttackFloatingWindow)]
public sealed class AttackFloatingWindow : FloatingUI_ScreenSpaceCamera
{
    private Label _text = null!;

    public ReactiveProperty<string> Data { get; } = new("");

    /// <summary>
    /// The window hangs one unit below the wall's position. The result is null when there is no
    /// battle canvas.
    /// </summary>
    public static AttackFloatingWindow? Over(Component wall) =>
        Create<AttackFloatingWindow>(PrefabsType.AttackFloatingWindow, wall, -Vector3.UnitY);

    protected override Node Layout() => Well(_text = Paragraph(size: Theme.TextSmall)).Wide(140);

    protected override void OnStart()
    {
        Data.Subscribe(text => _text.Text = text).AddTo(this);
        AttackBattle.Flags.Subscribe(flags => SetActive(flags.CanPlayGame)).AddTo(this);
    }
}
