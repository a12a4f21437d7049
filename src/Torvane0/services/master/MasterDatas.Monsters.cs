namespace Torvane0.Database;

partial class MasterDatas
{
    private const int DefaultBlueId = 1;
    private const int DefaultIronBallId = 1;

    /// <summary>An open monster costume, or the blank default monster.</summary>
    public static BlueEntity GetBlue(int id) => List<BlueEntity>().FindById(id) is { } blue && IsUnlock(blue) ? blue : new BlueEntity(0);

    public static BlueEntity GetIronBallBlueEntity(int ironBallId) => List<BlueEntity>().Find(row => row.IronBallId == ironBallId) ?? new();

    public static BlueEntity GetDefaultIronBallBlueEntity() => GetIronBallBlueEntity(DefaultIronBallId);

    /// <summary>The monster that infects players on a map. A running collaboration brings its own.</summary>
    public static int GetMapInfectionBlueIdRandom(int curMapId)
    {
        var map = GetMap(curMapId);
        var ip = IpService.GetCurrentIp();
        if (map.id > 0 && map.MapType == ip.MapTypeKey && ip.InfectionSkinId > 0)
            return ip.InfectionSkinId;

        var candidates = List<BlueAppearEntity>().FindAll(row => row.MapId == curMapId && row.IsInfectionSkin && IsUnlock(row));
        return RandomUtil.GetRandom(candidates)?.BlueId ?? DefaultBlueId;
    }

    /// <summary>The monsters of the book, as skins.</summary>
    public static List<SkinEntity> GetBookBlueSkinList() =>
        [.. List<BlueEntity>().Where(blue => !blue.IsSkipInBook && IsUnlock(blue)).Select(blue => new SkinEntity(blue))];
}
