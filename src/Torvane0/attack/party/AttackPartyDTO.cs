namespace Torvane0.Database.Service;

/// <summary>The party as a whole. The bonus rates are in hundredths of a percent, and the list has an entry for every slot.</summary>
public readonly record struct AttackPartyDTO(
    BigInteger PartyAttackValue,
    BigInteger BlueAttackSumRateValueForDebugPrint,
    BigInteger AllBlueAttackValue,
    BigInteger SkinBonusRate,
    BigInteger WinBonusRate,
    int AvailablePartySlotsCount,
    List<AttackBlueDTO> AttackBlueDtoList,
    BigInteger MinMemberAttackValue);
