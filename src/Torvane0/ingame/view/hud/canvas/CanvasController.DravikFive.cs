/*
 * Drives the panel of the five-player escape and the parts of it that the wolf game shares.
 * InitDravikFive shows the parts that the mode needs and starts a half-second timer, on which
 * RefreshDravikFive updates the arrows, the valve counter or open door, and the member cells. The
 * widgets are held in one DravikFive record that Layout must have built before. PlayDravikFive
 * stands apart from the timer and plays one animation over the display.
 */
namespace Torvane0.Ingame;

// The panel of the five-player escape, whose member cells and search the wolf game uses too.
partial class CanvasController
{
    private const int MembersInColumn = 5;

    /// <summary>Celebrates the escape of the whole team.</summary>
    public void PlayDravikFive(Action? onEnd)
    {
        _dravikFiveAnimator.SetActive(true);
        _dravikFiveAnimator.Show(() =>
        {
            // Hidden before onEnd runs, so the caller goes on with the overlay already gone.
            _dravikFiveAnimator.SetActive(false);
            onEnd?.Invoke();
        });
        GAM.I?.PlayOneShotSeAsync("se_dravikfive", Lifetime).Forget();
    }

    private void InitDravikFive()
    {
        var isFive = ThisMatch.IsFive;
        _dravikFive.ValveCounter.SetActive(isFive);
        _dravikFive.ReviveSearch.SetActive(isFive);
        // Doubles as the guard below: in a mode with no member cells, no timer is started.
        _dravikFive.MembersContent.Active = isFive || ThisMatch.IsWolf;
        if (!_dravikFive.MembersContent.Active)
            return;

        _dravikFive.ValveCounter.OnTimeUp = () => ThisMatch.Field?.KillAllHumans(CauseOfDeath.Timeup);
        this.EverySeconds(SearchSeconds, RefreshDravikFive);
    }

    private void RefreshDravikFive()
    {
        if (ThisMatch.Field is not { } field)
            return;

        RefreshReviveSearch();
        if (ThisMatch.IsFive)
        {
            RefreshDravikFiveMainTimer(field);
            // Only completed gates are passed on, so the arrow stays hidden until a gate can be
            // used.
            RefreshDravikFiveExitSearch(field.GoalGates.Where(gate => gate.IsCompleted));
        }
        else
        {
            // In the wolf game the arrow leads to valves still to be done, and goes away when none
            // is left.
            RefreshDravikFiveExitSearch(field.Valves.Where(valve => !valve.IsCompleted));
        }

        RefreshDravikFiveMembers(field);
    }

    private void RefreshDravikFiveMainTimer(GridController field)
    {
        // One completed panel is enough to swap the counter for the open door.
        var isOpen = field.GatePanels.Any(panel => panel.IsCompleted);
        _dravikFive.ValveCounter.SetActive(!isOpen);
        _dravikFive.DoorOpen.SetActive(isOpen);
    }

    private void RefreshDravikFiveMembers(GridController field)
    {
        foreach (var chara in field.Survivors)
        {
            // The key check keeps the timer from adding a second cell for a player. NextColumn is
            // read before the cell is stored: with 4 members the fifth goes to Children[1], with 5
            // the sixth goes to Children[0].
            if (!chara.IsPlayerIdMissing() && !chara.IsNPC && !_dravikFive.Members.ContainsKey(chara.PlayerId)
                && PrefabsType.DravikFiveMember.InstantiateThis<DravikFiveMember>(_dravikFive.NextColumn) is { } cell)
            {
                _dravikFive.Members[chara.PlayerId] = cell;
                cell.Init(chara);
            }
        }

        // Runs over the stored cells and not the survivors, so the cells of players who are gone
        // are updated too.
        foreach (var cell in _dravikFive.Members.Values)
            cell.Refresh();
    }

    private sealed record DravikFive(
        DravikFiveMain ValveCounter,
        DravikFiveDoorOpen DoorOpen,
        ReviveSearch ReviveSearch,
        ExitSearch ExitSearch,
        Node MembersContent)
    {
        /// <summary>By player id. A player who leaves keeps their cell.</summary>
        public Dictionary<string, DravikFiveMember> Members { get; } = [];

        /// <summary>The first column ends above the log, and lies over the second, so that what its members say can be read.</summary>
        public Node NextColumn => MembersContent.Children[Members.Count < MembersInColumn ? 1 : 0];
    }
}
