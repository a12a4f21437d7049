namespace Torvane0.Ingame;

/// <summary>A card over the field that shows for a moment and takes no touches.</summary>
public abstract class ItemNotice : Component
{
    private BaseAnimator _animator = null!;
    private IDisposable? _hideTimer;

    public enum State { Hidden, Shown }

    public State CurState { get; private set; }

    protected virtual void OnHidden() { }

    protected Node Frame(Node card) =>
        card.Untouchable().Hidden().With(new Animator(Overlay.Show, Overlay.Hide)).With(_animator = new BaseAnimator());

    /// <summary>Shows the card from the start of its entrance, for the full time.</summary>
    protected void Appear()
    {
        SetActive(true);
        CurState = State.Shown;
        _animator.Show();
        var seconds = TimeSpan.FromSeconds(MasterDatas.GetParam("second_for_hide_itempop", 1.6f));
        _hideTimer = Observable.Timer(seconds).Subscribe(_ => _animator.Hide(HideAtOnce));
    }

    protected void HideAtOnce()
    {
        _hideTimer?.Dispose();
        CurState = State.Hidden;
        SetActive(false);
        OnHidden();
    }

    protected override void OnDestroy() => _hideTimer?.Dispose();
}
