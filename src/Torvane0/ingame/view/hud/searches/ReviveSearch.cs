/*
 * Switches one plate between two sets of parts, depending on whether Refresh is given a character.
 * Layout puts both sets in the same plate and hides the first, so it reads as nobody waiting until
 * a Refresh says otherwise.
 */
namespace Torvane0.Ingame;

/// <summary>Points to a fallen team-mate, with the seconds left to rescue them.</summary>
public sealed class ReviveSearch : DirectionSearch
{
    private Label _textRemainTime = null!;
    private Node[] _partsInExistsDeadman = [];
    private Node[] _partsInNoDeadman = [];

    public void Refresh(GridCell me, PlayerChara? targetChara)
    {
        foreach (var part in _partsInExistsDeadman)
            part.Active = targetChara is not null;

        foreach (var part in _partsInNoDeadman)
            part.Active = targetChara is null;

        // The label and arrow keep their last values here, which does not show because their parts
        // are now inactive.
        if (targetChara is null)
            return;

        _textRemainTime.Text = HudText.TwoDigits(targetChara.RevivableTime);
        Aim(me, targetChara.CurGrid);
    }

    protected override Node Layout()
    {
        _partsInExistsDeadman =
        [
            Compass().Hidden(),
            Outlined("救助", Theme.TextSmall).Growing().Hidden(),
            _textRemainTime = Outlined(size: Theme.TextTitle).Tinted(Theme.Rose).Hidden(),
        ];
        _partsInNoDeadman = [Icon("Icons/Menu/Heart", 40), Caption("救助待ちなし").Growing()];
        return Hud.Plate([.. _partsInExistsDeadman, .. _partsInNoDeadman]).Tall(68);
    }
}
