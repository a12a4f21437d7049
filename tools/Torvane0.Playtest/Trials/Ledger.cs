namespace Torvane0.Playtest;

/// <summary>
/// Books kept outside the save. Before a gain it notes the most that the save may then hold, and afterwards the least: whatever moment
/// a kill chooses, the save must lie between the two.
/// </summary>
internal static class Ledger
{
    /// <summary>Receipts are compensation rows, with ids that no master row has.</summary>
    private const int FirstReceipt = 1_000_000;
    private const int ExpPerWin = 150;

    private static PlayerEntity Player => PlayerDatas.PlayerEntity;

    private static int Receipts => PlayerDatas.List<PlayerCompensationEntity>().Count(row => row.CompensationId >= FirstReceipt);

    /// <summary>One payment in two tables: a book in the profile, and its receipt.</summary>
    public static void Pay(ScriptRun run) => Book(run, "books", () => Player.EvolveBookCount, gain: 1, () =>
    {
        PlayerDatas.GetOrAdd<PlayerCompensationEntity>(FirstReceipt + Player.EvolveBookCount++).IsReceived = true;
        run.Await(PlayerDatas.SaveAllDataAsync());
    });

    /// <summary>A won match, from home and back; the game saves when it sees fit.</summary>
    public static void Win(ScriptRun run, Action onMatchBegun) => Book(run, "exp", () => Player.Exp, ExpPerWin, () =>
    {
        MainRoad.ReachMatch(run);
        onMatchBegun();
        MainController.Instance!.OnTapWinDebug();
        MainRoad.ReachHome(run);
    });

    public static void Check(ScriptRun run)
    {
        if (Receipts != Player.EvolveBookCount)
            throw new ScriptException($"half of a payment was saved: {Player.EvolveBookCount} books and {Receipts} receipts");
        Check(run, "books", Player.EvolveBookCount);
        Check(run, "exp", Player.Exp);
    }

    private static void Book(ScriptRun run, string account, Func<int> balance, int gain, Action earn)
    {
        run.Notes.Set(account, $"{balance()} {balance() + gain}");
        earn();
        Check(run, account, balance());
    }

    private static void Check(ScriptRun run, string account, int balance)
    {
        int[] bounds = Array.ConvertAll((run.Notes.Find(account) ?? "0 0").Split(' '), int.Parse);
        if (balance < bounds[0] || balance > bounds[1])
            throw new ScriptException($"the save has {balance} {account}, not {bounds[0]} to {bounds[1]}");
        run.Notes.Set(account, $"{balance} {balance}");
    }
}
