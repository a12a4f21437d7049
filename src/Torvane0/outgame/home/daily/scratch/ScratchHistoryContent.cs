/*
 * Shows one row of the scratch history, with the title above and the source and date below.
 */
namespace Torvane0.Outgame;

public readonly record struct ScratchHistoryContentData(string? Title, string? GotAt, string? From);

/// <summary>One past prize.</summary>
public sealed class ScratchHistoryContent : ListCell
{
    private Label _textTitle = null!;
    private Label _textGotAt = null!;
    private Label _textFrom = null!;

    /// <summary>
    /// An entry without a matching prize holds nulls, which become empty texts. All three labels
    /// are written, so a row shown again keeps nothing of its former entry.
    /// </summary>
    public void Show(ScratchHistoryContentData data) =>
        (_textTitle.Text, _textGotAt.Text, _textFrom.Text) = (data.Title ?? "", data.GotAt ?? "", data.From ?? "");

    protected override Node Layout() => ListRow(
        Icon("Icons/Reward/ScratchTicket", 56),
        Column(_textTitle = Outlined().Aligned(Anchor.Left).Stretched(), Row(_textFrom = Caption(), Spring(), _textGotAt = Caption()))
            .Gap(4).Growing());
}
