namespace Torvane0.Database.Service;

/// <summary>Grants a reward with whatever the player sees round it. Each task yields the reward popup, or null when none opened.</summary>
public static partial class RewardApplyService
{
    private const int GrantTimeout = 100;

    public static Task<PopupCoin?> ApplyAndShowResultIfEnable(
        RewardType rewardType, object[] rewardValues, Action? onAppliedReward = null, Action? onClosePopup = null,
        string? title = null, string? titleCloseButton = null) => ApplyAndShowResultIfEnableWithParams(new(rewardType, rewardValues)
        {
            OnAppliedReward = onAppliedReward,
            OnClosePopup = onClosePopup,
            Title = title,
            TitleCloseButton = titleCloseButton,
        });

    public static Task<PopupCoin?> ApplyAndShowResultIfEnableWithBonus(
        RewardType rewardType, object[] rewardValue, int bonusRate, Action? onAppliedReward = null) =>
        ApplyAndShowResultIfEnableWithParams(new(rewardType, rewardValue) { BonusRate = bonusRate, OnAppliedReward = onAppliedReward });

    public static Task<PopupCoin?> ApplyAndShowResultIfEnableWithEggAnimator(
        RewardType rewardType, object[] rewardValue, Action? onAppliedReward, EggAnimator? eggAnimator) =>
        ApplyAndShowResultIfEnableWithParams(new(rewardType, rewardValue) { OnAppliedReward = onAppliedReward, Animator = eggAnimator });

    public static Task<PopupCoin?> ApplyAndShowResultIfEnableWithoutConfirmPopup(
        RewardType rewardType, object[] rewardValues, Action? onAppliedReward = null, Action? onClosePopup = null) =>
        ApplyAndShowResultIfEnableWithParams(
            new(rewardType, rewardValues) { IsSkipConfirmPopup = true, OnAppliedReward = onAppliedReward, OnClosePopup = onClosePopup });

    public static Task<PopupCoin?> ApplyAndShowResultIfEnableWithoutConfirmPopup(
        RewardType rewardType, int[] rewardValues, Action? onAppliedReward = null, Action? onClosePopup = null) =>
        ApplyAndShowResultIfEnableWithoutConfirmPopup(rewardType, rewardValues.Cast<object>().ToArray(), onAppliedReward, onClosePopup);

    public static async Task<PopupCoin?> ApplyAndShowResultIfEnableWithParams(ApplyRewardParams applyRewardParams)
    {
        var hasCompleted = false;
        applyRewardParams.OnAppliedReward += () => hasCompleted = true;
        if (Serve(applyRewardParams) is not { } popup)
            return null;
        await UniTaskExtension.WaitUntil(() => hasCompleted, nameof(ApplyAndShowResultIfEnableWithParams), GrantTimeout);
        return popup;
    }

    /// <summary>The reward is granted once the popup has opened; <paramref name="onComplete"/> then decides when to report it.</summary>
    public static PopupCoin? ShowCommonRewardPopup(ApplyRewardParams applyRewardParams, Action<Action?>? onComplete = null) =>
        OpenRewardPopup(applyRewardParams, () =>
        {
            Grant(applyRewardParams);
            if (onComplete is null)
                applyRewardParams.OnAppliedReward?.Invoke();
            else
                onComplete(applyRewardParams.OnAppliedReward);
        });

    private static PopupCoin? Serve(ApplyRewardParams request)
    {
        var value = request.Values[0];
        switch (request.Type)
        {
            case RewardType.Skin or RewardType.SkinRandom:
                return ShowCommonRewardPopup(request, onApplied => FollowUpSkin(value.ToInt(), onApplied));
            case RewardType.Ball when !request.IsSkipConfirmPopup && BlueBallService.WillOverflow(value.ToInt()):
                PopupCommon.ShowBlueBallOverflow(() => ShowCommonRewardPopup(request), null);
                return null;
            case RewardType.Virus when !request.IsSkipConfirmPopup && PlayerDatas.PlayerEntity.IsInfection:
                ConfirmSecondVirus(() => ShowCommonRewardPopup(request));
                return null;
            case RewardType.Exp or RewardType.TowerCleardFloor or RewardType.BattlePass or RewardType.Egg:
                GrantSilently(request);
                return null;
            case RewardType.GoldenEgg or RewardType.RainbowEgg:
                ShowAndLotteryPet(request.Type, request.Animator, request.OnAppliedReward);
                return null;
            case RewardType.Pet:
                ShowAndApplyPet(value.ToInt(), request.OnAppliedReward);
                return null;
            case RewardType.WolfPass or RewardType.PremiumAttackPass:
                GrantSilently(request);
                return OpenRewardPopup(request, onShown: null);
            case RewardType.End:
                request.OnAppliedReward?.Invoke();
                return null;
            default:
                return ShowCommonRewardPopup(request);
        }
    }

    private static PopupCoin? OpenRewardPopup(ApplyRewardParams request, Action? onShown)
    {
        var isSettled = false;
        if (BasePopup.Open<PopupCoin>(Settle) is not { } popup)
        {
            Settle();
            return null;
        }

        if (!string.IsNullOrEmpty(request.Title))
            popup.Title.Text = request.Title;
        if (!string.IsNullOrEmpty(request.TitleCloseButton))
            popup.OkText?.Text = request.TitleCloseButton;
        popup.Init(request.Type, request.Values[0]);
        popup.RefreshBonusText(request.BonusRate);
        // A popup that is closed while it still opens pays all the same.
        popup.OnHide += Settle + request.OnClosePopup;
        return popup;

        void Settle()
        {
            if (isSettled)
                return;
            isSettled = true;
            onShown?.Invoke();
            RewardService.SaveData();
        }
    }

    private static void Grant(ApplyRewardParams request)
    {
        if (request.Type == RewardType.SkinRandom)
            Array.ForEach(request.Values, skinId => PlayerDatas.ApplyReward((int)request.Type, skinId));
        else
            PlayerDatas.ApplyReward((int)request.Type, request.Values);
    }

    private static void GrantSilently(ApplyRewardParams request)
    {
        PlayerDatas.ApplyReward((int)request.Type, request.Values[0]);
        request.OnAppliedReward?.Invoke();
    }

    private static void FollowUpSkin(int skinId, Action? onApplied)
    {
        PopupGachaSkinMax.ShowSkinChangeMaxPopIfEnable(skinId, onApplied);
        PopupGachaSkinMax.ShowSkinEvolvePopIfEnable(skinId, onGoToShop: onApplied);
    }

    internal static void ConfirmSecondVirus(Action onYes) => PopupCommon.Show(
        MasterDatas.GetWord("popup_virus_overflow_title"),
        MasterDatas.GetWord("popup_virus_overflow_content"),
        MasterDatas.GetWord("popup_virus_overflow_ng"),
        MasterDatas.GetWord("popup_virus_overflow_ok"),
        onYes);
}
