namespace Torvane0.Outgame;

/// <summary>One cell of the result list. An <paramref name="Amount"/> of 0 shows no number.</summary>
public readonly record struct GachaResultCellData(
    RewardType RewardType,
    int RewardParam,
    int Amount = 0,
    bool IsNew = false,
    bool HasWord = false,
    int CurrentProgress = 0,
    int MaxProgress = 0,
    bool CanShowProgress = false,
    float DelayTime = 0);

public static class GachaResultCellDataExtension
{
    /// <summary>0 for a prize that has no stars.</summary>
    public static int GetRarity(this GachaResultCellData data) => data.RewardType switch
    {
        RewardType.Skin or RewardType.SkinRandom => SkinService.GetSkin(data.RewardParam).Rarity,
        RewardType.Pet => MasterDatas.List<PetInfoEntity>().Get(data.RewardParam).Rarity,
        RewardType.AttackSkin => MasterDatas.List<AttackBlueEntity>().Get(data.RewardParam).rarity,
        _ => 0,
    };
}
