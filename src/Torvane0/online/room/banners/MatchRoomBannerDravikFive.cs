/*
 * Switches one plate between a plain pitch and a time-attack column. The timer event calls
 * Refresh, which takes the remaining time as the switch: null means that no time attack is shown.
 */
namespace Torvane0.Online;

/// <summary>The five-player banner; during a time attack it shows the escapes so far and the time left.</summary>
[Prefab(PrefabsType.MatchRoomBannerDravikFive)]
public sealed class MatchRoomBannerDravikFive : IntervalUpdateMonoBehaviour
{
    /// <summary>
    /// Created with the object, since Layout spreads these same images into its row and Refresh
    /// later toggles them by index.
    /// </summary>
    private readonly Image[] _icons = [.. Enumerable.Range(0, 5).Select(_ => Icon("Star", 40))];
    private Node _bannerNormal = null!;
    private Node _bannerContinuousWin = null!;
    private Label _textRemainTime = null!;

    protected override Node Layout() => MatchRoomBanner.Plate(
        Theme.Teal,
        [VorgelGameMode.DravikFive],
        _bannerNormal = MatchRoomBanner.Pitch("みんなで脱出！", "力を合わせてゲートを開けよう"),
        _bannerContinuousWin = Column(
            GoldText("タイムアタック中！", Theme.TextTitle),
            Row([.. _icons, Space(8), Icon("Icons/Menu/Clock", 32), _textRemainTime = Outlined()]).Gap(2)).Gap(4).Growing());

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    private void Refresh()
    {
        var left = DravikFiveTimeAttackText.TimeLeft;
        (_bannerNormal.Active, _bannerContinuousWin.Active) = (left is null, left is not null);
        _textRemainTime.Text = left?.ToRemainTimeString() ?? "";
        // A count of 3 shows icons 0 to 2 and hides the other two; 0 hides all five, and 5 or more
        // shows them all.
        foreach (var (index, icon) in _icons.Index())
            icon.SetActive(index < PlayerDatas.PlayerEntity.ContinuousDravikFiveCount);
    }
}
