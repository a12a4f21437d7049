/*
 * Shows up to five thumbnails of the player's remaining skins, built once in Layout and refilled
 * on each timer tick; without a skin list the last picture stays.
 */
namespace Torvane0.Ingame;

/// <summary>The skins that the player's party has left, the one in play first.</summary>
[Prefab(PrefabsType.GatiParty)]
public sealed class GatiPartyPanel : IntervalUpdateMonoBehaviour
{
    private const int Slots = 5;

    private ImageRefresher[] _thumbnails = [];

    protected override Node Layout()
    {
        _thumbnails = [.. Enumerable.Range(0, Slots).Select(_ => Node.Create<ImageRefresher>().Filling(-4))];
        return Hud.Plate([.. _thumbnails.Select(thumbnail => Box(32, 32, thumbnail).Hidden())]).Aligned(Anchor.Left).At(Anchor.TopLeft);
    }

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    private void Refresh()
    {
        if (Hud.Me?.RemainSkinIds is not { } ids)
            return;

        foreach (var (i, thumbnail) in _thumbnails.Index())
        {
            // The surrounding box is switched, not the image: two ids show slots 0 and 1 and hide
            // the other three.
            thumbnail.Node.Parent!.Active = i < ids.Count;
            if (i < ids.Count)
                thumbnail.RefreshAddressablesAsync(thumbnail, SkinService.ThumbnailPath(SkinService.GetSkin(ids[i]))).Forget();
        }
    }
}
