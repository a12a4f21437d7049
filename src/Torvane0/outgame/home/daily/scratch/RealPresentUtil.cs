namespace Torvane0.Outgame;

/// <summary>The scores under which wins of real presents are entered in their rankings. An earlier win scores higher.</summary>
public static class RealPresentUtil
{
    // Both count days, whatever their names say.
    private const int AddMonthsForBaseValue = 93;
    private const int AddMonthsForBorderValue = 31;
    private const int MultipleNumberForScoreSuffix = 100;
    private const int SuffixDigits = 6;

    /// <summary>Entries below this do not count as winners.</summary>
    public static long GetMinScoreValue(DateTime startDate) => ScoreAt(startDate, startDate.AddDays(AddMonthsForBorderValue).ToUnixTime());

    public static long GetScoreValue(DateTime startDate)
    {
        var now = (long)MWUtil.Time.GetNow();
        return ScoreAt(startDate, now) + GetScoreSuffix(now);
    }

    public static long GetScoreSuffix(long nowTime) =>
        GetUnixTime6DigitSum(nowTime, SuffixDigits) * (long)PlayerDatas.PlayerEntity.NewPlayerId.Sum(unit => unit);

    public static int GetUnixTime6DigitSum(long nowTime, int digitLength) =>
        1 + $"{nowTime}".TakeLast(digitLength).Sum(digit => digit - '0');

    private static long ScoreAt(DateTime startDate, long time) =>
        (startDate.AddDays(AddMonthsForBaseValue).ToUnixTime() - time) * MultipleNumberForScoreSuffix;
}
