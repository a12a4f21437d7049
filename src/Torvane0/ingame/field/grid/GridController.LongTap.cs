/*
 * Finds what a character can work from where it stands and which way it faces. PlayLongTap first
 * searches the spot in front, then tries the trolley, then passes each fitting object to
 * OnPlayLongTap through Offer. Some objects are tested against the cell in front, the others judge
 * the character's own cell by IsAbleToStartProgress.
 */
namespace Torvane0.Ingame;

// What a press on the field works.
partial class GridController
{
    /// <summary>Offers the progress bar all that the character could work. It takes the last, so the order is the priority.</summary>
    public void PlayLongTap(PlayerChara? myChara)
    {
        if (!myChara.IsAlive)
            return;

        CheckedItemStateByTap(myChara);
        var (cell, front) = (myChara.CurGrid, myChara.CurGrid.GetNextGrid());
        bool Accepts(LongTapObject target) => target.IsAbleToStartProgress(cell);

        // A trolley is boarded at once, without the progress bar, and only by a character who
        // faces up.
        if (cell.Direction == Direction.Up && GetRailEnd(front) is { } end && end.IsExistsTrolley() && !end.StationTrolley!.IsCoolDownNow)
            myChara.RideRPC(end);

        Offer(Pushables, statue => !statue.IsLocked && statue.IsExists(front));
        Offer(TNTs, barrel => !barrel.IsLocked && barrel.IsExists(front));
        Offer(GoalDoors, door => door.DoorType != DoorType.Ruin && door.IsExists(front));
        Offer(PrisonDoors, door => door.IsExistsConsole(front));
        // In a race, someone who already holds an item is offered no treasure box.
        if (!IngameService.CurrentGameMode.IsRace() || !myChara.HasItem)
            Offer(Treasures, Accepts);
        Offer(HideBoxes, Accepts);
        Offer(Valves, Accepts);
        Offer(GatePanels, Accepts);
        // Accepts must be tested first: MayOpenBlueKeyBox shows a notice when keys are lacking,
        // which would otherwise appear at presses nowhere near the box.
        Offer(_blueKeyTreasures, box => Accepts(box) && MayOpenBlueKeyBox(myChara));
        Offer(VirusBoxes, Accepts);
        Offer(RendaStatues, Accepts);
        Offer(SpinStatues, Accepts);
        Offer(Humans, Accepts);
        Offer(_switchConsoles, Accepts);
        Offer(LaserStatues, Accepts);
    }

    /// <summary>Searches the spot in front. Anyone's search empties it, but every runner passes a race check point for himself.</summary>
    public void CheckedItemStateByTap(PlayerChara myChara)
    {
        var front = myChara.CurGrid.GetNextGrid();
        if (CheckedObjects.Find(candidate => candidate.IsExists(front)) is not { } spot
            || spot.IsLockedLookFromChara(spot.CurGrid.CalcDirectionSimple(myChara.CurGrid)))
        {
            return;
        }

        // A race check point is looked up in the character's own list, another spot in the list
        // shared by all. In a race, a spot already searched gives no message.
        if (!(spot.IsRaceCheckPoint ? myChara.Checks.Contains(spot.CheckId) : IsCheckedByAnyHuman(spot)))
            myChara.TapToCheckItem(spot);
        else if (!IngameService.CurrentGameMode.IsRace())
            Notify(MasterDatas.GetWord("popup_already_checked_item", "もう何もない"));
    }

    public bool IsCheckedByAnyHuman(CheckedObject spot) => SearchedSpots.Contains(spot.CheckId);

    private static void Notify(string text) => GlobalEventDispatcher.Invoke(DispatchEventType.ShowIngameNotification, text);

    private void Offer<T>(List<T> objects, Func<T, bool> accepts) where T : LongTapObject
    {
        // FindAll makes a new list, so a handler may add to or remove from the registry meanwhile.
        foreach (var target in objects.FindAll(target => target.IsAlive && accepts(target)))
            OnPlayLongTap?.Invoke(target);
    }

    private bool MayOpenBlueKeyBox(PlayerChara chara)
    {
        if (IsBlueKeyBoxOpen)
            return false;
        // With the default of 3, a third key opens the box, while two keys bring up the notice.
        if (chara.BlueKeyCount >= MasterDatas.GetParam("open_blue_key_box_num", 3))
            return true;

        var key = BlueKeyService.KeyType.ObtainDescription();
        Notify(MasterDatas.GetWord("popup_need_open_blue_key_box_title_1", "青カギが3つ必要").Replace("{0}", key));
        return false;
    }
}
