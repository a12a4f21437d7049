/*
 * Runs the end of a match on the canvas: it picks the result type, builds the panel and sets what
 * follows the panel's effect. Normal matches go through FinishResultAsync, which plays the popup
 * chain, starts a save, calls onFinished and may leave the room. Boss stages show only the coin
 * popup and then call onFinished.
 */
namespace Torvane0.Ingame;

partial class CanvasController
{
    private const double AutoPilotLeaveSeconds = 3;

    /// <summary>
    /// Gati is left out because it keeps its own cards even for infected players.
    /// </summary>
    private static bool IsInfectionResult => ThisMatch.IsInfected && !ThisMatch.IsGati;

    public ResultController? ShowResultAnimWin(CopiedBattleResultEntity entity, List<int> skinIdFromTreasureList, Action onFinished)
    {
        var type = ThisMatch.IsBoss ? ResultType.GameWinEx : IsInfectionResult ? ResultType.GameInfection : ResultType.GameWin;
        return ShowResultAnim(type, entity, skinIdFromTreasureList, onFinished);
    }

    public ResultController? ShowResultAnimLose(CopiedBattleResultEntity entity, List<int> skinIdFromTreasureList, Action onFinished)
    {
        // The arms are tried in order, so a boss stage wins over the race modes, and infection
        // counts only for the modes not named.
        var type = ThisMatch.Mode switch
        {
            _ when ThisMatch.IsBoss => ResultType.GameOverEx,
            VorgelGameMode.Race or VorgelGameMode.RaceGP => ResultType.GameOverRace,
            VorgelGameMode.RaceGPYosen => ResultType.GpRaceGameOver,
            _ => IsInfectionResult ? ResultType.GameInfection : ResultType.GameOver,
        };
        return ShowResultAnim(type, entity, skinIdFromTreasureList, onFinished);
    }

    /// <summary>Shows the result screen and then its popups. The callback runs when they have closed and all is saved.</summary>
    public ResultController? ShowResultAnim(
        ResultType result, CopiedBattleResultEntity entity, List<int> skinIdFromTreasureList, Action onFinished)
    {
        // Without a panel there is no effect to wait for, so onFinished runs at once and both the
        // popups and the save are skipped.
        if (result.GeneratePanel(NotSafeAreaBack) is not { } panel)
        {
            onFinished();
            return null;
        }

        panel.Init(entity);
        panel.GetComponentInChildren<ButtonResultWatch>(includeInactive: true)?.OnTap = OnTapWatchGame;
        if (!Mode3DService.Instance.IsNow)
            CurCanvas.RenderMode = PM.I.CurRenderMode = DrawSpace.Camera;

        if (ThisMatch.IsBoss)
        {
            // Set before Show, as is the other branch's handler, so it is in place whenever the
            // effect ends.
            panel.OnFinishedEffect = () => AfterMatchPopups.ShowPopIfGotExStageLoseBonus(entity, onFinished);
        }
        else
        {
            _attComponents.AttLimitArea.Active = false;
            var popups = new AfterMatchPopups(entity, skinIdFromTreasureList, panel, Lifetime);
            panel.OnFinishedEffect = () => FinishResultAsync(popups, onFinished).Forget();
        }

        panel.Show(entity);
        return panel;
    }

    private async Task FinishResultAsync(AfterMatchPopups popups, Action onFinished)
    {
        // Throws when Lifetime is cancelled, and then neither the save nor onFinished below is
        // reached.
        await popups.ShowPopupsAsync();
        // Started but not awaited, so onFinished does not wait for the save to end.
        PlayerDatas.SaveAllDataAsync(Lifetime).Forget();
        onFinished();

        // With a quiz on, the room is left without a pause. Otherwise only the autopilot outside
        // production goes on, after three seconds; a normal player stays on the result.
        if (!QuizService.Data.Value.IsNow())
        {
            if (ApplicationExtension.IsPrd || !DebugService.AutoPilot.IsNow)
                return;
            await Wait.Seconds(AutoPilotLeaveSeconds, Lifetime);
        }

        // A video begun on the result has yet to report to it.
        await Wait.While(() => CommonLoading.I.IsShown, Lifetime);
        await IngameCharaService.OnTapLeaveRoom(false, null, Lifetime);
    }
}
