namespace Torvane0.Ingame;

/// <summary>Three, two, one, go: plays once before a match, under the banner of its mode or event.</summary>
public sealed partial class StartCountDown : BaseIngameAnimator
{
    public override void PlayCountDownSignal() => GAM.I?.PlaySeAsync("se_count_down", false, Lifetime).Forget();

    public override void PlayGoSignal() => GAM.I?.PlaySeAsync("se_count_start", false, Lifetime).Forget();

    /// <summary>Shows those of its headings that fit the match.</summary>
    public void ChooseHeadings()
    {
        var isDot = IngameService.IsDotMode;
        var isFive = IngameService.CurMapEntity.IsDravikFive();
        var isWolfSide = ThisMatch.Me?.TeamOfWolf == TeamOfWolf.Wolf;
        (string Child, bool IsShown)[] headings =
        [
            ("TextReady", !isDot && !isFive),
            ("TextReadyApril", isDot),
            ("TextReadyDravikFive", isFive),
            ("TextReadyDravikFiveLogo", isFive),
            ("TextReadyGatiLogo", ThisMatch.IsGati),
            ("GO", !isDot),
            ("GOApril", isDot),
            ("TextReadyWolfLogoHuman", !isWolfSide),
            ("TextReadyWolfLogoEnemy", isWolfSide),
        ];
        foreach (var (child, isShown) in headings)
            Node.Find(child)?.Active = isShown;
    }
}
