namespace Torvane0.Outgame.Popup;

/// <summary>
/// One opening of a popup: made by <see cref="Open{T}"/>, destroyed once hidden. Its layout sets the fields that it has and leaves the
/// others null. Each button closes it unless its event is replaced. Overrides of the hooks must call the base first.
/// </summary>
public abstract class BasePopup : BaseAnimator
{
    public const string ShowStateName = "Show";
    public const string HideStateName = "Hide";

    protected Label _Title = null!;
    protected Label _Description = null!;
    protected Button _OkButton = null!;
    protected Button _NoButton = null!;
    protected Button _ThirdButton = null!;
    protected Button _FourthButton = null!;

    private Action? _hideCallbacks;

    public Label Title => _Title;
    public Label Description => _Description;
    public Button OkButton => _OkButton;
    public Button NoButton => _NoButton;
    public Button ThirdButton => _ThirdButton;
    public Button FourthButton => _FourthButton;
    public Label? OkText => _OkButton?.Label;
    public Label? NoText => _NoButton?.Label;
    public Label? ThirdText => _ThirdButton?.Label;

    public Action? OkEvent { get; set; }
    public Action? NoEvent { get; set; }
    public Action? ThirdEvent { get; set; }
    public Action? FourthEvent { get; set; }

    /// <summary>Runs once the popup has faded out, just before it is destroyed.</summary>
    public Action? OnHide { get; set; }

    public bool IsHiding { get; private set; }

    /// <summary>Opens a T above all others, or logs an error and gives null. A suffix picks a variant template.</summary>
    public static T? Open<T>(Action? onShownCb = null, string suffix = "") where T : BasePopup =>
        PM.I.Open<T>(PopupService.TemplatePath(typeof(T)) + suffix, PopupService.LoadType(typeof(T)), onShownCb);

    public Task ShowAsync()
    {
        var isShown = false;
        Show(() => isShown = true);
        return Wait.Until(() => isShown || !this.IsAlive);
    }

    /// <summary>Closes the popup. Asking again while it closes only adds the callback.</summary>
    public override void Hide(Action? onAfterCb = null)
    {
        _hideCallbacks += onAfterCb;
        if (IsHiding || !this.IsAlive)
            return;

        IsHiding = true;

        // Or a second button could still answer while the popup fades.
        Node.GetOrAddComponent<CanvasGroup>().Interactable = false;
        Play(HideStateName, FinishHiding);
    }

    /// <summary>Ends once the popup has closed. Cancelling leaves it open.</summary>
    public Task WaitForCloseAsync(CancellationToken cancellationToken = default) => Wait.While(() => !IsDestroying, cancellationToken);

    /// <summary>Keeps the present day and term for as long as the popup is open, so that its answer is booked to them.</summary>
    public void HoldClock() => MWUtil.Time.Hold().AddTo(this);

    protected override void OnCreate()
    {
        base.OnCreate();
        if (this is IPopupEntry)
            HoldClock();
        OkEvent = NoEvent = ThirdEvent = FourthEvent = () => Hide();
        if (Node.Find("Wrapper/Button_Close")?.GetComponent<Button>() is { } cross && cross != _NoButton)
            _OkButton ??= cross;
    }

    protected override void OnStart()
    {
        Bind(_OkButton, () => OkEvent);
        Bind(_NoButton, () => NoEvent);
        Bind(_ThirdButton, () => ThirdEvent);
        Bind(_FourthButton, () => FourthEvent);
    }

    private void Bind(Button? button, Func<Action?> currentEvent) =>
        button?.OnClickAsObservableWithSE().Subscribe(_ => currentEvent()?.Invoke()).AddTo(this);

    // A failing callback must not leave an invisible blocker over the game.
    private void FinishHiding()
    {
        try
        {
            _hideCallbacks?.Invoke();
            OnHide?.Invoke();
        }
        finally
        {
            Node.Destroy();
        }
    }
}
