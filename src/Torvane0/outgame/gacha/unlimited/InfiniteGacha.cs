namespace Torvane0.Outgame;

/// <summary>The play of the all-you-can-draw gacha and its one saved result, as its buttons see them.</summary>
internal static class InfiniteGacha
{
    public static GachaResultMode Mode { get => GachaService.GachaResultMode; set => GachaService.GachaResultMode = value; }

    /// <summary>Every pull of the running play, oldest first.</summary>
    public static List<PlayerGachaHistoryEntity> Tally => GachaService.LastDrawedGachaParameters.GachaHistories ?? [];

    public static List<PlayerInfiniteGachaDetailEntity> Saved => PlayerDatas.List<PlayerInfiniteGachaDetailEntity>();

    public static IEnumerable<GachaResultData> SavedPrizes =>
        Saved.Select(row => new GachaResultData(null, (RewardType)row.RewardTypeInt, row.RewardValueInt));

    public static bool IsShowingSaved => Mode is GachaResultMode.InfiniteCheckSaved or GachaResultMode.InfiniteConfirm;

    /// <summary>Nothing is saved.</summary>
    public static void StampPlayed(int termId) =>
        PlayerDatas.GetOrAdd<PlayerInfiniteGachaEntity>(termId).LastPlayedAt = (long)MWUtil.Time.GetNow();

    /// <summary>Saves the running play with its price, so that it can be taken up again after the game has been ended.</summary>
    public static void KeepRunning()
    {
        Tally.ForEach(pull => pull.IsHidden = true);
        GachaService.Hold(Tally);
    }

    /// <summary>Goes on where the game was ended.</summary>
    public static void TakeUp(List<PlayerGachaHistoryEntity> play, GachaTermEntity term)
    {
        Mode = GachaResultMode.InfiniteNow;
        GachaService.LastDrawedGachaParameters = new(null, null, term, GachaHistories: play);
        GachaService.GachaResults = [.. play.FindAll(pull => pull.Time == play[^1].Time).Select(GachaService.PrizeOf)];
        GachaService.StartGachaPageIndex = term.PageIndex();
        OutgameScreenType.GachaResult.Transition();
    }

    public static void SaveTally()
    {
        PlayerDatas.Set(Tally.ConvertAll(pull => new PlayerInfiniteGachaDetailEntity
        {
            TmpId = Guid.NewGuid().ToString(),
            RewardTypeInt = (int)pull.ItemType,
            RewardValueInt = pull.ItemParam,
        }));
        End();
    }

    /// <summary>From now on the play cannot be taken up again, and its pulls no longer crowd the history.</summary>
    public static void End()
    {
        var history = PlayerDatas.List<PlayerGachaHistoryEntity>();
        history.RemoveAll(GachaService.RunningPlay.Contains);
        if (history.Count == 0)
            PlayerDatas.Remove<PlayerGachaHistoryEntity>();
        RewardService.SaveData();
    }

    /// <summary>Grants the saved result and removes it in one commit, and returns what it held.</summary>
    public static List<PlayerInfiniteGachaDetailEntity> ReceiveSaved()
    {
        List<PlayerInfiniteGachaDetailEntity> rows = [.. Saved];
        rows.ForEach(row => PlayerDatas.ApplyReward(row.RewardTypeInt, row.RewardValueInt));
        PlayerDatas.Remove<PlayerInfiniteGachaDetailEntity>();
        RewardService.SaveData();
        return rows;
    }

    public static void LeaveToGachaTop()
    {
        Mode = GachaResultMode.Normal;
        OutgameScreenType.Gacha.TransitionWithParams([GachaService.StartGachaPageIndex]);
    }

    /// <summary>Tells the player why a draw failed, and ends the play.</summary>
    public static async Task FailAsync(GachaResultType result, CancellationToken cancellationToken)
    {
        await PopupCommon.ShowAsync("ガチャエラー", $"ホームに戻ります\n-{result.Description()}", GlobalWord.OK, "", cancellationToken);
        Mode = GachaResultMode.Normal;
        OutgameScreenType.Home.Transition();
    }

    /// <summary>True when the player answers the popup with its OK button.</summary>
    public static async Task<bool> ConfirmAsync<T>(CancellationToken cancellationToken) where T : BasePopup
    {
        if (BasePopup.Open<T>() is not { } popup)
            return false;

        var isOk = false;
        popup.OkEvent += () => isOk = true;
        await popup.WaitForCloseAsync(cancellationToken);
        return isOk;
    }
}
