/*
 * Works out what the daily tower offers today and which floor it leads to. Two keys come from the
 * game clock: the weekday picks a tower and the player's row for it, and the days since
 * FirstDailyDay pick that day's detail and gacha term. The detail points to a tower floor, which
 * IsNowDaily compares with the selected tower and the current floor.
 */
namespace Torvane0.Database.Service;

partial class TowerService
{
    public const int TowerDailyTicketCost = 1;

    public static readonly DateTime FirstDailyDay = new(2021, 10, 18);

    public static bool IsTowerDaily => TowerType == TowerType.Daily;

    /// <summary>
    /// DayOfWeek starts at Sunday = 0, so the ids run from 1 for Sunday to 7 for Saturday.
    /// </summary>
    public static int GetTowerDailyId(DayOfWeek dayOfWeek) => (int)dayOfWeek + 1;

    public static int GetCurrentTowerDailyId() => GetTowerDailyId(MWUtil.Time.GetNowDateTime().DayOfWeek);

    public static TowerDailyEntity GetTowerDaily(int id) => MasterDatas.List<TowerDailyEntity>().FindById(id) ?? new();

    public static TowerDailyEntity GetCurrentTowerDaily() => GetTowerDaily(GetCurrentTowerDailyId());

    public static PlayerTowerDailyEntity GetPlayerTowerDaily(int id)
    {
        var row = PlayerDatas.List<PlayerTowerDailyEntity>().Get(id);
        PlayerDatas.AddIfEnable(row);
        return row;
    }

    public static PlayerTowerDailyEntity GetCurrentPlayerTowerDaily() => GetPlayerTowerDaily(GetCurrentTowerDailyId());

    public static int GetCurTowerDailyPiece() => GetCurrentPlayerTowerDaily().Piece;

    public static int GetCurTowerDailyTicket() => GetCurrentPlayerTowerDaily().GetTicket();

    /// <summary>Today's number, counted from the daily tower's first day.</summary>
    public static int GetCurrentTowerDailyDetailId() => (MWUtil.Time.GetNowDateTime() - FirstDailyDay).Days;

    public static TowerDailyDetailEntity GetCurrentTowerDailyDetail() =>
        MasterDatas.List<TowerDailyDetailEntity>().FindById(GetCurrentTowerDailyDetailId()) ?? new();

    public static TowerDetailEntity GetTowerDetailByCurrentTowerDailyDetail() =>
        MasterDatas.List<TowerDetailEntity>().FindById(GetCurrentTowerDailyDetail().tower_detail_id)?.Clone() ?? new();

    public static bool IsNowDaily() => IsNowDaily(GetTowerDetailByCurrentTowerDailyDetail());

    public static bool IsNowDaily(TowerDetailEntity detail) =>
        IsTowerDaily && detail.TowerId == SelectedTowerId && detail.Floor == CurrentFloor;

    /// <summary>
    /// The player's row belongs to a weekday and comes round again each week, so the date of the
    /// last clear is compared with today.
    /// </summary>
    public static bool CanShowTowerDailyCellNotificaiton() =>
        HasReachedEntryLevel && !MWUtil.Time.IsToday(GetCurrentPlayerTowerDaily().LastCleardAt);

    /// <summary>
    /// On day 5, Piece gives 10005 and Video gives 20005.
    /// </summary>
    public static int GachaTermId(this TowerDailyGachaType type) => (int)type + GetCurrentTowerDailyDetailId();
}
