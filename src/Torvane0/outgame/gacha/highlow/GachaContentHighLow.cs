/*
 * Runs the page of a high-low gacha. RefreshData turns the term, the player's record and the clock
 * into one data value, and the buttons act on that value. Starting leads through PopupRendaStart
 * to HighLowScreen, at once or after a video. Receiving leads through PopupRendaPurchase to
 * GachaGame, free or paid. The page is the delegate of both popups, of the screen and of its own
 * buttons, so their answers come back here.
 */
using Torvane0.Outgame.Gacha.ConsecutiveTap.PopupStart;

namespace Torvane0.Outgame;

/// <summary>What the high-low page offers. <paramref name="CanShowVideo"/> means that the day's free game has been played.</summary>
public readonly record struct GachaContentHighLowData(
    HighLowEntity? HighLow, bool CanShowVideo, bool CanReceive, int GachaCount, bool CanDrawFree);

public interface IGachaContentHighLowDelegate
{
    void GachaContentHighLowStartButtonTapped();

    void GachaContentHighLowReceiveButtonTapped();

    void GachaContentHighLowRewardButtonTapped();

    void GachaContentHighLowHelpButtonTapped();
}

/// <summary>The page of a high-low gacha: it starts the game, and turns the best streak into draws.</summary>
[Prefab(PrefabsType.GachaContentHighLow)]
public sealed partial class GachaContentHighLow
    : GachaContent, IGachaContentHighLowDelegate, IPopupRendaStartDelegate, IPopupRendaPurchaseDelegate, IHighLowScreenDelegate
{
    /// <summary>
    /// The free id is used twice, to look up the price for the popup and to make the free draw. The
    /// paid id only selects the price row, which then travels in the popup's data.
    /// </summary>
    private const int FreePriceId = 47;
    private const int PaidPriceId = 48;
    /// <summary>
    /// At 60 frames a second the page is refreshed about once a second.
    /// </summary>
    private const int RefreshFrames = 60;
    private const string StartText = "カウントダウンでスタートします\n準備はよろしいですか？\n毎日一回無料で挑戦できます";

    public IGachaContentHighLowDelegate? Delegate { get; set; }
    public ReactiveProperty<GachaContentHighLowData> Data { get; } = new();

    /// <summary>
    /// Asks the scene instead of keeping a flag, so a screen that a retry has put in place of the
    /// old one counts as well.
    /// </summary>
    private static bool IsPlaying => Scene.FindAll<HighLowScreen>().Count > 0;

    private int TermId => GachaTerm.Value?.id ?? 0;

    /// <summary>
    /// Looked up anew at each use, so a score that the game screen has saved shows at the next
    /// refresh.
    /// </summary>
    private PlayerHighLowGachaEntity Record => PlayerDatas.List<PlayerHighLowGachaEntity>().Get(TermId);

    public void GachaContentHighLowStartButtonTapped() =>
        PopupRendaStart.Show(new("ハイ・ローチャレンジ", StartText, Data.Value.CanShowVideo, CanShowTips: false), this);

    public void GachaContentHighLowReceiveButtonTapped()
    {
        if (BasePopup.Open<PopupRendaPurchase>() is not { } popup)
            return;

        // LastDrawnAt holds the time of the free draw. It is 0 while that draw is unused, and goes
        // back to 0 when the draw fails, so below 1 means it is still open.
        var isFree = Record.LastDrawnAt < 1;
        var price = MasterDatas.List<GachaPriceEntity>().FindById(isFree ? FreePriceId : PaidPriceId);
        (popup.Data.Value, popup.Delegate) = (new(price, GachaTerm.Value, Data.Value.GachaCount, isFree), this);
    }

    public void GachaContentHighLowRewardButtonTapped()
    {
        if (Data.Value.HighLow is { } game)
            BasePopup.Open<PopupHighLowListOfWin>()?.Description.Text = PopupHighLowListOfWin.TextOf(game.gacha_counts.IntArray());
    }

    public void GachaContentHighLowHelpButtonTapped() => TutorialType.HighLow.ShowPopupAsync(true, null, Lifetime).Forget();

    public void PopupRendaStartOkTapped(PopupRendaStartData data)
    {
        // Nothing starts while a game screen is in the scene, so two games cannot lie on top of
        // each other, nor before a refresh has found the game.
        if (IsPlaying || Data.Value.HighLow is not { } game)
            return;

        HighLowScreen.Show(game, this);
        AnaLogType.HighLow_Start_Free.LogEvent(TermId);
    }

    public void PopupRendaStartVideoButtonTapped(PopupRendaStartData data)
    {
        // Checked before the video, so that none is played while a game is already running.
        if (!IsPlaying)
            StartAfterVideoAsync().Forget();
    }

    public void PopupRendaPurchase_ExecuteFreeTapped(PopupRendaPurchaseData data)
    {
        // A player without a record gets a row here, as the draw needs one to stamp. The stamp is
        // checked again because the popup's data may be older than the row: a first tap stamps the
        // row before its draw is awaited, so a second tap finds it set and draws nothing.
        var row = PlayerDatas.GetOrAdd<PlayerHighLowGachaEntity>(TermId);
        if (row.LastDrawnAt < 1 && data.GachaTerm is { } term)
            GachaGame.DrawFreeAsync(FreePriceId, term, time => row.LastDrawnAt = time, Lifetime).Forget();
    }

    public Task PopupRendaPurchase_ExecutePurchaseTappedAsync(
        PopupRendaPurchaseData data, SeededRandom? random, CancellationToken cancellationToken) =>
        GachaGame.DrawPaidAsync(data, random, cancellationToken);

    /// <summary>
    /// A finished game may have changed the record, so the page is refreshed now and not at the
    /// next interval.
    /// </summary>
    public void HighLowScreenClosed() => RefreshData();

    public void HighLowScreenWin() => GAM.I?.PlaySeAsync("se_highlow_win", false, Lifetime).Forget();

    public void HighLowScreenPerfect() => GAM.I?.PlaySeAsync("se_highlow_perfect", false, Lifetime).Forget();

    public void HighLowScreenLose() => GAM.I?.PlaySeAsync("se_highlow_lose", false, Lifetime).Forget();

    protected override void OnStart()
    {
        base.OnStart();
        // The page answers its own buttons. The handlers below read Delegate at the tap, so a
        // delegate assigned later takes over without new wiring.
        Delegate = this;
        _buttonNormal.OnClick.RefreshListenerWithSE(() => Delegate?.GachaContentHighLowStartButtonTapped());
        _buttonDrawGacha.OnClick.RefreshListenerWithSE(() => Delegate?.GachaContentHighLowReceiveButtonTapped());
        _buttonReward.OnClick.RefreshListenerWithSE(() => Delegate?.GachaContentHighLowRewardButtonTapped());
        _buttonHelp.OnClick.RefreshListenerWithSE(() => Delegate?.GachaContentHighLowHelpButtonTapped());
        Data.Subscribe(Draw).AddTo(this);
        // The prepended value makes the first refresh run at once, not after 60 frames.
        Observable.IntervalFrame(RefreshFrames).Prepend(Unit.Default).Subscribe(_ => RefreshData()).AddTo(this);
    }

    private void RefreshData()
    {
        // Without a term, with a locked one or with one that has no game, the last data stays as
        // it is.
        if (GachaTerm.Value is not { } term || !MasterDatas.IsUnlock(term) || term.HighLow() is not { } game)
            return;

        var count = term.HighLowDrawCount();
        // The fields follow the order of the record: the game, whether it was played today,
        // whether there are draws to receive, their number, and whether the free receipt is
        // unused.
        Data.Value = new(game, MWUtil.Time.IsToday15H(Record.LastChallengedAt), count > 0, count, Record.LastDrawnAt < 1);
    }

    private async Task StartAfterVideoAsync()
    {
        // The hold spans the video and the opening of the screen, and ends with the method
        // whichever branch is taken.
        using var clockHold = MWUtil.Time.Hold();
        if (!await AnaLogType.EVW_HighLow_Start.ShowRewardVideoAdAsync(Lifetime, TermId))
            VideoFailure.ReportMarked();
        else if (GachaTerm.Value.HighLow() is { } game)
            HighLowScreen.Show(game, this);
    }
}
