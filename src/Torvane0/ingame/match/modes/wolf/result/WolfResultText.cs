namespace Torvane0.Ingame;

/// <summary>A figure of the wolf mode's result, written once a second on the label that it sits on.</summary>
public abstract class WolfResultText : IntervalUpdateMonoBehaviour
{
    /// <summary>The first wolf's record, while the wolves are known. A client need not have stored its own player's.</summary>
    public static IngamePlayerInfo? FirstWolf => WolfService.WolfPlayerIds switch
    {
        [var id, ..] when id == ThisMatch.Me?.PlayerId => IngameCharaService.GetIngamePlayerInfo(ThisMatch.Me),
        [var id, ..] => RecordOf(id),
        _ => null,
    };

    protected abstract string Text { get; }

    // A wolf who left before the match began has no character, and so no record.
    private static IngamePlayerInfo RecordOf(string id)
    {
        var member = Array.Find(MatchRoomService.Members, member => member.NickName == id);
        var name = member.GetPlayerName() is { Length: > 0 } given ? given : TextResultWolfPlayerName.Unknown;
        return IngameCharaService.GetIngamePlayerInfo(id, name, false, ZurezovTeam.Red, Math.Max(1, member.GetSkinId()));
    }

    protected override void OnCreate() => _onTimerFrameEvent = () => GetComponent<Label>()?.Text = Text;
}
