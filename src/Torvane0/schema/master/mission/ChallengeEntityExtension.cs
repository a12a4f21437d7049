namespace Torvane0.Database;

/// <summary>Picks among mission groups and tells the state of their tabs.</summary>
public static class ChallengeEntityExtension
{
    /// <summary>The group with the highest priority, the lower id winning a tie; a blank row when none passes.</summary>
    public static ChallengeEntity GetMaxPriority(this List<ChallengeEntity> groups, Func<ChallengeEntity, bool> validator) =>
        groups.Where(validator).MaxBy(group => group.priority_order * 10000L - group.id) ?? new ChallengeEntity();

    /// <summary>0 while the group is locked, 1 when open and 2 when selected.</summary>
    public static int GetToggleState(this ChallengeEntity group, bool isSelected) => !MasterDatas.IsUnlock(group) ? 0 : isSelected ? 2 : 1;
}
