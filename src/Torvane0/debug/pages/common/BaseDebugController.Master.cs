namespace Torvane0.Debugging;

partial class BaseDebugController
{
    /// <summary>With every local version at 0, each master file counts as outdated.</summary>
    protected void AddForcedMasterRefresh(MWDebugMenuList menu) => menu.AddItem("マスタ強制更新", () => Confirm("マスタ強制更新しますか？", () =>
    {
        CloseMenu();
        var player = PlayerDatas.PlayerEntity;
        player.Game1Version = player.Game2Version = player.Game3Version = player.Game4Version = 0;
        PopupCommon.ShowPopupRefreshMasterData();
    }));
}
