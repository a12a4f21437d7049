namespace Torvane0.Rewards;

/// <summary>The names and descriptions of rewards.</summary>
// TODO(rewards): the texts
public static partial class RewardSentenceUtil
{
    public static string Title(RewardType type, int value) => "";

    public static string Description(RewardType type, int value) => "";
}
