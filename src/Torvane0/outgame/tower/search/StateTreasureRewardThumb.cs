namespace Torvane0.Outgame;

/// <summary>A box of a treasure search: closed, or opened on the prize or on one of two purses.</summary>
public enum StateTreasureRewardThumb { ReadyToReceive, Hit, Miss1, Miss2 }

public static class StateTreasureRewardThumbExt
{
    public static int GetValue(this StateTreasureRewardThumb state) => state switch
    {
        StateTreasureRewardThumb.Miss1 => (int)MasterDatas.GetParam("treasure_search_coin_volume"),
        StateTreasureRewardThumb.Miss2 => (int)MasterDatas.GetParam("treasure_search_coin_volume2"),
        _ => 1,
    };
}
