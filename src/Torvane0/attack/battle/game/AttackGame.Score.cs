namespace Torvane0.Outgame;

// The points of a ranked all-out war.
partial class AttackGame
{
    /// <summary>Posts the score, then refreshes the rank and the profile. The next win makes up for any step that fails.</summary>
    public static async Task SendEventScoreAsync(int rankingId, double score, CancellationToken cancellationToken)
    {
        await EventGameService.PostScoreAsync(rankingId, score, oldScore: -1, isIngame: false, cancellationToken);
        await EventGameService.FetchRankingAsync(rankingId, "", cancellationToken);

        var (events, player) = (PlayerDatas.List<PlayerEventEntity>(), PlayerDatas.PlayerEntity);
        await WembricClient.UploadParamDataAsync(
            events.Get(RankingType.Season.GetShownEventId()).Rank, events.Get(WembricData.TotalRankingId).Rank, player.FixedRankingImageId,
            player.Exp, player.SkinId, AttackPartyService.CurrentPartyAttackBlueIds.FirstOrDefault(1), cancellationToken);
    }

    /// <summary>The points of a win at a given attempt. Only a first attempt is paid for the time left.</summary>
    public static AttackAllOutWarResultScoreViewData CalcScore(int winPt, int attempt, float remainSeconds, int gatherRate)
    {
        var countBonus = (int)MasterDatas.GetParam("attack_aow_limited_challenge_count_bonus", 100);
        var timeBonus = (int)MasterDatas.GetParam("attack_aow_limited_remain_time_bonus", 10);
        return new()
        {
            WinPt = winPt,
            ChallengeCountBonus = countBonus - (attempt - 1) * (countBonus / 10),
            RemainTimeBonus = attempt <= 1 ? (int)remainSeconds * timeBonus : 0,
            GatherBonus = winPt * gatherRate / 100,
            VideoRewardRate = 1,
        };
    }

    private static int GatherRate(int groupId) => MasterDatas.List<GatherBonusGroupEntity>().FindById(groupId) is null
        ? 0
        : MasterDatas.List<GatherBonusEntity>().Where(bonus => bonus.group_id == groupId)
            .Sum(bonus => bonus.GetRate(AttackPartyService.GetPlayerAttackBlue(bonus.skin_id)?.Exp + 1 ?? 0));

    private static AttackAllOutWarResultScoreViewData ScoreWin(AttackDungeonEntity dungeon, AttackDungeonDetailEntity level, int attempt)
    {
        var timer = Scene.FindAll<AttackBossTimeSlider>(includeInactive: true).Find(slider => slider.Data.Value.CanShow);
        var score = CalcScore(level.ranking_score, attempt, timer?.Data.Value.RemainTime ?? 0, GatherRate(dungeon.gather_bonus_group_id));
        var playerEvent = PlayerDatas.GetOrAdd<PlayerEventEntity>(dungeon.ranking_id);
        playerEvent.AddScore(score.SumPoint());
        return score with { TotalPoint = playerEvent.GetScore(), Rank = playerEvent.Rank };
    }

    /// <summary>Sends the win's points, and once more if the result's video doubles them.</summary>
    private static async Task KeepScoreAsync(AttackAllOutWarResult result, int rankingId, CancellationToken token)
    {
        var playerEvent = PlayerDatas.GetOrAdd<PlayerEventEntity>(rankingId);
        SendAsync().Forget();
        await Wait.Until(() => !result.IsAlive || result.Data.Value.IsVideoRewardShown, token);
        if (!result.Data.Value.IsVideoRewardShown)
            return;

        playerEvent.AddScore(result.Data.Value.AttackAllOutWarResultScoreViewData.WinPt);
        PlayerDatas.SaveAsync<PlayerEventEntity>().Forget();
        await SendAsync();

        // Not bound to the battle, which the player may leave before the server has answered.
        async Task SendAsync()
        {
            result.ShowStanding(playerEvent);
            await SendEventScoreAsync(rankingId, playerEvent.GetScore(), CancellationToken.None);
            result.IfAlive()?.ShowStanding(playerEvent);
        }
    }
}
