/*
 * Leads from a monster to the parties that change into it. ListMonsterOrders gathers the monsters
 * once and offers them in seven orders; an order opens a list of monsters with their values, and a
 * monster opens its parties, which AddParty turns into entries.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private const int BasicMonsterId = 1;
    private const int TopMonsterLevel = 4;

    private void ListMonsterOrders(MWDebugMenuList menu)
    {
        // The top level is the last detail row found for the monster, so the sheet must list
        // levels in rising order. Monsters without a detail row, or whose speed id matches no
        // speed row, drop out. ToList runs the query once for all orders.
        var monsters = (from id in GatiService.UnlockedGatiBlueIds
                        where id != BasicMonsterId
                        let skin = SkinService.GetBlueSkin(id)
                        let top = MasterDatas.List<GatiBlueDetailEntity>().FindLast(level => level.BlueId == skin.id)
                        where top is not null
                        join speed in MasterDatas.List<GatiBlueSpeedEntity>() on top.GatiBlueSpeedId equals speed.id
                        select (Skin: skin, top.LifeTime, speed.Speed)).ToList();
        Add("マスタのgati_blueシート登録順", monsters);
        Add("ヴォルゲID 昇順", monsters.OrderBy(monster => monster.Skin.id));
        Add("ヴォルゲID 降順", monsters.OrderByDescending(monster => monster.Skin.id));
        Add("ヴォルゲID Lv.MAXスピード早い順", monsters.OrderByDescending(monster => monster.Speed));
        Add("ヴォルゲID Lv.MAXスピード遅い順", monsters.OrderBy(monster => monster.Speed));
        Add("ヴォルゲID Lv.MAX変身時間長い順", monsters.OrderByDescending(monster => monster.LifeTime));
        Add("ヴォルゲID Lv.MAX変身時間短い順", monsters.OrderBy(monster => monster.LifeTime));

        // The orders are lazy: sorting happens when a page is opened. OrderBy is stable, so
        // monsters with equal speed or time keep their order from the first list.
        void Add(string title, IEnumerable<(SkinEntity Skin, int LifeTime, float Speed)> order) =>
            menu.AddCategoryItem(title, page => AddGatiSkinSubMenu(page, order.Select(monster => monster.Skin)));
    }

    private void AddGatiSkinSubMenu(MWDebugMenuList subMenu, IEnumerable<SkinEntity> blueSkins)
    {
        foreach (var skin in blueSkins)
            AddGatiSkinSubSubMenu(subMenu, skin.id, skin.Name);
    }

    /// <summary>
    /// The values in the title are worked out for every monster as the list is filled, while the
    /// parties are looked up only when a monster is opened.
    /// </summary>
    private void AddGatiSkinSubSubMenu(MWDebugMenuList subMenu, int blueId, string blueName) => subMenu.AddCategoryItem(
        $"id:{blueId} {blueName} {GetGatiBlueLvMaxStatusString(blueId)}", $"{blueName}に変身するパーティを選択",
        page => GatiService.GetGatiBattlePartyDtoListFromBlue(blueId).ForEach(party => AddParty(page, party.SourceSkins)));

    /// <summary>
    /// Joins the values of a monster's levels into two lines for its menu title.
    /// </summary>
    private static string GetGatiBlueLvMaxStatusString(int blueId)
    {
        // An arrow follows each level below TopMonsterLevel. Times of 10, 12, 14 and 16 for levels
        // 1 to 4 become "10 -> 12 -> 14 -> 16". Rows keep their sheet order, as nothing sorts them
        // by level.
        var levels = (from level in MasterDatas.List<GatiBlueDetailEntity>()
                      where level.BlueId == blueId
                      join speed in MasterDatas.List<GatiBlueSpeedEntity>() on level.GatiBlueSpeedId equals speed.id
                      let arrow = level.Lv < TopMonsterLevel ? " -> " : ""
                      select (Time: $"{level.LifeTime}{arrow}", Speed: $"{speed.Title}({speed.Speed}){arrow}")).ToList();
        var (times, speeds) = (string.Concat(levels.Select(level => level.Time)), string.Concat(levels.Select(level => level.Speed)));
        return $"\n<Color=lightblue>変身時間: {times}\n速度: {speeds}</color>";
    }
}
