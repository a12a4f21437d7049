/*
 * Raises units to the level their collected copies allow and reports how the power changed.
 * TryEnhanceAttackBlue changes one unit's level in memory; EnhanceAttackBlue and
 * EnhanceAllAttackBlue call it between two readings of the party, then save and play the sound.
 * Neither calls RefreshPartyInfo, so publishing the new values is left to the caller.
 */
namespace Torvane0.Database.Service;

partial class AttackPartyService
{
    /// <summary>
    /// Reads the published list, so the answer is as old as the last
    /// ReloadCurrentAttackBlueDtoList.
    /// </summary>
    public bool HasEnhanceableAttackBlue() => CurrentAttackBlueDTOList.Any(unit => unit.CanLevelUp);

    /// <summary>Raises a unit to the level that its copies reach, spending nothing. The caller saves.</summary>
    public bool TryEnhanceAttackBlue(int attackBlueId)
    {
        if (GetAttackBlueEntity(attackBlueId) is not { } unit)
            return false;
        if (GetPlayerAttackBlue(attackBlueId) is not { } mine)
        {
            Log.Error("EnhanceAttackBlue: playerAttackBlue is null");
            return false;
        }

        // The target may lie several levels up, and one call reaches it. Without a matching range
        // the level is 0, which counts as no rise.
        var target = GetLevelExpRangeInfo(unit.rarity, mine.Exp).Level;
        if (mine.Level >= target)
            return false;

        mine.Level = target;
        AnaLogType.EnhanceAttackBlue.LogEvent(attackBlueId, target);
        return true;
    }

    public bool EnhanceAttackBlue(
        int attackBlueId,
        out (BigInteger Before, BigInteger After) partyChangedTotalAttackValue,
        out (BigInteger Before, BigInteger After) totalChangedTotalAttackValue)
    {
        var before = CurrentPartyInfo.Value;
        var hasRisen = TryEnhanceAttackBlue(attackBlueId);
        if (hasRisen)
        {
            SaveEnhancements(1);
            PlayEnhanceSound();
        }

        // When nothing rose, both readings are the same and the reported change is zero.
        var after = hasRisen ? GetAttackPartyInfo() : before;
        partyChangedTotalAttackValue = (before.PartyAttackValue, after.PartyAttackValue);
        totalChangedTotalAttackValue = (before.AllBlueAttackValue, after.AllBlueAttackValue);
        return hasRisen;
    }

    public void EnhanceAllAttackBlue(
        out (List<AttackBlueDTO> Before, List<AttackBlueDTO> Risen) changedDtoList,
        out (AttackTotalAttackValueType Type, BigInteger Before, BigInteger After) partyChangedTotalAttackValue,
        out (AttackTotalAttackValueType Type, BigInteger Before, BigInteger After) totalChangedTotalAttackValue)
    {
        // Both readings must come before the levels change. The DTOs hold copied numbers, so they
        // keep the old levels.
        var (before, unitsBefore) = (GetAttackPartyInfo(), GetAttackBlueDtoList());
        // Count does the raising as it goes: it visits every unit, where Any would stop at the
        // first success.
        if (OwnedUnits.Count(unit => TryEnhanceAttackBlue(unit.AttackBlueId)) is > 0 and var count)
            SaveEnhancements(count);

        var after = GetAttackPartyInfo();
        // Units are paired by index, which works because raising a level neither adds, removes nor
        // reorders owned units.
        changedDtoList = (unitsBefore, [.. GetAttackBlueDtoList().Where((unit, i) => unit.CurrentLevel > unitsBefore[i].CurrentLevel)]);
        partyChangedTotalAttackValue = (AttackTotalAttackValueType.Party, before.PartyAttackValue, after.PartyAttackValue);
        totalChangedTotalAttackValue = (AttackTotalAttackValueType.All, before.AllBlueAttackValue, after.AllBlueAttackValue);
        PlayEnhanceSound();
    }

    private static void SaveEnhancements(int count)
    {
        PlayerDatas.SaveAsync<PlayerAttackBlueEntity>().Forget();
        if (PlayerDatas.AddChallengeProgress(TaskChallenge.AttackLvUpBlue, count) > 0)
            PlayerDatas.SaveAsync<PlayerAttackMissionEntity>().Forget();
    }

    private static void PlayEnhanceSound() => GAM.I?.PlaySeAsync("se_attack_enhance_unit").Forget();
}
