/*
 * Plays many matches with scripted players and reduces what it sees to averages per match. Balance
 * starts a child process for each player through MeasureApart, which runs the matching balance
 * benchmark and reads its JSON. There, Measure launches the game once and calls Play for every
 * match on one shared tally, while Play has Observe sample the field on each full second. The
 * tally's collections and counters grow over all matches of the process; only _hasMetMonster
 * starts again with each match.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane0.Playtest;

/// <summary>How the survival maps play, over many matches of seasoned players and of a beginner, whom the monsters do not chase.</summary>
internal sealed class BalanceBenchmark
{
    private const int Maps = 3;
    private const int SeasonedExp = 5000;
    private const int FrozenSeconds = 30;
    /// <summary>
    /// A first meeting at second 41 counts as late, one at 40 does not.
    /// </summary>
    private const int LateSeconds = 40;

    /// <summary>
    /// The cell where each NPC was last seen and the time its stay there began.
    /// </summary>
    private readonly Dictionary<PlayerChara, (Vector2Int Cell, double Since)> _stays = [];
    /// <summary>
    /// Sets, so that a character counts once however many later samples find it dead or frozen.
    /// </summary>
    private readonly HashSet<PlayerChara> _dead = [], _frozen = [];
    private readonly List<int> _places = [], _lengths = [], _deaths = [], _firstMonsters = [], _aliveAtMinute = [], _aliveAtTwoMinutes = [];
    private int _mistDeaths, _pile;
    private bool _hasMetMonster;

    /// <summary>The game's state is static, so each player has a process of his own.</summary>
    [Benchmark("balance", IsLong = true)]
    private static object Balance(int matches = 30)
    {
        // AsOrdered keeps the results in the order of the names, on which the indexes below
        // depend.
        var players = new[] { "dodger", "hider", "idler", "beginner" }.AsParallel().AsOrdered().Select(player => MeasureApart(player, matches)).ToArray();
        // Pools the lengths of won matches only. Without a win, the shortest and longest both come
        // out as 0.
        var lengths = players.SelectMany(player => player["won_s"].Deserialize<int[]>()!).Order().ToArray();
        return new
        {
            dodger_wins = players[0]["wins"],
            hider_wins = players[1]["wins"],
            first_monster_s = players[0]["first_monster_s"],
            late_monster = players[0]["late_monster"],
            beginner_wins = players[3]["wins"],
            beginner_first_monster_s = players[3]["first_monster_s"],
            shortest_s = lengths.FirstOrDefault(),
            longest_s = lengths.LastOrDefault(),
            frozen = Math.Round(players.Average(player => (double)player["frozen"]!), 2),
            dodger = players[0],
            hider = players[1],
            idler = players[2],
            beginner = players[3],
        };
    }

    [Benchmark("balance-dodger", IsLong = true)]
    private static object Dodger(int matches = 30) => Measure("survive", matches);

    [Benchmark("balance-hider", IsLong = true)]
    private static object Hider(int matches = 30) => Measure("hide", matches);

    [Benchmark("balance-idler", IsLong = true)]
    private static object Idler(int matches = 30) => Measure("idle", matches);

    [Benchmark("balance-beginner", IsLong = true)]
    private static object Beginner(int matches = 30) => Measure("stroll", matches, exp: 0);

    private static JsonObject MeasureApart(string player, int matches)
    {
        var output = new StringWriter();
        var exitCode = SelfProcess.Run(output, "bench", $"balance-{player}", $"{matches}");
        // The child may print other lines too, so the last one that opens a JSON object is taken
        // as its result.
        return exitCode == 0
            ? JsonSerializer.Deserialize<JsonObject>(output.ToString().Split('\n').Last(line => line.StartsWith('{')))!
            : throw new ScriptException($"The {player} failed: {output}");
    }

    private static object Measure(string command, int matches, int exp = SeasonedExp)
    {
        // Declared before the run, so the folder is disposed after the game that uses it.
        using var data = new TempFolder();
        using var run = Bench.Launch(data, "outgame");
        var tally = new BalanceBenchmark();
        // Maps rotate: matches 0, 1, 2 and 3 play maps 1, 2, 3 and 1.
        for (var match = 0; match < matches; match++)
            tally.Play(run, command, 1 + match % Maps, exp);

        double PerMatch(double total) => Math.Round(total / matches, 2);
        return new
        {
            wins = PerMatch(tally._places.Count(place => place == 1)),
            first_monster_s = tally._firstMonsters.Order().ElementAt(matches / 2),
            late_monster = PerMatch(tally._firstMonsters.Count(second => second > LateSeconds)),
            frozen = PerMatch(tally._frozen.Count),
            places_by_map = tally._places.Index().GroupBy(entry => entry.Index % Maps, entry => entry.Item).Select(places => places.Order()),
            won_s = tally._lengths.Order(),
            died_s = tally._deaths.Order(),
            alive_at_60_s = PerMatch(tally._aliveAtMinute.Sum()),
            alive_at_120_s = PerMatch(tally._aliveAtTwoMinutes.Sum()),
            caught = PerMatch(tally._dead.Count - tally._mistDeaths),
            died_in_mist = PerMatch(tally._mistDeaths),
            most_on_a_cell = tally._pile,
        };
    }

    private void Play(ScriptRun run, string command, int map, int exp)
    {
        PlayerDatas.PlayerEntity.Exp = exp;
        run.Do($"match Vs100 {map}");
        var start = Time.Frame;
        _hasMetMonster = false;
        // Set before the player's command starts, so that its frames are observed from the
        // beginning.
        run.EachFrame = () => Observe(Time.Frame - start);
        var hasWon = SurvivalCommands.Holds(run, command);
        (hasWon ? _lengths : _deaths).Add((Time.Frame - start) / Time.StepsPerSecond);
        // A loser's place follows from those still alive: with four left, it is fifth.
        _places.Add(hasWon ? 1 : MainController.CountSurvivors(Field) + 1);
        // A match without a meeting enters its full length, which keeps one entry per match. The
        // flag then stops Observe from adding another while the rest play on.
        if (!_hasMetMonster)
            _firstMonsters.Add((Time.Frame - start) / Time.StepsPerSecond);
        _hasMetMonster = true;
        // After a loss the match still runs to its end, so the counts of survivors, deaths and
        // frozen characters cover all of it.
        run.Until(() => Field.Survivors.Count <= 1, "the match has not ended", 300);
        run.EachFrame = null;
    }

    private void Observe(int frame)
    {
        if (frame % Time.StepsPerSecond != 0)
            return;

        var second = frame / Time.StepsPerSecond;
        // A match that ends earlier adds nothing here, yet the average divides by all matches, so
        // it weighs as zero.
        if (second is 60 or 120)
            (second == 60 ? _aliveAtMinute : _aliveAtTwoMinutes).Add(Field.Survivors.Count);
        if (!_hasMetMonster && Field.Blues.Exists(IsOnScreen))
        {
            _firstMonsters.Add(second);
            _hasMetMonster = true;
        }

        // The order of the conditions matters: Add records every death once, and only then is the
        // tile checked for mist. Deaths outside it thus still enter _dead, from which Measure
        // subtracts the mist deaths to get those caught.
        _mistDeaths += Field.Humans.Count(human => human.IsDead && _dead.Add(human) && Field.IsBarrierTileExists(human.CurGrid));
        // DefaultIfEmpty supplies a 0 when nobody survives, where Max would throw.
        _pile = Math.Max(_pile, Field.Survivors.CountBy(human => human.CurGrid.Position).Select(cell => cell.Value).DefaultIfEmpty().Max());
        foreach (var npc in Field.Survivors.Where(human => human.IsNPC))
        {
            // First sight, a move or hiding in a box restarts the stay. An NPC that reached its
            // cell at 10 s is not frozen at 40 s, but is at 41 s.
            if (!_stays.TryGetValue(npc, out var stay) || stay.Cell != npc.CurGrid.Position || npc.IsHiddenInBox)
                _stays[npc] = (npc.CurGrid.Position, Time.Now);
            else if (Time.Now - stay.Since > FrozenSeconds)
                _frozen.Add(npc);
        }
    }

    /// <summary>A monster waits for some seconds without a figure before it appears.</summary>
    private static bool IsOnScreen(PlayerChara monster) =>
        monster.GetComponentInChildren<SpriteRenderer>() is not null
        && Camera.Main.IsInScreen(monster.AnchoredPosition.X, monster.AnchoredPosition.Y, gap: 0);
}
