/*
 * Lists the master units so that a tap grants one, after rows that clear the collection or grant
 * every unit at once.
 */
namespace Torvane0.Debugging;

partial class AttackDebugController
{
    private static void SetCategoryAddBlueListItem(MWDebugMenuList menu)
    {
        menu.AddScrollToBottom();
        menu.AddItem("全削除(+パーティ解散)", () =>
        {
            // The party goes before the units it is made of, and the reload event comes last so
            // that listeners see both changes.
            AttackPartyService.DebugResetParty();
            AttackPartyService.I.DebugResetAttackBlueList();
            GlobalEventDispatcher.Invoke(DispatchEventType.ReloadCurrentAttackBlueDTOList);
        });
        menu.AddItem("全進撃ヴォルゲ 1獲得".Yellow(), () => AttackPartyService.I.DebugAddAllAttackBlue(1));
        menu.AddItem("全進撃ヴォルゲ 20獲得".Yellow(), () => AttackPartyService.I.DebugAddAllAttackBlue(20));
        foreach (var unit in MasterDatas.List<AttackBlueEntity>())
        {
            // A unit with no skin, or with a skin id of 0 or less, gets no row.
            if (SkinService.GetBlueSkin(unit.skin_blue_id) is not { id: > 0 } skin)
                continue;
            menu.AddItem($"進撃ヴォルゲID:{unit.id} {skin.Name} ★{unit.rarity} bg{unit.thumb_bg_id}",
                () => AttackPartyService.I.AddAttackBlue(unit.id));
        }
    }
}
