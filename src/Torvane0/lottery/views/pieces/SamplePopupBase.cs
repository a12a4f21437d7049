/*
 * Gives a popup its opening and closing: Show plays one state of the root's Animator, and a close
 * or yes tap leads to Hide, which plays the other and then raises OnClose. A subclass has to call
 * ListDialog while building its layout, because OnCreate already needs the close button that it
 * makes.
 */
using Fenmoor.Shared.Extension;
using Fenmoor.Shared.UI;
using Fenmoor.SharedOutGame.Common.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>A popup of the lottery that opens and closes with the states "Show" and "Hide" of its root.</summary>
public abstract class SamplePopupBase : Component, IPopupOperate
{
    private static readonly string _showAnimationKey = LotteryLook.Show;
    private static readonly string _hideAnimationKey = LotteryLook.Hide;

    private readonly Subject<Unit> _onClose = new();
    private SampleCommonButton _closeButton = null!;
    private bool _isHiding;

    public Observable<Unit> OnClose => _onClose;

    public virtual Observable<Unit> YesButtonInput => Observable.Never<Unit>();

    public Observable<Unit> CloseButtonInput => _closeButton.OnClick;

    private Animator Transition => GetComponent<Animator>()!;

    public void Show() => Transition.Play(_showAnimationKey, 0);

    public void Hide()
    {
        // _isHiding is never reset, so OnClose fires at most once, however many taps or calls
        // follow.
        if (_isHiding)
            return;
        _isHiding = true;
        Transition.PlayAsObservable(_hideAnimationKey).Subscribe(_ =>
        {
            _onClose.OnNext(Unit.Default);
            _onClose.OnCompleted();
        }).AddTo(this);
    }

    protected override void OnCreate()
    {
        // Setup comes first because SampleCommonButton.OnClick fixes the throttle span when it is
        // read; read earlier, the span would be zero and quick second taps would pass.
        _closeButton.Setup(SampleConst.SE.Close, 1000);
        YesButtonInput.Merge(CloseButtonInput).Subscribe(_ => Hide()).AddTo(this);
    }

    /// <summary>A dialog with a close button, over a blur of what is behind it.</summary>
    protected Node ListDialog(string title, Node body)
    {
        _closeButton = QuietButton().Named("Close").Node.AddComponent<SampleCommonButton>();
        var frame = Dialog(Heading(title), body, [_closeButton]);
        Node.Create(new DualBlurScreenCapture(), frame).Node.SetAsFirstSibling();
        return frame;
    }
}
