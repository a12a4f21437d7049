/*
 * Finds the maps of a game mode. GetActiveMapList gives only open ones and may be empty;
 * IngameService then falls back on GetMap, which ignores closing.
 */
namespace Torvane0.Common.Enum;

partial class VorgelGameModeExtension
{
    public static List<MapEntity> GetActiveMapList(this VorgelGameMode mode) => mode == VorgelGameMode.Vs100
        ? MasterDatas.GetVs100ActiveMapList()
        : MasterDatas.List<MapEntity>().FindAll(map => map.HasMapType(mode) && MasterDatas.IsUnlock(map));

    /// <summary>The mode's first map, open or not.</summary>
    public static MapEntity? GetMap(this VorgelGameMode mode) => MasterDatas.List<MapEntity>().Find(map => map.HasMapType(mode));
}
