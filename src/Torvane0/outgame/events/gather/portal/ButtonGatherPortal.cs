/*
 * Draws a picture button of the portal from one record and reports its taps. A value set on Data
 * reaches Refresh through the subscription made in OnStart, and a tap hands the current Data to
 * Delegate, which decides where it leads. The title is kept apart from Data: it comes from the
 * constructor or SetTitle.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>
/// The flags are independent: a masked or locked button still takes taps unless CanTap is false.
/// The defaults describe an open button without a badge.
/// </summary>
public readonly record struct ButtonGatherPortalData(
    ButtonGatherPortalType ButtonType,
    GatherEntity? Gather,
    bool CanShowBadge = false,
    bool CanTap = true,
    bool CanShowMask = false,
    bool CanShowLockIcon = false,
    string? LockDescription = null);

public interface IButtonGatherPortalDelegate
{
    void ButtonGatherPortalTapped(ButtonGatherPortalData data);
}

/// <summary>A picture button of the portal.</summary>
public sealed class ButtonGatherPortal(string title) : Component
{
    private Image _imageNew = null!;
    private Node _mask = null!;
    private Node _iconLock = null!;
    private Label _textLock = null!;
    private ImageRefresher _imageRefresher = null!;
    private Button _button = null!;
    private Label _title = null!;

    public IButtonGatherPortalDelegate? Delegate { get; set; }

    public ReactiveProperty<ButtonGatherPortalData> Data { get; } = new();

    public void SetTitle(string text) => _title.Text = text;

    public void Refresh(ButtonGatherPortalData data)
    {
        // Without an event, as in the default value Data starts with, the button keeps its present
        // look.
        if (data.Gather is not { } gather)
            return;

        // Every turn of a repeating event has a new id, but the same pictures.
        var picture = $"Textures/Outgame/Gather/PotalButtons/{gather.main_image_id:000}/{data.ButtonType.Path()}";
        // Not awaited, so the states below apply while the picture is still loading.
        _imageRefresher.RefreshAddressablesAsync(Node, picture).Forget();
        _button.Interactable = data.CanTap;
        _mask.SetActive(data.CanShowMask);
        _imageNew.SetActive(data.CanShowBadge);
        // The lock and its text lie inside the mask, so they are seen only if CanShowMask is set
        // too.
        _iconLock.SetActive(data.CanShowLockIcon);
        // A missing description clears the label, so that the reason for an earlier lock does not
        // linger.
        _textLock.Text = data.LockDescription ?? "";
    }

    protected override Node Layout() => _button = Tappable(Box(
        244, 128,
        _imageRefresher = Node.Create<ImageRefresher>().Filling(),
        _title = Outlined(title).At(Anchor.Bottom, 0, 8),
        _mask = Cover(_iconLock = Icon("Lock", 36), _textLock = Outlined(size: Theme.TextSmall)).Hidden(),
        _imageNew = Badge().Hidden()));

    protected override void OnStart()
    {
        _button.OnClick.RefreshListenerWithSE(() => Delegate?.ButtonGatherPortalTapped(Data.Value));
        Data.Subscribe(Refresh).AddTo(this);
    }
}
