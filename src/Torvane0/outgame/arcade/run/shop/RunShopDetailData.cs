namespace Torvane0.Run.Outgame;

/// <summary>An item of the shop, with what the player has to pay for it and has bought of it.</summary>
public readonly record struct RunShopDetailData(
    RunEntity Run,
    PlayerRunEntity PlayerRun,
    RunShopDetailGroupEntity RunShopDetailGroup,
    RunShopDetailEntity RunShopDetail,
    PlayerRunShopDetailEntity PlayerRunShopDetail)
{
    public int Remaining => Math.Max(RunShopDetail.purchase_limit - PlayerRunShopDetail.GotCount, 0);

    public bool IsAffordable => PlayerRun.Coin >= RunShopDetail.cost;

    /// <summary>What is on sale, then what is sold out. A dependent item waits until the one before it is sold out.</summary>
    public static List<RunShopDetailData> List(RunEntity run)
    {
        var wallet = PlayerDatas.List<PlayerRunEntity>().Get(run.id);
        var items =
            from groupId in run.shop_detail_group_ids.IntArray()
            let itemGroup = MasterDatas.List<RunShopDetailGroupEntity>().FindById(groupId)
            where itemGroup is not null
            from item in MasterDatas.List<RunShopDetailEntity>()
            where item.group_id == groupId
            select new RunShopDetailData(run, wallet, itemGroup, item, PlayerDatas.List<PlayerRunShopDetailEntity>().Get(run.id, item.id));

        List<RunShopDetailData> available = [], soldOut = [];
        foreach (var item in items)
        {
            if (!item.RunShopDetail.IsDependent() || (soldOut is [.., var last] && last.RunShopDetail.id == item.RunShopDetail.id - 1))
                (item.Remaining > 0 ? available : soldOut).Add(item);
        }

        return [.. available, .. soldOut];
    }
}
