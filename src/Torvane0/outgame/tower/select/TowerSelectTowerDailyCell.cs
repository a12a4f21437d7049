/*
 * Leads to the tower of the day through the base class's tap target. The picture follows the
 * weekday's English name, as in tower_bt_daily_Monday.
 */
namespace Torvane0.Outgame;

/// <summary>The way into today's tower.</summary>
public sealed class TowerSelectTowerDailyCell : TowerSelectBaseTowerCell
{
    public override void Refresh()
    {
        base.Refresh();
        _picture.Refresh($"Textures/Tower/Main_Weekly/tower_bt_daily_{MWUtil.Time.GetNowDateTime().DayOfWeek}");
        _imageNoti.SetActive(TowerService.CanShowTowerDailyCellNotificaiton());
        SetActive(MasterDatas.IsUnlock("tower_daily"));
    }

    protected override Node Layout() => Banner("七曜の試練", Outlined("毎日かわる試練に挑もう", Theme.TextSmall));
}
