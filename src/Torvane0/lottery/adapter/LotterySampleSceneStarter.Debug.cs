/*
 * Gives testers a reset, a sure win and jumps in time, all working on the same model and adapter
 * data as the real lottery.
 */
namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

partial class LotterySampleSceneStarter
{
    /// <summary>Reads the tables again, after the debug menu has emptied the player's.</summary>
    public async Task AllResetAsync()
    {
        // On a first start this registers the services before it returns, since start-up runs
        // synchronously up to its first wait.
        StartIfNeeded();
        await SetupSampleData();
        SetStatus("リセットしました");
    }

    public void PublishWinningLotteryTicket()
    {
        Model.PublishWinningLottery();
        // The model has just appended one row to each list, so the last entries belong together.
        var (held, ticket) = (Adapter.SamplePlayerPossessionLotteries[^1], Adapter.SamplePlayerLotteries[^1]);
        ReportTicket("テスト用の当選くじ発行しました", held.PossessionLotteryId, ticket.Set, ticket.Number);
    }

    public void ChangeCurrentAtToDistributionPeriod()
    {
        _periodShowPanel.UpdateSampleCurrentAt(SampleTime);
        Model.ChangeCurrentAtToDistributionPeriod();
    }

    public void ChangeCurrentAtToPresentationPeriod()
    {
        SetStatus($"当選くじの検証を行うため、内部時間を変えます {Adapter.ToDateTimeString(Model.SampleCurrentAt)}");
        _periodShowPanel.UpdateSampleCurrentAt(SampleTime);
        Model.ChangeCurrentAtToPresentationPeriod();
    }
}
