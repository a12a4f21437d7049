namespace Torvane0.Debugging;

/// <summary>Checks the master tables in memory against each other. A failing check's text has a line for each finding.</summary>
public sealed class OutgameDebugMasterDataValidator
{
    private static readonly int[] Levels = [1, 2, 3, 4];

    public (bool isValid, string errorMessage) ValidateSkin() => Verdict(SkinFindings(MasterDatas.SkinList));

    public (bool isValid, string errorMessage) ValidateGati() => Verdict(GatiFindings(GatiService.GatiBlueDtoList));

    public (bool isValid, string errorMessage) ValidateChallengeDetail()
    {
        var missions = MasterDatas.List<ChallengeDetailEntity>();
        return Verdict(
        [
            .. missions.GroupBy(mission => mission.ChallengeId).Where(HasWrongGoal)
                .Select(sheet => $"challenge_detail_3: チャレンジID[{sheet.Key}]の全クリアgoal数が不整合"),
            .. missions.Select(RewardFinding).OfType<string>(),
        ]);
    }

    private static (bool, string) Verdict(string[] findings) => (findings.Length == 0, string.Concat(findings.Select(line => line + "\n")));

    private static IEnumerable<IGrouping<TKey, T>> Duplicates<T, TKey>(IEnumerable<T> rows, Func<T, TKey> key) =>
        rows.GroupBy(key).Where(group => group.Count() > 1);

    private static string[] SkinFindings(List<SkinEntity> skins) =>
    [
        .. Duplicates(skins, skin => skin.id).Select(same => $"skin_costume: ID[{same.Key}]が[{same.Count()}]件存在"),
        .. Duplicates(skins.Where(skin => !string.IsNullOrWhiteSpace(skin.PlayerId) && skin.PlayerId != "0"), skin => skin.Name)
            .Where(same => !same.Any(skin => skin.ChangeSkinId > 0 || skin.EvolveSkinId > 0))
            .Select(same => $"skin_costume: Name[{same.Key}]が[{same.Count()}]件存在"),
        .. skins.Where(skin => skin is { ChangeSkinId: > 0, CountForSkinChange: < 1 })
            .Select(skin => $"skin_costume: カラバリ有りスキン[{skin.id}]の重複数未設定"),
        .. skins.Where(skin => skin is { EvolveSkinId: > 0, CountForEvolve: < 1 })
            .Select(skin => $"skin_costume: 進化有りスキン[{skin.id}]の重複数未設定"),
    ];

    private static string[] GatiFindings(List<GatiBlueDTO> parties) =>
    [
        .. parties.Where(party => !party.OriginalSkinIds.All(MasterDatas.SkinDictionary.ContainsKey))
            .Select(party => $"マスタ未登録のスキンIDがパーティに指定されている: {string.Join(',', party.OriginalSkinIds)}"),
        .. parties.SelectMany(party => party.PartyGroupList).Select(group => group.BlueId).Distinct().SelectMany(MonsterFindings),
        .. Duplicates(MasterDatas.List<GatiBlueDetailEntity>(), row => row.id)
            .Select(same => $"gati_blue_detailにID[{same.Key}]が[{same.Count()}]件存在"),
        .. Duplicates(MasterDatas.List<GatiBlueSpeedEntity>(), row => row.id)
            .Select(same => $"gati_blue_speedにID[{same.Key}]が[{same.Count()}]件存在"),
    ];

    private static IEnumerable<string> MonsterFindings(int blueId)
    {
        var details = MasterDatas.List<GatiBlueDetailEntity>().FindAll(row => row.BlueId == blueId);
        if (details.Count == Levels.Length)
        {
            foreach (var level in Levels.Except(details.Select(row => row.Lv)))
                yield return $"gati_blue_detailにヴォルゲID[{blueId}]/Lv[{level}]のレコードが存在しない";
            foreach (var row in details.Where(row => !Levels.Contains(row.Lv)))
                yield return $"gati_blue_detail[{row.id}]のLv.が[{row.Lv}]（不整値）";
        }
        else
        {
            yield return $"ヴォルゲID[{blueId}]に紐づくgati_blue_detailレコード数が[{details.Count}]";
        }
        foreach (var row in details.Where(row => MasterDatas.List<GatiBlueSpeedEntity>().FindById(row.GatiBlueSpeedId) is null))
            yield return $"gati_blue_detail[{row.id}]で指定のspeedId[{row.GatiBlueSpeedId}]に紐づくIdがgati_blue_speedに見つからない";
    }

    private static bool IsCompleteAll(ChallengeDetailEntity mission) =>
        mission.Task is TaskChallenge.CompSeason or TaskChallenge.CompSpecial1 or TaskChallenge.CompSpecial2;

    private static bool HasWrongGoal(IEnumerable<ChallengeDetailEntity> sheet) =>
        sheet.FirstOrDefault(IsCompleteAll) is { } all && all.Goal != sheet.Count(mission => !IsCompleteAll(mission) && !IsForTeams(mission));

    // Listed only while a team battle runs, so nobody needs them to complete a sheet.
    private static bool IsForTeams(ChallengeDetailEntity mission) =>
        mission.Task is TaskChallenge.GetBlueFlag or TaskChallenge.BlueFlagGacha;

    private static string? RewardFinding(ChallengeDetailEntity mission) => mission.RewardType switch
    {
        RewardType.Word => MasterDatas.List<EmotionWordEntity>().FindById(mission.RewardValue) is null
            ? $"challenge_detail_3: id[{mission.id}]の報酬ワードデータが未登録" : null,
        RewardType.Skin => !MasterDatas.SkinDictionary.ContainsKey(mission.RewardValue)
            ? $"challenge_detail_3: id[{mission.id}]の報酬スキンデータが未登録" : null,
        // An egg without a value hatches a pet by lot.
        RewardType.Egg or RewardType.GoldenEgg or RewardType.RainbowEgg => null,
        _ => mission.RewardValue <= 0 ? $"challenge_detail_3: id[{mission.id}]の報酬が未設定" : null,
    };
}
