/*
 * Wraps a page and animates it when the tab changes. Layout registers one clip for each TabChange
 * method under the method's own name, Change picks the method for a pair of tabs, and the method
 * plays the clip of that name.
 */
namespace Torvane0.Outgame;

/// <summary>Slides a tab's page in from the side on which its tab lies.</summary>
public sealed class ChallangeTab(Node page) : Component
{
    /// <summary>
    /// How far to the side a page starts before it slides to 0.
    /// </summary>
    private const float Reach = 48;

    /// <summary>
    /// Looked up at the first play and then kept, as the component exists only once Layout has
    /// added it.
    /// </summary>
    private BaseAnimator anim => field ??= GetComponent<BaseAnimator>()!;

    public void TabChangeDefault() => anim.Play(nameof(TabChangeDefault));

    public void TabChangeDairyToLimited() => anim.Play(nameof(TabChangeDairyToLimited));

    public void TabChangeDairyToTotal() => anim.Play(nameof(TabChangeDairyToTotal));

    public void TabChangeLimitedToDairy() => anim.Play(nameof(TabChangeLimitedToDairy));

    public void TabChangeLimitedToTotal() => anim.Play(nameof(TabChangeLimitedToTotal));

    public void TabChangeTotalToDairy() => anim.Play(nameof(TabChangeTotalToDairy));

    public void TabChangeTotalToLimited() => anim.Play(nameof(TabChangeTotalToLimited));

    /// <summary>
    /// The tabs count as lying in the order Daily, Special, Total: Daily to Total starts at 48,
    /// Total to Special at -48. Pairs not listed, such as those with an attack tab or the same tab
    /// twice, play the default clip, which fades in without moving.
    /// </summary>
    public void Change(TabTypeChallenge from, TabTypeChallenge to)
    {
        Action play = (from, to) switch
        {
            (TabTypeChallenge.Daily, TabTypeChallenge.Special) => TabChangeDairyToLimited,
            (TabTypeChallenge.Daily, TabTypeChallenge.Total) => TabChangeDairyToTotal,
            (TabTypeChallenge.Special, TabTypeChallenge.Daily) => TabChangeLimitedToDairy,
            (TabTypeChallenge.Special, TabTypeChallenge.Total) => TabChangeLimitedToTotal,
            (TabTypeChallenge.Total, TabTypeChallenge.Daily) => TabChangeTotalToDairy,
            (TabTypeChallenge.Total, TabTypeChallenge.Special) => TabChangeTotalToLimited,
            _ => TabChangeDefault,
        };
        play();
    }

    protected override Node Layout() => new Node("", page.Named("Page").Filling())
        .With(new Animator(
            Slide(nameof(TabChangeDefault), 0),
            Slide(nameof(TabChangeDairyToLimited), Reach),
            Slide(nameof(TabChangeDairyToTotal), Reach),
            Slide(nameof(TabChangeLimitedToTotal), Reach),
            Slide(nameof(TabChangeLimitedToDairy), -Reach),
            Slide(nameof(TabChangeTotalToDairy), -Reach),
            Slide(nameof(TabChangeTotalToLimited), -Reach)))
        .With(new BaseAnimator());

    /// <summary>
    /// "Page" has to match the name that Layout gives the page, since the clip finds its target by
    /// it.
    /// </summary>
    private static Clip Slide(string state, float from) => new Clip(state, 0.16f, Ease.OutQuad).MoveX("Page", from, 0).Alpha("Page", 0, 1);
}
