/*
 * Decides whether a plate is pressed from the movers that StandOn reports to it. IsOn looks
 * through that list at each read for a living mover on the plate's own cell, and RefreshIsOn trims
 * it. A PrisonDoor finds its plate by Id and reads IsOn at each update.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>A plate that is on while something stands on it.</summary>
[Prefab(PrefabsType.gimmick_floor_switch, BuiltIn = true)]
public sealed class FloorSwitch : LongTapObject
{
    private readonly List<MoveObject> _listStandingOn = [];

    public int Id { get; set; }
    public bool IsHidden { get; set; }

    public bool IsOn
    {
        get
        {
            foreach (var mover in _listStandingOn)
            {
                if (mover.IsAlive && mover.CurGrid.IsSameGrid(CurGrid))
                    return true;
            }

            return false;
        }
    }

    public void StandOn(MoveObject mover) => _listStandingOn.Add(mover);

    /// <summary>
    /// Drops the dead, then at most one departed mover a call. A leftover entry can't hold the
    /// plate on, because IsOn compares cells itself.
    /// </summary>
    public void RefreshIsOn()
    {
        _listStandingOn.RemoveAll(mover => !mover.IsAlive);
        if (_listStandingOn.FindIndex(mover => !mover.CurGrid.IsSameGrid(CurGrid)) is >= 0 and var departed)
            _listStandingOn.RemoveAt(departed);
    }

    public override bool SetRendererActive(bool isActive) => base.SetRendererActive(isActive && !IsHidden);

    public override int RefreshSortOrder() => RefreshSortOrder(SortingOrderByCurrentGrid + GimmickArt.Underfoot);

    // It lies flat in every view.
    public override void RefreshFor3D(bool isOn) { }

    protected override Node Layout() => new("", GimmickArt.Flat("gimmick_floor_switch"));
}
