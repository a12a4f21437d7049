/*
 * Runs the portal popup of a medal event, from which the player goes to rewards, gacha, missions,
 * ranking rewards or the tower. Show opens it and attaches the delegate that handles the shop and
 * bingo buttons. OnCreate wires the buttons and starts the first refresh, and each door reports
 * its tap to ButtonGatherPortalTapped. That method either opens another popup on top or leaves
 * through LeaveBy, which acts first and then hides the portal.
 */
namespace Torvane0.Outgame.Gather;

public interface IPopupGatherPortalDelegate
{
    void GatherPortalShopButtonTapped();

    void GatherPortalBingoButtonTapped();
}

/// <summary>The ways to earn and spend a medal event's tokens.</summary>
public sealed partial class PopupGatherPortal : BasePopup, IPopupGather, IButtonGatherPortalDelegate
{
    private const int BannerBlockFrames = 60;

    public IPopupGatherPortalDelegate? Delegate { get; set; }

    /// <summary>
    /// FindIndex gives -1 when no medal gacha is running, so the caller raises the result to at
    /// least 0.
    /// </summary>
    private static int MedalPageIndex => GachaService.GetCurrentGachaTerms().FindIndex(IsMedalGacha);

    private static GachaTermEntity? MedalGacha => GachaService.GetCurrentGachaTerms().Find(IsMedalGacha);

    /// <summary>
    /// Returns null when the popup could not be opened, and in that case no delegate is attached.
    /// </summary>
    public static PopupGatherPortal? Show(IPopupGatherPortalDelegate? portalDelegate)
    {
        var popup = Open<PopupGatherPortal>();
        popup?.Delegate = portalDelegate;
        return popup;
    }

    /// <summary>
    /// The order of the Medal arms matters: while a medal gacha runs, the badge means a draw or a
    /// reset is possible, and without one it means rewards are waiting. Ranking and Tower fall
    /// through to false.
    /// </summary>
    public static bool CanShowBadge(GatherEntity gather, ButtonGatherPortalType buttonType) => buttonType switch
    {
        ButtonGatherPortalType.Medal when MedalGacha is { } term => term.CanDraw() || GatherService.CanResetGacha(),
        ButtonGatherPortalType.Medal => GatherService.GetUnreceivedItems(gather).Count > 0,
        ButtonGatherPortalType.Challenge => GatherService.HasMissionReward(gather),
        _ => false,
    };

    public void ButtonGatherPortalTapped(ButtonGatherPortalData data)
    {
        // The event can end while the portal is open, and a tap then does nothing.
        if (GatherEntityExtension.Current is not { } gather)
            return;

        switch (data.ButtonType)
        {
            // A Normal portal opens the reward track over itself and refreshes when that closes,
            // so the badge follows what was received there. Other portal types take the next arm
            // and go to the gacha screen.
            case ButtonGatherPortalType.Medal when gather.PortalType() == PortalType.Normal:
                Open<PopupGatherMain>()?.OnHide = Refresh;
                break;
            case ButtonGatherPortalType.Medal:
                LeaveFor(OutgameScreenType.Gacha, Math.Max(MedalPageIndex, 0));
                break;
            case ButtonGatherPortalType.Ranking:
                ShowRankingRewards(gather);
                break;
            case ButtonGatherPortalType.Challenge:
                LeaveFor(OutgameScreenType.Challenge, gather.LimitedValue(GatherLimitedTimeParamType.Challenge) ?? 0);
                break;
            case ButtonGatherPortalType.Tower:
                // Without a stored value the tower opens with parameter 1, whereas the challenge
                // screen gets 0.
                LeaveFor(OutgameScreenType.Tower, gather.LimitedValue(GatherLimitedTimeParamType.Tower) ?? 1);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(data), data.ButtonType, null);
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // Nothing awaits the refresh, so it carries Lifetime as its cancellation token.
        MasterDatas.OnMasterInited(this, () => RefreshWithRankAsync(Lifetime).Forget());
        _buttonHelp.OnClick.RefreshListenerWithSE(GatherKit.ShowHelp);
        _buttonShop.OnClick.RefreshListenerWithSE(() => LeaveBy(() => Delegate?.GatherPortalShopButtonTapped()));
        _buttonBingo.OnClick.RefreshListenerWithSE(() => LeaveBy(() => Delegate?.GatherPortalBingoButtonTapped()));
        _homeBanners.OnTap = () => Hide();
        // Repeats the block from the first frame on, every 60 frames, so a block lifted elsewhere
        // comes back while the portal lives.
        Observable.TimerFrame(0, BannerBlockFrames).Subscribe(_ => FooterBannerSwitcher.Block(true)).AddTo(this);
        // Undoes the block when the popup's lifetime ends; without it the footer banners would
        // stay blocked.
        Lifetime.Register(() => FooterBannerSwitcher.Block(false));
    }

    private static bool IsMedalGacha(GachaTermEntity term) => term.RuleType() == GachaRuleType.Medal;

    private static void ShowRankingRewards(GatherEntity gather)
    {
        // Without a ranking there are no rewards to list, so the tap opens nothing.
        if (gather.ranking_id < 1)
            return;

        Open<PopupGatherRankingReward>()?.Data.Value = new(
            GatherRankingRewardDataUtil.OfGroup(gather.ranking_reward_group_id), gather.StartDateTime, gather.EndDateTime,
            TokenCount: gather.PlayerRow().Progress, CanShowTokenCount: true);
    }

    private void LeaveFor(OutgameScreenType screen, int parameter) => LeaveBy(() => screen.TransitionWithParams([parameter]));

    /// <summary>
    /// Runs the way out before hiding, so the transition or delegate call starts while the portal
    /// is still open.
    /// </summary>
    private void LeaveBy(Action way)
    {
        way();
        Hide();
    }
}
