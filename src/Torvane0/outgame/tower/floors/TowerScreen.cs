/*
 * Stacks the selected tower's pieces into a scrolling column and moves the view along it. OnStart
 * wires the scroll buttons and leaves the rest to Open, which runs once the master data is ready.
 * Open draws the column, sends the player home if the tower is locked, repairs lost rewards and
 * shows the skip tutorial. RefreshUI rebuilds the whole column and is also handed to each cell as
 * OnSkip.
 */
namespace Torvane0.Outgame;

/// <summary>The selected tower as a column of floors.</summary>
[Prefab(PrefabsType.Tower)]
public sealed partial class TowerScreen : OutgameBaseScreen
{
    private const float ScrollStep = 500;

    // The view stops at the column's end, and no column is this tall.
    private const float Bottom = 5000;

    public void RefreshUI()
    {
        var tower = TowerService.SelectedTower;
        // The children are copied first, because destroying them changes the list that is being
        // walked.
        foreach (var piece in _contentScroll.Children.ToArray())
            piece.Hidden().Destroy();

        AddPiece(tower?.BgVisualType, "Bg")?.Filling();
        AddPiece(tower?.BodyVisualType, "Highest");
        // Pieces stack from the top down, so the floors are added in falling order: a top floor of
        // 3 gives cells 3, 2 and 1 between Highest and Lowest. A top floor of 0 gives no cells.
        for (var floor = TowerService.GetTowerTopFloor(TowerService.SelectedTowerId); floor >= 1; floor--)
        {
            // A piece whose template is missing, or which holds no TowerCell, is passed over and
            // the column goes on without it. Setting TowerDetail draws the cell at once.
            if (AddPiece(tower?.BodyVisualType, "Cell")?.GetComponentInChildren<TowerCell>(includeInactive: true) is { } cell)
                (cell.TowerDetail, cell.OnSkip) = (TowerService.GetNowTowerFloor(floor), RefreshUI);
        }

        AddPiece(tower?.BodyVisualType, "Lowest");
        _title.Text = tower?.Name ?? "";
    }

    /// <summary>Grants again the skins and words of floors already collected, in case they were lost.</summary>
    public static void CompensateRewards()
    {
        if (!TowerService.IsUnlock)
            return;

        var hasNewWords = false;
        // With 5 cleared floors, floors 1 to 5 are checked; with none, the range is empty.
        var cleared = TowerService.GetCleardTowerFloor(TowerService.GetCurrentTerm().id, TowerService.SelectedTower);
        foreach (var floor in Enumerable.Range(1, cleared).Select(TowerService.GetNowTowerFloor))
        {
            // A row without a positive id is not treated as a floor. The |= below does not
            // short-circuit, so GrantAgain still runs for later floors after one has returned
            // true.
            if (floor.id > 0 && TowerService.GetPlayerNowTowerFloor(floor.Floor).IsReceived)
                hasNewWords |= GrantAgain(floor);
        }

        PlayerDatas.SaveAsync<PlayerSkinEntity>().Forget();
        // A collected Word floor always asks for this save, since GrantAgain returns the value it
        // assigns. Skin floors ask for it just when the skin service says so.
        if (hasNewWords)
            PlayerDatas.SaveAsync<PlayerEmotionWordEntity>().Forget();
    }

    public static void ShowTutorialPop()
    {
        if (TowerService.IsSkipTutorial)
            return;

        PopupInfoNewsDetail.ShowText("スキップ機能", MasterDatas.GetWord("tower_skip_tutorial_desc", ""), () =>
        {
            // The flag is set in the popup's callback and not on opening.
            PlayerDatas.PlayerEntity.HasShownSkipTutorial = true;
            PlayerDatas.SaveAsync<PlayerEntity>().Forget();
        });
    }

    /// <summary>
    /// Leaves for the home screen when the tower is locked, and does nothing when it is unlocked.
    /// </summary>
    public static void TransitionToHomeIfEnable()
    {
        if (!TowerService.IsUnlock)
            OutgameScreenType.Home.Transition();
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Offsets grow downward from 0 at the top: from 1200, Up asks for 700 and Down for 1700.
        _btnScrollTop.OnClick.RefreshListenerWithSE(() => _scroll.JumpTo(0));
        _btnScrollUp.OnClick.RefreshListenerWithSE(() => _scroll.JumpTo(_scroll.Offset - ScrollStep));
        _btnScrollDown.OnClick.RefreshListenerWithSE(() => _scroll.JumpTo(_scroll.Offset + ScrollStep));
        _btnScrollBottom.OnClick.RefreshListenerWithSE(() => _scroll.JumpTo(Bottom));
        MasterDatas.OnMasterInited(this, Open);
    }

    /// <returns>Whether the player's words changed.</returns>
    private static bool GrantAgain(TowerDetailEntity floor) => floor.RewardType switch
    {
        RewardType.Word => PlayerDatas.GetOrAdd<PlayerEmotionWordEntity>(floor.RewardValue).IsOpen = true,
        RewardType.Skin =>
            SkinService.AddPlayerSkinIfNewSkin(SkinService.CreateNewPlayerSkin(floor.RewardValue)) == ResultAddPlayerSkin.NeedSaveWords,
        _ => false,
    };

    private void Open()
    {
        // Old skip data is converted before the cells are drawn, so they are drawn after the
        // conversion.
        TowerService.ConvertCanSkipsFromOldData();
        RefreshUI();
        TransitionToHomeIfEnable();
        CompensateRewards();
        ShowTutorialPop();
        // The jump comes after RefreshUI, as there is no column to scroll before that.
        _scroll.JumpTo(Bottom);
    }

    /// <summary>
    /// Returns null when no template exists at the path, which is why callers chain with "?.". The
    /// new node goes to the end of the column, so the order of calls is the order on screen.
    /// </summary>
    private Node? AddPiece(string? visualType, string piece)
    {
        var node = MWResourceLoad.Load<Template>(TowerPieces.Path(visualType, piece))?.Instantiate();
        node?.SetParentDefault(_contentScroll);
        return node;
    }
}
