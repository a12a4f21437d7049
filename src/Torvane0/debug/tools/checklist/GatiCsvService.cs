namespace Torvane0.Csv;

/// <summary>The checklist of a party-battle monster.</summary>
public static class GatiCsvService
{
    private const int TopLevel = 4;

    public static string[] GenerateCsvLines(BlueEntity blue) =>
    [
        $"ガチ鬼 {blue.Name}",
        $"ガチバトルの変身鬼に新鬼id{blue.id}.{blue.Name}が追加されているか",
        "追加された鬼の編成は間違っていないか",
        .. GatiService.GetGatiBattlePartyDtoListFromBlue(blue.id)
            .Select(party => $"・{string.Join('x', party.SourceSkins.Select(skin => skin.Name))}"),
        "編成鬼のステータスは問題ないか",
        .. MasterDatas.List<GatiBlueDetailEntity>().Where(level => level.BlueId == blue.id).Select(Describe),
    ];

    private static string Describe(GatiBlueDetailEntity level)
    {
        var speed = MasterDatas.List<GatiBlueSpeedEntity>().FindById(level.GatiBlueSpeedId);
        return $"・Lv.{(level.Lv == TopLevel ? "MAX" : level.Lv)}, 変身時間:{level.LifeTime}s, 速度: {speed?.Title}";
    }
}
