namespace Torvane0.Database.Service;

// The daily reset, and the progress that is a snapshot of the player's data.
partial class ChallengeService
{
    public static void ResetPlayerDailyReceiveStateIfNeeded()
    {
        var player = PlayerDatas.PlayerEntity;
        if (!MWUtil.Time.IsDailyResetDue(player.DailyChallengeNextResetAt))
            return;

        // The new date is saved with the last sheet, or a game closed between the two would never begin that one's day.
        ResetPlayerReceiveState(OpenSheets().GetMaxPriority(IsDaily));
        var switchHour = (int)MasterDatas.GetParam("challenge_next_switch_hour_daily", 0);
        player.DailyChallengeNextResetAt = (long)MWUtil.Time.GetNextSwitchTimeDaily(switchHour);
        ResetPlayerReceiveState(OpenSheets().GetMaxPriority(sheet => sheet.attack_type == (int)ChallengeAttackType.Daily));
    }

    /// <summary>Whether the next payment begins a mission's sheet anew, or its term has ended.</summary>
    public static bool IsOver(ChallengeDetailEntity mission) => MasterDatas.List<ChallengeEntity>().FindById(mission.ChallengeId) is { } sheet
        && (!MasterDatas.IsUnlock(sheet)
            || ((IsDaily(sheet) || sheet.attack_type == (int)ChallengeAttackType.Daily)
                && MWUtil.Time.IsDailyResetDue(PlayerDatas.PlayerEntity.DailyChallengeNextResetAt)));

    /// <summary>Starts every mission of a sheet afresh, and saves.</summary>
    public static void ResetPlayerReceiveState(ChallengeEntity challenge)
    {
        foreach (var row in GetDetails(challenge).Select(Touch))
            (row.IsReceived, row.Progress) = (false, 0);
        PlayerDatas.SaveAsync([typeof(PlayerEntity), typeof(PlayerChallengeDetailEntity)]).Forget();
    }

    /// <summary>Brings the missions up to date for their screen, a step a frame.</summary>
    public static async Task RefreshProgressesAsync(CancellationToken cancellationToken = default)
    {
        await Wait.NextFrame(cancellationToken);
        ResetPlayerDailyReceiveStateIfNeeded();
        SetProgress(TaskChallenge.Skin, PlayerDatas.List<PlayerSkinEntity>().Count);

        await Wait.NextFrame(cancellationToken);
        SetProgress(TaskChallenge.CollectPet, PetService.GetTotalPetCount());

        await Wait.NextFrame(cancellationToken);
        SetProgress(TaskChallenge.Blue, PlayerDatas.List<PlayerBlueEntity>().Count(monster => monster.IsOpen));

        await Wait.NextFrame(cancellationToken);
        SetProgress(TaskChallenge.PlayTime, PlayerDatas.PlayerEntity.TodayPlayTime / 60);
        PetService.RefreshPetLvChallenges();
        RefreshAttackProgresses();
    }

    private static void RefreshAttackProgresses()
    {
        if (PlayerDatas.List<PlayerAttackEntity>() is [var attack, ..])
        {
            SetProgress(TaskChallenge.AttackReachLvAttack, attack.AttackLv);
            SetProgress(TaskChallenge.AttackReachLvStamina, attack.HpLv);
            SetProgress(TaskChallenge.AttackReachLvAttackSpeed, attack.AttackSpeedLv);
            SetProgress(TaskChallenge.AttackReachLvCriticalRate, attack.CriticalAppearLv);
            SetProgress(TaskChallenge.AttackReachLvCriticalDamage, attack.CriticalDamageLv);
        }

        foreach (var dungeon in PlayerDatas.List<PlayerAttackDungeonEntity>())
        {
            if (dungeon.DungeonId == AttackDungeonEntity.MainId)
                SetProgress(TaskChallenge.AttackReachStage, dungeon.MaxWaveId);
            PlayerDatas.AddChallengeProgress(TaskChallenge.WinAttackDungeon, dungeon.DungeonId, dungeon.MaxCleardLv, isSet: true);
        }
    }
}
