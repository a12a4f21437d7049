namespace Torvane0.Common.Enum;

/// <summary>Tickets and passes that last for a time.</summary>
public enum RunExTicketType
{
    Premium,
    Gold,
    Silver,
    AttackAdSkipSmall,
    AttackAdSkipBig,
}
