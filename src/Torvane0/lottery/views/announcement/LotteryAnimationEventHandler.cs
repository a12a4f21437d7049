namespace Torvane0.Lottery;

/// <summary>Passes on the events of the announcement's clips, which its sounds are tied to.</summary>
public sealed class LotteryAnimationEventHandler : Component
{
    private readonly Subject<Unit> _onShowTitle = new();
    private readonly Subject<LotteryWinningGrade> _onShowGrade = new();

    public Observable<Unit> OnShowTitle => _onShowTitle;

    public Observable<LotteryWinningGrade> OnShowGrade => _onShowGrade;

    public void ShowTitle() => _onShowTitle.OnNext(Unit.Default);

    public void ShowGrade(LotteryWinningGrade grade) => _onShowGrade.OnNext(grade);

    protected override void OnDestroy() => Disposable.Dispose(_onShowTitle, _onShowGrade);
}
