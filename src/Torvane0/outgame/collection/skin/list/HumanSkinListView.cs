namespace Torvane0.Outgame;

/// <summary>The human skins that the player owns. In dot mode the dot skins come first.</summary>
public sealed class HumanSkinListView(float? height = null) : SkinListView(height)
{
    protected override IEnumerable<SkinEntity> Skins()
    {
        var skins = SkinService.ConvertFromPlayerEntity(MWGameManager.GetRemovedDuplicatePlayerSkins(PlayerDatas.List<PlayerSkinEntity>()));
        return MasterDatas.IsUnlockDotMode() ? skins.OrderByDescending(skin => skin.IsDot) : skins;
    }
}
