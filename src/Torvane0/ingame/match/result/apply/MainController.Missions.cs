/*
 * Turns one result into mission progress. SettleAsync calls ApplyBattleChallenge after the pay and
 * before the save. A tower result takes a short path of its own; others count by place first and
 * then, if the player has a character, by its deeds, its company and the mode. CountOnlineWin uses
 * the same Advance helpers for the missions tied to a win.
 */
using static Torvane0.Database.TaskChallenge;

namespace Torvane0.Ingame;

partial class MainController
{
    private const int TopPlaces = 20;

    /// <summary>
    /// AdvanceDeeds adds the character's own tally for these tasks, whatever the mode or outcome. A
    /// task with a condition belongs in one of the other methods, as AttackOnRace does, which
    /// counts only in a race.
    /// </summary>
    private static readonly TaskChallenge[] TalliedTasks =
    [
        Treasure, Locker, Kick, DeadByBlue, DeadByMist, ItemConfuse, ItemGasMask, ItemSpeedDown, ItemSpeedUp, WalkCount, GetVirus,
        FastAndGasMask, SlowAndConfuse, RideTrolley, GetTreasureMap, VirusGati,
    ];

    /// <summary>Counts a result towards the missions. The caller saves.</summary>
    public void ApplyBattleChallenge(CopiedBattleResultEntity entity)
    {
        // A lost climb adds nothing, and a won one skips the battle missions below.
        if (ThisMatch.IsTower)
        {
            if (entity.IsWin)
                AdvanceTowerMissions();
            return;
        }

        // The result's id is its place: 20 still counts, 21 adds 0.
        Advance(Top20, !ThisMatch.IsFive && entity.id <= TopPlaces);
        // With a maximum of 100, place 100 counts and 99 does not. Without a field the comparison
        // with null is false.
        Advance(Worst, !ThisMatch.IsFive && entity.id >= ThisMatch.Field?.MaxHumanCountOnMatch);
        Advance(Battle);
        // The missions by place and the battle itself are already counted by now, as they need no
        // character.
        if (ThisMatch.Me is not { } chara)
            return;

        AdvanceDeeds(chara);
        AdvanceCompany(chara, entity.IsWin);
        AdvanceModeMissions(chara, entity);
        // Moves the stamp back, as if the last egg were longer ago: 200 steps at a rate of 2 take
        // 400 off it.
        PlayerDatas.PlayerEntity.LastEggGotAt -= ThisMatch.Tally(WalkCount) * (int)MasterDatas.GetParam("egg_walk_bonus_rate", 1);
    }

    /// <summary>
    /// An unmet condition still makes the call, with a progress of 0.
    /// </summary>
    private static void Advance(TaskChallenge task, bool when = true) => PlayerDatas.AddChallengeProgress(task, when ? 1 : 0);

    /// <summary>For missions to do without something, whose tally counts the lapses.</summary>
    private static void AdvanceIfUnspoilt(TaskChallenge task) => Advance(task, ThisMatch.Me?.GetResultChallenge(task) < 1);

    private static void AdvanceTowerMissions()
    {
        PlayerDatas.AddChallengeProgress(MapWin, IngameService.CurMapId, 1);
        if (TowerService.IsQuizTower && TowerService.RetryCount <= 0)
            PlayerDatas.AddChallengeProgress(QuizNoRetry, IngameService.CurMapId, 1);
    }

    private static void AdvanceDeeds(PlayerChara chara)
    {
        foreach (var task in TalliedTasks)
            PlayerDatas.AddChallengeProgress(task, chara.GetResultChallenge(task));
        // Kills go to one of the two missions, never to both.
        PlayerDatas.AddChallengeProgress(ThisMatch.IsGati ? KillGati : VirusKill, chara.KillCount);
        if (chara.GetResultChallenge(VirusGati) is > 0 and var boxes)
            AnalyticsService.SendGatiOpenVirusboxCount(boxes);
    }

    /// <summary>Whom the player played with, and in what.</summary>
    private void AdvanceCompany(PlayerChara chara, bool isWin)
    {
        var player = PlayerDatas.PlayerEntity;
        Advance(FriendMatchService.IsNow() ? FriendBattle : RandomBattle);
        Advance(PlayRandomDravikFive, ThisMatch.IsFive && !FriendMatchService.IsNow());
        Advance(JoinVirus, _isInfectionGame);
        Advance(MeetOfficialUser, IngameService.HasMetOfficialUser);
        Advance(PlayPet, player.CurPetId > 0);
        Advance(WinPet, player.CurPetId > 0 && isWin);

        // Looks for the skin whose changed form is the one worn. If skin 12 has ChangeSkinId 512
        // and the player wears 512, it finds 12 and asks whether that one is changed.
        var original = MasterDatas.List<SkinEntity>().Find(skin => skin.ChangeSkinId == player.SkinId);
        var isOtherColor = original is not null && SkinService.IsUsingSkinChanged(original.id);
        Advance(PlayOtherColorSkin, isOtherColor);
        // Asked of the worn skin itself, and only if it is no other colour, so one match cannot
        // advance both missions.
        Advance(PlayKiraSkin, !isOtherColor && SkinService.IsUsingSkinChanged(player.SkinId));
        PlayerDatas.AddChallengeProgress(SkinMatch, chara.SkinId, 1);
        if (!isWin)
            return;

        PlayerDatas.AddChallengeProgress(SkinWin, chara.SkinId, 1);
        // Tower wins count towards MapWin in AdvanceTowerMissions, which this path does not reach,
        // so no win counts twice.
        PlayerDatas.AddChallengeProgress(MapWin, IngameService.CurMapId, 1);
    }

    private static void AdvanceModeMissions(PlayerChara chara, CopiedBattleResultEntity result)
    {
        Advance(PlayVs100, ThisMatch.IsSurvival);
        Advance(PlayGati, ThisMatch.IsGati);
        if (ThisMatch.IsFive)
        {
            Advance(TaskChallenge.PlayDravikFive);
            PlayerDatas.AddChallengeProgress(ReviveCount, chara.RescueCount);
            Advance(NoRevivedCount, result.IsWin && !chara.IsRevivedInThisGame);
        }
        else if (ThisMatch.IsWolf)
        {
            // Has to be read before SettleAsync empties the list. "1,4,7" gives 3 votes; an empty
            // or missing list gives 0.
            var votes = Multiplayer.LocalPlayer.GetSourceVotedPlayerIds()?.Split(',', StringSplitOptions.RemoveEmptyEntries);
            Advance(PlayWolfMatchingCount);
            Advance(WinWolfMode, result.IsWin);
            Advance(ThisMatch.IsOnWolfSide ? WinWolfModeVorgel : WinWolfModeHuman, result.IsWin);
            PlayerDatas.AddChallengeProgress(VoteOtherPlayer, votes?.Length ?? 0);
        }
        else if (ThisMatch.IsRace)
        {
            PlayerDatas.AddChallengeProgress(AttackOnRace, chara.GetResultChallenge(AttackOnRace));
            Advance(PlayRace);
            Advance(WinRace, result.IsWin);
            // The grand prix asks for first place on top of the win, while RaceGPYosen takes any
            // win.
            Advance(WinRaceGP, VorgelGameMode.RaceGP.IsNow() && result is { IsWin: true, id: 1 });
            Advance(WinRaceGPYosen, VorgelGameMode.RaceGPYosen.IsNow() && result.IsWin);
        }
    }
}
