/*
 * Adds up what a match brought in medals and writes it to the popup's labels. OnStart subscribes
 * Refresh to Data, so setting Data redraws the popup. Refresh totals the medals and passes them to
 * RefreshVideo, which works out the video's offer. A watched video comes back through
 * GrantVideoBonus, which keeps the multiplier, pays out the extra and runs Refresh again on the
 * same data.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>The medals for a match's place, and whether its map was a single-player one.</summary>
public readonly record struct PopupGatherResultData(int Coin, bool IsOffline);

/// <summary>Tells how many event medals a match brought, and offers a video that multiplies them.</summary>
public sealed partial class PopupGatherResult : BasePopup, IPopupGather
{
    /// <summary>
    /// Stays 1 until a video is rewarded, then holds its multiplier. The total is multiplied by it,
    /// and a value of 2 or more locks the video button.
    /// </summary>
    private int _videoBonusRate = 1;

    public ReactiveProperty<PopupGatherResultData> Data { get; } = new();

    public void Refresh(PopupGatherResultData data)
    {
        var gather = GatherEntityExtension.Current;
        var collected = GatherService.TmpGatherTokenCount;
        _textTreasure.Text = $"{collected}枚";
        _textRankBonus.Text = $"{data.Coin}枚";
        _textTitleRankBonus.Text = data.IsOffline ? "プレイボーナス" : "順位ボーナス";

        var medals = collected + data.Coin;
        if (gather is not null)
        {
            // The cast drops the fraction: a rate of 0.25 on 30 medals gives 7.5, so 7 are added.
            var bonus = (int)(BonusEventTypeExtension.RowsOf(gather.bonus_group_id).GetRate() * medals);
            _bonusAppeal.RefreshCount(bonus);
            medals += bonus;
        }

        _textTotal.Text = "イベントメダル" + $"{_videoBonusRate * medals}枚獲得".Yellow();
        RefreshVideo(medals, Multiplier(gather));
    }

    protected override void OnStart()
    {
        base.OnStart();
        Data.Subscribe(Refresh).AddTo(this);
    }

    // The day's first video has the event's own, higher rate.
    private static int Multiplier(GatherEntity? gather) =>
        gather is { daily_video_bonus_rate: > 0 } && !MWUtil.Time.IsToday15H(gather.PlayerRow().LastVideoBonusShownAt)
            ? gather.daily_video_bonus_rate
            : (int)MasterDatas.GetParam("rate_additional_gather_token_reward", 2);

    private void RefreshVideo(int medals, int multiplier)
    {
        // Only what exceeds the medals already counted: 30 medals at a multiplier of 3 give 60
        // extra, for a total of 90.
        var extra = medals * (multiplier - 1);
        _textVideoBonus.Node.Parent!.SetActive(_videoBonusRate > 1);
        _textVideoBonus.Text = $"{extra}枚";
        _textButtonVideo.Text = "獲得数" + $"{multiplier}倍".Yellow() + "にアップ";
        // The chance is rolled again at each Refresh, and a multiplier of 1 hides the button
        // whatever the roll, as there would be nothing to gain.
        _buttonVideo.SetActive(MasterDatas.GetParam("rate_appear_gather_token_reward", 100) > Rng.Range(0, 100) && multiplier > 1);
        _buttonVideo.Interactable = _videoBonusRate < 2;
        _buttonVideo.OnClick.RefreshListenerWithSE(() =>
        {
            // Locked at the tap, so that a second one cannot start another video meanwhile.
            _buttonVideo.Interactable = false;
            AnaLogType.EVW_Gather_Result.ShowRewardVideoAd(() => this.IfAlive()?.GrantVideoBonus(multiplier, extra));
        });
    }

    private void GrantVideoBonus(int multiplier, int extra)
    {
        _videoBonusRate = multiplier;
        PlayerDatas.ApplyReward((int)RewardType.GatherToken, extra);
        // Runs before the time of the video is stored below. Multiplier would otherwise see
        // today's video as shown and drop from the daily rate to the general one, and the labels
        // would no longer match what was paid.
        Refresh(Data.Value);
        if (GatherEntityExtension.Current is not { } gather)
            return;

        PlayerDatas.GetOrAdd<PlayerGatherEntity>(gather.id).LastVideoBonusShownAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.SaveAsync<PlayerGatherEntity>().Forget();
    }
}
