/*
 * Holds the steps that offer the player something more: a video for pet experience, the gather
 * bonus and the extra tower boss. The pet and gather steps wait for an answer without a time
 * limit, while the boss offer gives up after the limit in Briefly. Accepting the boss offer ends
 * the step first and then loads the next match on its own.
 */
namespace Torvane0.Ingame.Result;

partial class AfterMatchPopups
{
    /// <summary>
    /// Pets above this level get no offer, so levels 1 and 2 still qualify.
    /// </summary>
    private const int LastGrowingPetLevel = 2;

    private async Task ShowPopIfPetExpBonus()
    {
        var petId = PlayerDatas.PlayerEntity.CurPetId;
        if (!entity.TrainsPet() || petId < 1 || PetService.GetLv(petId) > LastGrowingPetLevel || !IsLucky("pet_video_exp_bonus_rate"))
            return;

        await UntilAnswered(done => Open<PopupPetChance>(done, popup =>
        {
            popup.Init(PetService.GetCurPet());
            // Refusing, or the video's other callback, ends the step without a bonus; otherwise
            // GrantPetBonusAsync calls done itself.
            popup.OkEvent += () => AnaLogType.EVW_Pet_ExpBonus.ShowRewardVideoAdToEnd(() => GrantPetBonusAsync(done).Forget(), done);
            popup.NoEvent += done;
        }));
    }

    private async Task GrantPetBonusAsync(Action done)
    {
        // Leaves done uncalled, which holds up nothing, since the wait in UntilAnswered watches
        // the same token.
        if (token.IsCancellationRequested)
            return;

        AnaLogType.EVW_Egg_Bonus.LogEvent(++PlayerDatas.PlayerEntity.PetVideoBonusCount);
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
        // Awaited before done, so the next step starts only when the panel's pet level has been
        // refreshed.
        await panel.RefreshPetLv();
        done();
    }

    private async Task ShowPopIfGatherBonusAsync()
    {
        var bonus = ThisMatch.Mode.CalcResultGatherBonus(entity);
        // An offline-only match needs a win as well as a bonus, and at least one gather entry must
        // be unlocked.
        if (bonus < 1 || (ThisMatch.IsOfflineOnly && !entity.IsWin) || !MasterDatas.List<GatherEntity>().Exists(MasterDatas.IsUnlock))
            return;

        await UntilAnswered(done => Open<PopupGatherResult>(done, popup =>
        {
            popup.Data.Value = new PopupGatherResultData(bonus, ThisMatch.IsOfflineOnly);
            popup.OkEvent += done;
        }));
    }

    private async Task ShowPopExTowerBossChallenge()
    {
        // The checks run left to right, so the dice are rolled only for a won normal tower that
        // allows the challenge, and the map is looked up only after a lucky roll.
        var isOffered = ThisMatch.MapType == OfflineMapType.TowerNormal
            && entity is { IsWin: true, IsAbleToChallengeTowerExBoss: true }
            && TowerService.GetCurrentTerm().id > 0
            && IsLucky("tower_ex_boss_rate")
            && TowerService.GetMapIfEnable(TowerService.SelectedTowerId, TowerService.CurrentFloor, true)?.IsTowerBossEx() == true;
        if (!isOffered)
            return;

        await Briefly(WaitUntilType.ShowPopExTowerBossChallenge, done => Open<PopupTowerExStage>(done, popup =>
        {
            popup.Init(TowerService.GetNowTowerCurrentFloor().ExBossBannerId);
            popup.NoEvent += done;
            popup.OkEvent = () =>
            {
                // Cleared first, so a second tap cannot start a second load.
                popup.OkEvent = null;
                done();
                GoToNextIngameAsync().Forget();
            };
        }));
    }

    private async Task GoToNextIngameAsync()
    {
        await AdLoadingService.ShowLoadingPopupAsync(token);
        // The player may have left during the loading popup; stopping here keeps the match
        // settings below untouched.
        token.ThrowIfCancellationRequested();
        AnaLogType.ChallengeTowerEx.LogEvent(TowerService.CurrentFloor);
        PhotonNetworkExtension.SetOffline(true);
        IngameService.CurOfflineMapType = OfflineMapType.TowerEx;
        TowerService.CachedMapId = TowerService.RetryCount = 0;
        IngameService.SetMapId(0);
        SceneType.Ingame.Load(isContinued: true);
    }
}
