/*
 * Draws a tab with its title, its selection mark and a badge for rewards that are waiting. Setting
 * Type or IsSelected redraws it at once, and the interval timer repeats this, so the badge also
 * follows what happens on other tabs. A tap only calls OnTap; the owner has to set IsSelected.
 */
namespace Torvane0.Outgame;

/// <summary>A tab of the mission screen. What is received on one can finish a mission on another.</summary>
public sealed class ChallengeTabButton(TabTypeChallenge type) : IntervalUpdateMonoBehaviour
{
    private const int LongestBadgeDelayMs = 9;

    /// <summary>
    /// Filled straight from the constructor, since the Type setter calls Refresh, which needs the
    /// labels that Layout builds later.
    /// </summary>
    private TabTypeChallenge _type = type;
    private bool _isSelected;
    private Button _button = null!;
    private Label _textTitle = null!;
    private Image _imageNoti = null!;
    private Image _imageLine = null!;

    public Action<TabTypeChallenge>? OnTap { get; set; }

    public TabTypeChallenge Type
    {
        get => _type;
        set
        {
            _type = value;
            Refresh();
        }
    }

    public bool IsSelected
    {
        get => _isSelected;
        set
        {
            _isSelected = value;
            Refresh();
        }
    }

    public void Refresh()
    {
        (_textTitle.Text, _textTitle.Color) = (_type.Title(), _isSelected ? Theme.Cream : Theme.Muted);
        _imageLine.SetActive(_isSelected);
        RefreshBadge(Lifetime).Forget();
    }

    public async Task RefreshBadge(CancellationToken cancellationToken)
    {
        // The number drawn is in milliseconds, so 5 waits 0.005 seconds. The badge therefore
        // changes slightly after the title and line.
        await Wait.Seconds(Rng.Range(1, LongestBadgeDelayMs + 1) / 1000.0, cancellationToken);
        _imageNoti.SetActive(_type.HasNew(ChallengeService.PlayerDic));
    }

    protected override Node Layout() => _button = Tappable(Row(
        _imageLine = Sliced($"UI/Button/{Tone.Amber}").Filling(),
        _textTitle = Outlined(),
        _imageNoti = Badge().Hidden()).Padded(12, 0).Tall(Theme.TouchSize).Growing());

    protected override void OnCreate()
    {
        Node.Name = $"Tab{_type}";
        _button.OnClick.RefreshListenerWithSE(() => OnTap?.Invoke(_type));
        _onTimerFrameEvent = Refresh;
    }
}
