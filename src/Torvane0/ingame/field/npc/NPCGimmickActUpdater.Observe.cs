/*
 * Looks round a cell for spots to check, treasure, virus boxes and lockers, and stores a find as
 * an object plus a matching Found state, from which ArrivedGimmick and UpdateAction carry on. The
 * searches run in ascending order of weight: a locker overrides a virus box, that a treasure, and
 * that a spot.
 */
using static Torvane0.Ingame.GimmickActionState;

namespace Torvane0.Ingame;

// Noticing things. Of several finds the last one holds.
partial class NPCGimmickActUpdater
{
    private const int LockerRestFrames = 10;

    private int _intervalCheckedTime;

    public void UpdateObserve(GridCell cell)
    {
        // A running act keeps its target: a new find here would swap State and the object under
        // it.
        if (IsUpdating)
            return;

        var field = GridController.Instance;
        if (LooksFor(GimmickFindType.Key))
            FindCheckedObject(field, cell);
        if (LooksFor(GimmickFindType.Treasure)
            && field.SearchObjectArround<TreasureBox>(cell) is { CurState: TreasureBox.State.Close } treasure)
            (_foundBox, State) = (treasure, FoundTreasure);
        if (LooksFor(GimmickFindType.VirusBox) && field.SearchObjectArround<VirusBox>(cell) is { IsAppeard: true } virusBox)
            (_foundBox, State) = (virusBox, FoundVirusBox);
        if (LooksFor(GimmickFindType.Locker))
            FindLocker(field, cell);
    }

    private bool LooksFor(GimmickFindType type) => findType == type || findType == GimmickFindType.All;

    private void FindLocker(GridController field, GridCell cell)
    {
        // After leaving at frame 100 the next search comes at frame 110; a _hidedFrame of 0 means
        // no rest is due.
        if (chara.IsHiddenInBox || _hidedFrame > 0 && Time.Frame - _hidedFrame < LockerRestFrames)
            return;
        if (field.SearchHideBox(cell) is { } locker && Rng.Value <= MasterDatas.GetParam("npc_enter_hidebox_rate", 0.8f))
            (_foundHideBox, State) = (locker, FoundLocker);
    }

    private void FindCheckedObject(GridController field, GridCell cell)
    {
        // With an interval of 3 the first two calls only count and the third searches. A fruitless
        // search leaves the count high, so the next call searches again; only a find starts it
        // over.
        if (++_intervalCheckedTime < (int)MasterDatas.GetParam("npc_checked_to_interval_time", 3))
            return;
        if (field.SearchCheckedObjectAround(cell) is { } spot && !field.IsCheckedByAnyHuman(spot))
            (_foundCheckedObject, State, _intervalCheckedTime) = (spot, FoundCheckedObject, 0);
    }
}
