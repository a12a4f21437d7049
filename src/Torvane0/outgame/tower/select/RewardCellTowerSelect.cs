/*
 * Advertises one highlighted floor: its number, its reward and whether that reward is still to be
 * had in the current term. CellTowerSelect calls Init on each of its refreshes, with null for a
 * slot that has no floor.
 */
namespace Torvane0.Outgame;

/// <summary>A floor's reward as the tower list advertises it.</summary>
public sealed class RewardCellTowerSelect : Component
{
    private const RewardThumbMode Mode = RewardThumbMode.ShowDetailWithoutBalloonAndLocked;

    private Label _textTag = null!;
    private Label _textName = null!;
    private RewardThumbnail _rewardThumb = null!;

    public void Init(TowerDetailEntity? towerDetail)
    {
        // The old texts stay in place, but the caller has already hidden the cell.
        if (towerDetail is null)
            return;

        _textTag.Text = $"{towerDetail.Floor}F報酬";
        _textName.Text = RewardSentenceUtil.Title(towerDetail.RewardType, towerDetail.RewardValue);
        _rewardThumb.InitWithMode(towerDetail.RewardType, towerDetail.RewardValue, Mode);

        // The thumbnail's state depends on the floor's state, which in turn needs the term and the
        // tower, hence this order of lookups.
        var (termId, tower) = (TowerService.GetCurrentTerm().id, TowerService.GetTower(towerDetail.TowerId));
        var floorState = TowerService.GetFloorState(termId, tower, towerDetail.Floor);
        _rewardThumb.RefreshState(TowerService.GetRewardThumbState(termId, floorState, tower, towerDetail), Mode);
    }

    protected override Node Layout() => Box(
        184, 96,
        Cover(),
        _rewardThumb = Node.Create<RewardThumbnail>().Sized(72).At(Anchor.Left, 8),
        _textTag = Line(size: Theme.TextSmall).Tinted(Theme.Amber).Sized(100, 28).At(Anchor.TopRight, -4, -16),
        _textName = Line(size: Theme.TextSmall).Sized(100, 32).At(Anchor.BottomRight, -4, 16));
}
