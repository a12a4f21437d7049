/*
 * Handles long taps: working gimmicks, searching checked objects and freeing players. PlayLongTap
 * starts from the field and the humans in reach. TapToCheckItem asks FindIn for the find and
 * passes it to OnGetTreasure. CompleteRescue, set as OnCompleteCB in OnCreate, ends a tap on a
 * character, either as progress out of a capture or as a revival.
 */
namespace Torvane0.Ingame;

partial class PlayerChara
{
    /// <summary>Rescues that this character has made in the five-player escape.</summary>
    public int RescueCount { get; set; }

    /// <summary>Works whatever is in front of the player, and takes what the dead there have left.</summary>
    public void PlayLongTap()
    {
        if (Field is not { } field || !IngameService.HasCompletedCountDown || IsDead || !IsMine)
            return;

        field.PlayLongTap(this);
        foreach (var human in field.Humans)
        {
            if (human.IsAlive && human != this && !human.IsHiddenInBox && human.IsWithinReachOf(CurGrid))
                TakeDeadItem(human);
        }
    }

    /// <summary>A captured player taps itself free; in the five-player escape a fallen friend is tapped back to life.</summary>
    public override bool IsAbleToStartProgress(GridCell target) =>
        (IsMe && PassiveStatus.HasStatus(PassiveStatusType.Captured))
        || (IsDravikFive && IsDead && RevivableTime > 0 && IsWithinReachOf(target));

    public void TapToCheckItem(CheckedObject? check)
    {
        if (Field is not { } field || !check.IsAlive)
            return;

        // Noted before the search, so an object that holds nothing is recorded as well.
        AddCheckList(check.CheckId);
        // Both null and a find of type None count as nothing; computer humans get no message about
        // it.
        if (FindIn(check, field) is not { Type: not TreasureType.None } find)
        {
            if (!IsNPC)
                ShowNotification(MasterDatas.GetWord("popup_nothing_item", "何もなかった"));
            return;
        }

        if (find.Type == TreasureType.BlueKey)
            AddBlueKeyCount(1);
        find.FromType = TreasureFromType.Check;
        OnGetTreasure?.Invoke(Sending(find));
    }

    private ObtainedTreasure? FindIn(CheckedObject check, GridController field)
    {
        // The match type decides: a race checkpoint gives the goal key, a tower gives its key only
        // for listed ids, and anything else is drawn by the service.
        if (Mode.IsRace() && check.IsRaceCheckPoint)
            return Item(TreasureType.RaceGoalKey, 1);
        if (ThisMatch.IsTower)
            return field.CheckIdsContainsRuinKey.Contains(check.CheckId) ? Item(TreasureType.RuinGoalKey, 1) : null;

        // GetCheckTreasure takes no arguments and relies on this call having told the service who
        // searches and how many keys are found.
        TreasureService.InitializeCheckedObject(this, field.TotalFoundBlueKey);
        return TreasureService.GetCheckTreasure();
    }

    private bool IsWithinReachOf(GridCell player) => CurGrid.IsSameGrid(player) || CurGrid.IsSameGrid(player.GetNextGrid(Direction.None));

    private void CompleteRescue(PlayerChara rescuer)
    {
        // A living character taps at its own capture, so no revival follows.
        if (!IsDead && PassiveStatus.HasStatus(PassiveStatusType.Captured))
            PassiveStatus.Progress(PassiveStatusType.Captured);
        if (!IsDead || !IsDravikFive)
            return;

        // The revival runs on all clients, but the rescue is counted only here, where the tap was
        // completed.
        RPC(nameof(Revive), CallTarget.Others);
        Revive();
        rescuer.RescueCount++;
        // The revived player's notice comes from Revive on his own client; this one is for the
        // rescuer.
        if (rescuer.IsMe)
            AnnounceRevival();
    }
}
