namespace Torvane0.Database;

/// <summary>Picks the look of a stamp cell.</summary>
public static class GachaStampDetailTypeExtension
{
    /// <summary>Only a sheet with a single free stamp marks it, on the next cell, until it is used.</summary>
    public static GachaStampDetailType Get(
        int index, GachaStampDetailState state, PlayerGachaStampEntity detail, IEnumerable<int> mainRewardIndexes, int maxFreeDrawCount)
    {
        if (maxFreeDrawCount == 1 && detail.FreeDrawnCount < maxFreeDrawCount && state == GachaStampDetailState.ReadyToReceive)
            return GachaStampDetailType.Free;

        return mainRewardIndexes.Contains(index) ? GachaStampDetailType.Main : GachaStampDetailType.Normal;
    }
}
