namespace Torvane0.Database.Service;

/// <summary>The adverts.</summary>
public static partial class AdService
{
    public static void Init()
    {
        // TODO(services): set up and start the mediation
    }
}
