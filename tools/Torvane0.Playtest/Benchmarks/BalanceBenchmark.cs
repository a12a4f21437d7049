namespace Torvane0.Playtest;

/// <summary>How the survival maps play, over many matches of a sensible player whom the monsters do not spare.</summary>
internal sealed class BalanceBenchmark
{
    private const int MatchesPerMap = 10;
    private const int SeasonedExp = 5000;
    private const int FrozenSeconds = 30;

    private readonly Dictionary<PlayerChara, (Vector2Int Cell, double Since)> _stays = [];
    private readonly HashSet<PlayerChara> _dead = [], _frozen = [];
    private readonly List<int> _places = [], _lengths = [], _aliveAtMinute = [], _aliveAtTwoMinutes = [];
    private int _mistDeaths, _pile;

    [Benchmark("balance")]
    private static object Balance()
    {
        using var data = new TempFolder();
        using var run = Bench.Launch(data, "outgame");
        return new { map_1 = Measure(run, 1), map_2 = Measure(run, 2), map_3 = Measure(run, 3) };
    }

    private static object Measure(ScriptRun run, int map)
    {
        var tally = new BalanceBenchmark();
        for (var match = 0; match < MatchesPerMap; match++)
            tally.Play(run, map);

        return new
        {
            places = tally._places.Order(),
            match_s = tally._lengths.Order(),
            alive_at_60_s = tally._aliveAtMinute.Sum() / MatchesPerMap,
            alive_at_120_s = tally._aliveAtTwoMinutes.Sum() / MatchesPerMap,
            caught = (tally._dead.Count - tally._mistDeaths) / MatchesPerMap,
            died_in_mist = tally._mistDeaths / MatchesPerMap,
            frozen = (float)tally._frozen.Count / MatchesPerMap,
            most_on_a_cell = tally._pile,
        };
    }

    private void Play(ScriptRun run, int map)
    {
        PlayerDatas.PlayerEntity.Exp = SeasonedExp;
        run.Do($"match Vs100 {map}");
        var start = Time.Frame;
        run.EachFrame = () => Observe(Time.Frame - start);
        _places.Add(SurvivalCommands.Holds(run, "survive") ? 1 : MainController.CountSurvivors(Field) + 1);
        run.Until(() => Field.Survivors.Count <= 1, "the match has not ended", 300);
        run.EachFrame = null;
        _lengths.Add((Time.Frame - start) / Time.StepsPerSecond);
    }

    private void Observe(int frame)
    {
        if (frame % Time.StepsPerSecond != 0)
            return;

        if (frame / Time.StepsPerSecond is var second and (60 or 120))
            (second == 60 ? _aliveAtMinute : _aliveAtTwoMinutes).Add(Field.Survivors.Count);
        _mistDeaths += Field.Humans.Count(human => human.IsDead && _dead.Add(human) && Field.IsBarrierTileExists(human.CurGrid));
        _pile = Math.Max(_pile, Field.Survivors.CountBy(human => human.CurGrid.Position).Select(cell => cell.Value).DefaultIfEmpty().Max());
        foreach (var npc in Field.Survivors.Where(human => human.IsNPC))
        {
            // Confusion turns every step round, which holds a walker in the first corner until it wears off.
            if (!_stays.TryGetValue(npc, out var stay) || stay.Cell != npc.CurGrid.Position || npc.IsReverseMove)
                _stays[npc] = (npc.CurGrid.Position, Time.Now);
            else if (Time.Now - stay.Since > FrozenSeconds)
                _frozen.Add(npc);
        }
    }
}
