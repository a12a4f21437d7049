/*
 * A flickering picture with a round touch sensor beside it. Each value of the sensor is handed on
 * to the delegate, normally the character, which decides what a touch does.
 */
namespace Torvane0.Jump;

public interface IJumpEnemyDelegate
{
    /// <summary>
    /// Called with false as well as true, so the receiver has to check isOn.
    /// </summary>
    void JumpEnemyCollisionDetected(bool isOn);
}

/// <summary>A flame that hangs in the air and ends the run of whoever touches it.</summary>
public sealed class JumpEnemy : Component
{
    public const float Radius = 0.4f;

    /// <summary>
    /// Stretches the picture to 1.1 of its height and back. The collider sits on a sibling node, so
    /// its reach does not change.
    /// </summary>
    private static readonly Clip Flicker = new Clip("Flicker", 0.7f, Ease.InOutSine).ScaleY("", 1, 1.1f, 1).Looping();

    private JumpPlayerFoot _sensor = null!;

    /// <summary>
    /// Looked up at each touch, so it may be set after the start; while it is null, touches go
    /// nowhere.
    /// </summary>
    public IJumpEnemyDelegate? Delegate { get; set; }

    public void InjectPlayer(JumpPlayer? player) => Delegate = player;

    protected override Node Layout() => new(
        nameof(JumpEnemy),
        SideView.Piece("Outgame/Jump/Enemy", SideViewOrder.Monster).With(new Animator(Flicker)),
        new Node("Sensor").With(new CircleCollider { Radius = Radius }).With(_sensor = new JumpPlayerFoot()));

    protected override void OnStart() => _sensor.Data.Subscribe(touch => Delegate?.JumpEnemyCollisionDetected(touch.IsOn)).AddTo(this);
}
