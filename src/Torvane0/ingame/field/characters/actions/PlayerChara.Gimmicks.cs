/*
 * Passes on what a player does to boxes, pushable objects, doors and hide boxes. A sending method
 * transmits the gimmick's cell, and its Notify handler finds the living gimmick there with FindAt
 * and repeats the action. Handlers other than the one for treasure boxes go through ReceiveOnField
 * and drop the call when there is no field.
 */
namespace Torvane0.Ingame;

// A gimmick acts at once for whoever works it. These calls repeat that on the other clients, which find the gimmick by its cell.
partial class PlayerChara
{
    private const int FieldWaitSeconds = 35;

    /// <summary>Draws the contents of a box that has just opened. The others only see it open.</summary>
    public void OpenTreasureBox(TreasureBox t, int nextType)
    {
        // The contents are drawn from the current type and handed only to the local listener; the
        // call below carries just the next type and the closing time.
        OnGetTreasure?.Invoke(Sending(TreasureService.GetTreasureRandom(t.CurType)));
        RPC(nameof(NotifyOpeningTreasureBox), CallTarget.Others, t.CurGrid.X, t.CurGrid.Y, nextType, t.ClosesAt);
    }

    [RemoteCall]
    public async Task NotifyOpeningTreasureBox(int gridX, int gridY, int nextTreasureBoxType, double closesAt)
    {
        PhotonService.Count_RPC++;
        // An opening may arrive before the field is built, so it is held back rather than dropped.
        // The field is checked again below, as the wait can end without one.
        await UniTaskExtension.WaitUntil(() => Field is not null, WaitUntilType.NotifyOpeningTreasureBox, FieldWaitSeconds);
        // The sender's closing time is taken over only if the box really opened here.
        if (FindAt(Field?.Treasures, gridX, gridY) is { } box && box.OpenIfEnable((TreasureBox.Type)nextTreasureBoxType))
            box.ClosesAt = closesAt;
    }

    public void PushObject(PushableObject p, Direction targetDir)
    {
        RPC(nameof(NotifyPushingObject), CallTarget.Others, p.CurGrid.X, p.CurGrid.Y, (int)targetDir);
        PlaySe("se_move_shelf");
    }

    [RemoteCall]
    public void NotifyPushingObject(int gridX, int gridY, Direction direction)
    {
        if (ReceiveOnField() is not { } field)
            return;

        FindAt(field.Pushables, gridX, gridY)?.RefreshInputtedDirection(direction);
        // Barrels are kept in a list of their own, so both lists are searched. On this side only a
        // barrel makes the sound.
        if (FindAt(field.TNTs, gridX, gridY) is { } barrel)
        {
            barrel.RefreshInputtedDirection(direction);
            PlaySe("se_move_shelf");
        }
    }

    public void TouchDoorToggle(PrisonDoor pd)
    {
        RPC(nameof(NotifyTouchingDoorToggle), CallTarget.Others, pd.CurGrid.X, pd.CurGrid.Y, pd.ConsoleId);
        // The sender's own doors are switched by the handler too, so the rule for choosing them
        // exists once.
        NotifyTouchingDoorToggle(pd.CurGrid.X, pd.CurGrid.Y, pd.ConsoleId);
    }

    [RemoteCall]
    public void NotifyTouchingDoorToggle(int gridX, int gridY, int consoleId)
    {
        foreach (var door in ReceiveOnField()?.PrisonDoors ?? [])
        {
            // A console id above 0 works a whole group: with id 2, the door in the cell and all
            // living doors with id 2 switch. With id 0 only the cell counts, or doors without a
            // console would all switch together.
            if (door.IsAlive && (door.CurGrid.IsSameGrid(Cell(gridX, gridY)) || (consoleId > 0 && door.ConsoleId == consoleId)))
            {
                door.SwitchState();
                door.TakeBackPressFor(this);
            }
        }
    }

    public void TouchHideBox(HideBox hb) => RPC(nameof(NotifyTouchingHideBox), CallTarget.Others, hb.CurGrid.X, hb.CurGrid.Y);

    [RemoteCall]
    public void NotifyTouchingHideBox(int gridX, int gridY) => FindAt(ReceiveOnField()?.HideBoxes, gridX, gridY)?.Action(this);

    /// <summary>Counts a call that needs the field, unless there is none.</summary>
    private static GridController? ReceiveOnField()
    {
        // Without a field the call is neither counted nor carried out.
        if (Field is not null)
            PhotonService.Count_RPC++;
        return Field;
    }

    private static T? FindAt<T>(List<T>? gimmicks, int x, int y) where T : BasePhotonObject =>
        gimmicks?.Find(gimmick => gimmick.IsAlive && gimmick.CurGrid.IsSameGrid(Cell(x, y)));
}
