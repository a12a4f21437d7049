/*
 * Ties a button to one gacha price and guards the way from tap to draw. TapAsync shuts out
 * repeated taps and calls ExecuteGachaAsync, which checks the price and either hands the draw to
 * Delegate or offers help with the missing currency. The price is worked out from GachaTerm at
 * each read, so the term has to be set before a draw. Once the button has started, setting a term
 * also repaints it.
 */
namespace Torvane0.Outgame;

/// <summary>Runs the draw of a button whose price can be paid.</summary>
public interface IGachaDrawButtonDelegate
{
    /// <summary>
    /// Called after the price check has passed. A tap passes a null random, and a cancellation is
    /// swallowed by the caller.
    /// </summary>
    Task ExecuteGachaAsync(GachaDrawButton gachaDrawButton, SeededRandom? random, CancellationToken cancellationToken);
}

/// <summary>What a draw button does while its price cannot be paid.</summary>
public enum TypeOnDrawCompleted
{
    /// <summary>
    /// Leaves the button in view; RefreshState reacts to Hidden alone.
    /// </summary>
    Disabled = 0,
    Hidden = 1,
}

/// <summary>Draws one price of one term. <paramref name="gachaPriceId"/> holds where the term's price table names no other.</summary>
public sealed partial class GachaDrawButton(
    GachaPriceIdType priceIdType = GachaPriceIdType.None, int gachaPriceId = 0, TypeOnDrawCompleted type = TypeOnDrawCompleted.Disabled)
    : Component
{
    private const double GroupIdsHoldSeconds = 1.2;

    private readonly GachaPriceIdType _purchaseGachaDrawButtonType = priceIdType;
    private int _gachaPriceId = gachaPriceId;
    private bool _isProcessing;

    public ReactiveProperty<GachaTermEntity?> GachaTerm { get; } = new();

    public IGachaDrawButtonDelegate? Delegate { get; set; }

    /// <summary>
    /// Reading also stores: if 5 is held and the term names 12, the getter returns 12 and keeps it,
    /// even after the term is cleared. A value set from outside lasts as long as the term names no
    /// price.
    /// </summary>
    public int GachaPriceId
    {
        get => _gachaPriceId = GachaTerm.Value is { } term && TermPriceId(term) is > 0 and var id ? id : _gachaPriceId;
        set => _gachaPriceId = value;
    }

    public GachaPriceEntity Price => MasterDatas.List<GachaPriceEntity>().Get(GachaPriceId);

    /// <summary>
    /// Can be called without a tap, in which case _isProcessing is not consulted.
    /// </summary>
    public async Task ExecuteGachaAsync(SeededRandom? random, CancellationToken cancellationToken)
    {
        if (GachaTerm.Value is not { } term)
        {
            Log.Error("GachaTerm is`null.");
            return;
        }

        GachaService.GachaResultMode = GachaResultMode.Normal;
        // Checked again at the moment of the draw, because the balance may have changed since the
        // last Refresh and a button with a video offer stays live while unpayable. A payable draw
        // without a Delegate does nothing.
        if (!CanPay(term, random))
            await OfferHelpAsync(Price, cancellationToken);
        else if (Delegate is not null)
            await Delegate.ExecuteGachaAsync(this, random, cancellationToken).SuppressCancellation();
    }

    protected override void OnStart()
    {
        _components.Button.OnClick.RefreshListenerWithSE(() => TapAsync().Forget());
        // The subscription replays the current value, so a term set before the start is painted at
        // once, and the filter keeps null from reaching Refresh.
        GachaTerm.WhereNotNull().Subscribe(_ => Refresh()).AddTo(this);
        if (!ApplicationExtension.IsPrd)
            ShowGroupIdsWhenHeld();
    }

    private int TermPriceId(GachaTermEntity term)
    {
        var table = term.GachaPriceIdTable();
        var column = _purchaseGachaDrawButtonType switch
        {
            GachaPriceIdType.Purchase1 => table.purchase_1,
            GachaPriceIdType.Purchase10 => table.purchase_10,
            GachaPriceIdType.Limited5 => table.limited_5,
            GachaPriceIdType.Limited10 => table.limited_10,
            GachaPriceIdType.Coin1 => table.coin_1,
            GachaPriceIdType.Coin10 => table.coin_10,
            _ => 0,
        };
        // Zero or less means that the table names no price, as for types outside the switch. The
        // consecutive-tap price is tried next, and if that is not positive either, GachaPriceId
        // keeps its stored id.
        return column > 0 ? column : term.ConsecutiveTapPurchaseGachaPriceId();
    }

    /// <summary>
    /// The free coin draw is passed in, so that the check can take it into account.
    /// </summary>
    private bool CanPay(GachaTermEntity term, SeededRandom? random) =>
        GachaService.CanConsume(Price, GachaService.CanDrawFreeCoin(term, GachaPriceId), term.id, random).IsSuccess();

    // More currency is no help once the draws are used up.
    private bool HasVideoOffer(GachaPriceEntity price) =>
        price.not_enough_token_video_id > 0 && GachaService.IsRemainCountNotZero(price, GachaTerm.Value?.id ?? 0);

    private async Task TapAsync()
    {
        if (_isProcessing)
            return;

        // Set before the first await, so a second tap during a draw is dropped.
        _isProcessing = true;
        if (AttackDataService.I.PlayerAttack.Value?.TutorialStep == AttackTutorialStep.DrawGacha_4_Playing)
            AttackTutorial.Finish();

        try
        {
            await ExecuteGachaAsync(random: null, Lifetime).SuppressCancellation();
        }
        finally
        {
            // Released on failure and cancellation too, or the button would ignore later taps.
            _isProcessing = false;
        }
    }

    /// <summary>Offers a video for some of the missing currency while today's offers last, and otherwise says what is missing.</summary>
    private async Task OfferHelpAsync(GachaPriceEntity price, CancellationToken cancellationToken)
    {
        if (HasVideoOffer(price))
        {
            var offer = MasterDatas.List<NotEnoughTokenVideoEntity>().Get(price.not_enough_token_video_id);
            var taken = PlayerDatas.GetOrAdd<PlayerNotEnoughTokenVideoEntity>(offer.id);
            // Must come before Progress is read, or a count due for a reset could use up the
            // offers.
            taken.ResetAndSaveIfEnable();
            // With a limit of 3, a Progress of 0 to 2 makes the offer and 3 goes on to the message
            // below.
            if (taken.Progress < offer.limit_count)
            {
                if (await PopupSpecialChance.ShowAsync(offer, taken, cancellationToken))
                    Refresh();
                // Returns even if the player declined, so that the shortage message does not
                // follow the offer.
                return;
            }
        }

        var currency = RewardSentenceUtil.Title(price.ConsumeType().ToRewardType());
        GlobalEventDispatcher.Invoke(DispatchEventType.ShowMessagePopup, $"{currency}が足りません", "必要数を集めて再チャレンジしよう！");
    }

    private void ShowGroupIdsWhenHeld()
    {
        var (trigger, isHeld) = (_components.Button.Node.AddComponent<PointerTrigger>(), new Subject<bool>());
        trigger.Down.AddListener(_ => isHeld.OnNext(true));
        trigger.Up.AddListener(_ => isHeld.OnNext(false));
        // Debounce passes on the last state once 1.2 seconds go by without a change. A release
        // after 0.5 seconds leaves false, which is filtered out, while a longer hold leaves true
        // and shows the ids.
        isHeld.Debounce(TimeSpan.FromSeconds(GroupIdsHoldSeconds)).Where(held => held).Subscribe(_ => GlobalEventDispatcher.Invoke(
            DispatchEventType.ShowMessagePopup,
            "GachaGroupIds",
            string.Join(",", GachaService.GetGachaGroupIds(Price, GachaTerm.Value ?? new())))).AddTo(this);
    }
}
