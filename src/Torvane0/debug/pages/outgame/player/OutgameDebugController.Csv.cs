/*
 * Fills the CSV page, which turns master data into text lines and appends them to the checklist.
 * AddExports builds one subpage per kind of data, with an entry for each record, and the matching
 * CSV service makes the lines for the record tapped.
 */
using Torvane0.Csv;

namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private static void SetCategoryCsv(MWDebugMenuList menu)
    {
        AddExports(menu, "ガチャ", GachaService.GetCurrentGachaTerms(),
            term => $"{term.id}.{term.Title} {Checklist.Term(term)}", GachaCsvService.GenerateCsvLines);
        // Bonuses are exported by group, so one tap gives all rows sharing a group id. The groups
        // are listed last first.
        AddExports(menu, "特攻", MasterDatas.List<GatherBonusEntity>().GroupBy(bonus => bonus.group_id).Reverse(),
            bonuses => $"{bonuses.Key}", GatherBonusCsvService.GenerateCsvLines);
        AddExports(menu, "マップ", MasterDatas.List<MapEntity>().Where(MasterDatas.IsUnlock).Reverse(),
            map => $"{map.MapId}.{map.Title}", MapCsvService.GenerateCsvLines);
        AddExports(menu, "塔", TowerService.GetTowersInTerm(TowerService.GetCurrentTerm()),
            tower => $"{tower.id}.{tower.Name}", TowerCsvService.GenerateCsvLines);
        AddExports(menu, "チャレンジ", Unlocked<ChallengeEntity>(), sheet => sheet.Title, ChallengeCsvService.GenerateCsvLines);
        AddExports(menu, "ガチ鬼", PartyMonsters(), blue => $"{blue.id}.{blue.Name}", GatiCsvService.GenerateCsvLines);
        // Called as a static method to get a reversed sequence, since a List's own Reverse works
        // in place and returns nothing.
        AddExports(menu, "ログインボーナス", Enumerable.Reverse(Unlocked<LoginBonusEntity>()),
            bonus => $"{bonus.id}.{LoginBonusCsvService.Heading(bonus)}", LoginBonusCsvService.GenerateCsvLines);
        // There is nothing to choose here, so it is a direct entry and not a subpage.
        menu.AddItem("ギャザランキング", () => Checklist.Append(GatherRankingCsvService.GenerateCsvLines()));
    }

    /// <summary>
    /// Parties can share a monster, so ids are made distinct first: 3, 5, 3, 8 becomes 8, 5, 3. Ids
    /// without a master row give null, which OfType drops.
    /// </summary>
    private static IEnumerable<BlueEntity> PartyMonsters() => MasterDatas.List<GatiBlueEntity>()
        .Select(party => party.BlueId).Distinct().Reverse().Select(id => MasterDatas.List<BlueEntity>().FindById(id)).OfType<BlueEntity>();

    /// <summary>
    /// Entries are walked when the subpage is filled, but lines runs only on a tap, so no CSV is
    /// made for records nobody picks.
    /// </summary>
    private static void AddExports<T>(
        MWDebugMenuList menu, string kind, IEnumerable<T> entries, Func<T, string> title, Func<T, string[]> lines) =>
        menu.AddCategoryItem(kind, page =>
        {
            foreach (var entry in entries)
                page.AddItem(title(entry), () => Checklist.Append(lines(entry)));
        });
}
