/*
 * Shows three captions whose texts arrive ready formatted. SetPeriod fills all of them, while
 * UpdateSampleCurrentAt lets the clock advance without touching the periods. Layout creates the
 * captions, so it must have run before either is called.
 */
namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>An event's two periods, and the lottery's clock.</summary>
public sealed class PeriodShowPanel : Component
{
    private Label _distributionPeriod = null!;
    private Label _presentationPeriod = null!;
    private Label _sampleCuttentAt = null!;

    public void SetPeriod(string distributionPeriod, string presentationPeriod, string sampleCurrentAt)
    {
        (_distributionPeriod.Text, _presentationPeriod.Text) = (distributionPeriod, presentationPeriod);
        UpdateSampleCurrentAt(sampleCurrentAt);
    }

    public void UpdateSampleCurrentAt(string sampleCurrentAt) => _sampleCuttentAt.Text = sampleCurrentAt;

    protected override Node Layout() =>
        Well(_distributionPeriod = Caption(), _presentationPeriod = Caption(), _sampleCuttentAt = Caption());
}
