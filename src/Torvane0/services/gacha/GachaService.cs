namespace Torvane0.Database.Service;

/// <summary>The gacha machines on offer and the payment of their draws.</summary>
public static partial class GachaService
{
    // TODO(services): the machines shown now, sorted for display
    public static List<GachaTermEntity> GetCurrentGachaTerms() => [];

    // TODO(services): the draw limit and the balance of each payment kind
    public static GachaResultType CanConsume(GachaPriceEntity gachaPrice, bool isFreeCoin, int gachaTermId) =>
        GachaResultType.InvalidGachaConsumeType;
}
