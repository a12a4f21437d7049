namespace Torvane0.UI;

/// <summary>Covers the button that holds it, and switches that off, until a condition is met or its delegate says so.</summary>
public sealed class LockMask(LockMaskType type) : BaseRefresher
{
    private Image _imageIcon = null!;
    private Label _text = null!;

    /// <summary>While one is set the type is ignored, and the mask changes only when a delegate is published.</summary>
    public ReactiveProperty<ILockMaskDelegate?> Delegate { get; } = new();

    public override void Refresh()
    {
        if (Delegate.Value is null)
            Draw(!type.IsUnlocked(), type.Description());
    }

    public void Reload(ILockMaskDelegate delegateValue)
    {
        Draw(delegateValue.CanShowLockMask, delegateValue.DescriptionLockMask);
        _imageIcon.SetActive(delegateValue.CanShowLockMaskIcon);
    }

    protected override Node Layout() => Cover(_imageIcon = Icon("Lock"), _text = Outlined());

    protected override void OnStart()
    {
        base.OnStart();
        Delegate.WhereNotNull().Subscribe(Reload).AddTo(this);
    }

    private void Draw(bool isLocked, string description)
    {
        SetActive(isLocked);
        _text.Text = description;
        _text.SetActive(description.Length > 0);
        Node.Parent?.GetComponent<Button>()?.Interactable = !isLocked;
    }
}

/// <summary>The owner of a lock mask that decides for itself.</summary>
public interface ILockMaskDelegate
{
    bool CanShowLockMask { get; }
    string DescriptionLockMask { get; }
    bool CanShowLockMaskIcon { get; }
}
