/*
 * Fills a grid with one cell per stamp of the term's card. Setting the term or the purchase flag
 * runs Refresh, which works out state and type for each index from the player's record and hands
 * them to the cell; the cell then draws itself. Without a term nothing is drawn.
 */
namespace Torvane0.Outgame;

/// <summary>The cells of a stamp card. With <paramref name="canAnimate"/> the next stamp lands on it.</summary>
public sealed class GachaStampSheet(bool canAnimate) : Component
{
    private readonly bool _canAnimate = canAnimate;
    private GachaTermEntity? _gachaTerm;
    private bool _isPurchase;

    public GachaTermEntity? GachaTerm
    {
        get => _gachaTerm;
        set
        {
            _gachaTerm = value;
            Refresh();
        }
    }

    /// <summary>A purchase takes the next cell, which moves the free mark one further on.</summary>
    public bool IsPurchase
    {
        get => _isPurchase;
        set
        {
            _isPurchase = value;
            Refresh();
        }
    }

    protected override Node Layout() => GridOf(3, GachaStampSheetCell.Size);

    private void Refresh()
    {
        if (_gachaTerm is null)
            return;

        var card = MasterDatas.List<GachaStampEntity>().Get(_gachaTerm.GachaStampId);
        var (player, stamps) = (PlayerDatas.List<PlayerGachaStampEntity>().Get(_gachaTerm.id), card.GetDetails());
        // A card that names no main rewards has its first cell treated as the main one.
        var mainIndexes = card.main_reward_indexes.Length > 0 ? card.main_reward_indexes.IntArray() : [0];
        var lastState = GachaStampDetailState.NotReceived;
        var cells = Node.FitCells<GachaStampSheetCell, GachaStampDetailEntity>(PrefabsType.GachaStampSheetCell, stamps);
        foreach (var (i, cell) in cells.Index())
        {
            var state = GachaStampDetailStateExtension.Get(i, player);
            // For a purchase each cell's type is judged by the state of the cell before it. With
            // the states Received, ReadyToReceive, NotReceived, the third cell is typed as if it
            // were ready, while its own state stays as it is; the first cell is typed as
            // NotReceived.
            var type = GachaStampDetailTypeExtension.Get(i, _isPurchase ? lastState : state, player, mainIndexes, card.with_free);
            cell.GachaStampDetail = new(i, stamps[i], _canAnimate) { State = state, Type = type };
            lastState = state;
        }
    }
}
