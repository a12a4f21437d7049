/*
 * Draws the locker as three sprites, one for each Look, of which ShowAnimObj leaves one active.
 * The occupant's portrait is a child of the third, so it appears only with that look. RefreshSkin
 * sets the portrait during the door animation, and RefreshTextures supplies the locker art once
 * the countdown is over.
 */
namespace Torvane0.Ingame.Gimmick;

partial class HideBox
{
    private const float OccupantHeight = 1.2f;

    private SpriteRenderer Spr { get; set; } = null!;

    /// <summary>By <see cref="Look"/>.</summary>
    private SpriteRenderer[] AnimObjs { get; set; } = [];

    public override bool SetRendererActive(bool isActive)
    {
        // The portrait is not in AnimObjs, the array handed to the base class as its renderers, so
        // it is switched here.
        Spr.Enabled = isActive;
        return base.SetRendererActive(isActive);
    }

    protected override Node Layout()
    {
        AnimObjs =
        [
            GimmickArt.Upright().Named("Close"),
            GimmickArt.Upright().Named("Open").Hidden(),
            GimmickArt.Upright().Named("OpenHuman").Hidden().Holding(Spr = GimmickArt.Piece(null, 0, 0.76f).Named("Chara")),
        ];
        return new Node("", AnimObjs[0], AnimObjs[1], AnimObjs[2]);
    }

    private void ShowAnimObj(Look look)
    {
        // The array order in Layout must match the Look values, because the look is used as an
        // index.
        for (var i = 0; i < AnimObjs.Length; i++)
            AnimObjs[i].SetActive(i == (int)look);
    }

    private void RefreshSkin(PlayerChara chara)
    {
        Spr.SortingOrder = chara.SortingOrderByCurrentGrid - 1;
        Spr.ShowPortraitAsync(SkinService.GetSkin(chara.SkinId), OccupantHeight, Lifetime).Forget();
    }

    private async Task RefreshTextures()
    {
        await Wait.Until(() => IngameService.HasCompletedCountDown, Lifetime);
        // Both open looks share one picture; the portrait alone tells them apart.
        for (var i = 0; i < AnimObjs.Length; i++)
            AnimObjs[i].Sprite = GimmickArt.LoadForDisplayMode(i == (int)Look.Close ? "gimmick_locker_0" : "gimmick_locker_1");
    }
}
