namespace Torvane0.Database.Service;

/// <summary>The party battle.</summary>
public static partial class GatiService
{
    public static void CreateGatiBlueDtoListCache(List<GatiBlueEntity> gatiBlues, List<GatiBlueGroupEntity> gatiBlueGroups)
    {
        // TODO(services): rebuild the monster cache
    }
}
