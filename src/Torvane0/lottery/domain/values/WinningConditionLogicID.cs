namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>The id of a rule's own row.</summary>
public readonly record struct WinningConditionLogicID(int Id)
{
    public static explicit operator WinningConditionLogicID(int raw) => new(raw);

    public static implicit operator int(WinningConditionLogicID value) => value.Id;
}
