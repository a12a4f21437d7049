namespace Torvane0.Outgame;

/// <summary>Shows until the master data is ready and the terms are accepted, then gives way to the title.</summary>
public sealed class LoadingScreen : OutgameBaseScreen
{
    private const string NoVersionYet = "0";

    private Node _progress = null!;

    public async Task InitAsync(CancellationToken cancellationToken)
    {
        await Wait.Until(() => MasterDatas.IsInited, cancellationToken);
        _progress.Active = false;
        if (MainTutorialPhase.AcceptedPolicy.HasCompleted())
        {
            ShowTitle();
            return;
        }

        // A first launch that reached no server has no words for the terms, and its error dialog ends the game.
        await Wait.While(() => Scene.Find<PopupCommon>() is not null || App.IsQuitRequested, cancellationToken);
        BasePopup.Open<PopupBeginning>()?.Init(AcceptTerms);
    }

    protected override Node Layout() => FullScreen(
        Backdrop("Backgrounds/Title"),
        _progress = Column(
            Box(160, 160, Picture("Backgrounds/Layers/Wisp", 160, 160).At(Anchor.Center).With(new Animator(Motion.Bob))),
            Outlined("準備しています…", Theme.TextLarge)).At(Anchor.Center, 0, -280));

    protected override void OnStart()
    {
        base.OnStart();
        InitAsync(Lifetime).Forget();
    }

    private static void AcceptTerms()
    {
        var player = PlayerDatas.PlayerEntity;
        if (player.StartGameVersion == NoVersionYet)
            player.StartGameVersion = CommonService.CurrentAppVersion;
        MainTutorialPhase.AcceptedPolicy.Complete();
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
        ShowTitle();
    }

    private static void ShowTitle() => LoadingSceneManager.Instance?.TransitionTo<TopScreen>();
}
