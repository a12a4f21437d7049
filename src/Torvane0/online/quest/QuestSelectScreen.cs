/*
 * Connects each card to its action and keeps the survival card in step with the current variant. A
 * tap on a mode goes through Join to JoinAsync, which shows the tutorials that are due and then
 * passes the mode to OutgameMatchingService; the inherited network callbacks find the room. A
 * friend match leaves this path and replaces those callbacks.
 */
namespace Torvane0.Online;

/// <summary>Where the player picks an online mode, or a match with friends.</summary>
[Prefab(PrefabsType.QuestList)]
public sealed partial class QuestSelectScreen : OutgamePUNBaseScreen
{
    protected override void OnCreate()
    {
        // Registers the reset of the failed-join count, which would be lost without this call.
        base.OnCreate();
        // The general tutorial comes before the variant's own. The variant is read at the tap, not
        // when the screen is made.
        _buttonVs100.OnClick.RefreshListenerWithSE(() => Join(
            VorgelGameMode.Vs100, Vs100Type.Normal.ToTutorialType(), OutgameMatchingService.GetCurrentVs100Type().ToTutorialType()));
        _buttonGati.OnClick.RefreshListenerWithSE(() => Join(VorgelGameMode.Gati, TutorialType.HowtoGati));
        _buttonV.OnClick.RefreshListenerWithSE(() => Join(VorgelGameMode.DravikFive, TutorialType.HowtoDravikFive));
        _buttonWolf.Button.OnClick.RefreshListenerWithSE(OnTapWolf);
        _buttonWolf.RewardsButton.OnClick.RefreshListenerWithSE(OpenWolfPass);
        _buttonFriendMatch.OnClick.RefreshListenerWithSE(OpenFriendMatch);
        MasterDatas.OnMasterInited(this, () =>
        {
            Multiplayer.LocalPlayer.SetIsFriendMatchPlayer(false);
            // Both must hold: an unlocked Gati that this player cannot play yet stays covered.
            _buttonGati.Interactable = GatiService.IsGatiBattleUnlocked && GatiService.CanPlayGatiBattle;
            _gatiLock.Active = !_buttonGati.Interactable;
            _onTimerFrameEvent = RefreshSurvivalBanner;
            // Draws the banner now instead of leaving it blank until the timer's first call.
            RefreshSurvivalBanner();
        });
    }

    private static void ShowWolfTutorial() => TutorialType.Wolf.ShowPopupAsync(isAlwaysShowButton: true).Forget();

    private static void OpenWolfPass()
    {
        OutgameScreenType.BattlePass.TransitionWithParams([(int)BattlePassType.Wolf]);
        ShowWolfTutorial();
    }

    private void OnTapWolf()
    {
        // In the teaser state a tap only explains the mode and joins nothing.
        if (WolfService.GetState() == QuestWolfButtonState.Teaser)
            ShowWolfTutorial();
        else
            Join(VorgelGameMode.Wolf);
    }

    private void Join(VorgelGameMode mode, params TutorialType[] tutorials) => JoinAsync(mode, tutorials, Lifetime).Forget();

    private static async Task JoinAsync(VorgelGameMode mode, TutorialType[] tutorials, CancellationToken cancellationToken)
    {
        // Awaited in turn, so each tutorial ends before the next. Distinct matters for survival:
        // Normal and Advent map to the general tutorial already in the list, which then comes up
        // once.
        foreach (var tutorial in tutorials.Distinct())
            await tutorial.ShowIfNeeded();
        // The player may have left the screen while a tutorial was open; throwing here keeps a
        // match from starting behind his back.
        cancellationToken.ThrowIfCancellationRequested();
        await OutgameMatchingService.JoinMatchingRoomIfEnable(mode);
    }

    private void RefreshSurvivalBanner()
    {
        // Read again on each timer call, so the card changes when an event starts or ends while
        // the screen is open.
        var type = OutgameMatchingService.GetCurrentVs100Type();
        _imageRefreshVs100.Refresh(type.BannerPath((int)MasterDatas.GetParam("vs100_banner_id")));
        _survivalPitch.Text = type switch
        {
            Vs100Type.Infection => "今度はきみがヴォルゲだ！",
            Vs100Type.KeyFes => "青カギを見つけ出せ！",
            _ => "100人で最後まで逃げきれ！",
        };
    }

    // The friend popups take over the network handlers, and give them back when the player cancels.
    private void OpenFriendMatch()
    {
        // No mode is chosen yet, so only the checks that hold for every mode can be made.
        if (!OutgameMatchingService.CanGoOnline())
            return;
        // Clearing has to come first, or it would also drop the handler set on the next line.
        PhotonManager.I.ClearAllPhotonCBs();
        PhotonManager.I.OnJoinedRoomCB = () => Multiplayer.CurrentRoom.SetMapId(IngameService.CurMapId);
        BasePopup.Open<PopupFriendMatchModeSelect>()?.OnCancel = () => TakeHandlersBackAsync().Forget();
    }
}
