/*
 * Owns six notices and routes each event to one of them. The sender overloads narrow down to the
 * type and amount overload, with blue keys branching off to ShowBlueKey, which chooses by how many
 * keys the character now holds. Layout creates the notices hidden at one shared position, and a
 * recurring timer event keeps the key pictures in line with the current key type.
 */
namespace Torvane0.Ingame;

/// <summary>Tells the local player what he has found, with the right one of its popups.</summary>
public sealed class PopupItemController : IntervalUpdateMonoBehaviour
{
    private const float Height = 262;

    private PopupItem popItem = null!;
    private PopupItem popSkin = null!;
    private PopupBlueKeyNotification popNothing = null!;
    private PopupBlueKeyNotification popGetTwoBlueKey = null!;
    private PopupBlueKeyNotification popCompleteBlueKey = null!;
    private PopupSkinIngame _popSkinIngame = null!;
    private List<SpriteSwapper> _swappers = [];

    private static TreasureType KeyType => BlueKeyService.KeyType;

    /// <summary>An item taken from a fallen player.</summary>
    public void Show(TreasureSender sender, Action? onHide)
    {
        if (sender.Treasure.Type == TreasureType.BlueKey)
            ShowBlueKey(sender);
        else
            Show(sender.Treasure.Type, sender.Treasure.Amount, onHide);
    }

    public void Show(TreasureType type, int amount, Action? onHide)
    {
        // Skins and other items use separate cards, so one kind does not replace the other.
        if (type == TreasureType.Skin)
            popSkin.Show(type, amount);
        else
            popItem.Show(type, amount, onHide);
    }

    /// <summary>A treasure that some character found; only the local player's shows.</summary>
    public void Show(TreasureSender sender, bool isMe, Action? onHide)
    {
        if (!isMe)
            return;

        // These two types reach the skin card only from here, because the type and amount overload
        // sends nothing but Skin there.
        if (sender.Treasure.Type is TreasureType.Tobrik or TreasureType.Tobrik2)
            popSkin.Show(sender.Treasure.Type, sender.Treasure.Amount);
        else
            Show(sender, onHide);
    }

    public void ShowBlueKey(TreasureSender sender)
    {
        var keys = sender.Chara.BlueKeyCount;
        var name = KeyType.ObtainDescription();
        // The limit is tested first, so it wins if it is set to 2 or 1. With the fallback of 3,
        // one key shows the item card, two the pair, three or more the complete set, and zero
        // shows nothing.
        if (keys >= MasterDatas.GetParam("has_bluekey_count_limit", 3))
            popCompleteBlueKey.Show($"{name}が３つ揃った！", MasterDatas.GetWord("popup_complete_blue_key_desc", "宝箱を探せ！"));
        else if (keys == 2)
            popGetTwoBlueKey.Show($"{name}を2つ獲得！");
        else if (keys == 1)
            popItem.Show(KeyType, sender.Treasure.Amount);
    }

    /// <summary>Dropped while an item shows.</summary>
    public void ShowNotification(string message)
    {
        // Hidden is the enum's zero value, so equality with default means that all three of these
        // cards are hidden.
        if ((popItem.CurState, popGetTwoBlueKey.CurState, popCompleteBlueKey.CurState) == default)
            popNothing.Show(message);
    }

    public void ShowTreasureRewardByEvent(TreasureReward reward) =>
        _popSkinIngame.Show(SkinService.GetSkin(reward.Amount), reward.Title, reward.Desc);

    protected override Node Layout() => FullScreen(
        popNothing = Place(new PopupBlueKeyNotification(0)),
        popItem = Place(new PopupItem(isForSkins: false)),
        popGetTwoBlueKey = Place(new PopupBlueKeyNotification(2)),
        popCompleteBlueKey = Place(new PopupBlueKeyNotification(3)),
        popSkin = Place(new PopupItem(isForSkins: true)),
        _popSkinIngame = Place(new PopupSkinIngame()));

    protected override void OnCreate()
    {
        // The cards start hidden, so inactive children must be included. Only the two notices
        // built with a key count above zero contain swappers.
        _swappers = GetComponentsInChildren<SpriteSwapper>(includeInactive: true);
        _onTimerFrameEvent = () =>
        {
            // The key type is read on each tick and not once at creation, so a later change to
            // QuellinKey still reaches the icons.
            if (KeyType == TreasureType.QuellinKey)
                _swappers.ForEach(swapper => swapper.Swap(ResourcesData.TreasureItemPath + KeyType.ObtainPath()));
        };
    }

    // By its bottom edge, so that a tall card covers neither the character nor the gauge of what he works.
    private static T Place<T>(T notice) where T : ItemNotice
    {
        Node.Create(notice).At(Anchor.Center, 0, Height).Node.Pivot = Anchor.Bottom;
        return notice;
    }
}
