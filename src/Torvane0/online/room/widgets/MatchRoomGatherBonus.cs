/*
 * Shows the gather bonus as a pill with an icon and a percentage. Layout creates the percentage
 * widget, which Refresh then needs.
 */
namespace Torvane0.Online;

/// <summary>The player's own bonus, while a gather event runs.</summary>
public sealed class MatchRoomGatherBonus : BaseRefresher
{
    private GatherBonusAppeal _bonusAppeal = null!;

    public override void Refresh()
    {
        // Both conditions must hold: a race mode hides the pill even while a gather event runs.
        SetActive(OutgameMatchingService.CurrentGather is not null && !IngameService.CurrentGameMode.IsRace());
        _bonusAppeal.RefreshPercentage(OutgameMatchingService.GatherBonus);
    }

    protected override Node Layout() =>
        Pill(
                Icon("Icons/Reward/GatherToken", 36),
                _bonusAppeal = Node.Create(new GatherBonusAppeal(GachaBonusAppealType.Mini, withoutPercentUp: true)))
            .Gap(2).Padded(10, 0).Tall(56);
}
