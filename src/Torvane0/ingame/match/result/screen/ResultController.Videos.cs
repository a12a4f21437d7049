/*
 * Decides which video or retry buttons the result screen offers and handles taps on them.
 * InitVideoBonus fixes the rate, works out the offers, binds the buttons and starts the countdown
 * labels. A tap goes through OnTapRewardButton, which either grants at once for a ticket or pass
 * holder or plays an advertisement; success leads to OnSuccessVideo, while failure or abandonment
 * makes the button usable again. The reward label depends on the button's Interactable state, so
 * RefreshOfferText has to follow each change to it.
 */
namespace Torvane0.Ingame.Result;

partial class ResultController
{
    /// <summary>
    /// Counted in frames, so the labels refresh about once a second at 60 frames per second.
    /// </summary>
    private const int CountdownFrames = 60;
    private const int OfferNumberSize = 34;
    private const string OfferNumberColor = "#fcff00";

    // Drawn once: the rate may come from a pet's lucky draw, and the offer must pay what it said.
    private int _videoRate;

    /// <summary>
    /// Evaluated afresh at each use, so a ticket that runs out while the screen is open no longer
    /// counts when the button is tapped.
    /// </summary>
    private static bool HasTowerExpress =>
        ThisMatch.IsTower && TowerService.TowerType == TowerType.Normal && TowerService.HasExpressTicket();

    private static bool HasRunPass => ThisMatch.IsRun && PlayerDatas.GetExActivePlayerRun() is not null;

    /// <summary>
    /// The rate reads as a count of items for DravikFive and RaceGPYosen and as a multiplier
    /// elsewhere, matching how the handlers pay. The highlight colour is left out while the button
    /// is disabled.
    /// </summary>
    public static string GenerateRewardBtnText(int rate, bool interactable)
    {
        var number = $"{rate}".Size(OfferNumberSize);
        number = interactable ? number.SetColor(OfferNumberColor) : number;
        return ThisMatch.Mode switch
        {
            _ when ThisMatch.IsRun => $"獲得コイン{number}倍に！",
            VorgelGameMode.DravikFive => $"青ジェム{number}個獲得！",
            VorgelGameMode.Race or VorgelGameMode.RaceGP => $"獲得RP{number}倍に！",
            VorgelGameMode.RaceGPYosen => $"GPチケット{number}枚獲得！",
            VorgelGameMode.Wolf => $"獲得WP{number}倍に！",
            _ => $"獲得青銭{number}倍に！",
        };
    }

    public Button BtnVideoReward() => ThisMatch.IsFive ? _buttonFive : _buttonReward;

    private void InitVideoBonus(CopiedBattleResultEntity entity)
    {
        // Must come first, because the label below and the reward handlers use this value.
        _videoRate = ThisMatch.Mode.ResultVideoBonusRate();
        // A quiz tower short-circuits the test, so no draw is made for it. The result governs only
        // the reward buttons; the retry buttons below ignore it.
        var isOffered = !(ThisMatch.IsTower && TowerService.IsQuizTower) && DrawVideoOffer();
        var (lostTower, lostRun) = (ThisMatch.IsTower && !entity.IsWin, ThisMatch.IsRun && !entity.IsWin);
        var lostBoss = ThisMatch.IsBoss && !entity.IsWin;
        // A lost run can be repeated only while at least one run in the master data is unlocked.
        var canRunAgain = lostRun && MasterDatas.List<RunEntity>().Exists(MasterDatas.IsUnlock);
        (Button Button, bool IsShown)[] offers =
        [
            (_buttonTower, lostBoss || (lostTower && !HasTowerExpress)),
            (_buttonTowerExpress, lostTower && HasTowerExpress),
            (_buttonReward, isOffered && !(lostTower || lostRun || lostBoss || ThisMatch.IsFive)),
            (_buttonFive, isOffered && ThisMatch.IsFive),
            (_buttonRun, canRunAgain && !HasRunPass),
            (_buttonRunExpress, canRunAgain && HasRunPass),
        ];
        // Hidden buttons are bound as well. Each handler captures its own button, so a failed
        // video re-enables the one that was tapped.
        foreach (var (button, isShown) in offers)
        {
            button.SetActive(isShown);
            button.OnClick.RefreshListenerWithSE(() => OnTapRewardButton(button, () => OnSuccessVideo(entity), OnFailedVideo));
        }

        RefreshBalloon(offers.Any(offer => offer.IsShown) && !(lostTower && HasTowerExpress));
        RefreshRetryLimit(lostBoss);
        RefreshOfferText();
        if (lostTower && HasTowerExpress)
            KeepRefreshed(_expressTimeLeft, () => $"残り時間　<color=red>{TowerService.RemainTimeExpress().ToRemainTimeString()}</color>");
        if (lostRun && PlayerDatas.GetExActivePlayerRun() is { } pass)
            KeepRefreshed(_passTimeLeft, () => PassTimeText(pass));
    }

    /// <summary>Some modes offer their video only now and then.</summary>
    private static bool DrawVideoOffer()
    {
        // The order matters: a grand prix without a bet is refused before the general race draw
        // could offer it a video. In the draws below, a debug switch skips the chance.
        if (ThisMatch.IsRun)
            return true;
        if (ThisMatch.Mode == VorgelGameMode.RaceGP && RaceGPService.BetTickets < 1)
            return false;
        if (ThisMatch.IsRace)
            return DebugService.Race.IsAppearVideoButton || Draw("race_video_appear_rate");
        if (ThisMatch.IsWolf)
            return DebugService.Wolf.IsAppearVideoButton || Draw("wolf_video_appear_rate");
        if (!ThisMatch.IsFive)
            return true;

        // Clears the flag left by an earlier match; OnSuccessVideoDravikFive sets it again once
        // the gems are given.
        DravikFiveService.IsReceivedVideoReward = false;
        return DravikFiveService.IsEnableVideoReward = DebugService.DravikFive.IsAppearVideoButton || Draw("dravik_five_video_appear_rate");

        // The parameter is a percentage, with 50 as the fallback when the key has no value.
        static bool Draw(string percentKey) => Rng.Range(0, 100) < MasterDatas.GetParam(percentKey, 50);
    }

    /// <summary>
    /// The two balloons exclude each other, and a run pass takes precedence because its holder
    /// watches no video.
    /// </summary>
    private void RefreshBalloon(bool offersVideo) =>
        (_balloon.Active, _balloonExRunTicket.Active) = (offersVideo && !HasRunPass, HasRunPass);

    private void RefreshRetryLimit(bool isExBoss)
    {
        var limit = TowerService.MaxRetryCount(isExBoss);
        // With a limit of 3 and 1 retry used this reads 2/3. Max keeps it from going below 0 if
        // the count has passed the limit.
        _retriesLeft.Text = $"{Math.Max(0, limit - TowerService.RetryCount)}/{limit}";
        _buttonTower.Interactable = TowerService.RetryCount < limit;
    }

    /// <summary>
    /// Writes only the reward button's label. After a tap on a retry button it leaves that button's
    /// own text alone.
    /// </summary>
    private void RefreshOfferText() => BtnVideoReward().Label!.Text = GenerateRewardBtnText(_videoRate, BtnVideoReward().Interactable);

    /// <summary>
    /// Prepend fills the label at once instead of waiting for the timer's first tick, and AddTo
    /// ends the updates together with this screen.
    /// </summary>
    private void KeepRefreshed(Label label, Func<string> text) =>
        Observable.TimerFrame(0, CountdownFrames).Prepend(Unit.Default).Subscribe(_ => label.Text = text()).AddTo(this);

    /// <summary>
    /// An expired pass is held at zero. At 1800 seconds left the time is shown in minutes and
    /// seconds; at 7200 the run event is checked first, and a pass that outlasts it reads as
    /// unlimited for the period.
    /// </summary>
    private static string PassTimeText(PlayerRunEntity pass)
    {
        var left = TimeSpan.FromSeconds(Math.Max(0, pass.ExPassExpireAt - MWUtil.Time.GetRunningNow()));
        if (left.TotalHours <= 1)
            return "残り時間" + left.ToRemainTimeStringMinSecOnly().Red();
        var outlastsEvent = MasterDatas.List<RunEntity>().Get(pass.RunId).HasPastEndDate((int)left.TotalSeconds);
        return outlastsEvent ? "期間中無制限" : "残り時間" + left.ToRemainTimeString().Red();
    }

    private void OnTapRewardButton(Button btn, Action onSuccess, Action<Button> onFailed)
    {
        if (IngameCharaService.IsLeaving)
            return;

        // Disabled before the video starts, so a second tap cannot claim the reward twice. It
        // stays disabled after success.
        btn.Interactable = false;
        RefreshOfferText();
        // Holders of an express ticket or run pass get the same reward or retry without an
        // advertisement.
        if (HasTowerExpress || HasRunPass)
        {
            onSuccess();
            return;
        }

        // Giving up midway only restores the button, while a real failure also shows an alert
        // through OnFailedVideo.
        DummyInterstitialAd.ShowRewardVideoAd([], onSuccess, () => onFailed(btn), onAbandoned: () => OfferAgain(btn));
    }

    private void OnFailedVideo(Button button)
    {
        OfferAgain(button);
        AdService.ShowVideoErrorAlert();
    }

    private void OfferAgain(Button button)
    {
        button.Interactable = true;
        RefreshOfferText();
    }
}
