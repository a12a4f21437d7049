namespace Torvane0.Lottery;

// TODO(lottery): the status views and the three lists
partial class LotterySampleSceneStarter
{
    public void ShowLotteryPrizes() { }

    public void ShowLotteryTickets() { }

    public void ShowWonLotteryTickets() { }

    private void SetupViews() { }

    private void ShowSampleTime() { }

    private void SetStatus(string status) => Log.Info(status);
}
