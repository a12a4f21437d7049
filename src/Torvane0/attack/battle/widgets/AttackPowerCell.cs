/*
 * Buys levels of one stat for as long as its button is held. Press notes the total attack value,
 * starts a frame interval and buys the first level through Tick, which calls LvUp and redraws on
 * success. Release stops the interval, saves once for the whole hold and, if the last try
 * succeeded, may show the attack banner and the special chance. Between presses, Refresh follows
 * the published player row.
 */
namespace Torvane0.Outgame;

/// <summary>One stat, with a button that buys level after level while it is held.</summary>
public sealed partial class AttackPowerCell(MyPowerType powerType) : Component
{
    /// <summary>
    /// Counted in frames, so the pace follows the frame rate: at 60 frames a second this buys six
    /// levels a second.
    /// </summary>
    private const int RepeatFrames = 10;
    private const int FlashFrames = 3;
    private const float FlashScale = 1.1f;

    private readonly MyPowerType _powerType = powerType;
    private AttackHomeTotalAttackValueChanged? _attackValueChangedView;
    private IDisposable? _hold;
    private CancellationTokenSource? _cts;
    private BigInteger _totalAttackValueBeforeLvUp;
    /// <summary>
    /// The outcome of the latest Tick, cleared by Press and read by Release.
    /// </summary>
    private bool _isLvUpSuccessed;

    public IAttackPowerCellDelegate? Delegate { get; set; }

    /// <summary>Runs once, at the first attempt.</summary>
    public Action? HideTutorial { get; set; } = () => Scene.Find<AttackTutorial>()?.Hide();

    public bool LvUp()
    {
        var error = _powerType.LvUp();
        if (error == PowerErrorType.NoError)
            GAM.I?.PlaySeAsync("se_power_up").Forget();
        else
            Log.Warning($"{error}");

        HideTutorial?.Invoke();
        HideTutorial = null;
        return error == PowerErrorType.NoError;
    }

    public void ShowSpecialChanceIfCan()
    {
        // Offered when the coins buy no level of any stat and the popup's own state allows it.
        if (AttackDataService.I.PlayerAttack.Value is not { } row || AttackDataService.CanLvUpAny(row.Coin)
            || PopupAttackAdSpecialChance.GetSpecialChanceState() != AttackSpecialChanceState.ReadyToShow)
            return;

        // The showing is counted before the popup is asked for.
        row.TodaySpecialChanceShownCount++;
        row.LastSpecialChanceShownAt = (long)MWUtil.Time.GetNow();
        PopupAttackAdSpecialChance.ShowAsyncIfCan(Lifetime).Forget();
    }

    protected override void OnStart()
    {
        // A click alone cannot tell how long the button is held, so the down and up events are
        // used.
        var pointer = _button.Node.AddComponent<PointerTrigger>();
        pointer.Down.AddListener(_ => Press());
        pointer.Up.AddListener(_ => Release());
        AttackDataService.I.PlayerAttack.Subscribe(Refresh).AddTo(this);
    }

    protected override void OnDestroy()
    {
        // A cell destroyed under the finger gets no Release, and its interval would go on buying.
        _hold?.Dispose();
        _cts?.Dispose();
    }

    private void Press()
    {
        (_isLvUpSuccessed, _totalAttackValueBeforeLvUp) = (false, MyPowerType.Attack.GetTotalValue());
        Delegate?.AttackPowerCellPointerDown();

        // The first level is bought at once, since a click can be over within the frame.
        var period = DebugService.Attack.CanEnhanceSpeedy ? RepeatFrames / 2 : RepeatFrames;
        // A second press without a release would otherwise leave two intervals buying side by
        // side.
        _hold?.Dispose();
        _hold = Observable.IntervalFrame(period).Subscribe(_ => Tick());
        Tick();
    }

    private void Tick()
    {
        _isLvUpSuccessed = LvUp();
        // A failed try does not end the hold: the next interval tries again and buys if coins have
        // come in meanwhile.
        if (!_isLvUpSuccessed)
            return;

        // The row is published before the new value is.
        Refresh(AttackDataService.I.PlayerAttack.Value);
        FlashAsync().Forget();
        AttackBattle.PublishMission();
    }

    private void Release()
    {
        _hold?.Dispose();
        PlayerDatas.SaveAsync([typeof(PlayerChallengeDetailEntity), typeof(PlayerAttackEntity)]).Forget();
        if (_isLvUpSuccessed && _powerType == MyPowerType.Attack)
            ShowBanner();
        if (_isLvUpSuccessed)
            ShowSpecialChanceIfCan();
        Delegate?.AttackPowerCellPointerUp();
    }

    private void ShowBanner()
    {
        // A new banner cancels the one still running. The token is linked to Lifetime, so the
        // banner also ends with the cell.
        _cts?.Cancel();
        _cts?.Dispose();
        _cts = CancellationTokenSource.CreateLinkedTokenSource(Lifetime);
        var change = (AttackTotalAttackValueType.Party, _totalAttackValueBeforeLvUp, MyPowerType.Attack.GetTotalValue());
        _attackValueChangedView ??= Scene.Find<AttackHomeTotalAttackValueChanged>(includeInactive: true);
        _attackValueChangedView?.ShowAsync(change, _cts.Token).Forget();
    }

    private async Task FlashAsync()
    {
        Light(true);
        // Three frames is shorter than the repeat of 10, or 5 at the debug speed, so one flash is
        // over before the next begins.
        await Wait.Frames(FlashFrames, Lifetime);
        Light(false);

        void Light(bool isOn)
        {
            Array.ForEach(_scaledObjects, piece => piece.LocalScale = new(isOn ? FlashScale : 1));
            _highlight.SetActive(isOn);
        }
    }

    private void Refresh(PlayerAttackEntity? playerData)
    {
        if (playerData is null)
            return;

        var error = _powerType.ValidateCanLvUp(playerData.Coin);
        _textLv.Text = $"Lv.{_powerType.Lv()}";
        _textValue.Text = _powerType.ValueText().Yellow();
        // At the top level, or without a cost row, there is no price to show, so Cost is not
        // called. When coins are merely short, the price stays visible and just the button and
        // badge go off.
        var isAtTop = error is PowerErrorType.AlreadyMaxLv or PowerErrorType.NoCostMaster;
        _textLvUpCost.Text = isAtTop ? "-" : _powerType.Cost().ToReadableString();
        _button.Interactable = _imageBadge.Node.Active = error == PowerErrorType.NoError;
    }
}
