/*
 * Shows the stored party and waits for the start or a change. Init draws the party through the
 * panel, which also redraws itself after a change, so nothing here has to listen for it.
 * OnTapStart begins with closing the popup, and the opener adds the start of the battle with +=,
 * since an assignment would lose the closing.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Shows the stored party before a party battle, with a last chance to change it.</summary>
public sealed class PopupGatiBattleStartConfirmation : BasePopup
{
    private GatiBattlePartyPanel _party = null!;
    private Button _selectPartyButton = null!;
    private Button _startButton = null!;

    /// <summary>Closes the popup; an opener adds what follows.</summary>
    public Action? OnTapStart { get; set; }

    public static string Path() => ResourcesData.PopupPath + "PopupGati/PopupGatiBattleStartConfirmation";

    public void Init() => _party.ShowCurrent();

    protected override Node Layout() => Dialog(
        title: _Title = Heading(VorgelGameMode.Gati.Title()!),
        body: _party = Node.Create<GatiBattlePartyPanel>(),
        buttons: [_selectPartyButton = SecondButton("パーティ変更"), _startButton = PrimaryButton("出撃")],
        close: _NoButton = CloseButton());

    protected override void OnCreate()
    {
        base.OnCreate();
        OnTapStart = () => Hide();
        _selectPartyButton.OnClickAsObservableWithSE().Subscribe(_ => OnTapSelect()).AddTo(this);
        _startButton.OnClickAsObservableWithSE().Subscribe(_ => OnTapStart?.Invoke()).AddTo(this);
    }

    private void OnTapSelect()
    {
        // Comes before the list opens, because the list reads the unlocked monsters once in its
        // Init and would not see a later change.
        GatiService.ReleaseGatiBlue();
        _party.OpenPartySelect();
    }
}
