/*
 * Offers two modes as cards, each a button over the streak prizes of that mode. Init has to be
 * called after opening, as it sets the lock, the notice and the state of the party battle button
 * from GatiService. Taps go through two public callbacks that begin with closing the popup, and
 * the opener adds its own step to them. The tutorial link opens on top and leaves the choice open.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>A choice between survival and the party battle, each with the prizes of its streaks.</summary>
public sealed class PopupGatiBattleModeSelect : BasePopup
{
    private Button _randomMatchButton = null!;
    private Button _gatiBattleButton = null!;
    private Button _tutorialButton = null!;
    private Node _gatiBattleMask = null!;
    private Label _gatiBattleLockText = null!;
    private Node _gatiBattleCommingSoon = null!;

    /// <summary>Both close the popup; an opener adds what follows.</summary>
    public Action? OnTap100Survival { get; set; }

    public Action? OnTapGatiBattle { get; set; }

    public static string Path() => ResourcesData.PopupPath + "PopupGati/PopupGatiBattleModeSelect";

    public void Init()
    {
        // The button needs both conditions, but each has its own sign: a level that is too low
        // shows the lock cover, a mode that is not unlocked shows the chip. If both fail, both
        // signs show.
        _gatiBattleButton.Interactable = GatiService.CanPlayGatiBattle && GatiService.IsGatiBattleUnlocked;
        _gatiBattleMask.Active = !GatiService.CanPlayGatiBattle;
        _gatiBattleCommingSoon.Active = !GatiService.IsGatiBattleUnlocked;
        _gatiBattleLockText.Text = GatiService.ReleaseLevelText;
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("モード選択"),
        body: Column(
            ModeCard(ConsecutiveWinGameMode.Survival, _randomMatchButton = ModeButton(VorgelGameMode.Vs100, Tone.Amber)),
            ModeCard(ConsecutiveWinGameMode.Gati, _gatiBattleButton = ModeButton(VorgelGameMode.Gati, Tone.Teal).Holding(
                _gatiBattleMask = Cover(Outlined(VorgelGameMode.Gati.Title()!), Icon("Lock"), _gatiBattleLockText = Outlined())
                    .Tinted(Theme.Night).Hidden(),
                _gatiBattleCommingSoon = Chip("準備中", Theme.Rose).At(Anchor.TopRight, 0, 8).Hidden())),
            _tutorialButton = LinkButton("ガチバトルのあそびかた")),
        close: _NoButton = CloseButton());

    protected override void OnCreate()
    {
        base.OnCreate();
        // Set when the popup is created, so an opener has to use += afterwards; a plain assignment
        // would drop the closing. Both start from one delegate, yet adding to one leaves the other
        // unchanged.
        OnTap100Survival = OnTapGatiBattle = () => Hide();
        // The property is read at the tap and not here, so steps that the opener adds later also
        // run.
        _randomMatchButton.OnClickAsObservableWithSE().Subscribe(_ => OnTap100Survival?.Invoke()).AddTo(this);
        _gatiBattleButton.OnClickAsObservableWithSE().Subscribe(_ => OnTapGatiBattle?.Invoke()).AddTo(this);
        _tutorialButton.OnClickAsObservableWithSE().Subscribe(_ => ShowTutorialPopup()).AddTo(this);
    }

    /// <summary>
    /// Not awaited, so the tap handler returns while the tutorial is still open.
    /// </summary>
    private static void ShowTutorialPopup() => TutorialType.HowtoGati.ShowPopupAsync(isAlwaysShowButton: true).Forget();

    private static Button ModeButton(VorgelGameMode mode, Tone tone) =>
        FaceButton(tone, Icon($"Icons/Mode/{mode}", 64), Outlined(mode.Title()!, Theme.TextLarge)).Sized(456, 104);

    private static Node ModeCard(ConsecutiveWinGameMode mode, Button button) =>
        Well(button, Node.Create(new ConsecutiveWinsRewardWrapComponent(mode)));
}
