/*
 * Works out where each arrow points and hides it when there is no target. InitRaceSearches and
 * InitGatiSearch create their arrows in the right menu and update them on their own half-second
 * timers, while the two refresh methods are driven by the timer of the five-player panel. Most
 * targets go through Aim, which takes a cell or null; the revive search handles its own display.
 */
namespace Torvane0.Ingame;

// The arrows that show which way to run.
partial class CanvasController
{
    private const double SearchSeconds = 0.5;

    /// <summary>
    /// Squared distance is enough to compare: offsets (3, 4) give 25 and (0, 6) give 36, so the
    /// first wins. An empty sequence gives null, which hides the arrow.
    /// </summary>
    private static T? Nearest<T>(IEnumerable<T> items, PlayerChara me) where T : LongTapObject =>
        items.MinBy(item => new Vector2(item.CurGrid.X - me.CurGrid.X, item.CurGrid.Y - me.CurGrid.Y).LengthSquared());

    /// <summary>Hides the search when there is nothing to point to.</summary>
    private static void Aim(ExitSearch? search, string caption, GridCell? target)
    {
        // Set before the early return, so that a null target hides the arrow and leaves its text
        // and direction alone.
        search?.SetActive(target is not null);
        if (search is null || target is not { } cell || ThisMatch.Me is not { } me)
            return;

        search.Text.Text = caption;
        search.Refresh(me.CurGrid, cell);
    }

    private void InitRaceSearches()
    {
        var flagSearch = PrefabsType.RaceFlagSearch.InstantiateThis<ExitSearch>(_rightMenu)?.Hidden();
        var exitSearch = PrefabsType.RaceExitSearch.InstantiateThis<ExitSearch>(_rightMenu)?.Hidden();
        this.EverySeconds(SearchSeconds, () =>
        {
            if (ThisMatch.Field is not { } field || ThisMatch.Me is not { } me)
                return;

            // A completed goal gate comes before a checkpoint. With neither, the target is null
            // and both arrows hide.
            var target = field.GoalGates.FirstOrDefault(gate => gate.IsCompleted)?.CurGrid
                ?? field.CheckedObjects.FirstOrDefault(spot => spot.IsRaceCheckPoint)?.CurGrid;
            // The key decides which arrow may show, so the two are never up together; after the
            // goal, neither is.
            Aim(flagSearch, "旗を目指そう", me.HasGoalKey ? null : target);
            Aim(exitSearch, "ゴールを目指そう", me is { HasGoalKey: true, HasRaceGoaled: false } ? target : null);
        });
    }

    private void InitGatiSearch()
    {
        if (!ThisMatch.IsGati)
            return;

        var search = PrefabsType.RaceExitSearch.InstantiateThis<ExitSearch>(_rightMenu)?.Hidden();
        // An infected or missing local player gives null and hides the arrow. The field is there
        // because InitAsync waits for it before starting this timer.
        this.EverySeconds(SearchSeconds, () => Aim(search, "ウイルス出現", ThisMatch.Me is { IsInfection: false } me
            ? Nearest(ThisMatch.Field!.VirusBoxes.Where(box => box.IsAppeard), me)?.CurGrid
            : null));
    }

    /// <summary>
    /// Generic because the caller passes gates in the five-player escape and valves in the wolf
    /// game, already filtered to those worth pointing to.
    /// </summary>
    private void RefreshDravikFiveExitSearch<T>(IEnumerable<T> items) where T : LongTapObject
    {
        if (ThisMatch.Me is not { } me)
            return;

        var isWolfGame = ThisMatch.IsWolf;
        // The master data can switch the arrow off for each side of the wolf game; without an
        // entry it is allowed.
        var isAllowed = !isWolfGame || me.TeamOfWolf switch
        {
            TeamOfWolf.Human => MasterDatas.GetBoolParam("can_show_search_wolf_human", true),
            TeamOfWolf.Wolf => MasterDatas.GetBoolParam("can_show_search_wolf_blue", true),
            _ => true,
        };
        Aim(_dravikFive.ExitSearch, isWolfGame ? "解除待ちバルブ" : "ゲートから脱出", isAllowed ? Nearest(items, me)?.CurGrid : null);
    }

    private void RefreshReviveSearch()
    {
        var search = _dravikFive.ReviveSearch;
        // Shown as long as the field has humans, even when none of them can be revived.
        search.SetActive(ThisMatch.IsFive && ThisMatch.Field is { Humans.Count: > 0 });
        // Takes the first dead human with revival time left, other than the local player, and
        // passes null when there is none.
        if (search.Node.Active && ThisMatch.Me is { } me)
            search.Refresh(me.CurGrid,
                ThisMatch.Field!.Humans.FirstOrDefault(human => human.IsDead && human.RevivableTime > 0 && human != me));
    }
}
