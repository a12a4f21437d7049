/*
 * Simulates one player's life with the game, a day per call of PlayDay, and reports the share of
 * base skins he owns. A day moves the clock, settles contests that have ended, then logs in,
 * plays, collects, draws and spends, so that the day's earnings can be spent the same evening.
 * Draws at the machines go through Draw, whose false return ends the loops around it, and rewards
 * handed out here go through Pay. Belongings live in the game's static state; this object keeps
 * the start date, the dice and the contests last seen. Days count up from 0, which lays out the
 * first calendar.
 */
using Torvane0.Content;

namespace Torvane0.Playtest;

/// <summary>
/// Somebody who plays alone for months: five matches and a visit to the attack mode a day, every free draw, and all that they earn spent on
/// skins that are missing.
/// The game's own services pay and draw by the shipped rows; only the matches' results are made up.
/// </summary>
internal sealed partial class LonePlayer
{
    private const int MatchesADay = 5;
    private const int BoxesAMatch = 4;
    private const int WinPercent = 20;
    /// <summary>
    /// Plays after the free one at an all-you-can-draw machine, so a day allows four at most.
    /// </summary>
    private const int VideosAMachine = 3;
    /// <summary>
    /// PlayDay builds new rows on days 0, 35, 70 and so on.
    /// </summary>
    private const int DaysInACalendar = 35;

    /// <summary>Ten seconds of quick tapping, and a good run of guesses.</summary>
    private const int Taps = 60, Guesses = 5;

    /// <summary>Found only in boxes of single weeks, by luck or skill.</summary>
    private static readonly int[] BoxSkins = [458, 701, 702];

    private readonly ScriptRun _run;
    /// <summary>
    /// Today at 18:00 in the game's zone, moved on by 17 days per seed: seed 1 starts today, seed 3
    /// starts 34 days later.
    /// </summary>
    private readonly DateTimeOffset _start;
    private readonly SeededRandom _random;
    /// <summary>
    /// A blank until the first season is met, so that ids can be compared without a null check.
    /// </summary>
    private EventEntity _season = new();
    /// <summary>
    /// The gathering seen on the last day played, kept because its ranking is paid only once it is
    /// no longer current.
    /// </summary>
    private GatherEntity? _gather;

    public LonePlayer(ScriptRun run, int seed)
    {
        _run = run;
        _random = new(seed);
        // Seeds the shared generator as well as _random, so that code drawing from Rng follows the
        // player's number too.
        Rng.Seed(seed);

        // The players begin in different weeks of the calendar.
        _start = new DateTimeOffset(Repository.Today.ToDateTime(new TimeOnly(18, 0)), WallClock.Zone.BaseUtcOffset).AddDays(17 * (seed - 1));
        // Runs the second argument at once as the callback, so whatever waits for a video goes on
        // without one.
        GlobalEventDispatcher.Register(DispatchEventType.ShowRewardVideoAd, arguments => ((Action)arguments[1]!)());
    }

    /// <summary>
    /// Reaches exactly 1 when nothing is missing, which the pace benchmark tests for; 30 missing of
    /// 120 give 0.75. The skins are searched anew at each read.
    /// </summary>
    public double SkinShare => 1 - (double)MissingSkins.Length / Skins.Count();

    public string[] MissingSkins => [.. Skins.Where(skin => SkinService.IsNewSkin(skin.id)).Select(skin => $"{skin.id} {skin.Name}")];

    /// <summary>The base skins, without those that take a boss or a lucky box in a match.</summary>
    private static IEnumerable<SkinEntity> Skins => MasterDatas.SkinList.Where(skin =>
        !skin.IsDot && SkinService.GetSkinIdTypeFlags(skin.id) == SkinIdTypeFlags.Original && !BoxSkins.Contains(skin.id)
        && !MasterDatas.List<TowerDetailEntity>().Exists(floor => floor.ExRewardSkinId == skin.id));

    private static PlayerEntity Purse => PlayerDatas.PlayerEntity;

    public void PlayDay(int day)
    {
        var now = _start.AddDays(day);
        // The rows for the new date are loaded before the clock moves to it, so the steps below
        // find both in agreement.
        if (day % DaysInACalendar == 0)
            LayOutCalendar(DateOnly.FromDateTime(now.Date));
        WallClock.Set(now, WallClock.Zone);

        // Never committed: a year of saves would take longer than the year's draws.
        using var unsaved = new DatabaseScope();
        unsaved.TransactionStart();
        PlayerDatas.Clear<PlayerGachaHistoryEntity>();

        // Comes first because it compares the contests of the new date with those of the last day
        // played.
        SettleRankings();
        LogIn();
        for (var match = 0; match < MatchesADay; match++)
            PlayMatch();
        VisitAttack();
        // Follows the matches, whose progress it cashes in, and precedes the steps that spend the
        // proceeds. Progress made by a later draw waits until the next day.
        CollectRewards();
        DrawFreely();
        Spend();
    }

    /// <summary>The rows that the embedded backend would serve from that day on.</summary>
    private void LayOutCalendar(DateOnly today)
    {
        // The folder lasts no longer than this method, so the rows must be parsed into memory
        // before it returns.
        using var folder = new TempFolder();
        var here = ContentOptions.ForThisRepository();
        var options = here with { SourceFolder = folder.Path, OutputFolder = Path.Combine(folder.Path, "built"), Today = today };
        // SourceFolder now points to the temporary folder, so the build finds its sources there
        // only through this link and the copied version file.
        Directory.CreateSymbolicLink(Path.Combine(folder.Path, "master"), Path.Combine(here.SourceFolder, "master"));
        File.Copy(Path.Combine(here.OutputFolder, "resource-version"), Path.Combine(folder.Path, "resource-version"));
        ContentBuild.RunMaster(options);
        foreach (var file in Directory.GetFiles(Path.Combine(options.ServedFolder, "master", "solo"), "game*"))
            _run.Await(MasterDatas.ParseDataAsync(MWParseManager.GetUnzipData(File.ReadAllBytes(file))));
        _run.Await(MasterDatas.InitAsync());
    }

    private static void LogIn()
    {
        List<LoginBonusEntity> bonuses = [LoginBonusService.GetCurNormalLoginBonus(), .. LoginBonusService.GetCurSpecialLoginBonusList()];
        // A receivable id of 0 or less means that the bonus has nothing to give now.
        foreach (var bonus in bonuses.Where(bonus => LoginBonusService.GetReceivableLoginBonusId(bonus) > 0))
            LoginBonusService.Receive(bonus);
    }

    private void PlayMatch()
    {
        var place = _random.Next(0, 100) < WinPercent ? 1 : _random.Next(2, 60);
        TreasureService.Initialize();
        for (var box = 0; box < BoxesAMatch; box++)
            Open(TreasureService.GetTreasureRandom(TreasureBox.Type.Normal));
        MainController.ApplyBattleResult(IngameResultService.GetCopiedResult(place));

        // The streak changes before its rewards are asked for, so a win counts at once and a loss
        // has already cleared the streak.
        IngameResultService.SetCurrentConsecutiveWinsRewardId(ConsecutiveWinGameMode.Survival);
        if (place == 1)
            IngameResultService.IncreaseCurrentConsecutiveWinsCount();
        else
            IngameResultService.ResetCurrentConsecutiveWinsCount();
        foreach (var isPermanent in new[] { true, false })
        {
            foreach (var step in IngameResultService.GetReceivableConsecutiveWinsRewards(ConsecutiveWinGameMode.Survival, isPermanent))
                IngameResultService.ApplyConsecutiveWinsReward(step.Detail, step.WinCount, 1);
        }

        (TaskChallenge Task, int Progress)[] deeds =
        [
            (TaskChallenge.Battle, 1), (TaskChallenge.PlayVs100, 1), (TaskChallenge.WinVs100, place == 1 ? 1 : 0),
            (TaskChallenge.Top20, place <= 20 ? 1 : 0), (TaskChallenge.Treasure, BoxesAMatch), (TaskChallenge.Locker, 2),
            (TaskChallenge.WalkCount, 250), (TaskChallenge.UseWord, 1), (TaskChallenge.ItemSpeedUp, 1), (TaskChallenge.ItemGasMask, 1),
        ];
        // A place of 15 adds 1 to Top20 and 0 to WinVs100; the other deeds do not depend on the
        // place.
        foreach (var (task, progress) in deeds)
            PlayerDatas.AddChallengeProgress(task, progress);
    }

    private static void Open(ObtainedTreasure found)
    {
        // Amount is a count for coins and balls but the id for a skin. A token counts as one
        // whatever Amount says, and other types are ignored.
        switch (found.Type)
        {
            case TreasureType.Coin:
                Purse.Coin += found.Amount;
                break;
            case TreasureType.Ball:
                BlueBallService.GrantBall(found.Amount);
                break;
            case TreasureType.Skin:
                SkinService.AddPlayerSkin(found.Amount);
                break;
            case TreasureType.GatherToken:
                PlayerDatas.ApplyReward((int)RewardType.GatherToken, 1);
                break;
        }
    }

    private void CollectRewards()
    {
        // Set and not added, because it is a total: 40 owned skins put the progress at 40. It has
        // to be current before missions are looked up.
        ChallengeService.SetProgress(TaskChallenge.Skin, PlayerDatas.List<PlayerSkinEntity>().Count);
        // The inner loop ends because the paid missions are marked as received; without the mark
        // they would be found and paid again for ever.
        foreach (var sheet in MasterDatas.List<ChallengeEntity>().FindAll(MasterDatas.IsUnlock))
        {
            // Each reward may open the next mission of its thread.
            while (ChallengeService.GetAllCanReceives(ChallengeService.GetDetails(sheet)) is [_, ..] missions)
                Pay(
                    () => missions.ForEach(ChallengeService.MarkReceived),
                    missions.Select(mission => (mission.RewardType, mission.RewardValue)));
        }

        CollectPass(BattlePassType.Normal);
        CollectPass(BattlePassType.Attack);

        if (GatherEntityExtension.Current is { } gather)
            CollectMedals(gather);
    }

    private static void CollectPass(BattlePassType pass)
    {
        // The reward state below is asked for without naming a pass, so the static current type
        // must be set first.
        BattlePassService.CurrentType = pass;
        foreach (var level in pass.GetCurrentPassDataDetails())
        {
            foreach (var track in new[] { PassType.Free, PassType.Pay })
            {
                if (BattlePassService.GetBattlePassRewardState(track, level) != BattlePassRewardState.CanReceive)
                    continue;
                var isPay = track == PassType.Pay;
                Pay(
                    () => pass.ReceivePassReward(level, isPay),
                    [isPay ? (level.PayRewardType, level.PayRewardValues) : (level.FreeRewardType, level.FreeRewardValues)]);
            }
        }
    }

    private static void CollectMedals(GatherEntity gather)
    {
        foreach (var item in GatherService.GetUnreceivedItems(gather))
        {
            Pay(
                () => PlayerDatas.GetOrAdd<PlayerGatherRewardEntity>(gather.id, item.id).ReceivedAt = (long)MWUtil.Time.GetNow(),
                [((RewardType)item.item_type, item.item_params.IntArray())]);
        }
    }

    /// <summary>Nobody else is ranked, so the first place is always won.</summary>
    private void SettleRankings()
    {
        // A season is paid when the next one is met. No event or a team battle leaves _season
        // alone, so with season A, a team battle and season B, A is paid on the first day played
        // in B. On the first day the blank's id is looked up, and no reward found means no
        // payment.
        if (MasterDatas.FirstUnlocked<EventEntity>() is { IsTeamBattle: false } season && season.id != _season.id)
        {
            if (EventGameService.GetEventReward(_season.id, RankTitle.Master) is { } reward)
                Pay(null, (reward.Type1, reward.Param1), (reward.Type2, reward.Param2));
            _season = season;
        }

        // A missing gathering compares as null, so an ending is a change too: going from 5 to none
        // pays for 5, going from none to 6 pays nothing.
        if (GatherEntityExtension.Current?.id != _gather?.id)
        {
            if (_gather is not null)
                Pay(null, GatherService.GetRankingRewards(_gather, 1));
            _gather = GatherEntityExtension.Current;
        }
    }

    private void DrawFreely()
    {
        foreach (var term in GachaService.GetCurrentGachaTerms())
        {
            // Limits are renewed before the term is drawn from; 30 is the fallback for the wait.
            GachaService.ResetDrawLimit(term.id, (int)MasterDatas.GetParam("gacha_wait_days", 30));
            switch (term.RuleType())
            {
                case GachaRuleType.Infinite:
                    PlayAllYouCanDraw(term);
                    break;
                case GachaRuleType.RendaLimited or GachaRuleType.RendaAlways:
                    // The score is written directly in place of a played round, and must be there
                    // before the draw.
                    PlayerDatas.GetOrAdd<PlayerConsecutiveTapGachaEntity>(term.id).MaxScore = Taps;
                    Draw(term, term.ConsecutiveTapFreeGachaPriceId());
                    break;
                case GachaRuleType.HighLow:
                    PlayerDatas.GetOrAdd<PlayerHighLowGachaEntity>(term.id).HighScore = Guesses;
                    Draw(term, term.GachaPriceIdTable().consecutive_tap_free);
                    break;
                default:
                    DrawEachFreePrice(term);
                    break;
            }
        }

        if (BlueBallService.IsLvMax)
            GachaService.DrawBlueBallGacha();
        DrawFromTower();
    }

    private void DrawEachFreePrice(GachaTermEntity term)
    {
        // OfType drops the nulls that FindById gives for ids without a row.
        foreach (var price in term.GachaPriceIdTable().Ids().Select(MasterDatas.List<GachaPriceEntity>().FindById).OfType<GachaPriceEntity>())
        {
            GachaService.ResetMultiVideoGachaDrawCountIfEnable(price, term.id);
            GachaService.ResetGatherVideoGachaDrawCountIfEnable(price, term.id);
            AttackDataService.ResetAttackVideoGachaDrawCountIfEnable(price, term.id);
            // A free-coin draw is made once and rules out the loop. The limit test covers the
            // three kinds alike and keeps the loop finite, since it stops only when Draw fails,
            // which a free price without a limit might never do.
            if (GachaService.CanDrawFreeCoin(term, price.id))
                Draw(term, price.id, isFreeCoin: true);
            else if (price.ConsumeType() is GachaConsumeType.NoCost or GachaConsumeType.GatherVideo or GachaConsumeType.AttackVideo && price.LimitCount > 0)
                while (Draw(term, price.id)) { }
        }
    }

    private void PlayAllYouCanDraw(GachaTermEntity term)
    {
        var prices = term.GachaPriceIdTable();
        // Play 0 takes the free price, plays 1 to 3 the other one. An opening draw that fails ends
        // the visit.
        for (var play = 0; play <= VideosAMachine; play++)
        {
            InfiniteGacha.Mode = GachaResultMode.InfiniteNow;
            // The tally is saved and received per play, so leftovers from the play before could be
            // paid again.
            InfiniteGacha.Tally.Clear();
            if (!Draw(term, play == 0 ? prices.consecutive_tap_free : prices.consecutive_tap))
                break;
            // The opening draw's result is tested first, so a hazure there already ends the play.
            while (!GachaService.HasResultContainsHazure && Draw(term, prices.other_0)) { }
            InfiniteGacha.SaveTally();
            InfiniteGacha.ReceiveSaved();
        }

        // Reached after the break as well, because the mode is static and the draws at other
        // machines would otherwise inherit it.
        InfiniteGacha.Mode = GachaResultMode.Normal;
    }

    private void DrawFromTower()
    {
        // Pieces for the daily and the video draw are credited together, before either is made.
        TowerService.GetCurrentPlayerTowerDaily().Piece +=
            (int)(MasterDatas.GetParam("tower_daily_reward_piece_volume") + MasterDatas.GetParam("tower_daily_video_piece_volume"));
        _run.Await(GachaService.ExecuteTowerDailyPieceGacha(TowerService.GetCurrentTowerDaily()));
        _run.Await(GachaService.ExecuteTowerDailyVideoGacha(TowerService.GetCurrentTowerDaily()));
    }

    /// <summary>A missing skin that is on sale comes first, then ten-draws on the machine that features most of the others.</summary>
    private void Spend()
    {
        // Purse and ownership are checked anew per item: with 500 gems and two missing skins at
        // 300, the first is bought and the second left.
        foreach (var item in GemShopService.GetActiveRewards().FindAll(item => item.ItemType == RewardType.Skin))
        {
            if (item.Cost <= Purse.Gem && SkinService.IsNewSkin(item.ItemValue))
                Pay(() => Purse.Gem -= item.Cost, (RewardType.Skin, item.ItemValue));
        }

        var groups = MasterDatas.GetActiveSkinShop(SkinShopType.Normal).GroupIds.IntArray();
        foreach (var item in MasterDatas.List<SkinShopDetailEntity>().FindAll(item => groups.Contains(item.GroupId) && MasterDatas.IsUnlock(item)))
        {
            // A cost in anything but coins counts as 0 here, and the condition below rules out
            // items for skin exchange tickets.
            var price = item.CostTypeRaw == "coin" ? item.Cost : 0;
            if (item.RewardType() == RewardType.Skin && SkinService.IsNewSkin(item.RewardValue) && price <= Purse.Coin
                && item.CostTypeRaw != "skin_exchange_ticket")
                Pay(() => Purse.Coin -= price, (RewardType.Skin, item.RewardValue));
        }

        var machines = GachaService.GetCurrentGachaTerms();
        // The order is worked out once, before the first draw; skins won on the way do not change
        // it.
        foreach (var term in machines.OrderByDescending(term => term.GetPickUpSkinIds().Count(SkinService.IsNewSkin)))
        {
            var prices = term.GachaPriceIdTable();
            if (term.RuleType() is GachaRuleType.Infinite or GachaRuleType.HighLow || term.RuleType().IsConsecutiveTap())
                continue;
            // The limited price is tried only when the coin draw fails, and the loop ends once
            // both fail in the same round.
            while (Draw(term, prices.coin_10) || Draw(term, prices.limited_10)) { }
            // The loop above is over by now, so a machine reset here is drawn from on the next
            // day.
            if (term.RuleType() == GachaRuleType.Medal && GatherService.CanResetGacha())
                GatherService.ResetGacha();
        }
    }

    /// <summary>As the reward service pays, but without its save, which is most of a day's work.</summary>
    private static void Pay(Action? settle, params IEnumerable<(RewardType Type, int Value)> rewards) =>
        Pay(settle, rewards.Select(reward => (reward.Type, new[] { reward.Value })));

    /// <summary>
    /// Rewards are applied before settle takes the price or marks the receipt, so callers must
    /// check beforehand that the price can be paid. A null settle means that nothing is owed.
    /// </summary>
    private static void Pay(Action? settle, IEnumerable<(RewardType Type, int[] Values)> rewards)
    {
        foreach (var (type, values) in rewards)
            PlayerDatas.ApplyReward((int)type, values);
        settle?.Invoke();
    }

    /// <summary>
    /// Makes one draw and tells whether it succeeded. An id without a price row gives false, so
    /// callers may try prices that a machine lacks.
    /// </summary>
    private bool Draw(GachaTermEntity term, int priceId, bool isFreeCoin = false)
    {
        if (MasterDatas.List<GachaPriceEntity>().FindById(priceId) is not { } price)
            return false;

        // Read before the draw but used only after a success, so a failed draw neither pays the
        // stamp's reward nor stamps the card.
        var stamp = GachaService.GetNextStamp(price, term);
        var draw = price.ExecuteGachaAsync(term, isFreeCoin: isFreeCoin);
        _run.Await(draw);
        if (!draw.GetAwaiter().GetResult().IsSuccess())
            return false;

        GachaService.SettleInterruptedDraws();
        if (stamp is not null)
        {
            var (_, type, value) = GachaService.DrawStampReward(stamp);
            Pay(() => GachaService.StampCard(price, term), (type, value));
        }

        return true;
    }
}
