/*
 * Shows the player's stored best time and rank, then hides itself on a timer, as the dialog has no
 * buttons.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Cheers a new best time in the grand prix, and closes by itself.</summary>
public sealed class PopupGPRaceNewRecord : BasePopup, IPopupRaceGp
{
    private const double ShownSeconds = 3;

    private Label _textTime = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("自己ベスト更新！"),
        body: Column(Showcase(Icon("Icons/Menu/Clock", 140)), _textTime = GoldText(size: Theme.TextTitle), _Description = Paragraph()));

    protected override void OnStart()
    {
        base.OnStart();
        // Read when the popup starts, so the new record must already be stored by then.
        var standing = RaceService.GetPlayerData(SpecialEventType.RaceGP);
        _Description.Text = $"現在順位　　　　{RankingKit.Place(standing.Rank)}位".Yellow();
        _textTime.Text = $"クリアタイム　{RaceService.ConvertScoreToRapTime(standing.GetScore()):f2}秒";
        // Passes AfterEvent to Hide.
        After(ShownSeconds, () => Hide(AfterEvent));
    }
}
