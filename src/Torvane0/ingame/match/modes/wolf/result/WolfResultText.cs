namespace Torvane0.Ingame;

/// <summary>A figure of the wolf mode's result, written once a second on the label that it sits on.</summary>
public abstract class WolfResultText : IntervalUpdateMonoBehaviour
{
    /// <summary>The first wolf's record, while the wolves are known. A client need not have stored its own player's.</summary>
    public static IngamePlayerInfo? FirstWolf => WolfService.WolfPlayerIds switch
    {
        [var id, ..] when id == ThisMatch.Me?.PlayerId => IngameCharaService.GetIngamePlayerInfo(ThisMatch.Me),
        [var id, ..] => IngameCharaService.GetIngamePlayerInfo(id, TextResultWolfPlayerName.Unknown, false, ZurezovTeam.Red, 1),
        _ => null,
    };

    protected abstract string Text { get; }

    protected override void OnCreate() => _onTimerFrameEvent = () => GetComponent<Label>()?.Text = Text;
}
