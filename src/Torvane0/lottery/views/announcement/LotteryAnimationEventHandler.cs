/*
 * Turns calls made by animation clips into two streams, one for the title and one for a grade. A
 * clip event calls a Show method here, the method pushes its value, and whoever subscribed, such
 * as the popup, plays the sound. The methods take no arguments, so each grade has a method of its
 * own.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>Passes on the events of the announcement's clips, which its sounds are tied to.</summary>
public sealed class LotteryAnimationEventHandler : Component
{
    private readonly Subject<Unit> _onShowTitle = new();
    private readonly Subject<LotteryWinningGrade> _onShowGrade = new();

    public Observable<Unit> OnShowTitle => _onShowTitle;

    public Observable<LotteryWinningGrade> OnShowGrade => _onShowGrade;

    public void ShowTitle() => _onShowTitle.OnNext(Unit.Default);

    public void ShowGrade1() => _onShowGrade.OnNext(LotteryWinningGrade.First);

    public void ShowGrade2() => _onShowGrade.OnNext(LotteryWinningGrade.Second);

    public void ShowGrade3() => _onShowGrade.OnNext(LotteryWinningGrade.Third);

    public void ShowGrade4() => _onShowGrade.OnNext(LotteryWinningGrade.Fourth);

    public void ShowGrade5() => _onShowGrade.OnNext(LotteryWinningGrade.Fifth);

    public void ShowGrade6() => _onShowGrade.OnNext(LotteryWinningGrade.Sixth);

    /// <summary>
    /// Both subjects end with the component, so no clip may call a Show method after this.
    /// </summary>
    protected override void OnDestroy() => Disposable.Dispose(_onShowTitle, _onShowGrade);
}
