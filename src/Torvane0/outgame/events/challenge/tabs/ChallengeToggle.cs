/*
 * Shows one sheet as a pill that is locked, off or on. The owner pushes a ChallengeToggleData into
 * Data, and the subscription made in OnCreate redraws the pill. A tap changes nothing here but
 * hands the toggle to its Delegate, so the selection moves only when new Data arrives.
 */
namespace Torvane0.Outgame;

public enum ChallengeToggleState
{
    /// <summary>
    /// As the first value this is also the default, so data that was never set counts as locked.
    /// </summary>
    Locked,
    Off,
    On,
}

/// <summary>
/// The default value has no sheet; Refresh ignores it, and ChallengeScreen falls back to the daily
/// sheet when it meets it.
/// </summary>
public readonly record struct ChallengeToggleData(ChallengeEntity? ChallengeEntity, ChallengeToggleState State);

public interface IChallengeToggleDelegate
{
    void ChallengeToggleTapped(ChallengeToggle selectedToggle);
}

/// <summary>Picks one sheet among those of a tab.</summary>
[Prefab(PrefabsType.ChallengeToggle)]
public sealed class ChallengeToggle : Component
{
    public const float Height = 56;

    private Button _button = null!;
    private Label _textTitleOn = null!;
    private Label _textTitleOff = null!;
    private Label _textTitleLocked = null!;
    private Image _imageBgOnOff = null!;
    private Image _imageNoti = null!;
    private Image _lock = null!;

    public IChallengeToggleDelegate? Delegate { get; set; }

    public ReactiveProperty<ChallengeToggleData> Data { get; } = new();

    public void Refresh(ChallengeToggleData data)
    {
        if (data is not ({ } sheet, var state))
            return;
        var isLocked = state == ChallengeToggleState.Locked;
        // The three labels share one title, and the state decides which of them is visible.
        _textTitleOn.Text = _textTitleOff.Text = _textTitleLocked.Text = sheet.Title;
        _textTitleOn.SetActive(state == ChallengeToggleState.On);
        _imageBgOnOff.SetActive(state == ChallengeToggleState.On);
        _textTitleOff.SetActive(state == ChallengeToggleState.Off);
        _textTitleLocked.SetActive(isLocked);
        _lock.SetActive(isLocked);
        // The badge needs an unlocked toggle, a sheet that the master data has unlocked, and a
        // reward to receive.
        _imageNoti.SetActive(!isLocked && MasterDatas.IsUnlock(sheet) && sheet.HasCanReceives(ChallengeService.PlayerDic));
        _button.Interactable = !isLocked;
    }

    protected override Node Layout() => _button = Tappable(Pill(
        _imageBgOnOff = Sliced("UI/Kit/Capsule").Tinted(Theme.Teal).Filling(4),
        _lock = Icon("Lock", 28),
        _textTitleOn = Outlined(size: Theme.TextSmall),
        _textTitleOff = Caption(),
        _textTitleLocked = Caption().Tinted(Theme.Rim),
        _imageNoti = Badge()).Tall(Height));

    protected override void OnCreate()
    {
        _button.OnClick.RefreshListenerWithSE(() => Delegate?.ChallengeToggleTapped(this));
        Data.Subscribe(Refresh).AddTo(this);
    }
}
