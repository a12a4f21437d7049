/*
 * Moves a runner in physics steps and decides how the run ends. The human registers itself as
 * RunGameController.MyChara, and every runner reads that one to learn that the run is over. Jump
 * only leaves a request, which OnFixedUpdate turns into an impulse through Move and then clears;
 * Land, called by the foot's trigger, makes the jumps available again. OnTriggerEnter turns the
 * human's touch of an enemy or the goal into its final state.
 */
using Torvane0.CharaSprite;

namespace Torvane0.Run.Ingame;

public enum RunCharaType
{
    Human,
    Enemy,
}

public enum RunCharaState
{
    Default,
    Dead,
    Goal,
}

/// <summary>A runner: the player's human, or a monster that comes at him. It moves only while the camera sees it.</summary>
public sealed partial class RunCharaController : Component, ICharaSprite, ITriggerListener
{
    /// <summary>
    /// A runner below this height is dead, whether or not the camera sees it.
    /// </summary>
    private const float DeadlyDepth = -30;
    private const int MostJumps = 2;

    private RunCharaState _charaState;
    private JumpParameters _jumpParams;

    public bool HasDead => _charaState == RunCharaState.Dead || DebugService.Run.ResultOnLaunch == RunResultType.Lose;

    public bool IsJumping => _jumpParams.ExecuteCount > 0;

    public bool HasGoal => _charaState == RunCharaState.Goal || DebugService.Run.ResultOnLaunch == RunResultType.Win;

    public ResultType ResultType => HasGoal ? ResultType.GameWin : ResultType.GameOver;

    /// <summary>
    /// Before the human has registered, MyChara is null and matches neither pattern, so the run
    /// counts as going on.
    /// </summary>
    private static bool HasRunEnded => RunGameController.MyChara is { HasDead: true } or { HasGoal: true };

    /// <summary>Asks for a jump, which the next physics step makes.</summary>
    public void Jump()
    {
        // Counts of 0 and 1 allow a jump; 2 refuses it until Land sets the count back to 0.
        var isSpent = _jumpParams.ExecuteCount >= MostJumps && !DebugService.Run.CanJumpInfinite;
        if (!IngameService.HasCompletedCountDown || DebugService.Run.IsWallThrough || HasDead || isSpent)
            return;
        // Just a flag, so several taps before the next physics step make one jump.
        _jumpParams.HasReady = true;
        GAM.I?.PlayOneShotSeAsync("se_run_jump", Lifetime).Forget();
    }

    public void OnTriggerEnter(Collider other)
    {
        // The first touch that counts decides: a dead human cannot reach the goal, and one at the
        // goal cannot die by touch. Monsters ignore touches here.
        if (_charaState != RunCharaState.Default || _charaType != RunCharaType.Human)
            return;
        if (other.Tag == RunTags.Enemy && !DebugService.Run.IsInvincible)
            _charaState = RunCharaState.Dead;
        else if (other.Tag == RunTags.Goal)
            _charaState = RunCharaState.Goal;
    }

    protected override void OnCreate()
    {
        var isHuman = _charaType == RunCharaType.Human;
        _trigger.EventTrigger2D = Land;
        _sprite.Data.Value = new(this, isHuman ? RunCharaSprite.GetHumanSkin() : RunCharaSprite.GetBlueSkin(Name), CharaSpriteMode.Run);
        if (!isHuman)
            return;
        RunGameController.MyChara = RunProgressSlider.MyChara = this;
        Scene.Find<VirtualCamera>()?.Follow = Node;
    }

    protected override void OnFixedUpdate()
    {
        if (!IngameService.HasCompletedCountDown)
            return;
        if (HasRunEnded)
        {
            // Repeated in each step after the end; only the sideways speed is cleared, so a runner
            // in the air still falls.
            Halt();
            return;
        }

        // Without gravity and with the box as a trigger, the runner passes through walls instead
        // of dropping out of the stage.
        if (DebugService.Run.IsWallThrough)
            (_body.GravityScale, _box.IsTrigger) = (0, true);
        // Out of view no new velocity is set, so a monster starts its walk when the camera reaches
        // it.
        if (Camera.Main?.IsInScreen(Node.Position) == true)
            Move();
        // Cleared even if Move did not run, so that an old request cannot fire later.
        _jumpParams.HasReady = false;
        if (Node.Position.Y < DeadlyDepth)
            _charaState = RunCharaState.Dead;
    }

    private void Halt() => _body.Velocity = _body.Velocity with { X = 0 };

    private void Move()
    {
        // Reached by a monster that has fallen to its death while the human still runs.
        if (_charaState != RunCharaState.Default)
        {
            Halt();
        }
        else if (_jumpParams.HasReady)
        {
            // The count is compared before it goes up, so the first jump makes no burst and the
            // second does.
            if (_jumpParams.ExecuteCount++ > 0)
                SideView.Burst(Node.Position, Theme.Cream);
            // Clearing the old velocity gives a jump the same rise while falling as from the
            // ground. The sideways speed returns in the next step.
            _body.Velocity = Vector2.Zero;
            _body.AddImpulse(new Vector2(0, _verocityParams.JumpForceRate));
        }
        else
        {
            // Y is kept, or setting the speed would cancel the jump or fall in progress.
            _body.Velocity = _body.Velocity with { X = _verocityParams.Speed * (DebugService.Run.CanSpeedUp ? 2 : 1) };
            if (!DebugService.Run.IsWallThrough)
                _body.AddForce(new Vector2(0, -_verocityParams.AdditionalGravityRate));
        }
    }

    private void Land(Collider other)
    {
        // The foot also reports while it rests on the ground, so without the IsJumping test the
        // landing sound would repeat.
        if (_charaState != RunCharaState.Default || !IsJumping || other.Tag != RunTags.Ground)
            return;
        GAM.I?.PlayOneShotSeAsync("se_run_jump_end", Lifetime).Forget();
        _jumpParams.ExecuteCount = 0;
    }

    /// <summary>How a runner moves. A monster's speed is negative, and one without gravity flies.</summary>
    public readonly record struct VerocityParameters(float JumpForceRate, float AdditionalGravityRate, float Speed, float GravityScale);

    /// <summary>The jumps made since the last landing, and whether another has been asked for.</summary>
    private record struct JumpParameters(int ExecuteCount, bool HasReady);
}
