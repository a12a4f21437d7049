namespace Torvane0.Csv;

/// <summary>Lays a mission sheet's checks out in three columns.</summary>
public static class ChallengeCsvLinesExtension
{
    public static string[] ToCsv(this ChallengeCsv csv) => [$"{csv.Title},{csv.Term},", .. csv.Lines.SelectMany(ToCsv)];

    public static string[] ToCsv(this ChallengeDetailCsv detailCsv) =>
        [$"{detailCsv.Index},{detailCsv.TaskTitle}", $",報酬が受け取れる,{detailCsv.RewardTitle}"];
}
