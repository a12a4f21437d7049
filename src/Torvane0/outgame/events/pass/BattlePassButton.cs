/*
 * Shows one kind of pass as a button with its step number, progress bar and badge. Refresh hides
 * it when there is no current term and otherwise updates the statuses from the player's current
 * step. A tap moves to the pass screen with the pass type as the first parameter. The type is
 * fixed at construction and decides icon, title and target alike.
 */
namespace Torvane0.Outgame;

/// <summary>The way to one kind of pass, with its current step, while it has a term.</summary>
public sealed class BattlePassButton(BattlePassType type) : BaseRefresher
{
    private readonly BattlePassType _type = type;
    private Button _button = null!;
    private Label _levelNumText = null!;
    private Slider _progress = null!;
    private Label _textProgress = null!;
    private Image _iconBadge = null!;

    public override void Refresh()
    {
        // An id of 0 stands for no running term.
        SetActive(_type.GetCurrentPassData().id > 0);
        // A hidden button has no current step to show, so the statuses are left alone.
        if (Node.Active)
            RefreshStatuses();
    }

    public void RefreshStatuses()
    {
        var step = _type.GetCurrentPassDataDetail();
        UpdateTask(step);
        UpdateProgress(step, _type.IsPassDataCompleted());
        _iconBadge.SetActive(_type.IsExistsNew());
    }

    /// <summary>
    /// Takes the step as an argument, as UpdateProgress does, so a caller can show a step other
    /// than the current one.
    /// </summary>
    public void UpdateTask(PassDataDetailEntity step) => _levelNumText.Text = _type.StepNumber(step);

    public void UpdateProgress(PassDataDetailEntity step, bool isComplete) =>
        _type.ShowProgress(step, isComplete, _progress, _textProgress);

    protected override Node Layout() => _button = Tappable(ListRow(
        Icon($"Icons/Reward/{(_type == BattlePassType.Wolf ? RewardType.WolfPass : RewardType.BattlePass)}", 60),
        Column(
            Row(Outlined(_type.Title()), Spring(), Caption("Lv."), _levelNumText = GoldText(size: Theme.TextBody)).Gap(2).Tall(32),
            _progress = Gauge(Theme.Amber, 24).Holding(_textProgress = Outlined(size: Theme.TextSmall).Filling())).Gap(0).Growing(),
        _iconBadge = Badge().Hidden()).Gap(8).Padded(new Insets(10, 0, 16, 4)).Sized(0, 84).Growing());

    protected override void OnCreate()
    {
        Node.Name = $"Pass{_type}";
        _button.OnClick.RefreshListenerWithSE(() =>
        {
            // A list left as it is would pay out of one pass by the progress of another.
            var isRebuilt = OutgameScreenType.BattlePass.IsNow();
            // The second parameter is 1 when the pass screen is already open, which asks for a
            // rebuild, and 0 when coming from another screen.
            OutgameScreenType.BattlePass.TransitionWithParams([(int)_type, isRebuilt ? 1 : 0]);
        });
    }
}
