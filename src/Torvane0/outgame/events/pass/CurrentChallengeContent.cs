/*
 * Shows the current step of the pass with its number, title and progress bar. A timer handler set
 * on creation reads the pass type, the step and whether the pass is completed, then hands them to
 * the two Init methods. Both rely on the type stored just before.
 */
namespace Torvane0.Outgame;

/// <summary>What the current step of the pass on show asks for, and how far the player is with it.</summary>
public sealed class CurrentChallengeContent : IntervalUpdateMonoBehaviour
{
    /// <summary>
    /// Set on each timer tick; the Init methods read it, so it must be set before they run.
    /// </summary>
    private BattlePassType _type;
    private Label _textCount = null!;
    private Label _textTitle = null!;
    private Label _textSub = null!;
    private Slider _slider1 = null!;
    private Label _textProgress1 = null!;

    public void InitTitle(PassDataDetailEntity step, bool isComplete)
    {
        (_textTitle.Text, _textSub.Text) = isComplete ? ("最大レベルを達成！", "") : (step.Title, step.SubText);
        // The number stays that of the given step even when the title says the top level is
        // reached.
        _textCount.Text = _type.StepNumber(step);
    }

    public void InitProgress(PassDataDetailEntity step, bool isComplete) => _type.ShowProgress(step, isComplete, _slider1, _textProgress1);

    protected override Node Layout() => Well(Row(
        Column(Caption("挑戦中"), _textCount = GoldText().Tall(56)).Gap(0).Wide(80),
        Column(
            _textTitle = Outlined().Aligned(Anchor.Left).Stretched(),
            _textSub = Caption().Aligned(Anchor.Left).Stretched(),
            _slider1 = Gauge(Theme.Amber).Holding(_textProgress1 = Outlined(size: Theme.TextSmall).Filling())).Gap(2).Growing()))
        .Padded(Theme.Gap, 12);

    protected override void OnCreate() => _onTimerFrameEvent = () =>
    {
        // Read again on each tick, so the panel follows a change of pass without being rebuilt.
        _type = BattlePassService.CurrentType;
        var (step, isComplete) = (_type.GetCurrentPassDataDetail(), _type.IsPassDataCompleted());
        InitTitle(step, isComplete);
        InitProgress(step, isComplete);
    };
}
