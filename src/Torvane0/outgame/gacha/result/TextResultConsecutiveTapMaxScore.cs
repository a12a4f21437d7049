/*
 * Writes the number of draws above the result list, or hides itself when there is none to tell.
 * Refresh tries a high-low term, a tap term, an infinite play that has just ended and saved
 * prizes, in that order. The first that fits supplies the count.
 */
namespace Torvane0.Outgame;

/// <summary>The number of draws that a gacha game has earned; hidden after an ordinary draw.</summary>
public sealed class TextResultConsecutiveTapMaxScore : BaseRefresher
{
    private const int Size = 80;

    private Label _text = null!;

    public override void Refresh()
    {
        // Switched on first, since an earlier Refresh may have hidden it.
        SetActive(true);
        switch (GachaService.LastDrawedGachaParameters.GachaTerm)
        {
            case { } term when term.RuleType() == GachaRuleType.HighLow:
                Show($"{term.HighLowDrawCount()}");
                break;
            case { } term when term.RuleType().IsConsecutiveTap():
                // The colour follows from the count by the term's tap parameters; without them it
                // is the type's default.
                Show(OrDash(term.TapDrawCount()), term.TapParam()?.GetTextColorType(term.TapDrawCount()) ?? default);
                break;
            case var _ when InfiniteGacha.Mode == GachaResultMode.InfiniteNowEnd:
                Show(OrDash(InfiniteGacha.Tally.Count));
                break;
            case var _ when InfiniteGacha.IsShowingSaved:
                Show(OrDash(InfiniteGacha.Saved.Count));
                break;
            default:
                SetActive(false);
                break;
        }
    }

    protected override Node Layout() => _text = Outlined(size: Size).Tinted(Color.White);

    /// <summary>
    /// 12 stays 12, while 0 becomes a dash.
    /// </summary>
    private static string OrDash(int count) => count > 0 ? $"{count}" : "- ";

    private void Show(string count, ConsecutiveTapTextColorType color = ConsecutiveTapTextColorType.Blue) =>
        (_text.Text, _text.Gradient) = (count + "回".Size(Size), color.ColorGradient());
}
