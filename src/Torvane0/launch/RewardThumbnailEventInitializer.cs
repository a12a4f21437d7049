/*
 * Routes a tap on a reward thumbnail by its mode: collect the reward, show its details, or leave
 * the tap to the thumbnail's own callback. Init installs OnClickReward as the shared handler.
 * Collecting goes through RewardApplyService and, in the video modes, continues in
 * OfferVideoBonus, which pays a second part after an ad. Details first try a popup made for the
 * type, then the plain coin popup.
 */
namespace Torvane0.UI;

/// <summary>Decides what a tap on any reward thumbnail does.</summary>
public static class RewardThumbnailEventInitializer
{
    public static void Init() => RewardThumbnail.OnClickRewardAsync = OnClickReward;

    /// <inheritdoc cref="RewardTapHandler"/>
    public static async Task<bool> OnClickReward(
        RewardType type, object param, RewardThumbMode mode, int modeParam, StateRewardThumb state, Action<bool>? onClick,
        Action<RewardType, object> showDetailIfCantReceive)
    {
        // The first two cases compare by numeric order, so a new mode numbered at or below
        // GetRewardWithVideoBonusMultiply becomes a collecting mode.
        switch (mode)
        {
            case <= RewardThumbMode.GetRewardWithVideoBonusMultiply when state == StateRewardThumb.ReadyToReceive:
                // The callback is handed over as the settle step, so the service decides when it
                // runs.
                var popup = await RewardApplyService.ApplyAndShowResultIfEnable(type, [param], settle: () => onClick?.Invoke(true));
                // The popup may be gone once the await ends, and then no bonus is offered.
                if (popup.IsAlive && mode.IsVideo())
                    OfferVideoBonus(popup, type, param.ToInt(), modeParam, mode == RewardThumbMode.GetRewardWithVideoBonusMultiply);
                return true;
            // Reached only when the reward is not ready; onClick is not called.
            case <= RewardThumbMode.GetRewardWithVideoBonusMultiply:
                showDetailIfCantReceive(type, param);
                return true;
            case RewardThumbMode.ShowDetail or RewardThumbMode.ShowDetailWithoutBalloonAndLocked:
                // A type with its own popup ends here with true and no onClick, while the plain
                // detail below calls onClick(false) and returns false.
                if (ShowOwnDetail(type, param))
                    return true;
                ShowPlainDetail(type, param);
                onClick?.Invoke(false);
                return false;
            case RewardThumbMode.Others or RewardThumbMode.OthersWithoutCount:
                onClick?.Invoke(false);
                return false;
            default:
                return false;
        }
    }

    /// <summary>
    /// The base amount has already been granted by the time this runs; rate is a factor when
    /// isMultiply is set and an added amount otherwise.
    /// </summary>
    private static void OfferVideoBonus(PopupCoin popup, RewardType type, int amount, int rate, bool isMultiply)
    {
        // The bonus goes where the reward went, even if the day ends first.
        popup.HoldClock();
        popup.ActivateAdBonusButtonWithParams(type, rate, isMultiply);
        popup.OnClickedAdBonusButton += () => AnaLogType.EVW_Battle_ConsecutiveWins.ShowRewardVideoAd(() =>
        {
            // With amount 10 and rate 3, multiplying gives 30 and adding gives 13.
            var total = isMultiply ? rate * amount : rate + amount;
            // The popup may have closed during the video. Only its display is skipped then; the
            // bonus is still paid.
            popup.IfAlive()?.Init(type, total);
            popup.IfAlive()?.DisableAdBonusButton();
            // Only the difference is paid, 20 or 3 in that example, because the first 10 are
            // already with the player. Saving must follow, so that the stored data includes it.
            PlayerDatas.ApplyReward((int)type, total - amount);
            RewardService.SaveData();
            if (type == RewardType.TowerDailyPiece)
                AnaLogType.EVW_DailyTower_GetPiece.LogEvent();
        });
    }

    /// <summary>
    /// False sends the caller on to the plain popup.
    /// </summary>
    private static bool ShowOwnDetail(RewardType type, object param)
    {
        switch (type)
        {
            case RewardType.Skin:
                BasePopup.Open<PopupMaskList>()?.Init(SkinService.GetSkin(param.ToInt()), PopupMaskListThumbMode.HumanViewOnly);
                return true;
            case RewardType.Egg or RewardType.GoldenEgg or RewardType.RainbowEgg:
                PopupGachaPercentage.Show(type.TypeEgg());
                return true;
            case RewardType.Pet:
                BasePopup.Open<PopupPetList>()?.Init(MasterDatas.List<PetInfoEntity>().Get(param.ToInt()), isAppearRate: true);
                return true;
            case RewardType.AttackSkin:
                // The parameter is the id of an AttackBlueEntity, not of a skin; that row supplies
                // both the skin id and the rarity.
                var monster = MasterDatas.List<AttackBlueEntity>().Get(param.ToInt());
                BasePopup.Open<PopupBlueMaskList>()?.Init(SkinService.GetBlueSkin(monster.skin_blue_id), true, monster.rarity);
                return true;
            default:
                return false;
        }
    }

    private static void ShowPlainDetail(RewardType type, object param)
    {
        ButtonExtension.PlayTapSound();
        if (BasePopup.Open<PopupCoin>() is not { } popup)
            return;
        // A parameter that is not an int counts as 0 in the title and description, while the popup
        // still receives it unchanged.
        var value = param as int? ?? 0;
        popup.Title.Text = RewardSentenceUtil.Title(type, value);
        popup.InitWithForceDesc(type, param, RewardSentenceUtil.Description(type, value), withoutSe: true);
        popup.OkText?.Text = GlobalWord.Close;
    }
}
