/*
 * Carries out what goes with receiving a mission: it is marked, a skin reward may open this popup,
 * and the receipt is logged. FindAdventSkinMission serves an additional log entry for the skin of
 * the advent map.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupGachaSkinMax
{
    public static void ReceiveAllChallenge(IEnumerable<ChallengeDetailEntity> detailList)
    {
        foreach (var mission in detailList)
            ReceiveChallenge(mission);
    }

    /// <summary>Marks a mission as received. The caller grants its reward and saves.</summary>
    public static void ReceiveChallenge(ChallengeDetailEntity cd)
    {
        ChallengeService.MarkReceived(cd);
        if (cd.RewardType == RewardType.Skin)
        {
            // The entry is logged when the advent's skin mission has the task MapWin and belongs
            // to the same challenge as the one received.
            if (FindAdventSkinMission() is { Task: TaskChallenge.MapWin } advent && advent.ChallengeId == cd.ChallengeId)
                AnalyticsService.LogEvent($"{AnaLogType.get_skin_advent}_{advent.RewardValue}");
            ShowSkinChangeMaxPopIfEnable(cd.RewardValue);
        }

        AnaLogType.EVW_Challenge_receive.LogEvent(cd.id);
    }

    private static ChallengeDetailEntity? FindAdventSkinMission()
    {
        if (!MasterDatas.IsAdventMapEnable())
            return null;
        var missions = ChallengeService.GetDetailsByChallengeList(MasterDatas.List<ChallengeEntity>().Where(MasterDatas.IsUnlock));
        // The first task parameter is compared with the map's id, which leads to the challenge;
        // the skin mission is then looked up within that challenge.
        var advent = missions.Find(row => MasterDatas.AdventMapId
            == ChallengeService.CalcTaskParams(row._TaskParam, row._TaskParamOpt, row._TaskParamsString).FirstOrDefault());
        return missions.Find(row => row.ChallengeId == advent?.ChallengeId && row.RewardType == RewardType.Skin);
    }
}
