/*
 * Redraws a line of the box's list whenever its Data is set, and gives the derived cells a shared
 * way to look up how often a prize was drawn and to print the stock.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>A line of the box's list.</summary>
public abstract class GatherGachaBaseCell : ListCell
{
    public GatherGachaData Data
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    public abstract void Refresh();

    protected static int Drawn(GatherEntity gather, GatherGachaDetailEntity prize) =>
        PlayerDatas.List<PlayerGatherGachaDetailEntity>().Get(gather.id, prize.id).Progress;

    /// <summary>
    /// A negative remainder is shown as 0, so -1 of 5 reads 0/5.
    /// </summary>
    protected static string Stock(int left, int total) => $"{Math.Max(left, 0)}".Yellow() + $"/{total}";
}
