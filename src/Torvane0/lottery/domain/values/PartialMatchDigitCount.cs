namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>How many digits a partial rule compares.</summary>
public readonly record struct PartialMatchDigitCount(int Count)
{
    public static explicit operator PartialMatchDigitCount(int raw) => new(raw);

    public static implicit operator int(PartialMatchDigitCount value) => value.Count;
}
