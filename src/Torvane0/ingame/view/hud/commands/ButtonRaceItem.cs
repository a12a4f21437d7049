/*
 * Keeps the racer's single item slot and its button in step. SetItemIfEnable stores a treasure on
 * the player and shows it; a tap runs Use, which offers it to the handler from SetOnTap and
 * empties the slot only if that answers true. Both end in Refresh, which picks between thumbnail
 * and empty text.
 */
namespace Torvane0.Ingame;

/// <summary>Holds the one item that a racer carries; a tap uses it.</summary>
[Prefab(PrefabsType.RaceItemButton)]
public sealed class ButtonRaceItem : Component
{
    private readonly CanvasGroup _touch = new();
    private Image _thumbItem = null!;
    private Label _textNoItem = null!;
    private Button _btn = null!;
    private Func<ObtainedTreasure, bool>? _onTap;

    /// <summary>The handler answers whether the item was used.</summary>
    public void SetOnTap(Func<ObtainedTreasure, bool> onTap) => _onTap = onTap;

    /// <summary>False when the racer's hand is full already.</summary>
    public bool SetItemIfEnable(ObtainedTreasure treasure)
    {
        // The pattern fails both when there is no player yet and when the player already holds an
        // item, so neither case overwrites anything.
        if (ThisMatch.Me is not { HasItem: false } me)
            return false;

        me.RaceTreasure = treasure;
        Refresh(treasure.Type);
        return true;
    }

    public void Refresh(TreasureType type)
    {
        var hasItem = type != TreasureType.None;
        _textNoItem.SetActive(!hasItem);
        _thumbItem.SetActive(hasItem);
        (_touch.BlocksRaycasts, _touch.Alpha) = (hasItem, hasItem ? 1 : 0.6f);
        // An empty slot loads nothing; its thumbnail is hidden above and keeps the old texture.
        if (hasItem)
            _thumbItem.SetTextureByPath(ResourcesData.TreasureItemPath + type.ObtainPath());
    }

    protected override Node Layout() => _btn = Tappable(Box(120, 120,
        Sliced("UI/Kit/Tile").Filling(),
        _thumbItem = Icon(size: 88).At(Anchor.Center).With(new Animator(Motion.Pulse)),
        _textNoItem = Outlined("アイテム\nなし", Theme.TextSmall).At(Anchor.Center)).With(_touch));

    protected override void OnCreate()
    {
        _btn.OnClick.RefreshListenerWithSE(Use);
        Refresh(TreasureType.None);
    }

    private void Use()
    {
        // With no handler set, the call gives null, which is not true, so the item is kept.
        if (ThisMatch.Me is not { HasItem: true, RaceTreasure: { Type: not TreasureType.None } item } || _onTap?.Invoke(item) != true)
            return;

        // The slot is emptied by marking the carried treasure as None; RaceTreasure itself is not
        // cleared.
        item.Type = TreasureType.None;
        Refresh(TreasureType.None);
    }
}
