/*
 * Lets the tower's six time fields be used like two arrays of three. The accessors check the index
 * with IsSlot, then pick the field with Slot; an index outside 0 to 2 reads as 0 and is ignored on
 * write.
 */
namespace Torvane0.Database;

/// <summary>The treasure tower's three daily slots, by index.</summary>
public static class PlayerTreasureTowerEntityExtension
{
    private const int SlotCount = 3;

    /// <summary>
    /// Turns false only when all three received times pass IsToday15H; the clear times are not
    /// consulted.
    /// </summary>
    public static bool HasUnreceivedRewards(this PlayerTreasureTowerEntity playerData) =>
        Enumerable.Range(0, SlotCount).Any(index => !MWUtil.Time.IsToday15H(playerData.GetReceivedAt(index)));

    public static long GetCleardAt(this PlayerTreasureTowerEntity entity, int index) =>
        IsSlot(index) ? Slot(index, ref entity.CleardAt0, ref entity.CleardAt1, ref entity.CleardAt2) : 0;

    public static long GetReceivedAt(this PlayerTreasureTowerEntity entity, int index) =>
        IsSlot(index) ? Slot(index, ref entity.ReceivedAt0, ref entity.ReceivedAt1, ref entity.ReceivedAt2) : 0;

    public static void SetCleardAt(this PlayerTreasureTowerEntity entity, int index, long value)
    {
        if (IsSlot(index))
            Slot(index, ref entity.CleardAt0, ref entity.CleardAt1, ref entity.CleardAt2) = value;
    }

    public static void SetReceivedAt(this PlayerTreasureTowerEntity entity, int index, long value)
    {
        if (IsSlot(index))
            Slot(index, ref entity.ReceivedAt0, ref entity.ReceivedAt1, ref entity.ReceivedAt2) = value;
    }

    private static bool IsSlot(int index) => index is >= 0 and < SlotCount;

    /// <summary>
    /// Returns a reference to the field itself, so one selection serves both reading and
    /// assignment. Any index but 0 and 1 gives the third field, which is why callers check IsSlot
    /// first.
    /// </summary>
    private static ref long Slot(int index, ref long first, ref long second, ref long third) =>
        ref index == 0 ? ref first : ref index == 1 ? ref second : ref third;
}
