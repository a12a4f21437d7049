/*
 * Switches between two centred groups, Waiting and Counting, by playing the clip that shows one
 * and hides the other. The base class's timer event calls Refresh, which chooses the clip from
 * _hasBegun and not from the room's state. MatchRoomScreen calls Begin at the hand-over and loads
 * the match after the same number of seconds.
 */
namespace Torvane0.Online;

/// <summary>A spinner while the room waits, then the digits down to the match.</summary>
public sealed class MatchRoomCountDown : IntervalUpdateMonoBehaviour
{
    /// <summary>
    /// The screen subtracts its 3 listening seconds from this to time the scene load (5 - 3 = 2
    /// more), so it must not drop below 3.
    /// </summary>
    public const int Seconds = 5;

    private static readonly Clip Waiting = new Clip("Waiting", 1).Active("Waiting", true).Active("Counting", false).Looping();

    private static readonly Clip CountDown = new Clip("CountDown2", 1, Ease.OutQuad)
        .Active("Waiting", false).Active("Counting", true).Scale("Counting/Dial/Number", (0f, 1.6f), (0.25f, 1f), (1f, 1f)).Looping();

    private Label _textNumber = null!;
    private BaseAnimator _animator = null!;
    private bool _hasBegun;

    /// <summary>Starts the digits, which then run to their end whatever becomes of the room.</summary>
    public void Begin()
    {
        // Must come before Refresh, which would otherwise choose the waiting clip.
        _hasBegun = true;
        Refresh();
        OnReadyToIngameAsync(Lifetime).Forget();
    }

    protected override Node Layout() => Box(
            520,
            104,
            Pill(Spinner(48), Outlined("プレイヤーを待っています")).Tall(72).Gap(Theme.Gap).Named("Waiting").At(Anchor.Center),
            Row(Outlined("ゲーム開始まで", Theme.TextTitle),
                    Box(104, 104, Glow(Theme.Amber, 180), Rays(170), _textNumber = GoldText(size: 80).Named("Number").At(Anchor.Center))
                        .Named("Dial"))
                .Snug().Named("Counting").At(Anchor.Center).Hidden())
        .With(new Animator(Waiting, CountDown))
        .With(_animator = new BaseAnimator());

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    private void Refresh() =>
        _animator.PlayWithoutCoroutine((_hasBegun ? MatchRoomState.ReadyToIngame : MatchRoomState.OpenRoom).GetCountDownAnimKey()!);

    private async Task OnReadyToIngameAsync(CancellationToken cancellationToken)
    {
        // Writes 5, 4, 3, 2, 1 and holds each for a second; 0 is never written, and 1 stays after
        // the loop.
        for (var left = Seconds; left > 0; left--)
        {
            _textNumber.Text = $"{left}";
            await Wait.Seconds(1, cancellationToken);
        }
    }
}
