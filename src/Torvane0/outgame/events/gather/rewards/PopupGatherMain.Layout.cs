/*
 * Builds the reward track dialog: the event teaser, the medal total, two goals side by side and a
 * scrolling list. Layout fills the fields, and Refresh then writes the values and creates the
 * reward rows, so it needs Layout to have run.
 */
namespace Torvane0.Outgame.Gather;

partial class PopupGatherMain
{
    private Label _textTerm = null!;
    private Button _buttonHelp = null!;
    private Label _textTotalItemCount = null!;
    private Label _textItemCountForNext = null!;
    private RewardThumbnail rewardThumbnailForNext = null!;
    private Label _textItemCountForMain = null!;
    private RewardThumbnail rewardThumbnailForMain = null!;
    /// <summary>
    /// Holds the reward rows alone, so Refresh can empty it without touching the rest of the
    /// dialog.
    /// </summary>
    private Node _scrollContent = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("メダル報酬"),
        body: Column(
            GatherKit.Teaser(out _textTerm, out _buttonHelp),
            Pill(GatherKit.Medal(40), Caption("集めたメダル"), _textTotalItemCount = GoldText("-", Theme.TextLarge)).Tall(56),
            Row(Goal(out rewardThumbnailForNext, out _textItemCountForNext), Goal(out rewardThumbnailForMain, out _textItemCountForMain))
                .Gap(8),
            ScrollColumn(_scrollContent = Column().Gap(8).Stretched()).Fixed(400)).Gap(8),
        buttons: [_NoButton = QuietButton()]);

    /// <summary>
    /// Hands out both widgets, which lets one builder serve the next goal and the featured one.
    /// </summary>
    private static Node Goal(out RewardThumbnail thumbnail, out Label distance) => ListRow(
        thumbnail = Node.Create<RewardThumbnail>().Sized(68),
        distance = Line(size: Theme.TextSmall).Growing()).Gap(4).Padded(10, 10).Wide(248);
}
