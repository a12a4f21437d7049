namespace Torvane0.Common.Enum;

/// <summary>How long tickets and passes last.</summary>
public static class RunExTicketTypeExtension
{
    /// <summary>In seconds.</summary>
    public static int Duration(this RunExTicketType type) => type switch
    {
        RunExTicketType.Premium => 6_000_000,
        RunExTicketType.Gold => 3600,
        RunExTicketType.AttackAdSkipSmall => MWUtil.Time.OneDaySeconds,
        RunExTicketType.AttackAdSkipBig => 7 * MWUtil.Time.OneDaySeconds,
        _ => 900,
    };
}
