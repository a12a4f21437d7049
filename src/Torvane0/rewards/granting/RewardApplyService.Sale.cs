namespace Torvane0.Database.Service;

partial class RewardApplyService
{
    /// <summary>Grants a reward against a price, which is taken once. A player who turns the reward down pays nothing.</summary>
    public static void Sell(RewardType type, int value, Action pay, Action onSold) =>
        ApplyAndShowResultIfEnableWithEggAnimator(type, [value], onSold, EggAnimator.Get((int)type), settle: pay).Forget();
}
