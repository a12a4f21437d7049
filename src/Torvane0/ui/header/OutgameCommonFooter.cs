/*
 * Draws the menu row at the foot of the screen and decides when it is seen. ForceRefresh is the
 * centre: it shows or hides the footer, rebinds the cells and tells each option bar which type is
 * current. Refresh calls it with the manager's current screen, and the attack dungeon subscription
 * calls Refresh in turn. AttackFlagService picks between two sets of entries at each rebuild.
 */
namespace Torvane0.UI;

using static OutgameScreenType;

/// <summary>The global menu under every out-game screen, with the option bar of the screens that have one.</summary>
public sealed class OutgameCommonFooter : BaseRefresher
{
    private const int FirstDungeonWithoutFooter = 2;

    /// <summary>
    /// Each set has six entries because a cell is a sixth of the screen wide; a seventh would not
    /// fit in the row.
    /// </summary>
    private static readonly OutgameScreenType[] Screens = [Home, Shop, Gacha, TowerSelect, Challenge, Menu];
    private static readonly OutgameScreenType[] AttackScreens = [AttackHome, AttackParty, Shop, Gacha, AttackQuestList, Home];

    private Node _content = null!;
    private OutgameCommonFooterOptionUI[] _optionUIs = [];
    private bool _isInDungeon;

    /// <summary>
    /// A destroyed footer reads as null, so callers have to allow for that.
    /// </summary>
    public static OutgameCommonFooter? Instance { get => field.IfAlive(); private set; }

    private static OutgameScreenType Current => OutgameScreenManager.Instance?.CurrentScreenType ?? Home;

    public override void Refresh() => ForceRefresh(Current);

    public void ForceRefresh(OutgameScreenType type)
    {
        // The lobby is left only by its own button, which also leaves the room.
        SetActive(type != OutgameScreenType.MatchRoom && !_isInDungeon);
        RegenerateCells();
        foreach (var optionUI in _optionUIs)
            optionUI.Refresh(type.ToOutgameCommonFooterOptionUIType());
    }

    public OutgameCommonFooterCell[] RegenerateCells()
    {
        var screens = AttackFlagService.I.Data.Value.IsNow ? AttackScreens : Screens;
        var cells = _content.FitCells<OutgameCommonFooterCell, OutgameScreenType>(PrefabsType.OutgameCommonFooterCell, screens);
        foreach (var (cell, screen) in cells.Zip(screens))
            cell.Data.Value = new OutgameCommonFooterCellData(screen, screen == Current);
        return cells;
    }

    protected override Node Layout() => FullScreen(
            Block(Theme.Ink).Filling(),
            Block(Theme.Rim).Across(Anchor.Top, 4),
            Node.Create<OutgameCommonFooterOptionUIGacha>().Across(Anchor.Top, Theme.TouchSize, Theme.TouchSize + Theme.Gap),
            Node.Create<OutgameCommonFooterOptionUITower>()
                .Across(Anchor.Top, OutgameCommonFooterOptionUITower.Height, OutgameCommonFooterOptionUITower.Height),
            PassBar(BattlePassType.Normal),
            PassBar(BattlePassType.Wolf),
            PassBar(BattlePassType.Attack),
            _content = Row().Gap(0).Filling())
        .Across(Anchor.Bottom, Theme.FooterHeight);

    protected override void OnCreate()
    {
        Instance = this;
        RegenerateCells();
        // Bars that are hidden now have to be collected too, or ForceRefresh could not show them
        // later.
        _optionUIs = [.. Node.GetComponentsInChildren<OutgameCommonFooterOptionUI>(includeInactive: true)];
        // Subscribed last, so that a value delivered at once finds the cells and bars ready.
        AttackDataService.I.PlayerAttackDungeonData.Subscribe(data =>
        {
            if (data.PlayerAttackDungeonEntity is not { } dungeon)
                return;
            // Dungeon 1 keeps the footer, dungeon 2 and above hide it. Refresh has to follow, as
            // the flag takes effect only in ForceRefresh.
            _isInDungeon = dungeon.DungeonId >= FirstDungeonWithoutFooter;
            Refresh();
        }).AddTo(this);
    }

    private static Node PassBar(BattlePassType pass) => Node.Create(new OutgameCommonFooterOptionUIBattlePass(pass))
        .Across(Anchor.Top, OutgameCommonFooterOptionUIBattlePass.Height, OutgameCommonFooterOptionUIBattlePass.Height);
}
