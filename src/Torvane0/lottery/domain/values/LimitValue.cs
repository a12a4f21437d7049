/*
 * Carries an int that has passed a check against the bound 0, so a raw number needs an explicit
 * cast to enter.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>How many tickets a player may hold.</summary>
public readonly record struct LimitValue(int Value)
{
    public int Value { get; } = ValidationHelper.ThrowIfNotMoreThan(0, Value, "LimitValue.Value");

    public static explicit operator LimitValue(int raw) => new(raw);

    public static implicit operator int(LimitValue value) => value.Value;
}
