namespace Torvane0.Ingame;

/// <summary>The skins that the player's party has left, the one in play first.</summary>
[Prefab(PrefabsType.GatiParty)]
public sealed class GatiPartyPanel : IntervalUpdateMonoBehaviour
{
    private ImageRefresher[] _thumbnails = [];

    protected override Node Layout()
    {
        _thumbnails = [.. Enumerable.Range(0, GatiService.PartySize).Select(_ => Node.Create<ImageRefresher>().Filling())];
        return Hud.Plate([.. _thumbnails.Select(thumbnail => Box(56, 52, thumbnail).Hidden())]).Tall(64).At(Anchor.TopLeft);
    }

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    private void Refresh()
    {
        if (ThisMatch.Me?.RemainSkinIds is not { } ids)
            return;

        // Nothing brings a party back once it is out.
        SetActive(ids.Count > 0);
        foreach (var (i, thumbnail) in _thumbnails.Index())
        {
            thumbnail.Node.Parent!.Active = i < ids.Count;
            if (i < ids.Count)
                thumbnail.RefreshAddressablesAsync(thumbnail, SkinService.ThumbnailPath(SkinService.GetSkin(ids[i]))).Forget();
        }
    }
}
