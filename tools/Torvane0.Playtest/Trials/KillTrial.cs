/*
 * Plays seeds in batches, each batch in a Trial of its own, and counts the batches that failed.
 * Each seed plays die-during, which audits what the kill before it left and then works until a
 * timer kills the process; a closing audit covers the last kill. The seed picks both the activity
 * and the delay.
 */
using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>Kills the game at random moments, and has each next launch come home and check its <see cref="Ledger"/>.</summary>
internal static class KillTrial
{
    /// <summary>
    /// A multiple of the five turns, so that the seeds that open a profile (0, 10, 20 and so on)
    /// fall on Launch.
    /// </summary>
    private const int KillsPerProfile = 10;

    /// <summary>A profile begins with a kill in its very first launch, while keys, database and bundles are being made.</summary>
    private static readonly Activity[] Turns = [Activity.Launch, Activity.Saving, Activity.Transfer, Activity.Saving, Activity.Match];

    private enum Activity { Launch, Saving, Transfer, Match }

    [Benchmark("kill", IsLong = true)]
    private static object Measure(int kills = 200)
    {
        var held = Trial.RunEach(Enumerable.Range(0, kills).Chunk(KillsPerProfile), TryProfile);
        return new { kills, profiles = held.Count, failed = held.Count(ok => !ok) };
    }

    private static bool TryProfile(int[] seeds)
    {
        using var trial = new Trial();
        // A kill shows as a false result with no output. Any output, or a script that ends by
        // itself, fails the batch, and All then skips its remaining seeds.
        bool held = seeds.All(seed => !trial.Play(seed, $"die-during {Turns[seed % Turns.Length]}") && trial.Output.Length == 0)
            && trial.Play(seed: 0, "audit");
        Console.Error.Write($"{(held ? "held  " : "FAILED")} kills {seeds[0] + 1} to {seeds[^1] + 1}\n{trial.Output}");
        return held;
    }

    [ScriptCommand("audit", "comes home and checks that the save holds all that earlier launches saved, and nothing twice")]
    private static void Audit(ScriptRun run)
    {
        MainRoad.ReachHome(run);
        // ReachHome also returns when the game asks to quit, so this tells a real arrival from
        // that.
        run.Do("check App.IsQuitRequested == false 0");
        Ledger.Check(run);
    }

    [ScriptCommand("die-during", "does one thing over and over until a kill at a random moment: launch, saving, transfer or match")]
    private static void DieDuring(ScriptRun run, Activity activity)
    {
        double longest = activity switch { Activity.Launch => 3, Activity.Saving => 0.3, _ => 1 };
        var delay = TimeSpan.FromSeconds(new Random(run.Job.Seed).NextDouble() * longest);
        // Lit before the audit, because the audit's first step is what launches the game.
        if (activity == Activity.Launch)
            LightFuse();
        Audit(run);
        // Each win lights its fuse only once the match has begun, when the ledger has already
        // noted the bounds for it.
        while (activity == Activity.Match)
            Ledger.Win(run, onMatchBegun: LightFuse);

        LightFuse();
        while (true)
        {
            Ledger.Pay(run);
            if (activity == Activity.Transfer)
                TransferToSelf(run);
        }

        // In real time, from another thread, so that the kill can fall in the middle of a write.
        void LightFuse() => Task.Delay(delay).ContinueWith(_ => Process.GetCurrentProcess().Kill(), TaskScheduler.Default);
    }

    private static void TransferToSelf(ScriptRun run)
    {
        // This has to end first, since the next line reads the MigrationId from the player's data.
        Expect(DataMigrationManager.I.GenerateMigrationIDAsync());
        Expect(DataMigrationManager.I.Migrate(PlayerDatas.DataMigrationEntity.UserId, PlayerDatas.DataMigrationEntity.MigrationId));

        void Expect(Task<MigrationResult> step)
        {
            run.Await(step);
            if (step.GetAwaiter().GetResult() is not MigrationResult.Success and var result)
                throw new ScriptException($"the transfer ended with {result}");
        }
    }
}
