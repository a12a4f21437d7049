/*
 * Wraps an int that the constructor and the explicit cast check against the bound 0;
 * default(ItemQuantity) runs no initializer and holds 0.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>How many of a prize item are given.</summary>
public readonly record struct ItemQuantity(int Quantity)
{
    public int Quantity { get; } = ValidationHelper.ThrowIfNotMoreThan(0, Quantity, "ItemQuantity.ItemQuantity");

    public static explicit operator ItemQuantity(int raw) => new(raw);

    public static implicit operator int(ItemQuantity value) => value.Quantity;
}
