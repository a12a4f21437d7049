/*
 * Wraps an int without a range check, so a number that names no member of the enumeration passes
 * unchanged.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>A stored <see cref="LotteryPartialMatchDirectionType"/>.</summary>
public readonly record struct PartialMatchDirectType(int Type)
{
    public static explicit operator PartialMatchDirectType(int raw) => new(raw);

    public static implicit operator int(PartialMatchDirectType value) => value.Type;
}
