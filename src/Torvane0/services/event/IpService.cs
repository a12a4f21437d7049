namespace Torvane0.Database.Service;

/// <summary>The collaboration campaigns.</summary>
public static partial class IpService
{
    // TODO(services): the campaign that runs now
    public static IpEntity GetCurrentIp() => new();
}
