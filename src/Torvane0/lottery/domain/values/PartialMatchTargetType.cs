/*
 * Converts to and from int with no validation, so whoever reads the value must handle numbers
 * outside the enumeration.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>A stored <see cref="LotteryPartialMatchTargetType"/>.</summary>
public readonly record struct PartialMatchTargetType(int Type)
{
    public static explicit operator PartialMatchTargetType(int raw) => new(raw);

    public static implicit operator int(PartialMatchTargetType value) => value.Type;
}
