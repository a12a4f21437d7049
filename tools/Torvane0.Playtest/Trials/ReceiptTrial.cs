/*
 * Checks that a reward is neither lost nor paid twice when the game ends or the player leaves in
 * the middle. Play runs a flow once in full: its pay command notes the purse and starts the cuts
 * of the save, and paid notes the purse again at the end. Each cut, and each tap to leave after,
 * then becomes a replay on a copy of that folder, through take-up, perhaps leave-after, collect
 * and check-purse. The notes travel with the copy, which is how the replay knows the kind, the
 * time and both purses.
 */
using System.Globalization;

namespace Torvane0.Playtest;

/// <summary>
/// Plays each way of being paid in tests/receipts, and again from the save as it stood before each commit on the way: the player then
/// collects whatever is still offered, and must hold the reward once. It also leaves each by the first button that works.
/// </summary>
internal static class ReceiptTrial
{
    private const string Before = "before";
    private const string After = "after";
    private const string Kind = "kind";
    private const string Time = "time";

    /// <summary>The ways out, the quickest first.</summary>
    private static readonly Word[] Exits = ScriptLine.Parse(
        "", "tap ButtonResultHome \"ホームへ\" \"ホーム\" Footer/Home Header/Back \"あきらめる\" \"やめる\" \"閉じる\" \"OK\"")!.Arguments;

    private enum Payment
    {
        /// <summary>A reward that waits until it is taken.</summary>
        Earned,

        /// <summary>One that has a price: after a cut the player may also have kept that.</summary>
        Bought,
    }

    /// <param name="filter">Only the ways whose names hold this text.</param>
    [Benchmark("receipts", IsLong = true)]
    private static object Measure(string filter = "")
    {
        using var home = new Trial();
        if (!home.Play(seed: 1, "reach-home", "call PlayerDatas.SaveAllDataAsync()", "quit"))
            throw new ScriptException(home.Output);

        string[] flows = [.. Directory.GetFiles(Path.Combine(Repository.Tests, "receipts"), "*.play").Order()
            .Where(file => Path.GetFileName(file).Contains(filter, StringComparison.OrdinalIgnoreCase))];
        var played = Trial.RunEach(flows, flow => Play(home, flow));
        var cuts = Trial.RunEach(played.SelectMany(flow => flow.Cuts), cut => cut());
        // The trials may go only now, because every replay starts from a copy of its flow's
        // folder.
        played.ForEach(flow => flow.Trial.Dispose());
        return new
        {
            flows = flows.Length,
            cuts = cuts.Count,
            failed = cuts.Count(held => !held) + played.Count(flow => flow.Cuts.Length == 0),
        };
    }

    private static (Trial Trial, Func<bool>[] Cuts) Play(Trial home, string flow)
    {
        var trial = new Trial(home);
        string name = Path.GetFileNameWithoutExtension(flow);
        if (!trial.Play(seed: 1, $"include \"{flow}\"", "paid"))
        {
            Console.Error.Write($"FAILED {name}\n{trial.Output}");
            return (trial, []);
        }

        string[] cuts = [.. Directory.GetDirectories(trial.PathOf("cuts")).Order()];
        int taps = PayingLines(flow).Count(IsTap);
        return (trial,
        [
            .. cuts.Select((cut, i) => (Func<bool>)(() => GoOn($"{name}, ended before commit {i}", cut))),
            .. Enumerable.Range(1, taps).Select(tap => (Func<bool>)(() =>
                GoOn($"{name}, left after tap {tap}", cuts[0], $"leave-after {tap} \"{flow}\""))),
        ]);

        bool GoOn(string title, string cut, params string[] first)
        {
            using var again = new Trial(trial);
            // The copy holds the save of the finished payment, so the cut is laid over it. The
            // notes outside the profile stay.
            again.Overlay(cut, Path.Combine("profiles", Desktop.Profile.DefaultName));
            bool held = again.Play(seed: 2, ["take-up", .. first, $"collect \"{flow}\"", "check-purse"]);
            Console.Error.Write($"{(held ? "held  " : "FAILED")} {title}\n{again.Output}");
            return held;
        }
    }

    [ScriptCommand("pay", "marks where a reward begins to be paid: Earned or Bought")]
    private static void Begin(ScriptRun run, Payment kind)
    {
        // Saved before the cuts begin, so that they hold the steps of the payment and not changes
        // still waiting from earlier.
        run.Await(PlayerDatas.SaveAllDataAsync());
        run.Notes.Set(Kind, $"{kind}");
        run.Notes.Set(Before, Purse.Count());
        run.Notes.Set(Time, WallClock.Now.ToString("O", CultureInfo.InvariantCulture));
        SaveCuts.Begin(Path.Combine(run.Job.Data, "cuts"));
    }

    [ScriptCommand("paid", "comes home and notes what the player then holds")]
    private static void End(ScriptRun run)
    {
        MainRoad.ReachHome(run);
        run.Await(PlayerDatas.SaveAllDataAsync());
        // The last cut is the finished payment, from which a replay must not be able to collect
        // again.
        SaveCuts.Take();
        run.Notes.Set(After, Purse.Count());
        // With equal purses check-purse could not tell a paid reward from a lost one, so such a
        // flow proves nothing.
        if (run.Notes.Find(Before) == Purse.Count())
            throw new ScriptException("nothing was paid");
    }

    [ScriptCommand("take-up", "launches at the time of the payment and comes home")]
    private static void TakeUp(ScriptRun run)
    {
        // An offer may hang on the day or the hour, so the clock is set back before the way home.
        WallClock.Set(DateTimeOffset.Parse(run.Notes.Find(Time)!, CultureInfo.InvariantCulture));
        MainRoad.ReachHome(run);
        MasterDatas.List<SpecialChanceEntity>().Clear();
    }

    [ScriptCommand("leave-after", "plays a way of being paid up to one of its taps, and leaves by the first button that works")]
    private static void Leave(ScriptRun run, int taps, string flow)
    {
        // The count goes down only at taps, as the test of IsTap stands first. For "tap A",
        // "wait", "tap B" and taps 1, it plays the first two lines and stops before "tap B".
        foreach (var line in PayingLines(flow).TakeWhile(line => !IsTap(line) || taps-- > 0))
            TryDo(run, line);
        if (run.TryUntil(() => SceneView.FirstInReach(Exits) is not null, 10))
            HandCommands.TapAt(run, SceneView.FirstInReach(Exits)!.Value);
        MainRoad.ReachHome(run);
    }

    [ScriptCommand("collect", "takes a reward that is still offered, and comes home")]
    private static void Collect(ScriptRun run, string flow)
    {
        // Playing the lines again would pay the price a second time, and the purse would then
        // match neither note.
        if (run.Notes.Find(Kind) == $"{Payment.Bought}")
            return;
        foreach (var line in PayingLines(flow))
            TryDo(run, line);
        MainRoad.ReachHome(run);
    }

    [ScriptCommand("check-purse", "checks that the player holds the reward once, with its price paid, or neither")]
    private static void Check(ScriptRun run)
    {
        var (held, before, after) = (Purse.Count(), run.Notes.Find(Before), run.Notes.Find(After));
        // With "gems 5" before and "coins 100" after, "coins 100, gems 5" fails for either kind,
        // as the reward came without its price. "gems 5" passes for Bought only: an Earned reward
        // must have been collected by now.
        if (held != after && (held != before || run.Notes.Find(Kind) == $"{Payment.Earned}"))
            throw new ScriptException($"the player holds {held}\n  before: {before}\n  after: {after}");
    }

    /// <summary>What has been taken is no longer offered, and what a cut has cost is no longer there to tap.</summary>
    private static void TryDo(ScriptRun run, ScriptLine line)
    {
        try
        {
            // A step that cannot be done is passed over, but an error the game logged still fails
            // the replay.
            run.Do(line);
        }
        catch (ScriptException missing) when (!missing.Message.StartsWith(ScriptRun.LoggedError, StringComparison.Ordinal))
        {
        }
    }

    /// <summary>
    /// The lines after "pay"; a flow without that command gives none.
    /// </summary>
    private static IEnumerable<ScriptLine> PayingLines(string flow) => ScriptLine.Read(flow).SkipWhile(line => line.Command != "pay").Skip(1);

    private static bool IsTap(ScriptLine line) => line.Command.StartsWith("tap", StringComparison.Ordinal);
}
