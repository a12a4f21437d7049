namespace Torvane0.Outgame;

/// <summary>Which weights a rate table shows.</summary>
public enum GachaPercentageType
{
    Normal = 0,
    Guarantee = 1,
}

/// <summary>The tables of a rate popup, one for each <see cref="PayTypeGachaPercentage"/>, and which of them shows.</summary>
public readonly record struct PopupGachaPercentageData(
    GachaPercentageData[][]? NormalDatasList,
    GachaPercentageData[][]? GuaranteeDatasList = null,
    bool CanShowTabs = false,
    int PayType = 0,
    GachaPercentageType GachaPercentageType = GachaPercentageType.Normal,
    GachaTermEntity? GachaTerm = null);

public static class PopupGachaPercentageDataExtension
{
    public static GachaPercentageData[]? Datas(this PopupGachaPercentageData data) =>
        (data.GachaPercentageType == GachaPercentageType.Guarantee ? data.GuaranteeDatasList : data.NormalDatasList)
        ?.ElementAtOrDefault(data.PayType);
}
