namespace Torvane0.Ingame.Result;

/// <summary>The popups that follow a result, one after another. A step that does not apply ends at once.</summary>
public sealed partial class AfterMatchPopups(
    CopiedBattleResultEntity entity, List<int> skinIdFromTreasureList, ResultController panel, CancellationToken token)
{
    private const int PopupWaitSeconds = 35;

    public async Task ShowPopupsAsync()
    {
        Func<Task>[] steps =
        [
            ShowPopNewRecord,
            ShowPopIfGotContinuousReward,
            ShowPopIfGotNameRewardAsync,
            ShowPopIfGotLateFloorAsync,
            ShowPopIfGotInfectionRewardSkin,
            ShowPopNotiIfGotVirus,
            ShowPopIfGotTreasureSkin,
            ShowPopIfBlueKeySkinChanges,
            ShowPopIfGotTowerExBossRewardSkin,
            ShowPopUpdateWeekdayBestScore,
            ShowPopIfGotAppFederationReward,
            ShowPopIfPetExpBonus,
            ShowPopIfGatherBonusAsync,
            ShowPopExTowerBossChallenge,
        ];
        foreach (var step in steps)
        {
            await step();
            token.ThrowIfCancellationRequested();
        }
    }

    /// <summary>Waits until what <paramref name="show"/> opens reports back, or gives up and leaves it open.</summary>
    private static Task Briefly(WaitUntilType step, Action<Action> show)
    {
        var hasCompleted = false;
        show(() => hasCompleted = true);
        return UniTaskExtension.WaitUntil(() => hasCompleted, step, PopupWaitSeconds);
    }

    private Task UntilAnswered(Action<Action> show)
    {
        var hasCompleted = false;
        show(() => hasCompleted = true);
        return Wait.Until(() => hasCompleted, token);
    }

    /// <summary>A popup that cannot be opened counts as done, so that the chain still reaches its save.</summary>
    private static void Open<T>(Action done, Action<T> init) where T : BasePopup
    {
        if (BasePopup.Open<T>() is { } popup)
            init(popup);
        else
            done();
    }

    private static bool IsLucky(string percentKey) => MasterDatas.GetParam(percentKey, 0) >= Rng.Range(0, 100);
}
