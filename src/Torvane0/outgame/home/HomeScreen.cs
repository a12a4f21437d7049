/*
 * Builds the home hub along two strands that start together and meet later. OnStart begins to
 * furnish the screen over several frames and registers OnMasterReady, which does the work that
 * needs master data. ShowPopupsAndStartRefresh joins them: it waits for the furniture, runs the
 * arrival popups and, if these answer true, starts the loop. RefreshUI draws character, pet and
 * egg from the shared player record, and the arrival steps call it again after paying a reward.
 */
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

namespace Torvane0.Outgame;

/// <summary>The hub: the player's character, pet and egg, the way into every mode, and whatever has to be told on arrival.</summary>
[Prefab(PrefabsType.Home)]
public sealed partial class HomeScreen : OutgamePUNBaseScreen
{
    private const float CharaScale = 1.5f;

    private Task _furnishing = Task.CompletedTask;

    private static PlayerEntity Player => PlayerDatas.PlayerEntity;

    private static long Now => (long)MWUtil.Time.GetNow();

    /// <summary>
    /// Safe to repeat, since it redraws from the player record. Popup callbacks can call it late,
    /// hence the check that the screen is still alive.
    /// </summary>
    public void RefreshUI()
    {
        if (!this.IsAlive)
            return;

        OutgameMatchingService.ResetSkinAndPetOnDotModeIfNeeded();
        // Player.SkinId is read here after the reset above, so the check sees what the reset left.
        // The record is saved just when the check answers with another skin.
        var skinId = OutgameMatchingService.ValidateUsingChangedSkin(Player.SkinId);
        if (skinId != Player.SkinId)
        {
            Player.SkinId = skinId;
            SavePlayer();
        }

        var skin = SkinService.GetSkin(skinId);
        RefreshSkinAsync(skin, Lifetime).Forget();
        RefreshPet();
        RefreshEgg();
        // The home factor multiplies the skin's own size: a skin of size 2 is drawn at 1.5 * 2 =
        // 3.
        _chara.Node.LocalScale = new Vector3(CharaScale * skin.SkinSize.ObtainSize(isBlue: false));
        _chara.Node.SetLocalYPosition(skin.SkinSize.ObtainHomeYPos());
        RefreshKirakira(skin);
        RefreshSkinInfos();
    }

    protected override void OnStart()
    {
        base.OnStart();
        PhotonNetworkExtension.SetOffline(false);
        PhotonManager.I.OnJoinedLobbyCB = OnJoinedLobbyCB;
        // Set before the master data callback is registered, because that callback ends up
        // awaiting this field. In the other order, a callback that ran at once would await the
        // completed initial task and not the furniture.
        _furnishing = FurnishAsync();
        MasterDatas.OnMasterInited(this, OnMasterReady);
        if (!ApplicationExtension.IsPrd)
            _charaButton.OnClick.RefreshListenerWithSE(() => StartWalkingAsync(Lifetime).Forget());
    }

    private static void SavePlayer() => PlayerDatas.SaveAsync<PlayerEntity>().Forget();

    /// <summary>
    /// No battle yet logs the first event, exactly one battle the second, and from two on nothing
    /// is logged.
    /// </summary>
    private static void LogFirstArrivals()
    {
        if (Player.BattleJoinCount < 1)
            AnaLogType.arrival_On_First_home.LogEventOnce("1");
        else if (Player.BattleJoinCount == 1)
            AnaLogType.arrival_On_After_First_Ingame.LogEventOnce("1");
    }

    private void OnMasterReady()
    {
        _skinInfoComponents.BtnSkinInfo.OnClick.RefreshListenerWithSE(() => OutgameScreenType.Skin.Transition());
        LogFirstArrivals();
        PopupRunMain.ShowOnOutgameLaunchIfNeeded();
        // Reads the mode of the match just left, so it has to run before SetGameMode below
        // overwrites that with Vs100.
        ShowRaceSelectPopupIfNeeded();
        RefreshUI();
        Multiplayer.LocalPlayer.NickName = Player.OldPlayerId;
        GatherService.SyncGatherScore(Lifetime).Forget();
        EventGameService.PostMissedScoresAsync(Lifetime).Forget();
        InputFieldUserName.PostMissedNameAsync(Lifetime).Forget();
        PopupCommon.ShowErrorIfBanned();
        PlayerDatas.ReloadAudioVolume();
        IngameService.SetGameMode(VorgelGameMode.Vs100);
        ChallengeService.ResetPlayerDailyReceiveStateIfNeeded();
        ChallengeService.RefreshProgressesAsync(Lifetime).Forget();
        PopupBaseRankResult.BeginVisit();
        ShowPopupsAndStartRefresh(Lifetime).Forget();
    }

    // The whole screen is too much for one frame when the game has just started. It may also be closed before the last.
    private async Task FurnishAsync()
    {
        await Wait.NextFrame(Lifetime);
        _furniture.Add(Offers());
        await Wait.NextFrame(Lifetime);
        if (App.HasQuit)
            return;

        _furniture.Add(WaysToPlay());
        _bannerGather.Data.Value = new HomeBannerGatherData(this);
        LotterySampleAdapter.I.LotterySampleSceneStarter.Delegate = this;
        PopupQuizFloor.ShowOnOutgameLaunchIfNeeded();
    }

    private async Task ShowPopupsAndStartRefresh(CancellationToken cancellationToken)
    {
        // An exception from furnishing is rethrown here, and then neither the popups nor the loop
        // start.
        await _furnishing;
        if (await ShowPopupsAsync(cancellationToken))
            await StartLoopSubscribeAsync(cancellationToken);
    }

    private async Task RefreshSkinAsync(SkinEntity skin, CancellationToken cancellationToken)
    {
        // The character is hidden while the new frames load, so the old skin is not shown at the
        // new skin's scale. Loading takes no token, hence the check before the node is touched
        // again.
        _chara.SetActive(false);
        var frames = await skin.GetSpriteArray(Node);
        cancellationToken.ThrowIfCancellationRequested();
        _chara.SetActive(true);
        _chara.Refresh(frames.FilterWalks(Direction.Down, withDead: true));
    }

    private void RefreshKirakira(SkinEntity skin)
    {
        // The pattern covers all three sizes, so the test reads as CanShowKirakira and (S or M or
        // L). Other sizes get no sparkle even when the skin allows it.
        var showSparkle = SkinService.CanShowKirakira(skin.id) && skin.SkinSize is SkinSize.S or SkinSize.M or SkinSize.L;
        _sparkles.SetActive(showSparkle);
        _sparkles.LocalScale = new Vector3(skin.SkinSize.ObtainSize(isBlue: false));
    }

    private void RefreshPet() => _pet.Refresh(Player.CurPetId, Lifetime).Forget();

    private void RefreshEgg()
    {
        _egg.SetActive(Player.LastEggGotAt > 0);
        _egg.OnTapClosed = () => PopupHomePet.Open();
        // A completed tap plays the animation first, and its end opens the pet list.
        _egg.OnTapCompleted = () =>
        {
            _eggAnimator.SetActive(true);
            _eggAnimator.Play(AnimationName.Egganimation, () => ShowPopupPetAsync(Lifetime).Forget());
        };
    }

    private async Task ShowPopupPetAsync(CancellationToken cancellationToken)
    {
        GAM.I?.PlaySeAsync("se_get_item").Forget();
        await PopupPetList.ShowAsync(cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        // Pet and egg are read again because the record may have changed while the list was open.
        // The animation is taken away last, when the egg beneath it is up to date.
        RefreshPet();
        RefreshEgg();
        _eggAnimator.Stop();
        _eggAnimator.SetActive(false);
    }

    /// <summary>Turns the character round once, for checking a sheet. Players' builds do not.</summary>
    private async Task StartWalkingAsync(CancellationToken cancellationToken)
    {
        var frames = await SkinService.GetSkin(OutgameMatchingService.ValidateUsingChangedSkin(Player.SkinId)).GetSpriteArray(Node);
        // Three facings of one second each, then back to the front, which is the facing
        // RefreshSkinAsync shows.
        foreach (var facing in new[] { Direction.Left, Direction.Up, Direction.Right })
        {
            cancellationToken.ThrowIfCancellationRequested();
            _chara.Refresh(frames.FilterWalks(facing));
            await Wait.Seconds(1, cancellationToken);
        }

        _chara.Refresh(frames.FilterWalks(Direction.Down));
    }
}
