/*
 * Checks which links the device agrees to open and which events an advert reports. The link tests
 * look at the returned flag alone. The advert test collects events from an `InstantAdverts` unit
 * while `GameLoop.Step` moves the game on between calls.
 */
namespace Torvane0.Engine.Tests;

public class DeviceTests : EngineTest
{
    [Theory]
    [InlineData("https://example.com/terms?a=1&b=2", true)]
    [InlineData("mailto:a@example.com,b@example.com?subject=%E3%81%8A", false)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("--help", false)]
    [InlineData("http://example.com/\nrm", false)]
    [InlineData(null, false)]
    public void OnlyWebLinksAreOpened(string? url, bool opens) => Assert.Equal(opens, Device.OpenUrl(url));

    [Fact]
    public void TheMailProgramGetsOnlyMailLinks() =>
        Assert.Equal((true, false), (Device.OpenMail("mailto:a@example.com?subject=%E3%81%8A"), Device.OpenMail("file:///etc/passwd")));

    [Theory]
    [InlineData(AdFormat.Rewarded, true, "Loaded Displayed Rewarded Hidden DisplayFailed")]
    [InlineData(AdFormat.Rewarded, false, "Loaded Displayed Hidden DisplayFailed")]
    [InlineData(AdFormat.Interstitial, true, "Loaded Displayed Hidden DisplayFailed")]
    public void AnAdvertReportsEachStageAndNeedsALoadForEveryShow(AdFormat format, bool watched, string expected)
    {
        // One load is followed by two shows. The first show uses the advert up, so the second ends
        // the list with `DisplayFailed`. `Rewarded` needs both a rewarded format and a watched
        // advert.
        var reports = new List<AdEvent>();
        var unit = new InstantAdverts(_ => Task.FromResult(watched)).Create(format, "unit");
        unit.Reported += reports.Add;

        foreach (var call in new[] { unit.Load, unit.Show, unit.Show })
        {
            call();
            GameLoop.Step(2);
        }

        Assert.Equal(expected, string.Join(' ', reports));
    }
}
