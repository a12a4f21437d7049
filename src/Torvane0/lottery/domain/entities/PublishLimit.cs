using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>How many tickets of an event a player may hold.</summary>
public sealed class PublishLimit(int publishLimitId, int limitValue)
{
    public int PublishLimitId => publishLimitId;
    public LimitValue Limit { get; } = new(limitValue);

    public int GetExcessQuantity(int count) => Math.Max(count - Limit, 0);
}
