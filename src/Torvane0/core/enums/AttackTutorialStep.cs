/*
 * Numbers the tutorial so that stage n, from 0 to 11, has a Playing value of 2n + 1 and an End
 * value of 2n + 2, after None at 0. Stage 7, TapPartyJoin, therefore has 15 and 16. The number
 * inside a name is the stage, not the value.
 */
namespace Torvane0.Database;

/// <summary>The steps of the attack mode's tutorial, in order.</summary>
public enum AttackTutorialStep
{
    None = 0,
    DefeatEnemy_0_Playing = 1,
    DefeatEnemy_0_End = 2,
    FirstLvUpAttack_1_Playing = 3,
    FirstLvUpAttack_1_End = 4,
    DescriptMission_2_Playing = 5,
    DescriptMission_2_End = 6,
    GoToGacha_3_Playing = 7,
    GoToGacha_3_End = 8,
    DrawGacha_4_Playing = 9,
    DrawGacha_4_End = 10,
    GoToParty_5_Playing = 11,
    GoToParty_5_End = 12,
    SelectBenchBlueForJoin_6_Playing = 13,
    SelectBenchBlueForJoin_6_End = 14,
    TapPartyJoin_7_Playing = 15,
    TapPartyJoin_7_End = 16,
    TapPartySlot_8_Playing = 17,
    TapPartySlot_8_End = 18,
    DescriptParty_9_Playing = 19,
    DescriptParty_9_End = 20,
    SelectBenchBlueForEnhance_10_Playing = 21,
    SelectBenchBlueForEnhance_10_End = 22,
    TapEnhance_11_Playing = 23,
    TapEnhance_11_End = 24,
}
