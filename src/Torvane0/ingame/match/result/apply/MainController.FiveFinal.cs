/*
 * Settles a Dravik Five match. SetFiveFinal arms a shared callback, and WatchForFiveFinalAsync
 * invokes it once no human is left running. PayFiveEscape and PayFiveDefeat look up a level from
 * the escapes and the player's rescues, and both end in RecordFive, which books gems and score and
 * saves. The win popup's callback leads on to FinishFive.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private const int FiveFinalCheckFrames = 60;
    private const int ShortestPlayerId = 8;

    private static IEnumerable<IngamePlayerInfo> FivePlayers =>
        IngameCharaService.IngamePlayerInfoList.Where(info => info.PlayerId.Length >= ShortestPlayerId);

    /// <summary>
    /// Evaluated afresh on each use. Without a field it is empty, which ends the watch at once.
    /// </summary>
    private static IEnumerable<PlayerChara> StillRunning =>
        ThisMatch.Field?.Humans.Where(human => human.IsAlive && !human.IsDead && !human.IsDravikFiveEscaped) ?? [];

    /// <summary>The final runs once: when nobody is left running, or sooner if the player asks to leave.</summary>
    private static void SetFiveFinal(Action final) => ResultController.GetDravikFiveRewardCb = () =>
    {
        // Cleared before the call, so whoever comes second, the watcher or the leaving player,
        // finds null and does nothing.
        ResultController.GetDravikFiveRewardCb = null;
        final();
    };

    private static async Task WatchForFiveFinalAsync(CancellationToken token)
    {
        while (StillRunning.Any())
            await Wait.Frames(FiveFinalCheckFrames, token);
        ResultController.GetDravikFiveRewardCb?.Invoke();
    }

    private void PayFiveEscape(CopiedBattleResultEntity result)
    {
        var player = PlayerDatas.PlayerEntity;
        var escaped = FivePlayers.Count(info => info.IsDravikFiveEscaped);
        var level = DravikFiveService.GetDravikFiveLevel(escaped, ThisMatch.Me?.RescueCount ?? 0);
        var isTogether = escaped >= DravikFiveService.FullEscape || DebugService.DravikFive.IsForceSuccess;
        // Must come before GainExp below: the popup gets the new total as Exp plus the gain, and
        // after it the gain would count twice.
        BasePopup.Open<PopupDravikFiveResultWin>()?.Init(
            escaped, level.RescueCount, level.RankPt, level.Gem, result.LastPlayerExp, player.Exp + level.Exp, () => FinishFive(isTogether));

        if (isTogether)
        {
            CountFullEscape();
            Advance(TaskChallenge.SuccessDravikFive);
        }

        // The parameters set a least reward. With 50 set and a level worth 30 the player gets 50;
        // with a level worth 80 he gets 80.
        PlayerDatas.GainExp(Math.Max((int)MasterDatas.GetParam("dravik_five_saite_hosyo_exp", 0), level.Exp));
        RecordFive(
            Math.Max((int)MasterDatas.GetParam("dravik_five_saite_hosyo_gem", 0), level.Gem),
            Math.Max((int)MasterDatas.GetParam("dravik_five_saite_hosyo_score", 0), level.RankPt));
    }

    private static void PayFiveDefeat()
    {
        // A defeat is rated as zero escapes, so only the player's own rescues can raise it.
        var level = DravikFiveService.GetDravikFiveLevel(0, ThisMatch.Me?.RescueCount ?? 0);
        RecordFive(level.Gem, level.RankPt);

        // Others may still be running at this point. The list holds those who are not, without the
        // local player.
        var finished = FivePlayers
            .Where(info => info.PlayerId != PlayerDatas.PlayerEntity.NewPlayerId)
            .Where(info => StillRunning.All(human => human.PlayerId != info.PlayerId))
            .ToList();
        if (finished.Count > 0 || level.Gem > 0)
            BasePopup.Open<PopupDravikFiveResultDead>()?.Init(finished, level.Gem);
    }

    private static void RecordFive(int gems, int score)
    {
        // The gems and the play count are changed before the save below, so that it includes them.
        PlayerDatas.PlayerEntity.Gem += gems;
        PlayerDatas.PlayerEntity.DravikFivePlayCount++;
        DravikFiveService.SendScore(EventGameService.EventIdInOneGame, score).Forget();
        EventGameService.PostScoreTotalRankingIfEnableAsync().Forget();
        PlayerDatas.SaveAllDataAsync().Forget();
    }

    private static void FinishFive(bool isTogether)
    {
        (isTogether ? AnaLogType.SuccessDravikFive : AnaLogType.FailedDravikFive).LogEvent(IngameService.CurMapId);
        if (!isTogether)
            return;

        // PlayedDravikFive goes to the canvas as its callback, or runs directly when the canvas is
        // already gone.
        if (CanvasController.Instance.IfAlive() is { } canvas)
            canvas.PlayDravikFive(PlayedDravikFive);
        else
            PlayedDravikFive();
    }
}
