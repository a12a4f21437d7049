using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane0.Playtest;

/// <summary>How long the game lasts somebody who plays it alone, every day.</summary>
internal static class PaceBenchmark
{
    private const int Days = 365;

    /// <summary>The game's state is static, so each player has a process of his own.</summary>
    [Benchmark("pace", IsLong = true)]
    private static object Pace(int players = 5)
    {
        var lives = Enumerable.Range(1, players).AsParallel().WithDegreeOfParallelism(players).Select(MeasureApart).ToArray();
        double Median(string figure) => lives.Select(life => (double)life[figure]!).Order().ElementAt(players / 2);

        return new
        {
            skins_day_1 = Median("skins_day_1"),
            skins_day_30 = Median("skins_day_30"),
            last_skin_day = Median("last_skin_day"),
        };
    }

    [Benchmark("pace-player", IsLong = true)]
    private static object Player(int seed = 1)
    {
        using var data = new TempFolder();
        using var run = Bench.Launch(data, "outgame");
        var player = new LonePlayer(run, seed);
        var shares = new List<double>();
        while (shares.Count < Days && !(shares is [.., 1]))
        {
            player.PlayDay(shares.Count);
            shares.Add(player.SkinShare);
        }

        return new
        {
            skins_day_1 = Math.Round(shares[0], 2),
            skins_day_30 = Math.Round(shares.ElementAtOrDefault(29, 1), 2),
            last_skin_day = shares.Count,
            missing = player.MissingSkins,
        };
    }

    private static T ElementAtOrDefault<T>(this List<T> list, int index, T otherwise) => index < list.Count ? list[index] : otherwise;

    private static JsonObject MeasureApart(int seed)
    {
        var output = new StringWriter();
        var exitCode = SelfProcess.Run(output, "bench", "pace-player", $"{seed}");
        return exitCode == 0
            ? JsonSerializer.Deserialize<JsonObject>(output.ToString().Split('\n').Last(line => line.StartsWith('{')))!
            : throw new ScriptException($"Player {seed} failed: {output}");
    }
}
