/*
 * Gives a stored int its own type without checking it, so an undefined rule kind is not caught
 * here.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>A stored <see cref="LotteryWinningConditionLogicType"/>.</summary>
public readonly record struct WinningConditionLogicType(int Type)
{
    public static explicit operator WinningConditionLogicType(int raw) => new(raw);

    public static implicit operator int(WinningConditionLogicType value) => value.Type;
}
