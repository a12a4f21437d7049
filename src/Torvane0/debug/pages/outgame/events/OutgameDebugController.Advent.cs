/*
 * Offers the start times of the Advent events, with WearAdventSkin as the step that goes with a
 * choice.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryAdvent(MWDebugMenuList menu) => menu.AddCategoryItem("開始時間にする", page => ListStartTimes(
        page, MasterDatas.List<SpecialEventEntity>().Where(row => row.SpecialEventType == SpecialEventType.Advent), WearAdventSkin));

    private static void WearAdventSkin()
    {
        var skinId = (int)MasterDatas.GetParam("advent_skin_id_1");
        if (skinId < 1)
            return;
        // Granted before it is put on, so the player does not wear an unowned skin.
        SkinService.AddPlayerSkinIfNewSkin(SkinService.CreateNewPlayerSkin(skinId)).Save();
        Player.SkinId = skinId;
    }
}
