namespace Torvane0.Outgame;

/// <summary>
/// A few boxes that may hold a ticket: the first is free, the others open for a video, and all close again after a while.
/// </summary>
/// <param name="isNarrow">To fit a dialog rather than a screen's footer bar.</param>
public sealed class TreasureSearch(TreasureSearchType type, bool isNarrow = false) : IntervalUpdateMonoBehaviour
{
    private Label _textDescription = null!;
    private TreasureRewardThumb[] _thumbList = [];

    public void Refresh()
    {
        var row = PlayerDatas.GetOrAdd<PlayerTreasureSearchEntity>((int)type);
        var interval = TowerService.GetTreasureSearchInterval(type);
        var remaining = row.LastStartedAt + interval - MWUtil.Time.GetNow();

        // More than an interval is left only if the round began while the clock was wrong.
        // Not behind a video, whose box still belongs to this round.
        if ((remaining < 0 || remaining > interval) && NTPClient.IsFixedDiffTime && !CommonLoading.I.IsShown)
            row.State1 = row.State2 = row.State3 = 0;

        _textDescription.Text = Describe(row.CountOpened(), TimeSpan.FromSeconds(Math.Max(remaining, 0)));
        foreach (var (index, thumb) in _thumbList.Index())
        {
            thumb.SetActive(index < type.TreasureCount());
            thumb.Refresh(index + 1, row, (box, state) => OnGet(row, box, state));
        }
    }

    protected override Node Layout()
    {
        _thumbList =
            [.. Enumerable.Range(0, PlayerTreasureSearchEntityExt.MaxBoxes).Select(_ => Node.Create(new TreasureRewardThumb(type)))];
        _textDescription = Paragraph(size: Theme.TextSmall).Tall(isNarrow ? 80 : 60);
        return Row(
            Column(GoldText("宝さがし", Theme.TextBody), _textDescription).Gap(0).Wide(isNarrow ? 208 : 240),
            Row([.. _thumbList.Select(thumb => thumb.Node)]).Gap(isNarrow ? 0 : 8).Snug()).Gap(isNarrow ? 8 : Theme.Margin).Snug();
    }

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    private string Describe(int opened, TimeSpan remaining) => opened == 0
        ? $"{type.TreasureCount()}つの宝箱から１つを選び、{RewardSentenceUtil.Title(type.WinningReward())}をゲットのチャンス！"
        : $"{(opened < type.TreasureCount() ? "動画視聴でもう一箱！\n" : "")}リセットまで{remaining.ToRemainTimeStringMinSecOnly().Yellow()}";

    private void OnGet(PlayerTreasureSearchEntity row, int index, StateTreasureRewardThumb state)
    {
        var before = row.CountOpened();
        if (before == 0)
            row.LastStartedAt = PetService.CalcLastStartedTreasureSearchIntervalAt();

        AnaLogType.TreasureSearch.LogEvent(before + 1);
        row.SetState(index, state);
        if (this.IsAlive)
            Refresh();
    }
}
