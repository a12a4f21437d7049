/*
 * Joins owned units with their master rows into the DTOs that views read, and adds units and
 * copies to the player's list. GetAttackBlueDto does the joining for one unit, and the list and
 * the strongest-unused lookup build on it. AddAttackBlue changes the player data, saves it and
 * dispatches the event for reloading the DTO list.
 */
namespace Torvane0.Database.Service;

partial class AttackPartyService
{
    /// <summary>
    /// An empty slot until RefreshStrongestAttackBlueDtoAmongUnused runs, and afterwards only as
    /// current as its last run.
    /// </summary>
    public static AttackBlueDTO StrongestAttackBlueDtoAmongUnused { get; private set; } = new();

    private static List<PlayerAttackBlueEntity> OwnedUnits => PlayerDatas.List<PlayerAttackBlueEntity>();

    public static AttackBlueEntity? GetAttackBlueEntity(int id) => MasterDatas.List<AttackBlueEntity>().FindById(id);

    public static PlayerAttackBlueEntity? GetPlayerAttackBlue(int id) => OwnedUnits.Find(unit => unit.AttackBlueId == id);

    public static List<AttackBlueDTO> GetAttackBlueDtoList()
    {
        // The party is read once here and handed to each unit.
        var ids = CurrentPartyAttackBlueIds;
        return [.. OwnedUnits.Select(unit => GetAttackBlueDto(unit.AttackBlueId, 0, ids)).Where(unit => !unit.IsEmpty)];
    }

    /// <summary>The highest level and the party are looked up unless they are given.</summary>
    public static AttackBlueDTO GetAttackBlueDto(int attackBlueId, int maxLevel = 0, int[]? currentPartyAttackBlueIds = null)
    {
        if (GetAttackBlueEntity(attackBlueId) is not { id: not 0 } unit)
            return new();

        // A unit that is not owned is described by a blank row that is not added to the list; its
        // skill level of 1 lets the leader skill still be shown.
        var mine = GetPlayerAttackBlue(attackBlueId) ?? new() { LeaderSkillLv = 1 };
        // Exp counts copies over the unit's whole life, so the level's start is taken off. With
        // thresholds 2 and 5, a level 2 unit with 4 copies shows 2 of 3. Level 1 starts at 0, as
        // level 0 has no row.
        var levelStart = GetAttackBlueLvExp(unit.rarity, mine.Level - 1);
        var rate = GetAttackRateValue(mine.Level, unit.lv_type_id);
        return new AttackBlueDTO
        {
            AttackBlueEntity = unit,
            SkinEntity = SkinService.GetBlueSkin(unit.skin_blue_id),
            CurrentLevel = mine.Level,
            IsMaxLevel = mine.Level >= (maxLevel == 0 ? GetMaxLevel() : maxLevel),
            CurrentLevelExp = Math.Max(0, mine.Exp - levelStart),
            CurrentLevelMaxExp = GetAttackBlueLvExp(unit.rarity, mine.Level) - levelStart,
            AttackRateValue = rate,
            AttackValue = rate * MyPowerType.Attack.CurrentValue() / 100,
            LeaderSkillDatas = GetLeaderSkillDatas(unit.leader_skill_id, mine.LeaderSkillLv),
            IsInUse = IsInUse(attackBlueId, currentPartyAttackBlueIds),
        };
    }

    /// <summary>
    /// Falls back to an empty slot when all owned units are in the party.
    /// </summary>
    public static void RefreshStrongestAttackBlueDtoAmongUnused() =>
        StrongestAttackBlueDtoAmongUnused = GetAttackBlueDtoList().Where(unit => !unit.IsInUse).MaxBy(unit => unit.AttackValue) ?? new();

    /// <summary>
    /// An empty DTO is ruled out first; otherwise its missing id would equal that of an empty
    /// strongest unit.
    /// </summary>
    public static bool IsStrongestAttackBlueAmongUnused(AttackBlueDTO dto) =>
        dto is { IsInUse: false, IsEmpty: false } && dto.AttackBlueEntity?.id == StrongestAttackBlueDtoAmongUnused.AttackBlueEntity?.id;

    /// <summary>The party screen's hint that a unit would be an improvement is switched off.</summary>
    public static bool IsAttackBlueThatCanPowerUpTheParty(AttackBlueDTO dto, bool hasEmptySlot, BigInteger minMemberAttackValue) => false;

    /// <summary>
    /// Can be called again without effect once the starting unit is owned.
    /// </summary>
    public void InitPlayerAttackBlueList()
    {
        // Another unit may have come as a reward before the mode was ever entered.
        if (GetPlayerAttackBlue(StartingUnitId) is null)
            AddAttackBlue(StartingUnitId);
    }

    /// <summary>A unit that is already owned gains a copy.</summary>
    public void AddAttackBlue(params IEnumerable<int> attackBlueIds)
    {
        // The first copy only unlocks the unit at level 1; later ones add to Exp and leave the
        // level to enhancement. A new unit given three times in one call ends at level 1 with 2
        // extra copies.
        foreach (var id in attackBlueIds)
        {
            var unit = PlayerDatas.GetOrAdd<PlayerAttackBlueEntity>(id);
            (unit.Level, unit.Exp) = unit.Level < 1 ? (1, 0) : (unit.Level, unit.Exp + 1);
        }
        // Saving and the event wait until the whole batch is in, so they happen once per call.
        PlayerDatas.SaveAsync<PlayerAttackBlueEntity>().Forget();
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadCurrentAttackBlueDTOList);
    }
}
