/*
 * Congratulates the player on a winning streak, showing the longer of the permanent and
 * limited-time counts in the wreath and each count on a line below.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Cheers a run of wins.</summary>
public sealed class PopupConsecutiveWinsCount : BasePopup
{
    private Label _permanentWinsCount = null!;
    private Label _limitedWinsCount = null!;
    private Label _longest = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupConsecutiveWinsReward/PopupConsecutiveWinsCount";

    public void Init(int permanentWinsCount, int limitedWinsCount)
    {
        Fill(_permanentWinsCount, "通常", permanentWinsCount);
        Fill(_limitedWinsCount, "期間限定", limitedWinsCount);
        // Taken from both counts even if a line is hidden: with 5 permanent wins and 1 limited,
        // the wreath shows 5 and only the permanent line appears.
        _longest.Text = $"{Math.Max(permanentWinsCount, limitedWinsCount)}";
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("連勝中！"),
        body: Column(
            Showcase(Picture("UI/Result/Wreath", 240, 220).Holding(_longest = GoldText(size: 88).Sized(120, 110).At(Anchor.Center, 0, -8))),
            _permanentWinsCount = Outlined(size: Theme.TextLarge),
            _limitedWinsCount = Outlined(size: Theme.TextLarge)).Gap(8),
        buttons: [_NoButton = PrimaryButton()]);

    private static void Fill(Label label, string kind, int wins)
    {
        // A single win is not yet a streak, so the line appears from 2 wins upward.
        label.SetActive(wins > 1);
        label.Text = $"{kind}：<color=Yellow>{wins}連勝達成！</color>";
    }
}
