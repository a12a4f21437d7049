/*
 * Writes the heading of the result screen from the term and the mode of the last draw.
 */
namespace Torvane0.Outgame;

/// <summary>The result screen's title: the name of the machine that was drawn.</summary>
public sealed class TextTitleGachaResult : BaseRefresher
{
    private Label _text = null!;

    /// <summary>
    /// The order matters: a tap rule wins over the term's own title, and an infinite rule or a
    /// missing term reaches the last case.
    /// </summary>
    public static string GetTitle() => GachaService.LastDrawedGachaParameters.GachaTerm switch
    {
        { } term when term.RuleType().IsConsecutiveTap() => "連打ガチャ",
        { } term when term.RuleType() != GachaRuleType.Infinite => term.Title.Length > 0 ? term.Title : "ガチャ",
        _ => GachaService.GachaResultMode == GachaResultMode.InfiniteCheckSaved ? "保存済み" : "引き放題ガチャ",
    };

    public override void Refresh() => _text.Text = GetTitle() + " 結果";

    protected override Node Layout() => _text = Heading();
}
