/*
 * Offers three buttons and passes their taps on as observables; what a tap does is up to the
 * subscriber. Layout assigns the button fields, so the observables can be read only once it has
 * run.
 */
namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>A panel of buttons for trying the lottery out by hand.</summary>
public sealed class SampleOperator : Component
{
    private Button _publishWinningLottery = null!;
    private Button _showWonLotteries = null!;
    private Button _allRset = null!;

    public Observable<Unit> OnPublishWinningLottery => _publishWinningLottery.OnClick.AsObservable();

    public Observable<Unit> OnShowWonLotteries => _showWonLotteries.OnClick.AsObservable();

    public Observable<Unit> OnAllReset => _allRset.OnClick.AsObservable();

    protected override Node Layout() => Column(
        _publishWinningLottery = SecondButton("当たりくじ発行"), _showWonLotteries = SecondButton("当選履歴"), _allRset = DangerButton("全リセット"));
}
