/*
 * Types a stored grade without checking it; code that needs the enumeration casts from the int.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>A stored <see cref="LotteryWinningGrade"/>.</summary>
public readonly record struct WinningGrade(int Grade)
{
    public static explicit operator WinningGrade(int raw) => new(raw);

    public static implicit operator int(WinningGrade value) => value.Grade;
}
