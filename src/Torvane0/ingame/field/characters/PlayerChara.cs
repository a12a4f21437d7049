/*
 * Drives a character from creation through its frames. OnCreate sets defaults and starts
 * InitAsync, OnStart reports the join where that is due, and OnUpdate handles death, input,
 * movement, monster work and timers in that order. InitAsync waits for the master data, and
 * _isInited holds UpdateOthers back until it is through. UpdateTimers counts frames and calls
 * RefreshState, which gathers the work that need not run in each frame.
 */
namespace Torvane0.Ingame;

/// <summary>Every character of a match: the player, the copies of the other players, computer humans, party members and monsters.</summary>
public sealed partial class PlayerChara : MoveObject
{
    /// <summary>The period of the state refresh, in which the mist, revival and infection timers count.</summary>
    public const float StateCheckInterval = 0.5f;

    /// <summary>
    /// Whole frames between two refreshes: 60 steps a second would give 0.5 * 60 = 30.
    /// </summary>
    private const int StateCheckFrames = (int)(StateCheckInterval * Time.StepsPerSecond);

    private int _framesToStateCheck;
    private int _age;
    private bool _isInited;
    private bool? _isOfficial;

    public string CharaName { get; set; } = "";

    /// <summary>Set by the name plate, so that icons can stand beside it.</summary>
    public float NameWidth { get; set; }

    /// <summary>Counts from 1; -1 until it is known.</summary>
    public int StartIndex { get; set; } = -1;

    public ZurezovTeam CurTeam { get; set; }
    public RankTypeDravikFive RankTypeDravikFive { get; set; }
    public PassiveStatusModel PassiveStatus { get; } = new();
    public Action<TreasureSender>? OnGetTreasure { get; set; }

    public bool IsOtherPlayersHuman => !IsNPC && IsHumanTeam;
    /// <summary>
    /// The answer is cached only once the player id is long enough. Before that it is false and
    /// stays open, so an early question can't fix a wrong answer for the rest of the match.
    /// </summary>
    public bool IsOfficial => _isOfficial ?? (!IsPlayerIdMissing() && (_isOfficial = IsOnOfficialList).Value);
    public bool IsDravikFiveEscaped => IngameCharaService.GetIngamePlayerInfo(this).IsDravikFiveEscaped;

    private static VorgelGameMode Mode => IngameService.CurrentGameMode;
    private static bool IsDravikFive => Mode == VorgelGameMode.DravikFive;
    private static bool IsRaceOrGati => Mode.IsRace() || Mode == VorgelGameMode.Gati;
    private static bool IsBossMap => IngameService.CurOfflineMapType.IsExBoss();
    private static bool IsLonely => Multiplayer.CurrentRoom.IsLonely();

    private bool IsOnOfficialList => MasterDatas.IsOfficial(PlayerId, RankingImageId, CharaName);

    public bool IsPlayerIdMissing() => PlayerId.Length < ShortestPlayerId;

    public void InitCharaNameAndIndex(string charaName, int startIndex, Action<PlayerChara>? onJoinCB = null)
    {
        CharaName = charaName;
        // The argument counts from 0, so the first player gets 1. Name and index are set before
        // the callback, which may read them.
        StartIndex = startIndex + 1;
        onJoinCB?.Invoke(this);
    }

    /// <summary>
    /// The infected name comes first, so that in the wolf mode even the logging display, which
    /// shows cell and state, doesn't replace it.
    /// </summary>
    public string GetShowName() =>
        IsInfection && Mode == VorgelGameMode.Wolf ? HiddenName
        : IsLogging && !ApplicationExtension.IsPrd ? $"{CurGrid}{CurState}"
        : CharaName;

    protected override void OnCreate()
    {
        base.OnCreate();
        IsUseWarp = Rng.Range(0, 3) == 0;
        PlayWalkAnimation(Direction.Down);
        SlippedDirection = Direction.None;
        ProgressText = "救助中";
        IsShowProgress = IsDravikFive;
        OnCompleteCB = CompleteRescue;
        NpcSleepTime = Rng.Range(0.1f, 6f);

        // The random phase spreads a hundred characters' slow work over the frames.
        _framesToStateCheck = Rng.Range(1, 10);
        InitAsync(Lifetime).Forget();
    }

    protected override void OnStart()
    {
        base.OnStart();

        // Whoever makes a character of its own joins it to the match itself.
        if (IsGatiPartyNpc || !IsMadeHere)
            GlobalEventDispatcher.Invoke(DispatchEventType.JoinPlayer, this);
    }

    protected override void OnUpdate()
    {
        bool isMe = IsMe;
        UpdateKilled();
        // The own input must be read before UpdateMove, which would otherwise move by the
        // direction of the frame before.
        if (isMe)
            UpdateMe();
        // The penalty holds only a character at rest; a step already begun is still finished, so
        // nobody freezes between two cells.
        if (!(_isPenaltyNow && IsAtRest))
            UpdateMove();
        RefreshSortOrder();
        if (IsDead)
            PlayKilledAnimation();
        UpdateMonster();
        if (!isMe && _isInited)
            UpdateOthers();
        UpdateTimers();
    }

    private async Task InitAsync(CancellationToken token)
    {
        // The barrier limits and infection rules come after this wait because they are to be read
        // from loaded data. The token ends the wait together with the character.
        await Wait.Until(() => MasterDatas.IsInited, token);
        ReadBarrierLimits();
        ReadInfectionRules();
        if (IsHumanTeam)
            InitGatiPartyIfNeededAsync(withoutParty: IsNPC, token).Forget();
        RefreshFor3D(Mode3DService.Instance.Mode != Mode3DType.None);
        _isInited = true;
    }

    private void UpdateTimers()
    {
        // Once in StepsPerSecond frames, the hate drops by one.
        if (++_age % Time.StepsPerSecond == 0)
            AddHate(-1);
        if (--_framesToStateCheck > 0)
            return;

        // With 30 frames, the counter falls from 30 to 0 on the thirtieth call, and the refresh
        // runs then.
        _framesToStateCheck = StateCheckFrames;
        RefreshState();
    }

    /// <summary>
    /// RefreshRevivableTime and RefreshBlueVoice count off StateCheckInterval per call, so calling
    /// this at any other pace would make their timers run wrong.
    /// </summary>
    private void RefreshState()
    {
        RefreshMyCharaSkinId();
        RefreshSkin();
        RefreshBarrierTime();
        RefreshRevivableTime();
        RefreshSpriteColor();
        RefreshAttachments();
        RefreshEndlessItem();
        RefreshBigFlagIdOnStanding();
        RefreshDravikFiveEscape();
        RefreshBlueVoice(StateCheckInterval);
        RefreshSyncOnlinePlayerIds();
        RefreshScale();
        RefreshPhotonSources();
        RefreshCoolTimeIntectionAppear();
        RefreshOthersPassiveStatuses();
        SyncPlayerIdIfNeeded();
        LogoutIfNeeded();
        RefreshVenomType();
        // A dead character needs the long tap, 25 unless the master data says otherwise. A living
        // one, which can be tapped only to escape a capture, needs just 0.1.
        ProgressMaxValue = IsDead ? MasterDatas.GetParam("revive_long_tap", 25) : 0.1f;
        RefreshViewMode();
    }

    private static void ShowNotification(string? message) =>
        GlobalEventDispatcher.Invoke(DispatchEventType.ShowIngameNotification, message);
}
