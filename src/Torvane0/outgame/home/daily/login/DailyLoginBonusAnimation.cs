/*
 * Plays one clip that holds the whole week, entered at the due day and stopped once that day's
 * reward has settled. WeekClip gives each day a start event and a rest event. ShowAsync enters at
 * a start event and a second later arms _onStop, so that the next event disables the animator.
 * Init sets the reward that falls, and OnStarted tells the owner that the clip is playing.
 */
namespace Torvane0.Outgame;

/// <summary>Counts the days of a streak, and drops today's reward into its place in the week.</summary>
public sealed class DailyLoginBonusAnimation : Component
{
    public const int Days = 7;
    public const float SlotY = -24;
    private const float DaySeconds = 1.5f;
    private const float RestAt = 1.3f;

    private Animator _animator = null!;
    private LoginThumbnail _loginThumbToday = null!;
    private Action? _onStop;

    public Action? OnStarted { get; set; }

    /// <summary>
    /// Centres the week on 0: Days / 2 is 3 in whole numbers, so index 0 is at -240, 3 at 0 and 6
    /// at 240.
    /// </summary>
    public static float SlotX(int index) => (index - Days / 2) * 80;

    public void Init(LoginDetailEntity loginDetail) => _loginThumbToday.Init(loginDetail);

    /// <summary>Plays the day after <paramref name="dayCount"/> days, and rests there.</summary>
    public void Show(int dayCount) => ShowAsync(dayCount).Forget();

    public void OnAnimationEvent()
    {
        // Events that come before _onStop is armed do nothing, and clearing it lets it run only
        // once.
        _onStop?.Invoke();
        _onStop = null;
    }

    protected override Node Layout()
    {
        var count = GoldText().Sized(400, 64).At(Anchor.Top);
        _loginThumbToday = Node.Create(new LoginThumbnail.Bare()).At(Anchor.Center, 0, SlotY);
        return FullScreen(count, _loginThumbToday).With(_animator = new Animator(WeekClip(count, _loginThumbToday)));
    }

    // Each day has two events: where it starts, and where it may rest.
    private Clip WeekClip(Label count, Node cell)
    {
        var starts = Enumerable.Range(0, Days).Select(day => day * DaySeconds).ToArray();
        // Repeats one day's keys at each start: a key at 0.7 lands at 3.7 on the third day, which
        // starts at 3.
        Keyframe<float>[] EachDay(params Keyframe<float>[] keys) =>
            [.. starts.SelectMany(start => keys.Select(key => key with { Time = start + key.Time }))];

        var clip = new Clip("Show", Days * DaySeconds)
            .Float(
                days =>
                {
                    // The 0.01 keeps a start that is rounded down to 2.995 on index 2 from
                    // becoming day 2's neighbour, giving 3 instead; the cap turns the final value
                    // 7 into index 6.
                    var day = Math.Min((int)(days + 0.01f), Days - 1);
                    count.Text = $"連続 {day + 1} 日目";
                    cell.AnchoredPosition = new Vector2(SlotX(day), SlotY);
                },
                0, Days)
            .Scale(cell, EachDay((0f, 0f), (0.3f, 1.9f, Ease.OutBack), (0.55f, 1.9f), (0.7f, 1.1f, Ease.InQuad), (1.49f, 1.1f)))
            .Scale(count, EachDay((0f, 1f), (0.7f, 1f), (0.8f, 1.25f), (1f, 1f)));
        // Added in order of time, 0, 1.3, 1.5, 2.8 and so on, because ShowAsync finds a day's
        // start by its position.
        foreach (var start in starts)
            clip.Event(start, OnAnimationEvent).Event(start + RestAt, OnAnimationEvent);
        return clip;
    }

    private async Task ShowAsync(int dayCount)
    {
        await Wait.NextFrame(Lifetime);
        var clip = _animator.Clips[0];
        // Starts stand at even positions: 2 days done gives event 4, at 3 seconds. After 7 days 14
        // is past the last event, so the clip begins at day 1 again.
        var mark = clip.Events[dayCount * 2 < clip.Events.Count ? dayCount * 2 : 0];
        _animator.Enabled = true;
        _animator.Play(clip.Name, mark.Time / clip.Length);
        OnStarted?.Invoke();
        // One second lies after the start event and before the rest event at 1.3, so the stop is
        // armed for the rest.
        await Wait.Seconds(1, Lifetime);
        _onStop = () => _animator.Enabled = false;
    }
}
