/*
 * Wipes or completes the player's monster book.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryBlueBook(MWDebugMenuList menu)
    {
        menu.AddItemWithBack("全削除", Wipe<PlayerBlueEntity>);
        menu.AddItem("全開放", () => Notify("全開放しました", () =>
        {
            // GetOrAdd also creates rows for monsters not met yet; one save after the loop covers
            // them.
            foreach (var monster in MasterDatas.List<BlueEntity>())
                PlayerDatas.GetOrAdd<PlayerBlueEntity>(monster.id).IsOpen = true;
            Save<PlayerBlueEntity>();
        }));
    }
}
