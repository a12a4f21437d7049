namespace Torvane0.Jump;

/// <summary>The names of the two scores that earn rewards.</summary>
public static class JumpRewardRuleTypeExtension
{
    public static string Title(this JumpRewardRuleType type) => type switch
    {
        JumpRewardRuleType.Best => "ハイスコア",
        JumpRewardRuleType.Total => "累計スコア",
        _ => "",
    };
}
