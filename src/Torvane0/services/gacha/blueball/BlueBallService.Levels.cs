/*
 * Works out level, goal and bar from the ball count and the current term's rows, and stores
 * nothing. The rows must rise in capacity, since the last is taken as the top and the first above
 * the count as the next. Levels must be numbered without gaps, because the current one is the next
 * one's number minus 1.
 */
namespace Torvane0.Database.Service;

// A level is reached at its capacity; below the first one the level is 0.
partial class BlueBallService
{
    public static bool IsLvMax => MasterDatas.IsInited && GetCurrentMaxLvEntity().Lv == GetCurrentLv(BallCount);

    /// <summary>The goal of the progress bar.</summary>
    public static int CurrentLvCapacity
    {
        get
        {
            var top = GetCurrentMaxLvEntity();
            // With capacities 10, 30 and 60, 12 balls aim at 30, and 60 or more stay at 60.
            return BallCount >= top.Capacity ? top.Capacity : GetNextLevel(BallCount, GetCurrentTerm())?.Capacity ?? 0;
        }
    }

    /// <summary>
    /// A null term matches no row and gives an empty list.
    /// </summary>
    public static List<BlueBallGachaExpEntity> GetTermExpEntities(BlueBallGachaTermEntity? term) =>
        MasterDatas.List<BlueBallGachaExpEntity>().FindAll(level => level.TermId == term?.id);

    public static List<BlueBallGachaExpEntity> GetCurrentTermExpEntities() => GetTermExpEntities(GetCurrentTerm());

    /// <summary>
    /// Gives a blank row instead of null, so callers can read it unchecked.
    /// </summary>
    public static BlueBallGachaExpEntity GetMaxLvEntity(BlueBallGachaTermEntity? term) =>
        MasterDatas.IsInited && GetTermExpEntities(term) is [.., var top] ? top : new();

    public static BlueBallGachaExpEntity GetCurrentMaxLvEntity() => GetMaxLvEntity(GetCurrentTerm());

    /// <summary>
    /// With capacities 10, 30 and 60 for levels 1 to 3, 9 balls give 0, 10 give 1, 59 give 2 and 60
    /// give 3.
    /// </summary>
    public static int GetLv(int currentBall, BlueBallGachaTermEntity? term, BlueBallGachaExpEntity maxEntity) =>
        currentBall >= maxEntity.Capacity ? maxEntity.Lv : GetNextLevel(currentBall, term)?.Lv - 1 ?? 0;

    public static int GetCurrentLv(int currentBall) => GetLv(currentBall, GetCurrentTerm(), GetCurrentMaxLvEntity());

    /// <summary>The fill of the progress bar, from 0 to 1.</summary>
    public static float GetGachaExpProgress(int currentBall) =>
        currentBall == 0 ? 0
        : currentBall >= GetCurrentMaxLvEntity().Capacity ? 1
        : (float)currentBall / GetNextLevel(currentBall, GetCurrentTerm())?.Capacity ?? 0;

    private static BlueBallGachaExpEntity? GetNextLevel(int ballCount, BlueBallGachaTermEntity? term)
    {
        var next = GetTermExpEntities(term).Find(level => level.Capacity > ballCount);
        // Callers deal with the top level first, so finding no next level is reported as a master
        // error.
        if (next is null)
            DebugService.ShowDebugPop("マスタエラー", $"Request青玉数に応じたレベルを追加してください {ballCount}");
        return next;
    }
}
