/*
 * Turns a reward request into a payment and the popup, level-up check or egg animation that suits
 * its type. The overloads only fill in the request; ApplyAndShowResultIfEnableWithParams passes it
 * to Serve, which picks the route. The common route pays through Grant and then opens a PopupCoin
 * through Tell, and PayAhead separates those two steps for callers that show something in between.
 * Settle belongs to the payment, whereas OnAppliedReward belongs to the report that follows it. A
 * request stopped by a refused confirmation or a taken nest runs neither.
 */
namespace Torvane0.Database.Service;

/// <summary>Grants a reward with whatever the player sees round it. Each task yields the reward popup, or null when none opened.</summary>
public static partial class RewardApplyService
{
    private const int GrantTimeout = 100;

    public static Task<PopupCoin?> ApplyAndShowResultIfEnable(
        RewardType rewardType, object[] rewardValues, Action? onAppliedReward = null, Action? onClosePopup = null,
        string? title = null, string? titleCloseButton = null, Action? settle = null) =>
        ApplyAndShowResultIfEnableWithParams(new(rewardType, rewardValues)
        {
            Settle = settle,
            OnAppliedReward = onAppliedReward,
            OnClosePopup = onClosePopup,
            Title = title,
            TitleCloseButton = titleCloseButton,
        });

    /// <summary>
    /// The rate only reaches the popup's bonus text; Grant pays the values exactly as they are
    /// passed in.
    /// </summary>
    public static Task<PopupCoin?> ApplyAndShowResultIfEnableWithBonus(
        RewardType rewardType, object[] rewardValue, int bonusRate, Action? onAppliedReward = null, Action? settle = null) =>
        ApplyAndShowResultIfEnableWithParams(
            new(rewardType, rewardValue) { BonusRate = bonusRate, OnAppliedReward = onAppliedReward, Settle = settle });

    /// <summary>
    /// Serve hands the animator on for golden and rainbow eggs alone; for other types it has no
    /// effect.
    /// </summary>
    public static Task<PopupCoin?> ApplyAndShowResultIfEnableWithEggAnimator(
        RewardType rewardType, object[] rewardValue, Action? onAppliedReward, EggAnimator? eggAnimator, Action? settle = null) =>
        ApplyAndShowResultIfEnableWithParams(
            new(rewardType, rewardValue) { OnAppliedReward = onAppliedReward, Animator = eggAnimator, Settle = settle });

    public static Task<PopupCoin?> ApplyAndShowResultIfEnableWithoutConfirmPopup(
        RewardType rewardType, object[] rewardValues, Action? onAppliedReward = null, Action? onClosePopup = null,
        Action? settle = null) => ApplyAndShowResultIfEnableWithParams(new(rewardType, rewardValues)
        {
            IsSkipConfirmPopup = true,
            Settle = settle,
            OnAppliedReward = onAppliedReward,
            OnClosePopup = onClosePopup,
        });

    /// <summary>
    /// An int[] cannot be passed as an object[], because array covariance does not cover value
    /// types, so each number is boxed here.
    /// </summary>
    public static Task<PopupCoin?> ApplyAndShowResultIfEnableWithoutConfirmPopup(
        RewardType rewardType, int[] rewardValues, Action? onAppliedReward = null, Action? onClosePopup = null, Action? settle = null) =>
        ApplyAndShowResultIfEnableWithoutConfirmPopup(
            rewardType, rewardValues.Cast<object>().ToArray(), onAppliedReward, onClosePopup, settle);

    public static async Task<PopupCoin?> ApplyAndShowResultIfEnableWithParams(ApplyRewardParams applyRewardParams)
    {
        var hasCompleted = false;
        // Added before Serve, which may report before it returns. It comes after the caller's own
        // callback, so the wait below ends only when that callback has run.
        applyRewardParams.OnAppliedReward += () => hasCompleted = true;
        // Null does not tell whether the reward was paid: it covers types that were granted
        // without a PopupCoin as well as requests that still wait for a confirmation.
        if (Serve(applyRewardParams) is not { } popup)
            return null;
        await UniTaskExtension.WaitUntil(() => hasCompleted, nameof(ApplyAndShowResultIfEnableWithParams), GrantTimeout);
        return popup;
    }

    /// <summary>Pays, and then opens the popup.</summary>
    public static PopupCoin? ShowCommonRewardPopup(ApplyRewardParams applyRewardParams)
    {
        Grant(applyRewardParams);
        return Tell(applyRewardParams);
    }

    /// <summary>Pays at once and yields what opens the popup that tells of it, for a prize that an animation uncovers first.</summary>
    public static Func<BasePopup?> PayAhead(ApplyRewardParams request)
    {
        // The pet is drawn here, so that the payment now and the popup later concern the same pet.
        // This path asks none of the questions that Serve asks, since the payment cannot wait for
        // an answer.
        var pet = request.Type switch
        {
            RewardType.GoldenEgg or RewardType.RainbowEgg => PetService.GetPetRandom(request.Type.TypeEgg()),
            RewardType.Pet => MasterDatas.List<PetInfoEntity>().Get(request.Values[0].ToInt()),
            _ => null,
        };
        if (pet is null)
        {
            Grant(request);
            return () => Tell(request);
        }

        // The result of the grant is known only now, so the returned function captures it for the
        // moment when the popup opens.
        var isLevelUp = PopupPetList.Grant(pet, request.Settle);
        return () => PopupPetList.Show(pet, isLevelUp, request.OnAppliedReward);
    }

    /// <summary>Opens the popup of a reward that has been paid already.</summary>
    public static PopupCoin? Tell(ApplyRewardParams request)
    {
        // Report can be reached from Open's callback, from the branch for a popup that did not
        // open, and from OnHide. The flag lets only the first of them through.
        var hasReported = false;
        if (BasePopup.Open<PopupCoin>(Report) is not { } popup)
        {
            // Without a popup there is no hide event to wait for, so the report is made here and
            // OnAppliedReward still runs.
            Report();
            return null;
        }

        if (!string.IsNullOrEmpty(request.Title))
            popup.Title.Text = request.Title;
        if (!string.IsNullOrEmpty(request.TitleCloseButton))
            popup.OkText?.Text = request.TitleCloseButton;
        // Only the first value is shown. A random draw of three skins pays all three ids but
        // displays the first.
        popup.Init(request.Type, request.Values[0]);
        popup.RefreshBonusText(request.BonusRate);
        // A popup that is closed while it still opens reports all the same.
        popup.OnHide += Report + request.OnClosePopup;
        return popup;

        void Report()
        {
            if (hasReported)
                return;
            // Set before the callbacks run, so that one which hides the popup cannot cause a
            // second report.
            hasReported = true;
            if (request.Type is RewardType.Skin or RewardType.SkinRandom)
                FollowUpSkin(request.Values[0].ToInt(), request.OnAppliedReward);
            else
                request.OnAppliedReward?.Invoke();
        }
    }

    private static PopupCoin? Serve(ApplyRewardParams request)
    {
        var value = request.Values[0];
        // The order of the arms matters: the guarded Egg arm must come before the one that grants
        // an egg. A Ball that fits, or a Virus for a player without an infection, matches no guard
        // and falls through to the default.
        switch (request.Type)
        {
            case RewardType.Ball when !request.IsSkipConfirmPopup && BlueBallService.WillOverflow(value.ToInt()):
                // The answer goes straight to ShowCommonRewardPopup instead of back through Serve,
                // which would ask the same question again. Nothing is paid before that.
                PopupCommon.ShowBlueBallOverflow(() => ShowCommonRewardPopup(request), null);
                return null;
            case RewardType.Virus when !request.IsSkipConfirmPopup && PlayerDatas.PlayerEntity.IsInfection:
                ConfirmSecondVirus(() => ShowCommonRewardPopup(request));
                return null;
            case RewardType.Egg when PetService.IsNestTaken:
                ShowNestTaken();
                return null;
            case RewardType.Exp or RewardType.TowerCleardFloor or RewardType.Egg:
                // Read before the grant, because ShowSince needs the experience from before the
                // payment to detect a new level.
                var exp = PlayerDatas.PlayerEntity.Exp;
                Grant(request);
                PopupLvUp.ShowSince(exp);
                request.OnAppliedReward?.Invoke();
                return null;
            case RewardType.GoldenEgg or RewardType.RainbowEgg:
                ShowAndLotteryPet(request.Type, request.Animator, request.OnAppliedReward, request.Settle);
                return null;
            case RewardType.Pet:
                ShowAndApplyPet(value.ToInt(), request.OnAppliedReward, request.Settle);
                return null;
            case RewardType.End:
                // No reward is passed, so Settle is all that this payment carries out.
                RewardService.Pay(request.Settle);
                request.OnAppliedReward?.Invoke();
                return null;
            default:
                return ShowCommonRewardPopup(request);
        }
    }

    private static void Grant(ApplyRewardParams request) => RewardService.Pay(() =>
    {
        // A random skin request holds one id per drawn skin, so ids 12 and 40 lead to two calls.
        // For other types the whole array is the parameter list of a single reward.
        if (request.Type == RewardType.SkinRandom)
            Array.ForEach(request.Values, skinId => PlayerDatas.ApplyReward((int)request.Type, skinId));
        else
            PlayerDatas.ApplyReward((int)request.Type, request.Values);
        // Runs after the reward but inside the same Pay callback, which keeps the price and the
        // reward in one payment.
        request.Settle?.Invoke();
    });

    /// <summary>
    /// Both popups are tried for the same skin, but only the first receives onApplied, so the
    /// report is not passed on twice. The way to the shop is offered only in the outgame scene,
    /// since it moves between outgame screens.
    /// </summary>
    private static void FollowUpSkin(int skinId, Action? onApplied)
    {
        PopupGachaSkinMax.ShowSkinChangeMaxPopIfEnable(skinId, onApplied);
        PopupGachaSkinMax.ShowSkinEvolvePopIfEnable(skinId, onGoToShop: SceneType.Outgame.IsNow() ? GoToGemShop : null);
    }

    private static void GoToGemShop()
    {
        PM.I.HideAllAsync().Forget();
        OutgameScreenType.Shop.TransitionWithParams([(int)SkinShopMode.GemShop]);
    }

    /// <summary>The nest holds one egg. The next one stays where it is until that has hatched.</summary>
    internal static void ShowNestTaken() =>
        PopupCommon.Show("たまごをあたため中", "ホームのたまごがかえったら\n受け取れます。", GlobalWord.OK);

    /// <summary>
    /// Only the accepting button carries a callback, so a refusal leaves the reward unpaid.
    /// </summary>
    internal static void ConfirmSecondVirus(Action onYes) => PopupCommon.Show(
        MasterDatas.GetWord("popup_virus_overflow_title"),
        MasterDatas.GetWord("popup_virus_overflow_content"),
        MasterDatas.GetWord("popup_virus_overflow_ng"),
        MasterDatas.GetWord("popup_virus_overflow_ok"),
        onYes)?.HoldClock();
}
