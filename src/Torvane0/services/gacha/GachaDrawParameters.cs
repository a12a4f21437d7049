namespace Torvane0.Database;

/// <summary>One draw. In an all-you-can-draw run, <paramref name="GachaHistories"/> holds the rows of the whole run.</summary>
public record struct GachaDrawParameters(
    GachaPriceEntity? GachaPrice,
    int[]? GachaGroupIds,
    GachaTermEntity? GachaTerm,
    bool IsFreeCoin = false,
    List<PlayerGachaHistoryEntity>? GachaHistories = null);

/// <summary>Where the player is in an all-you-can-draw run.</summary>
public enum GachaResultMode
{
    Normal,
    InfiniteNow,
    InfiniteNowEnd,
    InfiniteCheckSaved,
    InfiniteConfirm,
}
