namespace Torvane0.Database;

/// <summary>A cell of a stamp sheet as the gacha screen shows it.</summary>
public sealed class GachaStampDetailData(int index, GachaStampDetailEntity entity, bool canAnimate)
{
    public int Index { get; } = index;
    public GachaStampDetailEntity Entity { get; } = entity;
    public bool CanAnimate { get; } = canAnimate;
    public GachaStampDetailType Type { get; set; }
    public GachaStampDetailState State { get; set; }
}
