/*
 * Runs the box gacha of the event. A box holds a fixed number of copies of each prize, and the
 * player's detail rows count the copies already drawn, so what is left is worked out afresh on
 * each call. ResetCount on the player's event row selects the current box, so a refill means
 * raising that count and clearing the drawn counts. Drawing only picks, and the caller has to
 * record the drawn copies. CanResetGacha is the test to pass before ResetGacha, which does not
 * check it.
 */
namespace Torvane0.Database.Service;

partial class GatherService
{
    /// <summary>Picks prizes from what is left in the current box, every copy with the same chance. Nothing is taken out.</summary>
    public static List<GachaResultData> GetDrawnGachaDetails(int drawCount, SeededRandom? random = null)
    {
        if (GatherEntityExtension.Current is not { } gather || CurrentBox(gather) is not { } box)
            return [];

        var pool = ToGachaResultDatas([.. PrizesOf(box.main_group_ids), .. PrizesOf(box.normal_group_ids)], gather);
        // The request is capped at what is left: 10 draws on a pool of 4 copies ask for 4.
        return pool.GetRandoms(random, Math.Min(drawCount, pool.Count));
    }

    /// <summary>
    /// One generator serves both steps, first the number of draws and then the picks, so with a
    /// seed their order is part of the result.
    /// </summary>
    public static List<GachaResultData> GetDrawnGachaDetails(GachaPriceEntity gachaPrice, int ownedCount, SeededRandom? random = null) =>
        GetDrawnGachaDetails(gachaPrice.DrawCountWithTokenCount(ownedCount, random), random);

    /// <summary>One entry for each copy of the prizes that has not been drawn.</summary>
    public static List<GachaResultData> ToGachaResultDatas(IEnumerable<GatherGachaDetailEntity> details, GatherEntity gather)
    {
        var drawn = PlayerDatas.List<PlayerGatherGachaDetailEntity>();
        // A prize with count 5 and Progress 2 gives 3 entries. Enumerable.Repeat throws on a
        // negative count, so a Progress above the count is held at 0 copies.
        return [.. details.SelectMany(prize =>
            Enumerable.Repeat(prize.ToGachaResultData(), Math.Max(0, prize.count - drawn.Get(gather.id, prize.id).Progress)))];
    }

    /// <summary>A box may be refilled once its main prizes are gone; the last box only when it is empty.</summary>
    public static bool CanResetGacha(SeededRandom? random = null)
    {
        if (GatherEntityExtension.Current is not { } gather)
            return false;

        // Below the loop limit only the main groups are counted, so normal prizes may still be
        // left and are given up by the refill. At the limit one trial draw over main and normal
        // prizes has to come back empty.
        return gather.PlayerRow().ResetCount < BoxesOf(gather).MaxLoopCount() && CurrentBox(gather) is { } box
            ? ToGachaResultDatas(PrizesOf(box.main_group_ids), gather).Count == 0
            : GetDrawnGachaDetails(1, random).Count == 0;
    }

    public static void ResetGacha()
    {
        if (GatherEntityExtension.Current is not { } gather)
            return;

        // GetOrAdd makes sure that the row being changed is in the list that is saved below.
        var row = PlayerDatas.GetOrAdd<PlayerGatherEntity>(gather.id);
        row.ResetCount++;

        // The counts of all rows go back to 0, whichever event they belong to. Otherwise a box
        // that lists the same prizes again would open with those copies missing.
        PlayerDatas.List<PlayerGatherGachaDetailEntity>().ForEach(drawn => drawn.Progress = 0);
        // The raised count and the cleared rows belong to one change, so both types go into one
        // save. It is not awaited, and the method returns before it has to be finished.
        PlayerDatas.SaveAsync([typeof(PlayerGatherEntity), typeof(PlayerGatherGachaDetailEntity)]).Forget();
        AnaLogType.ResetGatherGacha.LogEvent(row.ResetCount);
    }

    /// <summary>Every finished box gave one copy of the headline skin, so missing copies are granted again.</summary>
    private static void RestoreMainSkin(GatherEntity gather)
    {
        // The headline prize is the first row of the first main group of the first box. Without a
        // box the id is null, matches no row, and the type test below ends the method.
        var groupId = BoxesOf(gather).FirstOrDefault()?.main_group_ids.IntArray()[0];
        var prize = MasterDatas.List<GatherGachaDetailEntity>().Find(row => row.group_id == groupId);
        if (prize?.item_type != (int)RewardType.Skin)
            return;

        var skinId = prize.item_params.IntArray()[0];
        // With 5 refills, a limit of 3 and 1 copy owned, 3 are due and 2 are granted. Owning more
        // than is due makes the difference negative, so nothing is added or saved.
        var due = Math.Min(gather.PlayerRow().ResetCount, SkinService.GetSkin(skinId).CountForSkinChange);
        var missing = due - SkinService.OwnedCount(skinId);
        for (var i = 0; i < missing; i++)
            SkinService.AddPlayerSkin(SkinService.CreateNewPlayerSkin(skinId));
        if (missing > 0)
            PlayerDatas.SaveAsync<PlayerSkinEntity>().Forget();
    }

    public static List<GatherGachaEntity> BoxesOf(GatherEntity gather) =>
        MasterDatas.List<GatherGachaEntity>().FindAll(box => box.loop_id == gather.is_potal);

    public static GatherGachaEntity? CurrentBox(GatherEntity gather) => BoxesOf(gather).GetThisLoopOne(gather.PlayerRow().ResetCount);

    public static List<GatherGachaDetailEntity> PrizesOf(string groupIds)
    {
        var ids = groupIds.IntArray();
        return MasterDatas.List<GatherGachaDetailEntity>().FindAll(prize => ids.Contains(prize.group_id));
    }
}
