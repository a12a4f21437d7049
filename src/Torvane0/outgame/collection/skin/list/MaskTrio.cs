/*
 * Shows up to three skins of one list row. SkinListView stores a callback in
 * OnRefreshActiveCellView that holds the cell's row, and RefreshCellView runs it, which leads back
 * to SetData.
 */
namespace Torvane0.Outgame;

/// <summary>A row of three thumbnails in a skin list.</summary>
[Prefab(PrefabsType.MaskTrio)]
public sealed class MaskTrio : ListCell
{
    private MaskThumb[] _thumbs = [];

    public Action<MaskTrio>? OnRefreshActiveCellView { get; set; }

    public void SetData(
        SkinListDataSource dataSource, MaskThumbnailValidator validator, bool isForceHideParticle,
        Action<int> onTapCB, Action<int> onNeedRefresh)
    {
        var skins = dataSource.Skins;
        // The thumbnails left over are cleared, since the cell may have shown a fuller row before.
        // With two skins, Skip(2) leaves the third thumbnail to clear, and Zip below stops after
        // two pairs.
        foreach (var thumb in _thumbs.Skip(skins.Count))
            thumb.ClearData();

        foreach (var (thumb, skin) in _thumbs.Zip(skins))
        {
            OutgameMatchingService.ValidateUsingChangedSkin(skin);
            thumb.AddData(skin, validator);
            thumb.OnClickEvent = (_, skinId) => onTapCB(skinId);
            thumb.NeedRefreshEvent = (_, skinId) => onNeedRefresh(skinId);
            if (isForceHideParticle)
                thumb.HideAllParticle();
        }
    }

    public override void RefreshCellView() => OnRefreshActiveCellView?.Invoke(this);

    protected override Node Layout() => Row([.. _thumbs = [Thumb(), Thumb(), Thumb()]]).Gap(8);

    private static MaskThumb Thumb() => Node.Create(new MaskThumb(160)).Growing();
}
