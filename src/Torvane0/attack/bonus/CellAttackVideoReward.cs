/*
 * Draws one bonus as a row whose button either offers the video or says that the bonus is running.
 * Poll keeps button, time and labels in step with CanTap, and a tap goes to Delegate, which
 * decides what to play.
 */
namespace Torvane0.Outgame;

/// <summary>Hears which bonus the player wants.</summary>
public interface ICellAttackVideoRewardDelegate
{
    void CellAttackVideoRewardClicked(CellAttackVideoReward cell);
}

/// <summary>One timed bonus: its video button, or the time that it still runs.</summary>
public sealed class CellAttackVideoReward(CellAttackVideoRewardType cellType) : HomePoller
{
    /// <summary>
    /// Indexed by the number of the bonus type, so the order must follow the enum's values and each
    /// type listed in All needs an entry.
    /// </summary>
    private static readonly string[] Effects = ["青コイン2倍", "攻撃力2倍", "スタミナ2倍", "移動速度UP"];

    private Label _textRemainCount = null!;
    private Button _button = null!;
    private Node _outOfDates = null!;
    private Node _nows = null!;
    private bool _canTap;

    public CellAttackVideoRewardType CellType => cellType;

    public ICellAttackVideoRewardDelegate? Delegate { get; set; }

    public string RemainTimeString() => cellType.SecondsLeft().ToRemainTimeStringMinSecOnly();

    protected override Node Layout() => ListRow(
            Icon($"Icons/Reward/{cellType.GetRewardType()}", 80),
            Column(Outlined(Effects[(int)cellType]), _textRemainCount = Line()).Gap(0).Aligned(Anchor.Left).Growing(),
            _button = FaceButton(Tone.Teal, _outOfDates = Icon("Video"), _nows = Outlined("発動中")).Sized(128, 76).Named("Watch"))
        .Holding(Node.Create(new AttackAdSkipIcon(_button)).At(Anchor.Right, -156));

    protected override void OnCreate()
    {
        _button.OnClick.RefreshListenerWithSE(() => Delegate?.CellAttackVideoRewardClicked(this));
        // Before the skip icon first looks at the button.
        Poll();
    }

    protected override void Poll()
    {
        // Read once for the whole row, so that the button, the time and the two faces cannot
        // disagree within one poll.
        _canTap = _button.Interactable = cellType.CanTap();
        // A bonus that may be taken has no time to show and gets dashes instead.
        _textRemainCount.Text = _canTap ? "--:--" : RemainTimeString().Yellow();
        _outOfDates.SetActive(_canTap);
        _nows.SetActive(!_canTap);
    }
}
