/*
 * Runs the menu in which a player picks a stage and pays for it with tickets. Select changes the
 * mode, reloads the stages through Refresh and shows them; a tap on a row opens the ticket popup,
 * whose OK leads to ConsumeAndGotoIngame and the run scene. About once every 60 frames
 * FollowSeason brings texts and badges up to date. _seasonId and _datas hold what the last Refresh
 * read.
 */
namespace Torvane0.Run.Outgame;

/// <summary>The running game's menu: the stages of both modes, and the ways to its shop and its bonus skins.</summary>
public sealed partial class PopupRunMain : BasePopup, IPopupRun
{
    private const int RefreshFrames = 60;

    private int _seasonId;
    private RunSelectMode _mode;
    private RunMapRowData[] _datas = [];

    public static PopupRunMain? Show() => Open<PopupRunMain>();

    /// <summary>Opens the menu again for a player who comes home from a run.</summary>
    public static void ShowOnOutgameLaunchIfNeeded()
    {
        if (!RunGameService.IsNow)
            return;
        // Cleared before the season is looked at, so one return from a run opens the menu at most
        // once.
        RunGameService.IsNow = false;
        if (MasterDatas.FirstUnlocked<RunEntity>() is not null)
            Show();
    }

    protected override void OnStart()
    {
        base.OnStart();
        ThirdEvent = () => Open<PopupRunShop>();
        FourthEvent = () => PopupGatherBonus.Show(BonusEventType.Run);
        _btnNormal.OnClick.RefreshListenerWithSE(() => Select(RunSelectMode.Normal));
        _btnHard.OnClick.RefreshListenerWithSE(() => Select(RunSelectMode.Hard));
        // The menu opens in the mode of the last run. MapData is read first and cleared
        // afterwards, as the order matters.
        Select(RunGameService.MapData.Mode);
        RunGameService.MapData = default;

        // A season may have ended during a hard run, and the hard stages of the next one open later.
        if (!_btnHard.Interactable)
            Select(RunSelectMode.Normal);
        Observable.IntervalFrame(RefreshFrames).Subscribe(_ => FollowSeason()).AddTo(this);
    }

    private static async Task ConsumeAndGotoIngame(RunMapData stage, RunEntity run, PlayerRunEntity wallet, CancellationToken token)
    {
        using var clockHold = MWUtil.Time.Hold();
        var cost = run.Cost(wallet, stage.Mode);
        // Too few tickets end the start before anything is changed. The how-to popup appears only
        // when no video offer could be shown.
        if (wallet.Ticket < cost)
        {
            if (!await ShortageVideoOffer.TryShowAsync(run.stage_not_enough_token_video_id, token))
                PopupTowerHowTo.Show(PopupTowerHowToType.Run);
            return;
        }

        await AdLoadingService.ShowLoadingPopupAsync(token);
        // RunGameController reads the map id and MapData while its scene is created, so both must
        // be set before Load.
        DebugService.Run.ForcedMapId = stage.Data.map_id;
        RunGameService.Init();
        RunGameService.MapData = stage;
        // The price was checked before the wait for the ad, so the floor keeps the balance from
        // dropping below zero if it shrank meanwhile.
        wallet.Ticket = Math.Max(wallet.Ticket - cost, 0);

        // The tickets are gone, so closing the menu no longer stops the start.
        await PlayerDatas.SaveAsync<PlayerRunEntity>(CancellationToken.None);
        AnaLogType.run_start.LogEvent(stage.Data.map_id);
        AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Ready;
        SceneType.Run.Load();
    }

    private void Select(RunSelectMode mode)
    {
        _mode = mode;
        Refresh();
        // Refresh must have run, since it fills _datas. The list is handed its rows only here, so
        // the regular refresh of an unchanged season does not show it anew.
        _scroller.Show<RunStageButtonRow, RunMapRowData>(_datas, RowHeight, (row, data) => row.Show(data, OnTapStage));
    }

    // The next season has stages and tickets of its own.
    private void FollowSeason()
    {
        // With no season unlocked the id is null and never equal, which leads to Select as well.
        if (MasterDatas.FirstUnlocked<RunEntity>()?.id == _seasonId)
            Refresh();
        else
            Select(RunSelectMode.Normal);
    }

    private void Refresh()
    {
        // Without an unlocked season the menu keeps its last contents.
        if (MasterDatas.FirstUnlocked<RunEntity>() is not { } run)
            return;
        _seasonId = run.id;
        var wallet = PlayerDatas.List<PlayerRunEntity>().Get(run.id);
        _textTerm.Text = TimeFormatType.YearMonthDayHourMinute.Convert(run.StartDateTime, run.EndDateTime);
        _imageLogo.Refresh(_mode.LogoPath(run.resource_id));
        (_textCoin.Text, _textTicket.Text) = ($"{wallet.Coin}", $"{wallet.Ticket}");
        _imageNormalLine.SetActive(_mode == RunSelectMode.Normal);
        _imageHardLine.SetActive(_mode == RunSelectMode.Hard);
        _imageNotiNormal.SetActive(RunGameService.CanShowBadge(run, RunSelectMode.Normal));
        // Has to come before RefreshHardMode, which takes the last stage from _datas.
        _datas = RunGameService.GenerateDatas(run, _mode);
        RefreshHardMode(run);
    }

    private void RefreshHardMode(RunEntity run)
    {
        var hasBegun = MWUtil.Time.HasPassed(run.start_date_hard);
        // The index of the last stage in the last row, or 1 when there are no rows.
        var lastIndex = _datas is [.., { Datas: [.., var last] }] ? last.Index : 1;
        // Hard mode needs both its start date and a cleared Normal stage with that last index.
        var isOpen = hasBegun && PlayerDatas.List<PlayerRunMapEntity>().Get(run.id, lastIndex, (int)RunSelectMode.Normal).HasCleard();
        _imageNotiHard.SetActive(isOpen && RunGameService.CanShowBadge(run, RunSelectMode.Hard));
        _imageHardMask.Active = !isOpen;
        _textHardMask.Text = hasBegun ? "※ノーマルクリアで開放" : "COMING SOON";
        _btnHard.Interactable = isOpen;
    }

    private void OnTapStage(RunMapData stage)
    {
        // The season is checked first, so no ticket popup opens once it is over.
        if (MasterDatas.FirstUnlocked<RunEntity>() is not { } run || Open<PopupRunTicket>() is not { } popup)
            return;
        // Adds a wallet if the player has none for this season, so there is an entry to charge and
        // save.
        var wallet = PlayerDatas.GetOrAdd<PlayerRunEntity>(run.id);
        popup.Data = stage;
        // The menu's own lifetime is passed on, so closing the menu cancels a start that is still
        // waiting for the offer or the ad.
        popup.OkEvent += () => ConsumeAndGotoIngame(stage, run, wallet, Lifetime).Forget();
    }
}
