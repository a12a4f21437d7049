/*
 * Keeps a pool of hidden pictures for each kind of item and sends free ones flying on request.
 * OnCreate publishes the instance that GetItem reads its tuning from, and OnStart fills the pools,
 * so nothing can fly before then. The overload taking a name finds the matching kinds and passes
 * each to the static one, which launches the pictures and waits for them together.
 */
namespace GIE;

public enum GetItemEffectType
{
    Explostion_First,
    JumpAway_First,
    FlyAway,
}

/// <summary>One kind of flying item, and its pool.</summary>
public sealed class Item
{
    public string mItemName { get; init; } = "";
    /// <summary>
    /// Only its copies go into the pool; the template stays hidden and never flies.
    /// </summary>
    public required GetItem mItemTemplate { get; init; }
    /// <summary>
    /// Read at each launch when the caller gives no target, so a later change, such as the battle
    /// field pointing it at the coin counter, affects only new flights.
    /// </summary>
    public required Node mItemToWhere { get; set; }
    /// <summary>
    /// The upper limit on how many of this kind can be in the air at once.
    /// </summary>
    public int mCacheNumber { get; init; } = 20;
    public List<GetItem> mItems { get; } = [];
}

/// <summary>Flies small pictures from a place in the world to a place on the screen. Lengths are in screen widths.</summary>
public sealed class GetItemEffect : Component
{
    private static readonly SceneRef<GetItemEffect> Shared = new();

    public static GetItemEffect? mInstance => Shared.Value;

    public Spread mExplostionRadius { get; init; } = (0.1f, 0.15f);
    public float mExplostionSpeed { get; init; } = 0.5f;
    public float mExplostionFlySpeed { get; init; } = 2.5f;
    public Spread mJumpRadius { get; init; } = (0.05f, 0.2f);
    public Spread mJumpHeight { get; init; } = (0.1f, 0.25f);
    public float mJumpToFlyDuration { get; init; } = 0.3f;
    public float mJumpSpeed { get; init; } = 0.4f;
    public float mJumpFlySpeed { get; init; } = 2.5f;
    public Spread mFlyRadius { get; init; } = (0.2f, 0.4f);
    public float mFlySpeed { get; init; } = 1.5f;
    public List<Item> mGetItem { get; init; } = [];

    /// <summary>Fewer fly when the pool has fewer free.</summary>
    public static async Task GetItemAsync(
        Item itemConfig, int itemNumber, Vector3 fromWhere, Node? toWhere, GetItemEffectType effectType,
        Action? itemArriveAction, Action? itemAllArriveAction, CancellationToken cancellation)
    {
        // With 20 pictures, 15 of them flying, a request for 8 launches 5. With none free, the
        // wait ends at once and the final callback still runs. A cancelled flight ends the wait
        // with an exception, which skips that callback.
        await Task.WhenAll(itemConfig.mItems.Where(item => !item.mIsInUse).Take(itemNumber)
            .Select(item => item.PlayEffect(fromWhere, toWhere ?? itemConfig.mItemToWhere, effectType, itemArriveAction, cancellation)));
        itemAllArriveAction?.Invoke();
    }

    public async Task GetItemAsync(
        string itemName, int itemNumber, Vector3 fromWhere, Node? toWhere, GetItemEffectType effectType,
        Action? itemArriveAction, Action? itemAllArriveAction, CancellationToken cancellation)
    {
        // Kinds sharing a name fly one after another, and each calls itemAllArriveAction. An
        // unknown name launches nothing and calls nothing.
        foreach (var kind in mGetItem.FindAll(kind => kind.mItemName == itemName))
            await GetItemAsync(kind, itemNumber, fromWhere, toWhere, effectType, itemArriveAction, itemAllArriveAction, cancellation);
    }

    protected override void OnCreate() => Shared.Value = this;

    protected override void OnStart()
    {
        foreach (var kind in mGetItem)
        {
            // Hidden before copying, so that only pictures claimed by PlayEffect are seen.
            kind.mItemTemplate.SetActive(false);
            for (var i = 0; i < kind.mCacheNumber; i++)
                kind.mItems.Add(kind.mItemTemplate.Copy());
        }
    }
}
