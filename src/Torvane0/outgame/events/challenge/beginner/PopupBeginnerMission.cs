/*
 * Lists the beginner missions in a popup and lets the player receive them singly or together.
 * ReloadData is the centre: it runs once master data is ready and again after each payout, reads
 * the missions into Datas, fills the rows and sets the OK button. Rows report their taps to this
 * class as their delegate, and ChallengeActions does the paying.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The list of beginner missions. Its OK button receives all that it can, and leaves it open.</summary>
public sealed class PopupBeginnerMission : BasePopup, IChallengeContentDelegate
{
    private const float RowHeight = 94;

    private RecyclingList _scroller = null!;

    public ChallengeDetailEntity[] Datas { get; private set; } = [];

    public static string Path() => ResourcesData.PopupPath + "BeginnerMission/PopupBeginnerMission";

    /// <summary>Ends once the popup has closed. Cancelling closes it.</summary>
    public static async Task ShowAsync(CancellationToken cancellationToken)
    {
        // The suppressed wait gives true if it was cancelled, and then the popup is still open and
        // has to be hidden here.
        if (Open<PopupBeginnerMission>() is { } popup && await popup.WaitForCloseAsync(cancellationToken).SuppressCancellation())
            popup.Hide();
    }

    public void ReloadData()
    {
        // This also serves as a callback for payouts, which can end after the popup has closed.
        if (!this.IsAlive)
            return;
        // Current is read rather than GetEnable, so the list stays filled once everything is
        // received. With no sheet the former Datas stay.
        if (BeginnerMissionService.Current is { } sheet)
            Datas = ChallengeService.GetDetailsByChallengeList(sheet);
        _scroller.Show<ChallengeContent, ChallengeDetailEntity>(
            Datas, RowHeight, (row, mission) => ChallengeActions.Fill(row, mission, this));
        RefreshReceiveAll();
    }

    public void ChallengeContentSuccessGetReward(ChallengeContentData data) => ChallengeActions.Receive(data, Datas, ReloadData);

    public void ChallengeContentTransitionButtonTapped(ChallengeContent challengeContent)
    {
        ChallengeActions.Follow(challengeContent);
        // Following a link adds progress, which can make the mission receivable.
        RefreshReceiveAll();
    }

    public void ChallengeContentDebugPlusButtonTapped() => ReloadData();

    protected override Node Layout() => Dialog(
        title: _Title = Heading(ChallengeService.BeginnerTitle),
        body: Column(
            Box(
                536, 160,
                Sliced("Outgame/Missions/Beginner").Filling(),
                Column(Outlined("ぜんぶ達成して"), GoldText("スキンをもらおう！", Theme.TextLarge)).Gap(0).At(Anchor.Center)),
            _scroller = ScrollList(4).Fixed(500)).Gap(4),
        buttons: [_NoButton = QuietButton().Wide(200), _OkButton = PrimaryButton("まとめて受け取る")],
        width: 616);

    protected override void OnCreate()
    {
        base.OnCreate();
        OkEvent = () => ChallengeActions.ReceiveAll(Datas, _OkButton, ReloadData);
    }

    protected override void OnStart()
    {
        base.OnStart();
        MasterDatas.OnMasterInited(this, ReloadData);
    }

    private void RefreshReceiveAll() => _OkButton.Interactable = ChallengeService.GetAllCanReceives(Datas).Count > 0;
}
