/*
 * Shows the top bar and fits it to the current screen. ForceRefresh does the work: it shows or
 * hides the bar and its buttons by screen type, lets RefreshCounters lay out the currencies, and
 * loads the picture of the player's skin. Refresh calls it for the manager's current screen,
 * without forcing the skin. Layout has to fill the fields before either runs. OnCreate publishes
 * Instance and wires the back and help buttons, while the ranking button carries its own
 * transition.
 */
namespace Torvane0.UI;

/// <summary>The bar over every out-game screen: the way back, the player, and the currencies and buttons that the screen needs.</summary>
public sealed class OutgameCommonHeader : BaseRefresher
{
    /// <summary>
    /// Avatar, level gauge and counters share one row, so more counters push out the level first
    /// and then the avatar.
    /// </summary>
    private const int MostCountersBesideLevel = 2;
    private const int MostCountersBesideAvatar = 3;

    private Button _buttonBack = null!;
    private Node _avatar = null!;
    private Node _level = null!;
    private Node _uiBar = null!;
    private Node _gap = null!;
    private Node _videoButton = null!;
    private Button _rankingButton = null!;
    private Button _buttonHelp = null!;
    private ImageRefresher _imageRefresherSkin = null!;

    public static OutgameCommonHeader? Instance { get => field.IfAlive(); private set; }

    /// <summary>
    /// Home stands in while there is no screen manager.
    /// </summary>
    public override void Refresh() => ForceRefresh(OutgameScreenManager.Instance?.CurrentScreenType ?? OutgameScreenType.Home, false);

    public void ForceRefresh(OutgameScreenType screenType, bool isForceRefreshSkin)
    {
        // Attack hides this bar altogether, whereas the footer stays and changes its entries.
        SetActive(!AttackFlagService.I.Data.Value.IsNow && screenType != OutgameScreenType.MatchRoom);
        _videoButton.SetActive(screenType.CanShowHeaderVideoButton());
        // Only the home screen keeps its side clear; the rankings leave room in the bar.
        _videoButton.At(Anchor.TopRight, -Theme.Margin, screenType == OutgameScreenType.Home ? -Theme.SideButtonsTop : -12);
        _rankingButton.SetActive(screenType.CanShowHeaderRankingButton());
        _buttonHelp.SetActive(screenType.CanShowHeaderHelpButton());
        // Without a manager there is nothing to go back to, so the button is hidden.
        _buttonBack.SetActive(OutgameScreenManager.Instance?.CanBack() ?? false);
        RefreshCounters(screenType.PlayerDataTypes());

        var skin = SkinService.GetSkin(PlayerDatas.PlayerEntity.SkinId);
        _imageRefresherSkin.RefreshAddressablesAsync(Node, SkinService.ThumbnailPath(skin), isForceRefreshSkin).Forget();
    }

    protected override Node Layout() => Row(
            Block(Theme.Ink.WithAlpha(0.86f)).Filling(),
            _buttonBack = BackButton().Named("Back"),
            _avatar = RewardTile(_imageRefresherSkin = Node.Create<ImageRefresher>().Sized(60), size: 76).Named("Avatar"),
            _level = Node.Create<UserLevelGauge>().Wide(128),
            _gap = Spring(),
            _uiBar = Row().Gap(8).Growing(),
            _videoButton = Node.Create<VideoAdButton>().Named("Video").At(Anchor.TopRight, -Theme.Margin, -Theme.SideButtonsTop),
            _rankingButton = IconButton("Icons/Menu/Ranking", size: Theme.TouchSize).Named("Ranking")
                .With(new OutgameTransitionButton(OutgameScreenType.Ranking)),
            _buttonHelp = IconButton("UI/Icons/Help", size: Theme.TouchSize).Named("Help"))
        .Gap(8).Padded(12, 0).Across(Anchor.Top, Theme.HeaderHeight);

    protected override void OnCreate()
    {
        Instance = this;
        _buttonBack.OnClick.RefreshListenerWithSE(() => OutgameScreenManager.Instance?.BackIfEnable());
        _buttonHelp.OnClick.RefreshListenerWithSE(
            () => OutgameScreenManager.Instance?.CurrentScreenType.ToTutorialType().ShowPopupAsync(isAlwaysShowButton: true).Forget());
    }

    /// <summary>
    /// With 1 counter, avatar, level and gap all show; with 2 the gap goes, with 3 the level too,
    /// and with 4 the avatar as well.
    /// </summary>
    private void RefreshCounters(PlayerDataType[] types)
    {
        _avatar.SetActive(types.Length <= MostCountersBesideAvatar);
        _level.SetActive(types.Length <= MostCountersBesideLevel);
        _gap.SetActive(types.Length < MostCountersBesideLevel);
        var cells = _uiBar.FitCells<OutgameCommonHeaderMoneyCell, PlayerDataType>(PrefabsType.OutgameCommonHeaderMoneyCell, types);
        foreach (var (cell, type) in cells.Zip(types))
            cell.PlayerDataType = type;
    }
}
