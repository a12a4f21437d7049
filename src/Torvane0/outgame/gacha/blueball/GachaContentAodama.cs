/*
 * Fills the page from BlueBallService and starts draws through the confirmation popup. Each time
 * it is enabled it waits for master data, applies the context and watches for a change of term. A
 * successful draw saves challenge progress and loads the gacha scene, while a failed one alerts
 * the player and logs.
 */
namespace Torvane0.Outgame;

/// <summary>The page of the blue-ball gacha, whose level rises with the balls held.</summary>
public sealed partial class GachaContentAodama : Component
{
    private const double TermWatchSeconds = 300;

    public void ApplyContext()
    {
        // Popup callbacks and awaited work call this, and may outlive the page.
        if (!this.IsAlive)
            return;

        var (count, capacity) = (BlueBallService.BallCount, BlueBallService.CurrentLvCapacity);
        var (lv, context) = (BlueBallService.GetCurrentLv(count), BlueBallService.GetBallCurrentGachaContext());
        (_textDescriptionDrawButton.Text, _textCircleLv.Text) = ($"Lv.{lv}", $"{lv}");
        _sliderExp.Value = BlueBallService.GetGachaExpProgress(count);
        // Only the shown count is capped: 130 balls at a capacity of 100 read 100/100, while level
        // and gauge use the full count.
        _textAodama.Text = $"{Math.Min(count, capacity)}/{capacity}";
        _buttonDraw.Interactable = GachaService.CanDrawBallGacha();
        // Reads the state set just above, so the two lines must keep this order.
        _textTitleDrawButton.Text = _buttonDraw.Interactable ? context.GachaTitle : "まだ引けません";
        _imageNew.SetActive(_effectLvMax.Active = BlueBallService.IsLvMax);
        _textSummary.Text = context.GachaSummary;
        // Without a positive id the poster keeps what it showed before. An id of 7 gives
        // AodamaHeader0007.
        if (context.HeaderResourceID > 0)
        {
            _imageHeader.Show(
                $"{ResourcesData.BannerPath}AodamaHeader{context.HeaderResourceID:0000}",
                BlueBallService.GetGachaDetails(GachaService.GroupIds(BlueBallService.GetCurrentMaxLvEntity().gacha_group_ids)));
        }
    }

    protected override void OnCreate()
    {
        _buttonDraw.OnClickAsObservableWithSE().Subscribe(_ => BlueBallPopupService.ShowConfirmationPopup(OnDrawn, OnFailed)).AddTo(this);
        _imageHeader.Button.OnClick.RefreshListenerWithSE(() => PopupGachaAppeal.ShowIfEnable(new()));
    }

    protected override void OnEnable() => MasterDatas.OnMasterInited(this, () =>
    {
        ApplyContext();
        WatchTermAsync().Forget();
    });

    private async Task WatchTermAsync()
    {
        var deadline = Time.Now + TermWatchSeconds;
        await Wait.Until(() => Time.Now >= deadline || IsRenewalDue(), WhileActive);
        // The wait also ends at the deadline, so the condition is checked again before anything is
        // renewed.
        if (!IsRenewalDue())
            return;

        // The term must be updated first, or the page would be filled from the old one.
        BlueBallService.UpdateTerm();
        ApplyContext();

        static bool IsRenewalDue() => GachaTopScreen.GetShowingTerm().IsShowingAodama() && BlueBallService.IsNeedTermUpdate;
    }

    private void OnDrawn()
    {
        ApplyContext();
        PlayerDatas.AddChallengeProgress(TaskChallenge.BallGacha, 1);
        PlayerDatas.SaveAsync<PlayerChallengeDetailEntity>().Forget();
        // The mode and the start page are shared static state, set before the load so that they
        // are in place when the scene starts.
        GachaService.GachaResultMode = GachaResultMode.Normal;
        GachaService.StartGachaPageIndex = new GachaTermEntity().PageIndex();
        SceneType.Gacha.Load();
    }

    private void OnFailed()
    {
        ApplyContext();
        PopupCommon.ShowAlertPop("ガチャに失敗しました", "大変お手数ですが問い合わせいただけると幸いです");
        AnaLogType.FailedAodamaGacha.LogEvent();
    }
}
