namespace Torvane0.Csv;

/// <summary>The list of the running medal event's ranking rewards; empty when none runs.</summary>
public static class GatherRankingCsvService
{
    public static string[] GenerateCsvLines()
    {
        if (MasterDatas.FirstUnlocked<GatherEntity>() is not { } gather)
            return [];
        // TODO(pages): list the rewards through the ranking popup's rows
        return [$"ギャザランキングリワード {Checklist.Term(gather)}"];
    }
}
