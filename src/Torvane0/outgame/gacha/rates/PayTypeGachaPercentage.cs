namespace Torvane0.Outgame;

/// <summary>The ways of paying that have prize groups of their own, in the order of the rate table's tabs.</summary>
public enum PayTypeGachaPercentage
{
    Purchase = 0,
    Coin = 1,
    Limited = 2,
    Piece = 3,
}

public static class PayTypeGachaPercentageExtension
{
    public static string? Title(this PayTypeGachaPercentage mode) => mode switch
    {
        PayTypeGachaPercentage.Purchase => "課金",
        PayTypeGachaPercentage.Coin => "青銭",
        PayTypeGachaPercentage.Limited => "回数限定",
        PayTypeGachaPercentage.Piece => "かけら",
        _ => null,
    };
}
