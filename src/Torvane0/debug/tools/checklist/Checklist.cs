namespace Torvane0.Csv;

/// <summary>The file of release checks that every export adds to, and the wording that the exports share.</summary>
public static class Checklist
{
    public static string FilePath => Path.Combine(ApplicationExtension.PersistentDataPath, "Check.csv");

    public static void Append(string[] lines) => File.AppendAllLines(FilePath, lines);

    public static string Term(CommonUnlockEntity row, TimeFormatType format = TimeFormatType.YearMonthDay) =>
        format.Convert(row.StartDateTime, row.EndDateTime);

    public static string Reward(RewardType type, params int[] values) => RewardSentenceUtil.GetRewardSentence(type, values, ": ");

    public static string Reward(int itemType, string itemParams) => Reward((RewardType)itemType, itemParams.IntArray());
}
