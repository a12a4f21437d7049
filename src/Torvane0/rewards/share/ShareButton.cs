/*
 * Runs a share from the tap to the bonus, and keeps the coin on the button in step with whether
 * the bonus is open. ShareAsync hands Pose to ShareService as its before and after callbacks, so
 * the coin and the ignored components are off only around the capture. EarnShareBonus goes along
 * as the success callback only while the bonus is open. A check each second catches changes that
 * come from elsewhere, such as a new day.
 */
namespace Torvane0.UI;

/// <summary>A screen's share button. It wears a coin while today's bonus is still to be earned.</summary>
public sealed class ShareButton : Component
{
    private Button _button = null!;
    private Image _BonusIcon = null!;
    private Node? _BonusVideoAdIcon;
    private bool IsForceHideBonusIcon;

    /// <summary>False leaves the button without a click of its own.</summary>
    public bool IsShowPopup { get; init; } = true;

    /// <summary>These are switched off while the screenshot is taken.</summary>
    public List<Component> ScreenshotIgnoreObjects { get; } = [];

    public void OnClickShareButton() => ShareAsync().Forget();

    public void ForceHideBonusIcon(bool isForceHide)
    {
        // The flag is kept because the one-second check also calls the update below, and would
        // otherwise bring the coin back in the middle of a screenshot.
        IsForceHideBonusIcon = isForceHide;
        UpdateBonusIconVisible();
    }

    public void UpdateBonusIconVisible()
    {
        _BonusIcon.SetActive(!IsForceHideBonusIcon && MasterDatas.IsInited && ShareService.CanGetShareBonus());
        // The balloon is searched for while hiding and then remembered, so that the later call
        // with false switches the same node back on before forgetting it.
        if (IsForceHideBonusIcon)
            _BonusVideoAdIcon ??= Scene.FindAll<Graphic>().Find(graphic => graphic.Name == "Balloon")?.Node;
        _BonusVideoAdIcon.IfAlive()?.SetActive(!IsForceHideBonusIcon);
        if (!IsForceHideBonusIcon)
            _BonusVideoAdIcon = null;
    }

    public void EarnShareBonus()
    {
        var amount = ShareService.GetShareBonusAmount();
        ShareService.EarnShareBonus(amount);
        BasePopup.Open<PopupCoin>()?.InitShareBonus(
            MasterDatas.GetWord("share_success_popup_title"),
            amount,
            MasterDatas.GetWord("get_coin_popup_desc_share", "シェアで青銭{amount}枚獲得！").Replace("{amount}", $"{amount}"));
        // LastShareDay is now today, so this removes the coin at once instead of at the next
        // check.
        UpdateBonusIconVisible();
    }

    protected override Node Layout() => _button = TileButton("Icons/Menu/Share", "シェア")
        .Holding(_BonusIcon = Icon("Icons/Reward/Coin", 40).Named("IconMoney").At(Anchor.TopRight, 12, 12));

    protected override void OnCreate()
    {
        if (IsShowPopup)
            _button.OnClickAsObservableWithSE().Subscribe(_ => OnClickShareButton()).AddTo(this);
        // Unscaled time keeps the check going while game time is stopped.
        Observable.Interval(TimeSpan.FromSeconds(1), Time.Unscaled).Subscribe(_ => UpdateBonusIconVisible()).AddTo(this);
    }

    protected override void OnEnable() => UpdateBonusIconVisible();

    protected override void OnDestroy() => ShareService.ReleaseScreenshot();

    private async Task ShareAsync()
    {
        // The events are static and are assigned rather than added to, so only the latest share's
        // poses run.
        ShareService.WillLoadScreenshotEvent = () => Pose(isShooting: true);
        ShareService.LoadScreenshotFinishedEvent = () => Pose(isShooting: false);
        await Wait.NextFrame(Lifetime);
        await ShareService.LoadScreenshot();
        await ShareService.Share(ShareService.CanGetShareBonus() ? EarnShareBonus : null);
    }

    private void Pose(bool isShooting)
    {
        ForceHideBonusIcon(isShooting);
        ScreenshotIgnoreObjects.ForEach(part => part.Enabled = !isShooting);
    }
}
