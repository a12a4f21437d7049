namespace Torvane0.Ingame;

/// <summary>The sides of the wolf game.</summary>
public enum TeamOfWolf
{
    Human,
    Wolf,
    End,
}

/// <summary>A side's name, and the wolf-pass points that it earns.</summary>
public static class TeamOfWolfExtension
{
    public static string? Name(this TeamOfWolf team) => team switch
    {
        TeamOfWolf.Human or TeamOfWolf.End => "人間",
        TeamOfWolf.Wolf => "ヴォルゲ",
        _ => null,
    };

    /// <summary>A wolf's kills always count; a human's valves only in a win.</summary>
    public static int Wp(this TeamOfWolf team, int wpSource, int resultVideoRate)
    {
        var source = Math.Min(Math.Max(wpSource, 0), Param("max_wp_source", 15));
        var won = IngameService.IsResultWin;
        return resultVideoRate * team switch
        {
            TeamOfWolf.Wolf => Param("wp_base_wolf", 10) + (won ? Param("wp_win_wolf", 10) : 0) + source * Param("wp_gimmick_wolf", 10),
            TeamOfWolf.Human => Param("wp_base_human", 10) + (won ? Param("wp_win_human", 10) + source * Param("wp_gimmick_human", 5) : 0),
            _ => 0,
        };
    }

    private static int Param(string key, int fallback) => (int)MasterDatas.GetParam(key, fallback);
}
