namespace Torvane0.ATT.Runtime;

/// <summary>A consent popup. It stays in its canvas and only reports its buttons.</summary>
public abstract class AttBasePopup : BaseAnimator
{
    protected Button acceptButton = null!;
    protected Button? closeButton;
    protected Label titleText = null!;
    protected Label announceText = null!;

    private readonly Subject<bool> _acceptButtonSubject = new();
    private readonly Subject<bool> _closeButtonSubject = new();

    public Observable<bool> AcceptButtonAsObservable => _acceptButtonSubject;
    public Observable<bool> CloseButtonAsObservable => _closeButtonSubject;

    public abstract void SetMasterData(AttMasterData texts);

    /// <summary>The line that promises a reward, on a panel that an empty text hides.</summary>
    protected static void ShowPromise(Label appText, string text) => (appText.Text, appText.Node.Parent!.Active) = (text, text.Length > 0);

    protected override void OnCreate()
    {
        base.OnCreate();
        acceptButton.OnClickAsObservableWithSE().Subscribe(_ => _acceptButtonSubject.OnNext(true)).AddTo(this);
        closeButton?.OnClickAsObservableWithSE().Subscribe(_ => _closeButtonSubject.OnNext(true)).AddTo(this);
    }
}
