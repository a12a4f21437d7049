namespace Torvane0.Database;

partial class PlayerDatas
{
    public static bool HasRead(int id) => List<PlayerInfoNewsEntity>().Exists(row => row.NewsId == id);

    /// <summary>The player's row of a compensation, or a new one that is not appended.</summary>
    public static PlayerCompensationEntity GetPlayerCompensation(int compId) => List<PlayerCompensationEntity>().Get(compId);

    /// <summary>The open mission compensations addressed to this player that have not been taken.</summary>
    public static List<ChallengeCompensationEntity> GetMyChallengeCompensationList() =>
        MasterDatas.List<ChallengeCompensationEntity>().FindAll(row =>
            row.PlayerId == PlayerEntity.OldPlayerId
            && MasterDatas.IsUnlock(row)
            && !List<PlayerChallengeCompensationEntity>().Exists(taken => taken.ChallengeCompensationId == row.id));

    public static void AddPlayerChallengeCompensation(PlayerChallengeCompensationEntity pcc)
    {
        List<PlayerChallengeCompensationEntity>().Add(pcc);
        SaveAsync<PlayerChallengeCompensationEntity>().Forget();
    }

    /// <summary>Records an express-tower ticket as bought now, or as the one that still runs ends. Nothing is saved.</summary>
    public static void ApplyExpressTowerTicket() => AddIfEnable(new PlayerExpressTowerTicketHistoryEntity
    {
        PurchasedAt = Math.Max((long)MWUtil.Time.GetRunningNow(), TowerService.ExpressEndsAt),
    });

    public static bool IsAppVersionUp() => CommonService.CurrentAppVersion != PlayerEntity.OldAppVersion;

    /// <summary>Records a changed application version, which also allows the review prompt again.</summary>
    public static void RefreshAppVersion()
    {
        if (!IsAppVersionUp())
            return;
        PlayerEntity.OldAppVersion = CommonService.CurrentAppVersion;
        PlayerEntity.EnableReview = true;
        SaveAsync<PlayerEntity>().Forget();
    }

    public static void ReloadAudioVolume()
    {
        if (GAM.I is not { } audio)
            return;
        audio.FadeTweener?.Kill();
        audio.SetBGMVolume(PlayerEntity.BgmVolume);
        audio.SetSeVolume(PlayerEntity.SeVolume);
    }

    /// <summary>The player's row of the open running game while its EX pass is valid; otherwise null.</summary>
    public static PlayerRunEntity? GetExActivePlayerRun() =>
        MasterDatas.FirstUnlocked<RunEntity>() is { } run && List<PlayerRunEntity>().Get(run.id) is var mine
        && mine.HasExPass()
            ? mine
            : null;
}
