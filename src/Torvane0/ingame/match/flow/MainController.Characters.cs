/*
 * Brings characters into the match and decides what follows when the player's wait for revival
 * ends. The player's own character, made by InitMyChara, and the iron balls go through JoinPlayer,
 * which attaches the callbacks and then waits for the field to take the character in. OnEntry runs
 * as the field's callback and tells the overlay.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private const int InfectionPrefabId = 0;
    private const int HumanPrefabId = 2;
    private const int FieldTimeoutSeconds = 300;
    private const float ShakeDistance = 10;

    /// <summary>Connects a character that has appeared to this driver, the field and the HUD.</summary>
    public void JoinPlayer(PlayerChara? chara)
    {
        if (!chara.IsAlive)
            return;

        chara.OnGetTreasure = OnGetTreasure;
        chara.OnHumanKilled = target =>
        {
            OnHumanKilled(target);
            RefreshPlayerListType.OnHumanKilled.Refresh();
        };
        // Added beside handlers already present, whereas the two above replace theirs.
        chara.OnArrivedAtTargetGridCB += _ =>
        {
            chara.RefreshRendererActive();
            chara.RefreshRaceCheckPointIfEnable();
        };
        JoinPlayerToMap(chara).Forget();
    }

    /// <summary>Another player's character may arrive before this client has built its map.</summary>
    private async Task JoinPlayerToMap(PlayerChara chara)
    {
        var deadline = Time.Now + FieldTimeoutSeconds;
        // The wait also ends at the deadline, so the field has to be checked again afterwards.
        await Wait.Until(() => Field is not null || Time.Now >= deadline, Lifetime);
        if (Field is { } field)
            await field.JoinPlayer(chara, () => OnEntry(chara));
        else
            BackHomeWithError(ErrorTypeIngame.TimeoutWaitForJoinPlayerToMap);
    }

    private void OnEntry(PlayerChara chara)
    {
        // The character may have died while it waited for the field.
        if (!chara.IsAlive)
            return;

        Overlay?.OnJoinedPlayer(chara);
        // Only an uninfected blue character that is not an iron ball shakes the camera, and only
        // within 10 units of the player.
        var isMonster = chara.IsBlueTeam && !chara.IsInfection && !chara.IsIronBallNow;
        if (isMonster && Me is { } me && Vector3.Distance(me.Node.Position, chara.Node.Position) <= ShakeDistance)
            Scene.Find<CameraManager>()?.ShakeAsync(Lifetime).Forget();
    }

    private async Task InitMyChara(CancellationToken ct)
    {
        if (Field is not { } field)
            return;

        var me = await field.InitMyChara(_isInfectionUser ? InfectionPrefabId : HumanPrefabId, static error => BackHomeWithError(error));
        // The match may have been left while the character was being made.
        ct.ThrowIfCancellationRequested();
        if (me is null)
            return;

        // Infection, revival callback and skin are set before JoinPlayer, so that the field and
        // the overlay receive a finished character.
        me.IsInfection = _isInfectionUser;
        me.OnTimeUpWaitForRevive = () => OnReviveWaitOver(me);
        me.RefreshMyCharaSkinId();
        JoinPlayer(me);
        // A human goes on only once the field counts a survivor; an infected player need not wait,
        // as there may be none.
        await Wait.Until(() => _isInfectionUser || field.Survivors.Count > 0, ct);
    }

    /// <summary>A party without another life is judged as it falls, since the relay says who of the last ones was first.</summary>
    private void OnReviveWaitOver(PlayerChara me)
    {
        // A race revives until time is up and then falls through to the loss. A Gati party revives
        // only if a queued skin could be taken, and otherwise nothing happens here.
        if (me.IsAlive && Mode.IsRace() && !IngameService.HasTimedUp)
        {
            me.Revive();
        }
        else if (me.IsAlive && Mode == VorgelGameMode.Gati && me.RefreshToQueuedSkin())
        {
            me.Revive();
            Notify($"<color=white>次のキャラに交代</color> <color=red>残り{me.PartySkinIdCount + 1}体</color>");
        }
        else if (Mode != VorgelGameMode.Gati)
        {
            ShowResultLose(0);
        }
    }

    private void InitIronBalls(GridController field)
    {
        var markers = field.GetComponentsInChildren<IronBallInit>();
        // Only the master creates the balls, while every client removes the markers below, after
        // the loop has finished with them.
        foreach (var marker in Multiplayer.IsMasterClient ? markers : [])
        {
            var row = IronBallParams.GetIronBallBlueEntity(marker.IronBallId);
            if (field.AddBlueWithAnnounceIgnoringMapBlueCount(row, JoinPlayer) is { } ball)
                marker.Init(ball);
        }

        markers.ForEach(marker => marker.DestroyAll());
    }
}
