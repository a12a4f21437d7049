namespace Torvane0.Database.Service;

partial class RewardApplyService
{
    /// <summary>
    /// Grants a reward against a price, which <paramref name="pay"/> takes once and which is saved with the reward. A player who turns
    /// the reward down pays nothing.
    /// </summary>
    public static void Sell(RewardType type, int value, Action pay, Action onSold)
    {
        // A skin is saved some popups before it is reported, and may be reported twice.
        var isPaid = type == RewardType.Skin;
        if (isPaid)
            pay();
        ApplyAndShowResultIfEnableWithEggAnimator(type, [value], OnApplied, EggAnimator.Get((int)type)).Forget();

        void OnApplied()
        {
            if (!isPaid)
                pay();
            isPaid = true;
            RewardService.SaveData();
            onSold();
        }
    }
}
