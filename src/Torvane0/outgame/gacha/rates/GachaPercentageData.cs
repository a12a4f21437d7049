namespace Torvane0.Outgame;

public enum GachaPercentageDataType
{
    CellWithImage = 0,
    Header = 1,
    CellTextOnly = 2,
}

/// <summary>One line of a rate table: a rarity's header or a prize, with its share in percent.</summary>
public readonly record struct GachaPercentageData(
    int Rarity, double Percentage, GachaPercentageDataType CellType, bool IsPickUp = false, RewardType RewardType = 0, int RewardValue = 0);
