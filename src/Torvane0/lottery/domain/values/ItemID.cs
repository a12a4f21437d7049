/*
 * Wraps an id that must not be negative: 0 passes and -1 throws, also when cast from an int.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>A prize item's id within its kind.</summary>
public readonly record struct ItemID(int ID)
{
    public int ID { get; } = ValidationHelper.ThrowIfNotMoreThan(0, ID, "ItemID.ID");

    public static explicit operator ItemID(int raw) => new(raw);

    public static implicit operator int(ItemID value) => value.ID;
}
