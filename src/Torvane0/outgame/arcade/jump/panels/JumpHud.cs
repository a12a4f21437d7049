/*
 * Shows scores and steering buttons only in the Now state, and each frame translates the steering
 * input into presses of those same buttons, so that keys and touch reach the player alike.
 */
namespace Torvane0.Jump;

/// <summary>What shows during a run: the scores and the two hold buttons, which the steering keys press as well.</summary>
public sealed class JumpHud : Component
{
    private Node _content = null!;
    private ButtonLongTap _left = null!, _right = null!;
    /// <summary>
    /// Remembers the button that a key holds, so that only changes send events.
    /// </summary>
    private ButtonLongTap? _heldByKey;

    protected override Node Layout() => FullScreen(_content = FullScreen(
        _left = Node.Create(new ButtonLongTap(ButtonLongTapType.Left)),
        _right = Node.Create(new ButtonLongTap(ButtonLongTapType.Right)),
        Hud.Plate(Spring(), Score(JumpScoreLabelType.Now, Theme.TextHuge), Outlined("m"), Spring())
            .Sized(208, 72).At(Anchor.Top, 0, -Theme.Gap),
        Hud.Plate(Icon("Icons/Menu/Crown", 40), Spring(), Score(JumpScoreLabelType.Best, Theme.TextLarge))
            .Sized(160, 56).At(Anchor.TopRight, -Theme.Gap, -Theme.Gap)).Hidden());

    protected override void OnStart() =>
        GameStatement.Follow(this, run => _content.Active = run.GameStatementType == GameStatementType.Now);

    protected override void OnUpdate()
    {
        // Hiding the HUD counts as letting go, which releases a key-held button when the run
        // stops.
        var wanted = !_content.Active ? null : Input.Steering.X switch { < 0 => _left, > 0 => _right, _ => null };
        if (wanted == _heldByKey)
            return;
        // Release comes before press, because JumpPlayer takes any release as no direction and
        // would otherwise lose the new one.
        _heldByKey?.OnButtonUp();
        wanted?.OnButtonDown();
        _heldByKey = wanted;
    }

    private static Node Score(JumpScoreLabelType type, float size) => Node.Create(new JumpScoreLabel(type, size));
}
