namespace Torvane0.Common.Enum;

partial class VorgelGameModeExtension
{
    // TODO(services): for the other modes, the open maps whose kinds name the mode
    public static List<MapEntity> GetActiveMapList(this VorgelGameMode mode) =>
        mode == VorgelGameMode.Vs100 ? MasterDatas.GetVs100ActiveMapList() : [];
}
