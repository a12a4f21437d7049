/*
 * Takes a player from human to monster and back, and counts down the wait of an infected player.
 * ChangeToBlue switches the side at once, and the explosion's callback starts LiveAsBlueAsync,
 * which changes the looks and waits for RemainCoolTimeInfection to run out. A second explosion
 * then leads to ChangeToHuman. RefreshCoolTimeIntectionAppear does the counting, and
 * _changeBlueState keeps a change from starting twice.
 */
namespace Torvane0.Ingame;

// A player in the form of a monster: for a whole infection match, or for some seconds in the modes where sides change.
partial class PlayerChara
{
    private const int ChangeBackGraceSeconds = 5;

    private ChangeBlueState _changeBlueState;
    /// <summary>
    /// ReadInfectionRules replaces these values, and in a party battle InitGatiPartyIfNeededAsync
    /// does so again on the owner's client.
    /// </summary>
    private GatiBlueStatus _gatiBlueStatus = new(SkinId: 1, Speed: 5, Time: 10);
    private bool _hasInfectionCoolTimeFinished;

    public enum ChangeBlueState { Human, HumanToBlue, Blue, BlueToHuman }

    public bool IsInfection { get; set; }

    /// <summary>Seconds until an infected player may hunt; where sides change, until it is human again.</summary>
    public float RemainCoolTimeInfection { get; set; } = 5;

    public bool IsRemainCoolTimeInfectionNow => IsInfection && RemainCoolTimeInfection > 0 && !Mode.WithChangeBlue();

    /// <summary>How long the monster's form lasts where sides change.</summary>
    public float BlueLifeTime => _gatiBlueStatus.Time;

    private bool IsChangedToBlue => IsInfection && Mode.WithChangeBlue();

    public void ChangeToBlue()
    {
        if (IsBlueTeam || _changeBlueState != ChangeBlueState.Human)
            return;

        // From here on, a further call is turned away by the test above.
        _changeBlueState = ChangeBlueState.HumanToBlue;
        if (IsDead)
            Revive();
        if (IsAtLocker)
            LeaveBox();
        RemainCoolTimeInfection = _gatiBlueStatus.Time;
        GlobalEventDispatcher.Invoke(DispatchEventType.AddInfectionTimer, this);
        (_changeBlueState, Team, IsInfection) = (ChangeBlueState.Blue, HumanOrBlue.Blue, true);
        // The side has already changed, but the skin waits for the callback, so the old looks last
        // until then.
        Explode(then: () => LiveAsBlueAsync().Forget());
        GlobalEventDispatcher.Invoke(DispatchEventType.RefreshCharaName);
    }

    /// <summary>Every client plays the change by itself once the owner has begun it.</summary>
    private void ChangeToBlueIfNeeded(ChangeBlueState changeBlueState)
    {
        if (changeBlueState is not (ChangeBlueState.HumanToBlue or ChangeBlueState.Blue) || _changeBlueState != ChangeBlueState.Human)
            return;

        // The same message has already made this copy a monster, which would refuse the change.
        Team = HumanOrBlue.Human;
        ChangeToBlue();
    }

    private async Task LiveAsBlueAsync()
    {
        // The owner's counter may have been running since IsInfection was set, so time spent on
        // the explosion is given back here.
        RemainCoolTimeInfection = _gatiBlueStatus.Time;
        RefreshForm(RefreshPlayerListType.ChangeHumanToBlue);

        // A lifetime of 10 gives a limit of 15, which leaves the counter room to run out first;
        // the cast drops any fraction.
        int limit = (int)RemainCoolTimeInfection + ChangeBackGraceSeconds;
        await UniTaskExtension.WaitUntil(() => !this.IsAlive || RemainCoolTimeInfection < 0, WaitUntilType.ChangeToBlue, limit);
        // The wait also ends when the character is gone, and a cancelled lifetime must not go on
        // to a second explosion.
        Lifetime.ThrowIfCancellationRequested();
        _changeBlueState = ChangeBlueState.BlueToHuman;
        Explode(then: ChangeToHuman);
    }

    /// <summary>
    /// The flags are cleared before RefreshForm, because the choice of skin and the scale depend on
    /// them. SkinId cannot go below 1, so an unset _gatiHumanSkinId gives skin 1 until RefreshForm
    /// picks the local player's own.
    /// </summary>
    private void ChangeToHuman()
    {
        (_changeBlueState, Team, IsInfection) = (ChangeBlueState.Human, HumanOrBlue.Human, false);
        (SkinId, BarrierTime) = (_gatiHumanSkinId, 0);
        RefreshForm(RefreshPlayerListType.ChangeBlueToHuman);
    }

    private void Explode(Action then)
    {
        if (IsMe)
            HandheldExtension.Vibrate();
        GlobalEventDispatcher.Invoke(DispatchEventType.AddEffectExplosion, this, () =>
        {
            // The callback may come after the character has been destroyed.
            if (this.IsAlive)
                then();
        });
    }

    /// <summary>
    /// The id must be chosen before RefreshSkin reads it. Loading a sheet can take a while, so the
    /// scale is set now for the new side and again once the sheet arrives.
    /// </summary>
    private void RefreshForm(RefreshPlayerListType reason)
    {
        RefreshMyCharaSkinId();
        RefreshSkin();
        RefreshScale();
        RefreshAttachments();
        reason.Refresh();
    }

    private void ReadInfectionRules()
    {
        // Modes other than a race read the wolf keys, for example "wolf_blue_speed".
        string mode = Mode.IsRace() ? "race" : "wolf";
        RemainCoolTimeInfection = MasterDatas.GetParam("sleep_time_infection", 10);
        _gatiBlueStatus = new GatiBlueStatus(
            SkinId: (int)MasterDatas.GetParam($"{mode}_blue_id", 1),
            Speed: MasterDatas.GetParam($"{mode}_blue_speed", 5),
            Time: MasterDatas.GetParam($"{mode}_blue_life_time", 5));
    }

    private void RefreshCoolTimeIntectionAppear()
    {
        if (!IsInfection)
            return;

        // Each call takes off one whole interval, so this must run once per StateCheckInterval.
        if (Field is not null && IngameService.HasCompletedCountDown && IsMine)
            RemainCoolTimeInfection -= StateCheckInterval;
        if (RemainCoolTimeInfection > 0 || _hasInfectionCoolTimeFinished)
            return;

        // Makes the pose and the chat message below come only at the first expiry.
        _hasInfectionCoolTimeFinished = true;
        if (IsMe && !Mode.WithChangeBlue())
        {
            PlayStopAnimation(Direction.Down);
            Chat(CharaName.Red(), "ヴォルゲとなって襲いかかる！".Red(), ChatColorType.Yellow, ChatNotifyType.All);
        }
    }

    /// <summary>The monster that a human turns into.</summary>
    private readonly record struct GatiBlueStatus(int SkinId, float Speed, float Time);
}
