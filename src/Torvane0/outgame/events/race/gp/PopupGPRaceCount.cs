/*
 * Lets the player pick a stake with a slider or the plus and minus buttons. The slider's value is
 * the only record of the choice: the buttons change it, its listener redraws the texts, and OK
 * reads it. OK then stores the stake in the race service and passes it to the opener's callback.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Asks how many tickets to stake on a grand prix race. They multiply its points.</summary>
public sealed class PopupGPRaceCount : BasePopup, IPopupRaceGp
{
    /// <summary>
    /// The least stake, and also what the hub checks before it opens this popup.
    /// </summary>
    public const int NeedTicketNumber = 1;

    private const int MostTickets = 100;

    private Label _textOwnTicket = null!;
    private Label _textNeedTicket = null!;
    private Label _textUseTicket = null!;
    private Label _textRate = null!;
    private Slider _sliderUseTicket = null!;
    private Button _buttonMinus = null!;
    private Button _buttonPlus = null!;

    /// <summary>
    /// Set by the opener after opening; called with the stake on OK.
    /// </summary>
    public Action<int>? OnStartGPRace { get; set; }

    /// <summary>
    /// The cast loses nothing, since OnStart sets the slider to whole numbers.
    /// </summary>
    private int Tickets => (int)_sliderUseTicket.Value;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("チケットを使う"),
        body: Column(
            Icon("Icons/Reward/RaceGPTicket", 112),
            _textRate = GoldText(size: Theme.TextTitle),
            Well(
                Count("所持チケット", _textOwnTicket = Line()),
                Count("必要チケット", _textNeedTicket = Line()),
                Divider(),
                Count("使用チケット", _textUseTicket = Line(size: Theme.TextLarge))).Stretched(),
            Row(
                _buttonMinus = SmallButton("−", Tone.Violet).Wide(72).Named("Minus"),
                _sliderUseTicket = SliderBar().Growing(),
                _buttonPlus = SmallButton("＋", Tone.Violet).Wide(72).Named("Plus")).Gap(Theme.Margin).Stretched(),
            Caption("チケットはレースが始まるときに使われます")),
        buttons: [_NoButton = QuietButton(GlobalWord.Cancel), _OkButton = PrimaryButton("参加する")]);

    protected override void OnCreate()
    {
        base.OnCreate();
        OkEvent += () =>
        {
            // Stored before the callback runs, so a race started by it finds the stake in place.
            // No tickets are taken here.
            RaceGPService.BetTickets = Tickets;
            OnStartGPRace?.Invoke(Tickets);
        };
    }

    protected override void OnStart()
    {
        base.OnStart();
        var held = RaceGPService.CurrentTicket;
        _textOwnTicket.Text = $"{held:000}";
        _textNeedTicket.Text = $"{NeedTicketNumber:000}".Red();
        _sliderUseTicket.WholeNumbers = true;
        // Holding 30 allows 30, and holding 250 allows 100. Holding 0 still gives 1, so the
        // maximum doesn't fall below the minimum.
        _sliderUseTicket.MaxValue = Math.Clamp(held, NeedTicketNumber, MostTickets);
        _sliderUseTicket.MinValue = _sliderUseTicket.Value = NeedTicketNumber;
        _sliderUseTicket.OnValueChanged.AddListener(_ => ShowStake());
        _buttonMinus.OnClick.RefreshListenerWithSE(() => _sliderUseTicket.Value--);
        _buttonPlus.OnClick.RefreshListenerWithSE(() => _sliderUseTicket.Value++);
        // The first value was set before the listener was added, so the texts are drawn once by
        // hand.
        ShowStake();
    }

    private static Node Count(string name, Label amount) => Row(Line(name), Spring(), amount).Stretched();

    /// <summary>
    /// Runs on each slider change; a stake of 5 shows as 5 times the points and "005" tickets.
    /// </summary>
    private void ShowStake()
    {
        _textRate.Text = $"獲得GP {Tickets} 倍";
        _textUseTicket.Text = $"{Tickets:000}".Yellow();
    }
}
