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
        "Footer/Gacha Button_Right DrawOne DrawTen DrawBall \"回す\" \"引く\" \"スキップ\" \"ガチャTOPへ\"",
        "HomeAttackButton Footer/AttackQuestList AttackQuestListCell \"挑戦\" LvUp AttackChallengeToBoss",
        "Footer/Challenge Button_Get ReceiveAll TabSpecial PassNormal PassWolf Step1/Free Step1/Pay BeginnerMissionButton",
        "HomeBannerRun \"01\" \"挑戦\" \"もう一度\" \"ショップ\" Purchase",
        "ButtonHomeJump \"スタート\" \"復活\"",
        "Footer/Shop Buy \"ジェムショップ\" Footer/Menu \"スキン\" \"ペット\" MaskThumb PetThumb Evolution",
        "HomeBannerGather PopupGatherPortal/Medal GachaContentMedal/DrawTen Box \"回す\" ButtonHomeLottery \"当選結果\"",
        "Footer/Gacha Button_Left ButtonInfiniteStart \"連打に挑戦\" \"勝負する\" \"挑戦する\" \"スタート\" TapArea \"HIGH\" \"ガチャを引く\"",
        "HomeAttackButton Footer/AttackParty Unit1 Join Enhance EnhanceAll Footer/Gacha DrawTen Footer/AttackHome Menus/Pass",
        "ButtonHomeQuiz HomeBannerTreasureTower Footer/TowerSelect \"七曜の試練\" TowerDailyCell Floor1 \"無料で挑戦\" \"挑戦する\"",
        "Footer/Menu \"ランキング\" RankingScreen/Detail RankingScreen/History RankingScreen/Rewards RankingCell Play Survival",
    ];

    /// <summary>Enough to buy, draw and enter everything, many times over.</summary>
    private static readonly (RewardType Type, int Amount)[] Riches =
    [
        (RewardType.Piece, 2000), (RewardType.GatherToken, 700), (RewardType.RunTicket, 30), (RewardType.RunCoin, 3000),
        (RewardType.AttackGem, 60_000), (RewardType.AllOutWarTicket, 10), (RewardType.LotteryTicket, 40),
        (RewardType.TowerDailyTicket, 5), (RewardType.WolfProgress, 120),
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

    [ScriptCommand("advance-profile", "gives the profile level 40, every skin and pet, money of every kind and an open attack mode")]
    private static void AdvanceProfile(ScriptRun run)
    {
        var player = PlayerDatas.PlayerEntity;
        (player.Exp, player.Coin, player.Gem) = (MasterDatas.List<LevelUpEntity>().Get(40).Exp, 99_999, 999);
        MasterDatas.OriginalSkinList.ForEach(skin => SkinService.AddPlayerSkin(skin.id));
        MasterDatas.List<PetInfoEntity>().ForEach(pet => PetService.ApplyPlayerPet(pet));
        foreach (var (type, amount) in Riches)
            PlayerDatas.ApplyReward((int)type, amount);
        BlueBallService.GrantBall(60);
        AttackDataService.I.PlayerAttackDungeonData.Value.PlayerAttackDungeonEntity!.MaxWaveId = 60;
        run.Seconds(1);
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

    // A slow line gives taps time to fall inside a flow.
    private static string[] Script(int seed, int round) =>
    [
        .. Clock(seed, round),
        .. seed % 2 == 0 && round == 0 ? ["reach-home", "advance-profile"] : Array.Empty<string>(),
        $"latency {(round % 2 == 0 ? 0 : 0.3)}",
        $"monkey {Actions / Rounds} {Tastes[(round + (seed / 2 * 7)) % Tastes.Length]}",
        "find-home",
    ];

    /// <summary>
    /// Two seeds in four play through the midnights round the end of a month, when the lottery is drawn and the season ends.
    /// For the others the hours move on with the days, for the events that last only some.
    /// </summary>
    private static string[] Clock(int seed, int round)
    {
        const int DaysBeforeNewMonth = 5;
        if (seed % 4 < 2)
            return [$"clock +{(round * 25) + (seed * 31)}h"];
        int days = Enumerable.Range(0, 31).First(day => Repository.Today.AddDays(day + DaysBeforeNewMonth).Day == 1);
        return [$"clock +{days + round}d", "clock 23:52"];
    }
}
