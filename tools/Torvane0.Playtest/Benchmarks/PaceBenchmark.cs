/*
 * Finds how many days of play it takes to own the skins and reach the last wave. Pace starts one
 * process per seed through MeasureApart, which runs the pace-player benchmark and reads its JSON,
 * and then reports medians. Player does the simulating, day by day, with a LonePlayer.
 */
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
        // Five players give the third value in order; an even number gives the upper of the middle
        // two.
        double Median(string figure) => lives.Select(life => (double)life[figure]!).Order().ElementAt(players / 2);

        return new
        {
            skins_day_1 = Median("skins_day_1"),
            skins_day_30 = Median("skins_day_30"),
            last_skin_day = Median("last_skin_day"),
            last_wave_day = Median("last_wave_day"),
        };
    }

    [Benchmark("pace-player", IsLong = true)]
    private static object Player(int seed = 1)
    {
        using var data = new TempFolder();
        using var run = Bench.Launch(data, "outgame");
        var player = new LonePlayer(run, seed);
        var (shares, waves) = (new List<double>(), new List<int>());
        // The count of shares doubles as the day's number, starting at 0.
        while (shares.Count < Days && !(shares is [.., 1] && player.HasBeatenLastWave))
        {
            player.PlayDay(shares.Count);
            shares.Add(player.SkinShare);
            waves.Add(player.Wave);
        }

        // A run shorter than 30 days ended with every skin owned, hence the 1. The last days are
        // the first to show the final figure: shares of 0.5, 0.8 and 0.8 give day 2.
        return new
        {
            skins_day_1 = Math.Round(shares[0], 2),
            skins_day_30 = Math.Round(shares.Count < 30 ? 1 : shares[29], 2),
            last_skin_day = shares.IndexOf(shares[^1]) + 1,
            last_wave_day = waves.IndexOf(waves[^1]) + 1,
            wave_day_1 = waves[0],
            missing = player.MissingSkins,
        };
    }

    private static JsonObject MeasureApart(int seed)
    {
        var output = new StringWriter();
        var exitCode = SelfProcess.Run(output, "bench", "pace-player", $"{seed}");
        // The result is the last line that opens a JSON object, so log lines before it do no harm.
        return exitCode == 0
            ? JsonSerializer.Deserialize<JsonObject>(output.ToString().Split('\n').Last(line => line.StartsWith('{')))!
            : throw new ScriptException($"Player {seed} failed: {output}");
    }
}
