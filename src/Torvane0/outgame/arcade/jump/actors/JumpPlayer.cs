/*
 * Drives the jumping character by combining the run's state, the hold buttons and the foot sensor
 * into one reactive Data value. OnStart subscribes to these sources, and OnUpdate then steers the
 * body, tracks the highest point, counts down invincibility and detects a fatal fall. A floor
 * contact reaches RefreshFoot, which calls Jump and records the collider, so that a breaking floor
 * can tell it was hit. Walls and enemies report through the delegate methods, and Refresh passes
 * each new Data value to the body and the figure.
 */
using Torvane0.Utils.KeyInputUtil;

namespace Torvane0.Jump;

/// <summary>The character, which bounces on every floor that it falls onto while the player steers it.</summary>
public sealed partial class JumpPlayer : Component, IJumpEnemyDelegate, IJumpWallManagerDelegate
{
    /// <summary>A bounce rises a little over three rows, so that its peak never lies inside a floor, where it would not bounce.</summary>
    public static readonly JumpPlayerData Tuning = new(JumpForceScale: 13.1f, MoveSpeedScale: 6.5f, GravityScale: 2.5f);

    /// <summary>
    /// Measured from the highest point reached, not from the last floor: after a peak at 20,
    /// dropping below 12 is fatal.
    /// </summary>
    private const float FatalFall = 8;
    private const float InvincibleSeconds = 3;

    private static readonly Color InvincibleTint = new(0.5137255f, 0.8117647f, 0.93333334f);

    public ReactiveProperty<JumpPlayerData> Data { get; } = new(Tuning);

    public void Jump()
    {
        if (Data.Value.IsDead)
            return;
        // The falling speed is cleared before the impulse, otherwise a long fall would eat into
        // the bounce and its height would vary.
        _body.Velocity = _body.Velocity with { Y = 0 };
        _body.AddImpulse(new Vector2(0, Data.Value.JumpForceScale));
        _figure.Bounce();
    }

    public void JumpEnemyCollisionDetected(bool isOn)
    {
        // An enemy contact counts for nothing while invincibility time is left, even if that time
        // isn't running down yet.
        if (isOn && Data.Value.InvincibleRemainTime <= 0)
            Data.Value = Data.Value with { IsDead = true };
    }

    /// <summary>
    /// Only X jumps to the other side; the height and the body's velocity are left alone, so the
    /// arc carries on.
    /// </summary>
    public void TriggerEnter2D(JumpWallData data) => Node.Position = new Vector3(data.SpawnPositionX, Node.Position.Y, 0);

    protected override void OnStart()
    {
        _foot.Data.Subscribe(RefreshFoot).AddTo(this);
        foreach (var button in Scene.FindAll<ButtonLongTap>(includeInactive: true))
            button.Data.Subscribe(RefreshButtonLongTap).AddTo(this);
        GameStatement.Follow(this, RefreshGameStatement);
        Data.Subscribe(Refresh).AddTo(this);
        Scene.Find<JumpWallManager>()?.Delegate = this;
    }

    protected override void OnUpdate()
    {
        var (data, y) = (Data.Value, Node.Position.Y);
        // In the editor the keys replace the buttons' direction each frame, and the result is
        // stored with the update below.
        if (ApplicationExtension.IsEditor)
            data = data with { DirectionType = KeyDirection(data.DirectionType) };
        var way = data.DirectionType switch { DirectionType.Right => 1, DirectionType.Left => -1, _ => 0 };
        _body.Velocity = _body.Velocity with { X = way * data.MoveSpeedScale };

        var isRunningDown = data is { InvincibleRemainTime: > 0, CanDecreaseInvincibleRemainTime: true };
        Data.Value = data with
        {
            MaxReachY = Math.Max(data.MaxReachY, y),
            InvincibleRemainTime = data.InvincibleRemainTime - (isRunningDown ? Time.Delta : 0),
        };
        _circle.Enabled = _body.Velocity.Y > 0;
        // Reads Data again rather than the local copy, because the assignment above may have just
        // raised MaxReachY.
        if (y < Data.Value.MaxReachY - FatalFall)
            Data.Value = Data.Value with { IsDead = true };
    }

    private static DirectionType KeyDirection(DirectionType current) => KeyInputExtension.GetKeyDirection() switch
    {
        Direction.None => DirectionType.None,
        Direction.Left => DirectionType.Left,
        Direction.Right => DirectionType.Right,
        _ => current,
    };

    private void Refresh(JumpPlayerData data)
    {
        _body.GravityScale = data.GravityScale;
        _figure.Show(data);
        if (!ApplicationExtension.IsPrd && !ApplicationExtension.IsStg)
            _figure.Color = data is { CanDecreaseInvincibleRemainTime: true, InvincibleRemainTime: > 0 } ? InvincibleTint : Color.White;
    }

    private void RefreshGameStatement(GameStatementData run)
    {
        var (state, invincibleTime) = (run.GameStatementType, Data.Value.InvincibleRemainTime);
        if (!Enum.IsDefined(state))
            throw new ArgumentOutOfRangeException(nameof(run), state, null);

        (_body.IsKinematic, _body.IsFrozen) = (state != GameStatementType.Now, run.IsOver);
        // A revived character starts just above the old height with three seconds of
        // invincibility, which only run down once the state is Now. A Title without a revive
        // height starts afresh and refills the revives.
        if (state == GameStatementType.Title && JumpService.ReviveHeight > 0)
            (Node.Position, invincibleTime) = (new Vector3(0, JumpService.ReviveHeight + StartHeight, 0), InvincibleSeconds);
        else if (state == GameStatementType.Title)
            JumpService.ReviveRemainCount = JumpService.MaxReviveCount;
        Data.Value = Data.Value with
        {
            CanDecreaseInvincibleRemainTime = state == GameStatementType.Now,
            InvincibleRemainTime = invincibleTime,
        };
    }

    private void RefreshButtonLongTap(ButtonLongTapData button) => Data.Value = Data.Value with
    {
        DirectionType = !button.isOn ? DirectionType.None
            : button.ButtonType == ButtonLongTapType.Right ? DirectionType.Right
            : DirectionType.Left,
    };

    private void RefreshFoot(JumpPlayerFootData foot)
    {
        // Contacts on the way up are ignored, so the character passes through a floor from below
        // and bounces only when it comes down.
        if (!foot.IsOn || _body.Velocity.Y > 0)
            return;
        Jump();
        Data.Value = Data.Value with { LastJumpCollider = foot.Other };
    }
}
