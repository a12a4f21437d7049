namespace Torvane0.UI;

partial class OutgameScreenManager
{
    private const int EndlessBallGrant = 60;

    private readonly Stack<OutgameScreenType> _stackScreenTypes = [];

    /// <summary>The top of the stack. A screen that cannot be gone back to never gets there.</summary>
    public OutgameScreenType CurrentScreenType => _stackScreenTypes.TryPeek(out var top) ? top : OutgameScreenType.Home;

    public bool CanBack() => _stackScreenTypes.Count > 1;

    public bool BackIfEnable()
    {
        if (!CanBack())
            return false;

        _stackScreenTypes.Pop();
        CurrentScreenType.Transition();
        return true;
    }

    /// <summary>Use <see cref="OutgameScreenTypeExtension.TransitionWithParams"/>, which first stores the screen's parameters.</summary>
    public void TransitionTo(OutgameScreenType type, int[] parameters)
    {
        var isForce = parameters is [_, > 0, ..];
        if (!isForce && type.CanBackTo())
            Push(type);

        FinishAttackTutorialStep(type);

        // A start parameter is read as the screen is built. The gacha screen has turned to its page already.
        var isRebuilt = isForce || (parameters is [> 0, ..] && type != OutgameScreenType.Gacha);
        if (!ActivateScreenIfNeeded(type, isRebuilt))
            return;

        SwitchMode(type);
        OutgameCommonHeader.Instance?.ForceRefresh(type, true);
        OutgameCommonFooter.Instance?.ForceRefresh(type);
        RefreshFooterBanner();
        DebugController?.ActivateWindowText(false, "");
    }

    /// <summary>Forgets the last match, tower and race.</summary>
    private static void InitGameParameters()
    {
        IngameService.CurOfflineMapType = OfflineMapType.None;
        TowerService.TowerType = TowerType.Normal;
        RaceGPService.BetTickets = 0;
        MatchRoomService.CurSkinChangeId = 0;
        PhotonNetworkExtension.DisconnectAsync().Forget();
        if (DebugService.Ball.IsInfinite)
            BlueBallService.GrantBall(EndlessBallGrant);
        SkinService.RestoreDefaultSkins().Forget();
        GAM.I?.RemoveEffect();
    }

    private void Push(OutgameScreenType type)
    {
        if (_stackScreenTypes.TryPeek(out var top) && top == type)
            return;

        if (type.IsInGlobalMenu())
        {
            _stackScreenTypes.Clear();
            InitGameParameters();
        }

        _stackScreenTypes.Push(type);
    }

    private bool ActivateScreenIfNeeded(OutgameScreenType type, bool isForce)
    {
        // A screen dropped earlier in this frame is still a child, and must not count as showing.
        var screens = _screens.GetComponentsInChildren<OutgameBaseScreen>(includeInactive: true).FindAll(screen => !screen.IsDestroying);
        if (!isForce && screens.Find(screen => screen.Node.Active) is { } showing && showing.GetType() == type.ToScreenClass())
            return false;

        screens.ForEach(screen => screen.Node.Destroy());
        var next = type.Instantiate();
        next?.Node.SetParentDefault(_screens);
        return next is not null;
    }
}
