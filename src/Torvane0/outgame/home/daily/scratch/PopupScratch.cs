/*
 * Shows the running term's prizes and tickets and passes taps on to a delegate. Data flows one
 * way: ScratchService publishes, the popup copies the value into its own Data, and Refresh fills
 * the labels and prize cells. Taps go the other way, from a button through Forward, or from a cell
 * through ScratchRewardCellTapped, to the delegate with the current data. The popup changes no
 * tickets itself; it redraws when the service publishes again.
 */
namespace Torvane0.Outgame.Popup;

public interface IPopupScratchDelegate
{
    void PopupScratchButtonToChallengeTapped(PopupScratchData data);

    void PopupScratchButtonExecuteTapped(PopupScratchData data);

    void PopupScratchButtonVideoTapped(PopupScratchData data);

    void PopupScratchButtonHistoryTapped(PopupScratchData data);

    void ScratchRewardCellTapped(PopupScratchData data, ScratchRewardCellData cellData);

    void PopupScratchButtonHelpTapped(PopupScratchData data);
}

/// <summary>The prizes of the running scratch term and the player's tickets. It only shows; its delegate acts.</summary>
public sealed partial class PopupScratch : BasePopup, IPopupScratch, IScratchRewardCellDelegate
{
    public ReactiveProperty<PopupScratchData?> Data { get; } = new();

    public IPopupScratchDelegate? Delegate { get; set; }

    /// <summary>
    /// Adds the popup's data to the tapped prize, since a cell knows its prize but not the term.
    /// </summary>
    public void ScratchRewardCellTapped(ScratchRewardCellData data) => Delegate?.ScratchRewardCellTapped(Data.Value!, data);

    protected override void OnStart()
    {
        base.OnStart();
        Forward(_buttonExecute, data => Delegate?.PopupScratchButtonExecuteTapped(data));
        Forward(_buttonVideo, data => Delegate?.PopupScratchButtonVideoTapped(data));
        Forward(_buttonHistory, data => Delegate?.PopupScratchButtonHistoryTapped(data));
        Forward(_buttonHelp, data => Delegate?.PopupScratchButtonHelpTapped(data));
        Forward(_buttonToChallenge, data =>
        {
            Delegate?.PopupScratchButtonToChallengeTapped(data);
            Hide();
        });

        // Rebuilds the service's data before the subscription below, so the popup does not start
        // from an old ticket count or term.
        ScratchService.I.ReloadIfIntervalOver();
        ScratchService.I.Data.Subscribe(service => Data.OnNext(service.PopupData)).AddTo(this);
        // Between terms the service publishes null, which stops here and leaves the last content
        // standing.
        Data.WhereNotNull().Subscribe(Refresh).AddTo(this);
        FooterBannerSwitcher.I.BlockWhileAlive(this);
    }

    /// <summary>
    /// The data is read at the tap, not when the listener is set, so a reload in between is taken
    /// into account. Without data the tap does nothing.
    /// </summary>
    private void Forward(Button button, Action<PopupScratchData> action) => button.OnClick.RefreshListenerWithSE(() =>
    {
        if (Data.Value is { } data)
            action(data);
    });

    private void Refresh(PopupScratchData data)
    {
        _textTerm.Text = TimeFormatType.YearMonthDayHourMinute.Convert(data.ScratchTerm.StartDateTime, data.ScratchTerm.GetLimitDateTime());
        // The losing prize is left out of the list but stays in the data, where it still takes
        // part in the draw.
        var prizes = Array.FindAll(data.ScratchRewardCellDatas, prize => prize.Type != RewardType.Hazure);
        var cells = _scroll.Content.FitCells<ScratchRewardCell, ScratchRewardCellData>(PrefabsType.ScratchRewardCell, prizes);
        // Cells and prizes are paired by position. The delegate is set before the data, as tuple
        // assignments run from left to right.
        foreach (var (cell, prize) in cells.Zip(prizes))
            (cell.Delegate, cell.Data.Value) = (this, prize);

        var tickets = data.PlayerScratch.TicketCount;
        _textTicketCount.Text = $"{tickets}";
        // In an open term two tickets show the scratch button and none shows the video button.
        // Past the limit both are hidden, whatever the count, and the notice takes their place.
        _buttonExecute.SetActive(tickets > 0 && !data.IsShowOnly);
        _buttonVideo.SetActive(tickets < 1 && !data.IsShowOnly);
        _endComponents.Active = data.IsShowOnly;
        _banners.Active = !data.IsShowOnly;
        _imageLogo.RefreshAddressablesAsync(_imageLogo, $"Textures/Outgame/Scratch/Scratch_Header/{data.Scratch.ticket_id:000}").Forget();
    }
}
