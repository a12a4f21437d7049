/*
 * Maps each tab to its title, to the sheet it opens on and to the sheets that can light its badge.
 * Sheets come from the master data or ChallengeService at each call and nothing is kept, so
 * callers see the current state.
 */
namespace Torvane0.Outgame.Challenge;

/// <summary>The title, the sheet of missions and the badge of each tab.</summary>
public static class TabTypeChallengeExtension
{
    /// <summary>
    /// Filtered anew at each read, so a sheet that has been unlocked since is found at the next
    /// call.
    /// </summary>
    private static List<ChallengeEntity> OpenSheets => MasterDatas.List<ChallengeEntity>().FindAll(MasterDatas.IsUnlock);

    public static string Title(this TabTypeChallenge type) => type switch
    {
        TabTypeChallenge.Daily => "デイリー",
        TabTypeChallenge.Special => "シーズン",
        TabTypeChallenge.Total => "累計",
        TabTypeChallenge.AttackDaily => "デイリークエスト",
        TabTypeChallenge.AttackBeginner => "初心者クエスト",
        _ => "",
    };

    public static bool IsAttack(this TabTypeChallenge type) => type is TabTypeChallenge.AttackDaily or TabTypeChallenge.AttackBeginner;

    /// <summary>The open sheet that the tab starts on, or a blank one.</summary>
    public static ChallengeEntity ToCategoryChallenge(this TabTypeChallenge type) => OpenSheets.GetMaxPriority(sheet => type switch
    {
        TabTypeChallenge.Daily => ChallengeService.IsDaily(sheet),
        TabTypeChallenge.Special => ChallengeService.IsSeason(sheet),
        TabTypeChallenge.Total => ChallengeService.IsTotal(sheet),
        TabTypeChallenge.AttackBeginner => sheet.AttackType() is >= ChallengeAttackType.BeginnerDay1 and < ChallengeAttackType.BeginnerDay7,
        _ => IsAttackDaily(sheet),
    });

    /// <summary>
    /// Daily and Total look only at the sheet they open on. Special and AttackBeginner go through
    /// several sheets, so their badge can come from one that is not on display. An unknown type has
    /// no sheets, and Any over none is false.
    /// </summary>
    public static bool HasNew(this TabTypeChallenge type, Dictionary<string, PlayerChallengeDetailEntity> playerDataDictionary)
    {
        ChallengeEntity[] sheets = type switch
        {
            TabTypeChallenge.Daily or TabTypeChallenge.Total => [type.ToCategoryChallenge()],
            TabTypeChallenge.Special => ChallengeService.GetCurrentSeasons(),
            TabTypeChallenge.AttackDaily => [MasterDatas.List<ChallengeEntity>().GetMaxPriority(IsAttackDaily)],
            TabTypeChallenge.AttackBeginner => ChallengeService.GetAttackBeginners(),
            _ => [],
        };
        return sheets.Any(sheet => sheet.HasCanReceives(playerDataDictionary));
    }

    /// <summary>
    /// Shared by the badge check and by the last case of ToCategoryChallenge, which is where
    /// AttackDaily ends up.
    /// </summary>
    private static bool IsAttackDaily(ChallengeEntity sheet) => sheet.AttackType() == ChallengeAttackType.Daily;
}
