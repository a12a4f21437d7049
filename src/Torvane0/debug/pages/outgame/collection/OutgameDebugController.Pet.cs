/*
 * Debug page for pets and their eggs. It adds or wipes pets, moves the two egg timers, sets the
 * experience of the pet now following the player and tallies trial draws.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private const int DefaultEggSeconds = 300;

    private void SetCategoryPet(MWDebugMenuList menu)
    {
        menu.AddItem("ペット全取得数+5", () =>
        {
            // Repeats each active pet five times, so that ApplyPlayerPet runs once per copy, and
            // saves once at the end.
            foreach (var pet in PetService.GetActivePets().SelectMany(pet => Enumerable.Repeat(pet, 5)))
                PetService.ApplyPlayerPet(pet);
            Save<PlayerPetEntity>();
        });
        menu.AddItemWithBack("全削除", () =>
        {
            Wipe<PlayerPetEntity>();
            // With the rows gone, the player must not go on pointing at a pet. The id is in
            // another entity, hence the second save.
            Player.CurPetId = 0;
            Save<PlayerEntity>();
        });
        AddEggTimer(menu, "卵を孵化n秒前にする(0で未取得化)", "egg_timer", Player.LastEggGotAt, at => Player.LastEggGotAt = at);
        AddEggTimer(menu, "たまご進捗動画ボーナスを復活n秒前にする", "egg_video_reward_interval", Player.LastEggVideoBonusPlayedAt,
            at => Player.LastEggVideoBonusPlayedAt = at);
        menu.AddInputItem("現在連れているペットの経験値", RowOf<PlayerPetEntity>(Player.CurPetId).Exp, SetPetExp);
        menu.AddSwitch("ペット機能を期間外にする", () => DebugService.IsPetOutOfTerm);
        menu.AddSwitch("孵化時/勝利時必ずレベルアップする", () => DebugService.IsPetDuplicateLvUp);
        menu.AddSwitch("勝利時ボーナスを必ず表示", () => DebugService.IsForcePetWinBonus);
        menu.AddSwitch("勝利時ボーナスで必ずレベルアップする", () => DebugService.IsPetWinBonusLvUp);
        menu.AddCategoryItem("ペットガチャ500連", page =>
        {
            foreach (var egg in new[] { GachaEggType.Normal, GachaEggType.Gold, GachaEggType.Rainbow })
                page.AddItem($"{egg}", () => ShowTrialDraws(egg));
        });
    }

    /// <summary>
    /// Presets the input with 0 if the timer has never started, otherwise with 300. The callback
    /// lets one method serve both timers.
    /// </summary>
    private void AddEggTimer(MWDebugMenuList menu, string title, string lengthKey, long startedAt, Action<long> setStart) =>
        menu.AddInputItem(title, startedAt < 1 ? 0 : DefaultEggSeconds, secondsLeft =>
        {
            // Moves the start back so that the wanted seconds remain. With a length of 300 and 20
            // entered, the start lies 280 seconds in the past. The length comes from the master,
            // with 300 as the fallback.
            setStart((long)NowSeconds - (int)(MasterDatas.GetParam(lengthKey, DefaultEggSeconds) - secondsLeft));
            Notify(Done);
        });

    private void SetPetExp(int exp)
    {
        // An id with no pet in the master, such as 0 after a wipe, ends here with a message and
        // changes nothing.
        if (MasterDatas.List<PetInfoEntity>().FindById(Player.CurPetId) is not { } pet)
        {
            Notify("ペットを連れていません");
            return;
        }

        PlayerDatas.GetOrAdd<PlayerPetEntity>(pet.id).Exp = exp;
        Save<PlayerPetEntity>();
        Notify($"ペットのレベルが{pet.GetLv(exp)}になりました");
    }

    /// <summary>
    /// Draws 500 times and counts the results per pet, in id order. Draws that give null are
    /// dropped by OfType, so the counts can add up to less than 500. Nothing is applied to the
    /// player or saved here.
    /// </summary>
    private void ShowTrialDraws(GachaEggType egg) => Notify(string.Join('\n', Enumerable.Range(0, 500)
        .Select(_ => PetService.GetPetRandom(egg)).OfType<PetInfoEntity>().CountBy(pet => pet)
        .OrderBy(tally => tally.Key.id).Select(tally => $"{tally.Key.id}.{tally.Key.Name} x{tally.Value}")));
}
