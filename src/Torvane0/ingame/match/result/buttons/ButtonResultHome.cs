namespace Torvane0.Ingame.Result;

/// <summary>Leads from the result back to where the game was started.</summary>
public sealed class ButtonResultHome : Component
{
    private const double WolfFarewellSeconds = 3;

    private Button _button = null!;

    private static string Destination => TowerService.TowerType switch
    {
        _ when TowerService.IsTowerDaily => "七曜の試練へ",
        TowerType.Treasure => "財宝の試練へ",
        _ when ThisMatch.IsTower => "塔入り口",
        _ => ThisMatch.IsRun ? "戻る" : "ホーム",
    };

    /// <summary>Tells the others first, so that they do not take the leaver for a dropped connection.</summary>
    public static async Task LeaveWolfAsync(CancellationToken cancellationToken)
    {
        PhotonManager.I.RaiseEvent(RaiseEventType.LeaveWolfRoomOnResult, PlayerDatas.PlayerEntity.OldPlayerId, Receivers.All);
        await CommonLoading.I.WhileAsync(() => Wait.Seconds(WolfFarewellSeconds, cancellationToken));
        await IngameCharaService.OnTapLeaveRoom(false, null, cancellationToken);
    }

    protected override Node Layout() => (_button = PrimaryButton(Destination)).Node;

    protected override void OnCreate() => _button.OnClick.RefreshListenerWithSE(OnTap);

    private void OnTap()
    {
        if (ThisMatch.IsRace)
            AnalyticsService.LogEvent($"Get_Total_RacePoint_{ThisMatch.RaceStanding.AnalyticsScoreKey()}");

        if (ThisMatch.IsWolf && !IngameService.IsResultWin)
            LeaveWolfAsync(Lifetime).Forget();
        else if (ThisMatch.IsFive && ResultController.GetDravikFiveRewardCb is not null)
            AskToSettleEarly();
        else
            IngameCharaService.OnTapLeaveRoom(false, null, Lifetime).Forget();
    }

    private static void AskToSettleEarly()
    {
        var question = PopupCommon.Show(
            "まだプレイヤーが残っています",
            "現時点での報酬だけを受け取り\n退出しますか？",
            GlobalWord.Cancel,
            GlobalWord.OK,
            () =>
            {
                ResultController.GetDravikFiveRewardCb?.Invoke();

                // The final's popup leads home by itself, but there is none for the first to fall.
                if (Scene.Find<PopupDravikFiveResultWin>() is null && Scene.Find<PopupDravikFiveResultDead>() is null)
                    IngameCharaService.OnTapLeaveRoom(false, null, CancellationToken.None).Forget();
            });

        // The final answers it, when it comes first.
        ResultController.GetDravikFiveRewardCb += () => question?.Hide();
    }
}
