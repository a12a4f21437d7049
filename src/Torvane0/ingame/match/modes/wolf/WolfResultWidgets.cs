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

public sealed class TextResultGimmickCount : WolfResultText
{
    protected override string Text => $"{ThisMatch.Me?.CompletedValveCount}";
}

public sealed class TextResultKillCount : WolfResultText
{
    protected override string Text => $"{ThisMatch.Me?.KillCount ?? 0}";
}

public sealed class TextResultWP : WolfResultText
{
    protected override string Text => $"{ThisMatch.Me?.WP()}";
}

public sealed class TextResultWolfPlayerName : WolfResultText
{
    public const string Unknown = "ろべち";

    private string _name = Unknown;

    protected override string Text => (_name = FirstWolf?.PlayerName ?? _name) + "がヴォルゲ";
}

/// <summary>Puts the wolf's picture on the image that it sits on.</summary>
public sealed class ImageResultWolfPlayerSkin : IntervalUpdateMonoBehaviour
{
    private SkinEntity? _skin;

    protected override void OnCreate() => _onTimerFrameEvent = () =>
    {
        _skin = WolfResultText.FirstWolf is { } wolf ? SkinService.GetSkin(wolf.SkinId) : _skin ?? SkinService.GetDefaultChara();
        GetComponent<Image>().SetTextureByPath(SkinService.ThumbnailPath(_skin));
    };
}
