/*
 * Supplies the instruction text for the Playing half of each tutorial stage. None and the End
 * values give an empty string, so a stage's text goes away once it moves on to its End value.
 */
namespace Torvane0.Common.Enum;

/// <summary>The instructions of the attack mode's tutorial.</summary>
public static partial class AttackTutorialStepExtension
{
    /// <summary>
    /// The texts carry their own line breaks. TapPartyJoin_7 and TapEnhance_11 return a marked note
    /// saying there is no text, not an empty string, so a test for empty does not match them.
    /// </summary>
    public static string Description(this AttackTutorialStep step) => step switch
    {
        AttackTutorialStep.DefeatEnemy_0_Playing => "人間の拠点を破壊して\n強化素材を集めよう！",
        AttackTutorialStep.FirstLvUpAttack_1_Playing => "手に入れた青コインを使って\nレベルをあげよう",
        AttackTutorialStep.DescriptMission_2_Playing => "チャレンジを達成すると\n青ダイヤが手に入るぞ",
        AttackTutorialStep.GoToGacha_3_Playing => "ガチャを引いて\nチャレンジを達成しよう",
        AttackTutorialStep.DrawGacha_4_Playing => "ガチャを引いて\n新しいヴォルゲを仲間にしよう",
        AttackTutorialStep.GoToParty_5_Playing => "手に入れたヴォルゲを\n編成してみよう",
        AttackTutorialStep.SelectBenchBlueForJoin_6_Playing => "編成したい\nヴォルゲを選択しようして\n編成ボタンをタップしよう",
        AttackTutorialStep.TapPartyJoin_7_Playing => "*テキスト無し*編成を押す",
        AttackTutorialStep.TapPartySlot_8_Playing => "編成したいスロットを\nタップしよう",
        AttackTutorialStep.DescriptParty_9_Playing => "パーティは最大5体まで\n編成することができるぞ！\nステージを進めて\nスロットを解放していこう！",
        AttackTutorialStep.SelectBenchBlueForEnhance_10_Playing => "同じヴォルゲを複数集めると\n強化することができるぞ！",
        AttackTutorialStep.TapEnhance_11_Playing => "*テキスト無し*強化を押す",
        _ => "",
    };
}
