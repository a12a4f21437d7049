/*
 * Decides what a dead human leaves and hands it to whoever takes it. RefreshDeadItem chooses the
 * item, and RPCOnChangeDeadItem sets it here and on the other clients. TakeDeadItem then gives it
 * to the taker: blue keys can be taken in part, anything else goes whole and is reset to None
 * everywhere.
 */
namespace Torvane0.Ingame;

partial class PlayerChara
{
    /// <summary>What this human leaves for others to take once dead.</summary>
    public ObtainedTreasure DeadItem { get; set; } = new();

    /// <summary>The skins won from boxes in this match, oldest first.</summary>
    public List<int> SkinIdFromTreasureList { get; } = [];

    private static int BlueKeyLimit => (int)MasterDatas.GetParam("has_bluekey_count_limit", 3);

    /// <summary>
    /// Keys come first, then the virus, then the drawn item. With a limit of 3, one or two keys are
    /// dropped as keys; with none or three the other rules apply. A drawn skin is not replaced by
    /// the virus unless debugging forces it.
    /// </summary>
    public void RefreshDeadItem()
    {
        var (type, amount) = DrawDroppedItem();
        if (BlueKeyCount > 0 && BlueKeyCount < BlueKeyLimit)
            (type, amount) = (TreasureType.BlueKey, BlueKeyCount);
        else if (DebugService.IsForceGetVirus || (type != TreasureType.Skin && Field?.CanGetVirus() == true))
            (type, amount) = (TreasureType.Virus, 1);
        RPCOnChangeDeadItem((int)type, amount);
    }

    public void RPCOnChangeDeadItem(int type, int amount)
    {
        // An unchanged item costs no remote call.
        if ((int)DeadItem.Type == type && DeadItem.Amount == amount)
            return;

        RPC(nameof(NotifyChangeDeadItem), CallTarget.Others, type, amount);
        NotifyChangeDeadItem(type, amount);
    }

    [RemoteCall]
    public void NotifyChangeDeadItem(int type, int amount)
    {
        // Each client checks its own player's level, so one that may not get the virus keeps the
        // previous item while others see the virus.
        if ((TreasureType)type == TreasureType.Virus && !MasterDatas.CanGetVirusOnYourLevel())
            return;

        DeadItem = Item((TreasureType)type, amount);
        PhotonService.Count_RPC++;
    }

    /// <summary>As many of the dead human's keys as this character has room for.</summary>
    public int GetDepriveBlueKeyFromDeadPlayer(PlayerChara human) => Math.Max(0, Math.Min(BlueKeyLimit - BlueKeyCount, human.BlueKeyCount));

    public void OnDeadBlueKeyDeprived(int deprivedNum)
    {
        if (deprivedNum < 1)
            return;

        RPC(nameof(DepriveBlueKeyDeadItem), CallTarget.Others, deprivedNum);
        DepriveBlueKeyDeadItem(deprivedNum);
    }

    [RemoteCall]
    public void DepriveBlueKeyDeadItem(int deprivedNum)
    {
        // The dead human's count and the item's amount fall together, because the next taker's
        // share is worked out from the count. With 2 keys and 1 taken, 1 is left to take; at 0 the
        // item is cleared.
        BlueKeyCount -= deprivedNum;
        DeadItem.Amount -= deprivedNum;
        if (BlueKeyCount < 1)
            DeadItem = new ObtainedTreasure();
        PhotonService.Count_RPC++;
    }

    private static ObtainedTreasure Item(TreasureType type, int amount) => new(type, amount, TreasureFromType.Deadman);

    private TreasureSender Sending(ObtainedTreasure treasure) => new() { Chara = this, Treasure = treasure };

    /// <summary>One of the useful items in effect. A skin's amount is its id.</summary>
    private (TreasureType Type, int Amount) DrawDroppedItem()
    {
        // The parameter is the chance of a drop: at 0.3, a random value of 0.5 leaves nothing.
        if (!PassiveStatus.HasAnyStatus() || MasterDatas.GetParam("dead_item_drop_human", 1) < Rng.Value)
            return (TreasureType.None, 0);

        var items = PassiveStatus.ActiveStatusTypes().Select(status => status.ToTreasureType());
        var type = items.Where(item => item.ObtainIsUseful()).GetRandom();
        // The newest skin won in this match is the one dropped; with none listed the amount is 1.
        return (type, type == TreasureType.Skin && SkinIdFromTreasureList is [.., var skinId] ? skinId : 1);
    }

    private void TakeDeadItem(PlayerChara human)
    {
        // Clearing puts a new object in DeadItem, so this reference still describes what was
        // taken.
        var item = human.DeadItem;
        if (item.Type == TreasureType.BlueKey)
        {
            TakeBlueKeys(human);
        }
        else if (item.Type != TreasureType.None)
        {
            GlobalEventDispatcher.Invoke(DispatchEventType.GetDeadItem, Sending(item));
            if (item.Type == TreasureType.Virus)
                AddResultChallenge(TaskChallenge.GetVirus, 1);
            human.RPCOnChangeDeadItem((int)TreasureType.None, 0);
        }
    }

    private void TakeBlueKeys(PlayerChara human)
    {
        // With a limit of 3, a taker holding 2 gets 1 of the dead human's 2 keys. With no room the
        // keys stay for someone else.
        int count = GetDepriveBlueKeyFromDeadPlayer(human);
        if (count == 0)
        {
            ShowNotification(IngameService.CurMapEntity.IsQuellin()
                ? MasterDatas.GetWord("popup_can_not_hold_blue_key_1", "もうビデオを持つことはできません")
                : MasterDatas.GetWord("popup_can_not_hold_blue_key", "もうカギを持つことはできません"));
            return;
        }

        AddBlueKeyCount(count);
        GlobalEventDispatcher.Invoke(DispatchEventType.GetDeadItem, Sending(Item(TreasureType.BlueKey, count)));
        human.OnDeadBlueKeyDeprived(count);
    }
}
