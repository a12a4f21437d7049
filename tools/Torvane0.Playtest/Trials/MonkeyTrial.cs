namespace Torvane0.Playtest;

/// <summary>Lets the monkey loose on new and on advanced profiles. It must log no error, and leave a way home.</summary>
internal static class MonkeyTrial
{
    private const int Actions = 20_000;

    /// <summary>The game is launched again between rounds, also because the monkey may delete the account, which quits.</summary>
    private const int Rounds = 4;

    /// <param name="seeds">One seed, or a range of them.</param>
    [Benchmark("monkey", IsLong = true)]
    private static object Measure(string seeds = "1-20")
    {
        int[] ends = Array.ConvertAll(seeds.Split('-'), int.Parse);
        var held = Trial.RunEach(Enumerable.Range(ends[0], ends[^1] - ends[0] + 1), Try);
        return new { seeds = held.Count, actions = Actions, failed = held.Count(hasHeld => !hasHeld) };
    }

    [ScriptCommand("advance-profile", "gives the profile level 40, every skin and pet, and money")]
    private static void AdvanceProfile(ScriptRun run)
    {
        var player = PlayerDatas.PlayerEntity;
        (player.Exp, player.Coin, player.Gem) = (MasterDatas.List<LevelUpEntity>().Get(40).Exp, 99_999, 999);
        MasterDatas.OriginalSkinList.ForEach(skin => SkinService.AddPlayerSkin(skin.id));
        MasterDatas.List<PetInfoEntity>().ForEach(pet => PetService.ApplyPlayerPet(pet));
        run.Await(PlayerDatas.SaveAllDataAsync());
    }

    private static bool Try(int seed)
    {
        string[] start = seed % 2 == 0 ? ["reach-home", "advance-profile"] : [];
        string[] round = [$"monkey {Actions / Rounds}", "find-home", "restart"];
        using var trial = new Trial();
        bool held = trial.Play(seed, [.. start, .. Enumerable.Repeat(round, Rounds).SelectMany(lines => lines)]);
        Console.Error.Write($"{(held ? "held  " : "FAILED")} seed {seed}\n{trial.Output}");
        return held;
    }
}
