/*
 * Runs the contest for the big flag. The master compares both teams' progress with the goal, tells
 * the others which team is done and completes the round on its own client too. Each client then
 * resets its progress and rewards its own player, while the master alone resets the progress for
 * the room, rewards the computer players and switches flags. After a pause the master of that
 * moment raises the next flag.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private const int BlueFlagsPerBigFlag = 30;

    /// <summary>
    /// While set, a further completion is ignored, so a repeated event or judgement cannot reward
    /// the same flag twice.
    /// </summary>
    private bool _isInIntervalBigFlagComplete;

    private void JudgeBigFlagCompleteOnMaster()
    {
        if (!Multiplayer.IsMasterClient || !IngameService.HasCompletedCountDown)
            return;

        var goal = MasterDatas.GetParam("gauge_max_big_flag", 10);
        if (BigFlagService.ProgressRed < goal && BigFlagService.ProgressBlue < goal)
            return;

        // Red is tested first and takes the round if both teams have reached the goal.
        var team = BigFlagService.ProgressRed >= goal ? ZurezovTeam.Red : ZurezovTeam.Blue;
        // The event skips the sender, hence the direct call after it.
        PhotonManager.I.RaiseEvent(RaiseEventType.OnBigFlagComplete, (int)team, Receivers.Others);
        OnCompleteBigFlagProgress(team);
    }

    private void OnCompleteBigFlagProgress(ZurezovTeam team)
    {
        if (Field is not { } field || _isInIntervalBigFlagComplete)
            return;

        _isInIntervalBigFlagComplete = true;
        After(MasterDatas.GetParam("interval_get_big_flag", 15), () => _isInIntervalBigFlagComplete = false);
        BigFlagService.Init();
        if (Multiplayer.IsMasterClient && Multiplayer.InRoom)
        {
            Me?.RPCBigFlagProgress((int)ZurezovTeam.Red, 0);
            Me?.RPCBigFlagProgress((int)ZurezovTeam.Blue, 0);
        }

        // The id is kept because the checks for holders and the later choice of a new flag still
        // need it once this flag is down.
        var flagId = MWGameManager.ActiveBigFlagId;
        if (Me is { } me && HoldsFlag(me, flagId, team))
        {
            Overlay?.ShowPopupGetTreasure(BigFlagOf(team).Type, BlueFlagsPerBigFlag, null);
            TreasureEffects.AddTreasureHuman(me, BigFlagOf(team));
            PlaySe("se_get_item");
            PlayerDatas.AddChallengeProgress(TaskChallenge.GetBigFlag, 1);
        }

        // This has to follow the player's own reward, since HoldsFlag depends on the flag the
        // character is standing on.
        if (Multiplayer.IsMasterClient)
            TakeBigFlagDown(field, flagId, team);

        // The master may leave before the next flag is due, so everybody waits for it.
        After(MasterDatas.GetParam("interval_big_flag", 10), () =>
        {
            if (Multiplayer.IsMasterClient)
                Field?.ActivateBigFlagRandom(flagId);
        });
    }

    private void TakeBigFlagDown(GridController field, int flagId, ZurezovTeam team)
    {
        // Who holds the flag is settled before it is switched off.
        var holders = field.Survivors.FindAll(survivor => survivor.IsNPC && HoldsFlag(survivor, flagId, team));
        field.ActivateBigFlagById(0);
        Me?.Chat((team == ZurezovTeam.Red ? "赤チーム" : "青チーム") + "がドデカ旗を入手しました！", ChatColorType.White, ChatNotifyType.All);
        // Only computer players are rewarded here; human players get theirs on their own clients
        // in OnCompleteBigFlagProgress.
        holders.ForEach(holder => TreasureEffects.AddTreasureHuman(holder, BigFlagOf(team)));
    }

    /// <summary>
    /// Standing at the flag is not enough: a member of the other team gets nothing.
    /// </summary>
    private static bool HoldsFlag(PlayerChara chara, int flagId, ZurezovTeam team) =>
        chara.BigFlagIdOnStanding == flagId && chara.CurTeam == team;

    private static ObtainedTreasure BigFlagOf(ZurezovTeam team) =>
        new(team == ZurezovTeam.Red ? TreasureType.BigFlagRed : TreasureType.BigFlagBlue, 1, TreasureFromType.TreasureBox);
}
