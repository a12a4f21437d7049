/*
 * Checks the animator against one small set of clips, which the constructor attaches to a root
 * node that moves, turns and hides its child "Body". Play only requests a state: the next step
 * enters it at its starting time, and later steps advance it by a sixtieth of a second. Frame
 * counts are therefore one higher than the time they stand for. Clip events append to a shared
 * list, which shows which were passed and in what order.
 */
namespace Torvane0.Engine.Tests;

public class AnimatorTests : EngineTest
{
    private readonly List<string> _events = [];
    private readonly Node _body;
    private readonly Animator _animator;

    public AnimatorTests()
    {
        // Starts at 5 rather than 0 to show that MoveX adds to the resting position: Show ends at
        // 5 + 30 = 35.
        _body = new Node("Body") { AnchoredPosition = new Vector2(5, 0) };
        _animator = new Node("Root", _body).AddComponent(new Animator(
            new Clip("Idle"),
            new Clip("Show", 0.5f).MoveX("Body", 0, 30).Event(0, Note("start")).Event(0.25f, Note("half")).Event(0.5f, Note("end")),
            new Clip("Spin", 0.5f).Angle("Body", (0, 0), (0.5f, 360, Ease.Linear)).Event(0.25f, Note("tick")).Looping(),
            new Clip("Blink", 0.5f).Active("Body", (0, false), (0.25f, true)).Then("Spin")));
        // Lets the animator enter its first clip, so the tests begin in Idle.
        GameLoop.Step();
    }

    /// <summary>
    /// Sixteen frames are 15 advances, or 0.25 of the 0.5 seconds: x is 20 and the time 0.5. After
    /// the end the time counts on to 2 but the pose holds. A start at 0.5 skips "start" yet fires
    /// "half", which lies exactly there.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 5, 0, "start")]
    [InlineData(0, 16, 20, 0.5f, "start half")]
    [InlineData(0, 31, 35, 1, "start half end")]
    [InlineData(0, 61, 35, 2, "start half end")]
    [InlineData(0.5f, 1, 20, 0.5f, "half")]
    [InlineData(1, 1, 35, 1, "end")]
    public void AStateRunsFromWhereItWasSoughtAndHoldsItsLastPose(float from, int frames, float x, float time, string events)
    {
        _animator.Play("Show", from);
        Assert.Equal(("Idle", false), (_animator.StateName, _animator.IsFinished));

        GameLoop.Step(frames);

        Assert.Equal(x, _body.AnchoredPosition.X, 0.01);
        Assert.Equal(time, _animator.NormalizedTime, 0.001);
        Assert.Equal(time >= 1, _animator.IsFinished);
        Assert.Equal(events, string.Join(' ', _events));
    }

    [Fact]
    public void AskingForARunningLoopDoesNotRestartItAndItsEventsComeInEveryPass()
    {
        for (int frame = 0; frame < 76; frame++)
        {
            _animator.Play("Spin");
            GameLoop.Step();
        }

        // The 76 steps advance 75 times, 1.25 seconds or two and a half passes. The tick at 0.25
        // seconds into a pass has come three times, the last one just now.
        Assert.Equal(2.5, _animator.NormalizedTime, 0.001);
        Assert.Equal(180, _body.LocalAngle, 0.1);
        Assert.Equal(["tick", "tick", "tick"], _events);
    }

    /// <summary>
    /// Fifteen steps are 0.25 seconds, half of Show at speed 1 and all of it at speed 2. The frozen
    /// clock counts unless unscaled time is used.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 0, false, 0)]
    [InlineData(true, 1, 0, true, 0.5f)]
    [InlineData(true, 0, 1, false, 0)]
    [InlineData(true, 2, 1, false, 1)]
    [InlineData(false, 1, 1, false, 0)]
    public void TimeFollowsTheSwitchTheSpeedAndTheClock(bool enabled, float speed, float scale, bool unscaled, float expected)
    {
        _animator.Play("Show");
        GameLoop.Step();
        (_animator.Enabled, _animator.Speed, Time.Scale, _animator.UsesUnscaledTime) = (enabled, speed, scale, unscaled);

        GameLoop.Step(15);

        Assert.Equal(expected, _animator.NormalizedTime, 0.001);
    }

    [Fact]
    public void AMissingStateLogsAnErrorAndEndsAtOnce()
    {
        var played = _animator.PlayAsync("Nothing");
        GameLoop.Step(2);

        // The task must complete even though nothing was played, or code awaiting the state would
        // hang.
        Assert.True(played.IsCompletedSuccessfully);
        Assert.Contains("Nothing", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void AStateHandsOverToItsNextAndANewActivationStartsFromTheFirst()
    {
        var played = _animator.PlayAsync("Blink");
        GameLoop.Step();
        Assert.False(_body.Active);
        GameLoop.Step(32);
        // Blink ends after 0.5 seconds and passes to Spin. The task completes with Blink, since
        // waiting for the looping Spin would never end.
        Assert.Equal((true, true, "Spin"), (_body.Active, played.IsCompleted, _animator.StateName));

        // Going inactive forgets the current state, so the animator begins again with its first
        // clip.
        _animator.SetActive(false);
        _animator.SetActive(true);
        GameLoop.Step();
        Assert.Equal("Idle", _animator.StateName);
    }

    [Fact]
    public void AnimatorsThatShareAClipKeepTheirOwnTimeAndAllocateNothing()
    {
        var pulse = new Clip("Pulse", 1).Scale("", 1, 2).Alpha("", 1, 0).Looping();
        var early = new Node().Animated(pulse);
        GameLoop.Step(30);
        var late = new Node().Animated(pulse);
        // Lets the late animator enter its state before allocations are measured.
        GameLoop.Step(5);

        long before = GC.GetAllocatedBytesForCurrentThread();
        GameLoop.Step(11);

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        // After its entering step the early one has advanced 45 times, 0.75 seconds, and the late
        // one 15 times, 0.25 seconds, so their scales are 1.75 and 1.25.
        Assert.Equal(1.75, early.LocalScale.X, 0.001);
        Assert.Equal(1.25, late.LocalScale.X, 0.001);
    }

    /// <summary>
    /// Gives an action that records the name when its event fires, not when the clip is built.
    /// </summary>
    private Action Note(string name) => () => _events.Add(name);
}
