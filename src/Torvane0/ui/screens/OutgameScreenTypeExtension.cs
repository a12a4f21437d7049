namespace Torvane0.UI;

/// <summary>Changes the out-game screen, and knows the rules of each.</summary>
public static partial class OutgameScreenTypeExtension
{
    public static void Transition(this OutgameScreenType type) => type.TransitionWithParams([0]);

    /// <summary>
    /// Leaves the start parameters where the screen will read them, then switches to it. A second parameter above 0 also builds the
    /// screen anew and leaves the way back as it is.
    /// </summary>
    public static void TransitionWithParams(this OutgameScreenType type, int[] parameters)
    {
        var first = parameters.ElementAtOrDefault(0);
        switch (type)
        {
            case OutgameScreenType.Title:
                SceneType.Loading.Load();
                return;
            case OutgameScreenType.Shop:
                SkinShopService.StartShopMode = (SkinShopMode)first;
                break;
            case OutgameScreenType.Gacha:
                GachaService.StartGachaPageIndex = first;
                GachaTopScreen.Instance?.TurnTo(first);
                break;
            case OutgameScreenType.Challenge:
                ChallengeService.StartChallengeId = first;
                ChallengeService.CurrentAttackType = (ChallengeAttackType)parameters.ElementAtOrDefault(1);
                break;
            case OutgameScreenType.BattlePass:
                BattlePassService.CurrentType = (BattlePassType)first;
                break;
            case OutgameScreenType.Tower when !TowerService.HasReachedEntryLevel:
            case OutgameScreenType.TreasureTower when MasterDatas.FirstUnlocked<TreasureTowerEntity>() is null:
                type = OutgameScreenType.TowerSelect;
                break;
            case OutgameScreenType.Tower when first > 0:
                TowerService.SelectedTower = TowerService.GetTower(first);
                break;
        }

        OutgameScreenManager.Instance?.TransitionTo(type, parameters);
    }

    public static bool IsNow(this OutgameScreenType type) => type == OutgameScreenManager.Instance?.CurrentScreenType;
}
