using System.Collections.Concurrent;

namespace Torvane0.Playtest;

/// <summary>Lets the monkey loose on new and on advanced profiles. It must log no error, and leave a way home.</summary>
internal static class MonkeyTrial
{
    private const int Actions = 20_000;

    /// <summary>Each round is a launch on a later day, and is played whether or not the one before it held.</summary>
    private const int Rounds = 8;

    /// <summary>What the monkey favours, a round each. Left to itself it mostly plays what the home screen offers.</summary>
    private static readonly string[] Tastes =
    [
        "",
        "Play Survival",
        "Footer/TowerSelect CellTowerSelect Floor1 Floor2 Floor3 \"挑戦する\"",
        "Play FriendMatch CreateVs100 Create",
        "BingoHomeBanner ButtonHomeScratch JyankenButton \"けずる\" Paa",
        "Play Gati Wolf DravikFive",
        "TopScreen/Menu \"データ引き継ぎ\" \"同意する\" InputUserId InputPassword Create Migrate Footer/Menu \"タイトル\"",
        "Play Survival Footer/TowerSelect CellTowerSelect Floor1 \"挑戦する\"",
    ];

    /// <param name="seeds">One seed, or a range of them.</param>
    [Benchmark("monkey", IsLong = true)]
    private static object Measure(string seeds = "1-20")
    {
        int[] ends = Array.ConvertAll(seeds.Split('-'), int.Parse);
        var places = new ConcurrentDictionary<string, int>();
        var held = Trial.RunEach(Enumerable.Range(ends[0], ends[^1] - ends[0] + 1), seed => Try(seed, places));
        Console.Error.WriteLine(
            string.Join(", ", places.OrderByDescending(place => place.Value).Select(place => $"{place.Key} {place.Value}")));
        return new { seeds = held.Count, actions = Actions, places = places.Count, failed = held.Count(hasHeld => !hasHeld) };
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

    private static bool Try(int seed, ConcurrentDictionary<string, int> places)
    {
        using var trial = new Trial();
        bool held = true;
        for (int round = 0; round < Rounds; round++)
        {
            held &= trial.PlayRepeatably($"monkey-{seed}-{round}", seed * 100 + round, Script(seed, round));
            Console.Error.Write(trial.Output);
            string[] visits = trial.Note("places").Split(' ', StringSplitOptions.RemoveEmptyEntries);
            foreach (string[] place in visits.Select(text => text.Split('=')))
                places.AddOrUpdate(place[0], int.Parse(place[1]), (_, actions) => actions + int.Parse(place[1]));
        }
        Console.Error.WriteLine($"{(held ? "held  " : "FAILED")} seed {seed}");
        return held;
    }

    // The hours move on too, for the events that last only some; a slow line gives taps time to fall inside a flow.
    private static string[] Script(int seed, int round) =>
    [
        $"clock +{(round * 25) + (seed * 31)}h",
        .. seed % 2 == 0 && round == 0 ? ["reach-home", "advance-profile"] : Array.Empty<string>(),
        $"latency {(round % 2 == 0 ? 0 : 0.3)}",
        $"monkey {Actions / Rounds} {Tastes[(round + (seed / 2)) % Tastes.Length]}",
        "find-home",
    ];
}
