/*
 * Runs the bingo card popup. ShowPopup opens it, sets the delegate and publishes the current card
 * through Data, and each value published there redraws the popup through Refresh. Requests from
 * the cell grid come back to this class, which adds itself and passes them to the delegate for
 * payment.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The bingo card of the running term, with its period and the ways to its help and to the shop.</summary>
public sealed partial class PopupBingo : BasePopup, IPopupBingo, IBingoCellManagerDelegate
{
    public ReactiveProperty<PopupBingoData?> Data { get; } = new();

    public IPopupBingoDelegate? Delegate { get; set; }

    public static void ShowPopup(IPopupBingoDelegate? popupBingoDelegate)
    {
        if (Open<PopupBingo>() is not { } popup || PopupBingoData.Current is not { } data)
            return;
        // Makes sure the player has a row for this term before the card is drawn. The completion
        // time is kept on that row.
        PlayerDatas.GetOrAdd<PlayerBingoEntity>(data.BingoTerm.id);
        // Set before the data goes out, so that whatever reacts to the card already finds its
        // delegate.
        popup.Delegate = popupBingoDelegate;
        popup.Data.OnNext(data);
    }

    /// <summary>
    /// True once the player has got an exchange ticket in the gather that is currently unlocked.
    /// </summary>
    public static bool CanShowShopBadge() => MasterDatas.FirstUnlocked<GatherEntity>() is { } gather
        && PlayerDatas.List<PlayerGatherEntity>().Get(gather.id).ExchangeTicketGotAt > 0;

    /// <summary>
    /// Without a delegate the task is already complete, so the caller carries on with nothing paid.
    /// </summary>
    public Task ChallengeContentSuccessGetRewardAsync(ChallengeContentData[] datas, CancellationToken cancellationToken) =>
        Delegate?.ChallengeContentSuccessGetRewardAsync(this, datas, cancellationToken) ?? Task.CompletedTask;

    public Task BingoCellManagerSuccessGetBingoRewardAsync(
        BingoCellManagerData data, int bingoCount, CancellationToken cancellationToken) =>
        Delegate?.BingoCellManagerSuccessGetBingoRewardAsync(this, data, bingoCount, cancellationToken) ?? Task.CompletedTask;

    public void ChallengeContentDebugPlusButtonTapped() => Delegate?.ChallengeContentDebugPlusButtonTapped(this);

    protected override void OnStart()
    {
        base.OnStart();
        _bingoCellManager.Delegate = this;
        _buttonBanner.OnClick.RefreshListenerWithSE(() => Delegate?.PopupBingoBannerButtonTapped());
        _buttonShop.OnClick.RefreshListenerWithSE(() =>
        {
            Delegate?.PopupBingoShopButtonTapped();
            Hide();
        });
        // Data is null until ShowPopup publishes a card, and that null must not reach Refresh.
        Data.WhereNotNull().Subscribe(Refresh).AddTo(this);
        FooterBannerSwitcher.I.BlockWhileAlive(this);
    }

    private void Refresh(PopupBingoData data)
    {
        _textTerm.Text = TimeFormatType.YearMonthDayHourMinute.Convert(data.BingoTerm.StartDateTime, data.BingoTerm.EndDateTime);
        // Depends on the stored lines, so it appears on the first refresh after the last line has
        // been paid.
        _imageMaskComplete.Active = data.HasAllLines;
        _bingoCellManager.Data.OnNext(new(data));
        // Ids are padded to three digits: 12 loads the logo 012.
        var logo = $"Textures/Outgame/Gather/Logo/{data.Bingo.main_image_id:000}";
        _imageGatherLogo.RefreshAddressablesAsync(_imageGatherLogo, logo).Forget();
        _imageBadge.SetActive(CanShowShopBadge());
    }
}
