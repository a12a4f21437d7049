/*
 * Lays out the download panel, where the file count, the percentage and _wholeBar follow the whole
 * download, while ProgressBar follows one file and TextStorage waits for the size that
 * DownloadStarted writes.
 */
namespace Torvane0.Outgame;

partial class ResourceDLScreen
{
    private Label ProgressFileCountText = null!;
    private Label ProgressPercentageText = null!;
    private Label TextStorage = null!;
    private Slider _wholeBar = null!;
    private Slider ProgressBar = null!;

    protected override Node Layout() => Card(
            Row(
                Icon("Download", 36),
                Line("ダウンロード"),
                TextStorage = Caption(),
                Spring(),
                Column(ProgressFileCountText = Caption(), ProgressBar = Gauge(height: 12).Wide(64)).Gap(0),
                ProgressPercentageText = Outlined(size: Theme.TextLarge).Tinted(Theme.Amber)).Gap(12).Tall(40),
            _wholeBar = Gauge(Theme.Amber))
        .Wide(Theme.DialogWidth)
        .At(Anchor.Bottom, 0, Theme.Margin);
}
