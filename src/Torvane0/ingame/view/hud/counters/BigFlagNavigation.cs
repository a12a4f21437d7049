/*
 * Turns the flag's id and the two team counts into one of four fixed pairs of picture and text. It
 * keeps no state of its own, so the plate changes only when its owner calls Refresh.
 */
namespace Torvane0.Ingame;

/// <summary>Tells the teams who has more people at the big flag, or that none has been raised yet.</summary>
public sealed class BigFlagNavigation : Component
{
    private static readonly (string Picture, string Text) Waiting = ("UI/Hud/FlagWait", "ドデカ旗を待て".SetColor("silver"));
    private static readonly (string Picture, string Text) Gray = ("UI/Hud/FlagGray", "ドデカ旗を囲め".SetColor("yellow"));
    private static readonly (string Picture, string Text) Red = ("UI/Hud/FlagRed", "赤が旗を確保中".SetColor("yellow"));
    private static readonly (string Picture, string Text) Blue = ("UI/Hud/FlagBlue", "青が旗を確保中".SetColor("yellow"));

    private Image _image = null!;
    private Label _text = null!;

    public void Refresh(int activeBigFlagId, int redTeamFlagCount, int blueTeamFlagCount)
    {
        // The id is tested first, so below 1 the counts don't matter. After that a tie, 0 to 0
        // included, gives Gray, and 3 to 2 gives Red.
        var (picture, text) = activeBigFlagId < 1 ? Waiting
            : redTeamFlagCount == blueTeamFlagCount ? Gray
            : redTeamFlagCount > blueTeamFlagCount ? Red : Blue;
        (_image.Sprite, _text.Text) = (Art.Sprite(picture), text);
    }

    protected override Node Layout() => Hud.Plate(_image = Icon(size: 36), _text = Outlined(size: Theme.TextSmall).Growing());
}
