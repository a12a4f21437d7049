/*
 * Lists the pieces the player holds, one row per weekday, with a line below on their use. Layout
 * runs DayRow over the DayOfWeek values, so the rows go from Sunday to Saturday.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The pieces held for each day of the week.</summary>
public sealed class PopupTowerDailyCount : BasePopup
{
    public static string Path() => ResourcesData.PopupPath + "PopupTower/PopupTowerDailyCount";

    public static PopupTowerDailyCount? Show() => Open<PopupTowerDailyCount>();

    protected override Node Layout() => Dialog(
        title: _Title = Heading("持っているカケラ"),
        body: Column([.. Enum.GetValues<DayOfWeek>().Select(DayRow), Caption("カケラは同じ曜日のガチャに使えます")]).Gap(4),
        buttons: [_NoButton = QuietButton()]);

    private static Node DayRow(DayOfWeek day)
    {
        // The daily id, not the weekday, finds the player's record and marks today's row; other
        // days pass null in place of the chip.
        var id = TowerService.GetTowerDailyId(day);
        return ListRow(
            Icon($"Textures/Outgame/TowerDaily/{day}_Stone", 52),
            Outlined($"{day.Jp()}カケラ").Named($"Text_Title{id}"),
            id == TowerService.GetCurrentTowerDailyId() ? Chip("今日", Theme.Rose) : null,
            Spring(),
            GoldText($"{TowerService.GetPlayerTowerDaily(id).Piece}", Theme.TextTitle).Named($"number{id}")).Padded(20, 0).Tall(72);
    }
}
