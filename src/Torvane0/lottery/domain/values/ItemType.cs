/*
 * Holds an int checked against the bound 0 at construction; unwrapping is implicit, while wrapping
 * needs a cast.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>The kind of a prize item.</summary>
public readonly record struct ItemType(int Type)
{
    public int Type { get; } = ValidationHelper.ThrowIfNotMoreThan(0, Type, "ItemType.Type");

    public static explicit operator ItemType(int raw) => new(raw);

    public static implicit operator int(ItemType value) => value.Type;
}
