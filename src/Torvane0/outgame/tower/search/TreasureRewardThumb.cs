/*
 * Draws one box of a treasure search from the state in the player's row and opens it on a tap.
 * Refresh ties the box to its row and index. A tap goes to OnTap, which opens the box at once if
 * none of the round is open and after a video otherwise. Open then draws the result, pays it and
 * hands it to onGet, through which TreasureSearch records the state and refreshes the boxes.
 */
namespace Torvane0.Outgame;

/// <summary>One box of a treasure search: closed, or showing what it held.</summary>
public sealed class TreasureRewardThumb(TreasureSearchType type) : Component
{
    private Button _button = null!;
    private Image _treasure = null!;
    private Image _video = null!;
    private Node _mask = null!;
    private RewardThumbnail _thumbnail = null!;

    public TreasureSearchType TreasureSearchType => type;

    public static void ShowVideo(Action onSuccess, Action onFailed) => AnaLogType.EVW_TreasureSearch.ShowRewardVideoAd(onSuccess, onFailed);

    /// <summary>
    /// The index counts from 1, as TreasureSearch adds one to the array position: the third box
    /// reads GetState(3).
    /// </summary>
    public void Refresh(int index, PlayerTreasureSearchEntity playerData, Action<int, StateTreasureRewardThumb> onGet)
    {
        var state = playerData.GetState(index);
        var isClosed = state == StateTreasureRewardThumb.ReadyToReceive;
        Node.Name = $"Search{index}";
        _button.OnClick.RefreshListenerWithSE(() => OnTap(playerData, found => onGet(index, found)));
        _button.Interactable = isClosed;
        _treasure.SetActive(isClosed);
        // The same count that OnTap checks, so the icon appears on closed boxes just when a tap
        // would start a video.
        _video.SetActive(isClosed && playerData.CountOpened() > 0);
        _mask.SetActive(!isClosed);
        _thumbnail.SetActive(!isClosed);
        // A closed box is skipped because its state would otherwise pass for a reward: one coin.
        if (!isClosed)
            _thumbnail.InitWithMode(RewardOf(state), state.GetValue(), RewardThumbMode.Others);
    }

    protected override Node Layout() => _button = Tappable(Box(
        96, 96,
        _treasure = Icon($"{ResourcesData.OutgameTowerPath}SearchBox", 96).Named("Treasure"),
        _video = Icon("Video", 36).At(Anchor.BottomRight),
        _thumbnail = Node.Create<RewardThumbnail>().Untappable().Sized(88),
        _mask = Cover().Tinted(Theme.Ink.WithAlpha(0.4f)).Filling(4)));

    private RewardType RewardOf(StateTreasureRewardThumb state) =>
        state == StateTreasureRewardThumb.Hit ? type.WinningReward() : RewardType.Coin;

    private void OnTap(PlayerTreasureSearchEntity row, Action<StateTreasureRewardThumb> onGet)
    {
        if (row.CountOpened() == 0)
        {
            Open(row, onGet);
            return;
        }

        ShowVideo(
            onSuccess: () =>
            {
                Open(row, onGet);
                AnalyticsService.LogEvent($"Treasure_Search_Video_{type}");
                if (type == TreasureSearchType.RaceGP)
                    AnaLogType.EVW_GPRace_TreasureSearch.LogEvent();
            },
            onFailed: AdService.ShowVideoErrorAlert);
    }

    private void Open(PlayerTreasureSearchEntity row, Action<StateTreasureRewardThumb> onGet)
    {
        // Drawn once and reused, so that the reward paid, its amount and the recorded state agree.
        // Miss2, for example, pays the second coin volume, and Refresh later shows that same
        // volume.
        var state = row.CalcStateTreasureRewardThumb(type);
        RewardApplyService.ApplyAndShowResultIfEnable(RewardOf(state), [state.GetValue()], settle: () => onGet(state)).Forget();
        if (type == TreasureSearchType.RaceGP)
            AnaLogType.GP_Race_Search_Tresure.LogEvent();
    }
}
