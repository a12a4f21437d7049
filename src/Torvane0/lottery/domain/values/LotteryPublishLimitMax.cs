namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>The highest limit that an event may give a player.</summary>
public readonly record struct LotteryPublishLimitMax(int Value)
{
    public int Value { get; } = ValidationHelper.ThrowIfNotMoreThan(1, Value, "LotteryPublishLimitMax.Value");

    public static explicit operator LotteryPublishLimitMax(int raw) => new(raw);

    public static implicit operator int(LotteryPublishLimitMax value) => value.Value;
}
