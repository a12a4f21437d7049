/*
 * Keeps the home screen's scratch button in step with the running term and acts for the popup it
 * opens. Poll writes the term's state to Data, and Refresh shows, hides and relabels the button
 * from it. A tap opens PopupScratch with this object as its delegate, so the popup's taps come
 * back to the methods here. Drawing and the video run as tasks that nobody awaits.
 */
namespace Torvane0.Outgame;

public readonly record struct ButtonHomeScratchData(ScratchTermEntity? ScratchTerm, ScratchEntity? Scratch, bool IsOver);

/// <summary>The home screen's way to the scratch cards, which also carries out all that their popup asks for.</summary>
public sealed partial class ButtonHomeScratch : HomePoller, IPopupScratchDelegate
{
    private const int MostHistoryRows = 100;

    private Button _button = null!;
    private Label _textOpen = null!;
    private Label _textClose = null!;
    private ImageRefresher _imageRefresher = null!;

    public ReactiveProperty<ButtonHomeScratchData> Data { get; } = new();

    public void PopupScratchButtonExecuteTapped(PopupScratchData data) => ExecuteScratchAsync(data, true, Lifetime).Forget();

    public void PopupScratchButtonVideoTapped(PopupScratchData data) => EarnTicketAsync().Forget();

    /// <summary>
    /// The last entry comes first and the list is cut at 100 rows. Reverse is called through
    /// Enumerable because on an array the short form can bind to the span method, which reverses in
    /// place and returns nothing. If the popup does not open, the list is not built.
    /// </summary>
    public void PopupScratchButtonHistoryTapped(PopupScratchData data) => BasePopup.Open<PopupScratchHistory>()?.Data.Value =
        new([.. Enumerable.Reverse(data.PlayerScratchHistories).Take(MostHistoryRows).Select(win => HistoryEntry(data, win))]);

    public void ScratchRewardCellTapped(PopupScratchData data, ScratchRewardCellData cellData) =>
        PopupInfoNewsDetail.ShowText(cellData.Sentence, RewardSentenceUtil.Description(cellData.Type, cellData.Value), null);

    public void PopupScratchButtonHelpTapped(PopupScratchData data) =>
        TutorialType.Scratch.ShowPopupAsync(isAlwaysShowButton: true).Forget();

    public void PopupScratchButtonToChallengeTapped(PopupScratchData data) => OutgameScreenType.Challenge.TransitionWithParams([]);

    protected override Node Layout() => _button = PictureTile.Of(
        _imageRefresher = Node.Create<ImageRefresher>(),
        _textOpen = PictureTile.Text("スクラッチ"),
        _textClose = PictureTile.Text("受付終了").Tinted(Theme.Muted).Hidden());

    protected override void OnStart()
    {
        base.OnStart();
        // Without a delegate the popup's taps do nothing, so it is set as soon as the popup is
        // open.
        _button.OnClick.RefreshListenerWithSE(() => BasePopup.Open<PopupScratch>()?.Delegate = this);
        Data.Subscribe(Refresh).AddTo(this);
    }

    /// <summary>
    /// Without an unlocked term the default value has a null term, which hides the button. A term
    /// that is still unlocked but past its limit keeps the button and shows the closed label.
    /// </summary>
    protected override void Poll() => Data.Value = MasterDatas.FirstUnlocked<ScratchTermEntity>() is { } term
        ? new(term, MasterDatas.List<ScratchEntity>().FindById(term.main_id), term.GetLimitDateTime().HasPassed())
        : default;

    /// <summary>
    /// Finds the prize by its reward id among the cells of the given data. A win without a match
    /// gives an entry of nulls, which its row shows as empty texts.
    /// </summary>
    private static ScratchHistoryContentData HistoryEntry(PopupScratchData data, PlayerScratchHistoryEntity win) =>
        Array.Find(data.ScratchRewardCellDatas, cell => cell.ScratchReward.id == win.ScratchRewardId) is { } prize
            ? new(prize.Sentence, MWUtil.Time.GetDateTime(win.GotAt).ToDateString(), "スクラッチくじ")
            : default;

    private void Refresh(ButtonHomeScratchData data)
    {
        SetActive(data.ScratchTerm is not null);
        _textOpen.SetActive(!data.IsOver);
        _textClose.SetActive(data.IsOver);
        // The id is padded to three digits, so 7 loads 007. Without a scratch the picture is left
        // as it is.
        if (data.Scratch is { } scratch)
            _imageRefresher.RefreshAddressablesAsync(Node, $"Textures/Outgame/Scratch/Scratch_Home/{scratch.ticket_id:000}").Forget();
    }
}
