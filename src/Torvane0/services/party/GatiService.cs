/*
 * Turns three player skin rows into a party: the ids that the rows show choose the monster, and
 * the number of changed or evolved looks chooses the level. CurrentGatiBattlePartyDTO builds the
 * party from the stored ids on first read and keeps it in a static field.
 * UpdateCurrentGatiBattleParty writes the stored ids and that field together, so a new party has
 * to go through it. The default party comes from _defaultPartyInfo, which
 * CreateGatiBlueDtoListCache fills and which has no skins before that.
 */
namespace Torvane0.Database.Service;

/// <summary>The party battle outside the match: three skins and their looks decide the player's monster and its level.</summary>
public static partial class GatiService
{
    public const int PartySize = 3;
    public const int GatiBlueMaxLevel = 4;

    private static GatiBattlePartyDTO? _currentGatiBattlePartyDTO;

    public static bool IsGatiBattleUnlocked => MasterDatas.IsUnlock("gati_battle");

    public static int PlayablePlayerLevel => (int)MasterDatas.GetParam("can_play_gati_battle_level", 0);

    public static string ReleaseLevelText => string.Format(GlobalWord.GatiBattleReleaseLevelText, PlayablePlayerLevel);

    public static bool CanPlayGatiBattle => MasterDatas.GetLevelUpEntity().id >= PlayablePlayerLevel;

    /// <summary>The stored party, or the default one in place of a party that the player cannot field.</summary>
    public static GatiBattlePartyDTO CurrentGatiBattlePartyDTO
    {
        get
        {
            // An id that IsNewSkin reports is looked up as 0 instead. Monster and level are worked
            // out when the party is built, so a later change of look shows in them only after an
            // update.
            _currentGatiBattlePartyDTO ??= BuildParty([.. PlayerDatas.GatiBattlePartyEntity.SourcePlayerSkinIds
                .Select(id => SkinService.GetPlayerSkin(SkinService.IsNewSkin(id) ? 0 : id))]);
            // Runs on every read and not only after building, because a party that was valid when
            // cached may have stopped being so.
            if (!_currentGatiBattlePartyDTO.ValidateAllPlayerSkin())
                SetDefaultGatiBattleParty();
            return _currentGatiBattlePartyDTO;
        }
    }

    /// <summary>
    /// With no default skins the list is empty, and the update ignores it.
    /// </summary>
    public static void SetDefaultGatiBattleParty() =>
        UpdateCurrentGatiBattleParty([.. _defaultPartyInfo.SkinIds.Select(SkinService.GetPlayerSkin)]);

    public static void UpdateCurrentGatiBattleParty(GatiBattlePartyDTO dto) => UpdateCurrentGatiBattleParty(dto.SourcePlayerSkins);

    /// <summary>Stores a full party and opens its monster in the book.</summary>
    public static void UpdateCurrentGatiBattleParty(List<PlayerSkinEntity>? sourcePlayerSkins)
    {
        // Null, a count other than three, or a row whose SkinId is below 1 fails the pattern
        // before anything is written. Ids 5, 0, 7 therefore leave the stored party as it was.
        if (sourcePlayerSkins is not [{ SkinId: > 0 and var first }, { SkinId: > 0 and var second }, { SkinId: > 0 and var third }])
            return;

        var stored = PlayerDatas.GatiBattlePartyEntity;
        (stored.PlayerSkinId1, stored.PlayerSkinId2, stored.PlayerSkinId3) = (first, second, third);
        PlayerDatas.SaveAsync<PlayerGatiBattlePartyEntity>().Forget();
        // Has to come before the book is opened, since the monster's id is read from the rebuilt
        // party.
        _currentGatiBattlePartyDTO = BuildParty(sourcePlayerSkins);
        // OpenInBook drops ids below 1 and monsters that are open already, so repeating an update
        // with the same party adds nothing to the book.
        OpenInBook([_currentGatiBattlePartyDTO.BlueEntity.id]);
    }

    /// <summary>None unless there are exactly three rows.</summary>
    public static GatiBattlePartyDTO? GetGatiBattlePartyDto(List<PlayerSkinEntity>? playerSkins) =>
        playerSkins?.Count == PartySize ? BuildParty(playerSkins) : null;

    public static int[] GetSkinIdsInUseWithPlayerSkin(IEnumerable<PlayerSkinEntity> playerSkins) =>
        [.. playerSkins.Select(SkinService.GetSkinIdInUseWithPlayerSkin)];

    public static List<PlayerSkinEntity> GetPlayerSkinsByOriginalSkins(IEnumerable<SkinEntity> originalSkins) =>
        [.. originalSkins.Select(skin => SkinService.GetPlayerSkin(skin.id))];

    /// <summary>
    /// Starts at 1 and adds one for each row with a special look: two such rows out of three give
    /// 3, and all three give 4, which is GatiBlueMaxLevel. A single row with SkinId 0 holds the
    /// whole party at 1.
    /// </summary>
    public static int GetGatiBlueLevel(IReadOnlyCollection<PlayerSkinEntity> playerSkins) =>
        playerSkins.Any(row => row.SkinId == 0) ? 1 : 1 + playerSkins.Count(CanBlueLevelUp);

    /// <summary>
    /// A row with both looks set still counts once, which keeps three rows within the top level.
    /// </summary>
    public static bool CanBlueLevelUp(PlayerSkinEntity playerSkin) => playerSkin.IsNowSkinChange || playerSkin.IsUsingEvolvedSkin;

    public static string GetLevelText(int level) => level >= GatiBlueMaxLevel ? "Lv.Max" : $"LV.{level}";

    public static GatiBlueDetailEntity GetGatiBlueDetailEntity(int blueId, int level)
    {
        var details = MasterDatas.List<GatiBlueDetailEntity>();
        // Without a row for this monster and level, the first row of the table stands in, and a
        // blank one if the table is empty, so callers need no null check.
        return details.Find(row => row.BlueId == blueId && row.Lv == level) ?? details.FirstOrDefault() ?? new();
    }

    public static GatiBlueSpeedEntity? GetGatiBlueSpeedEntity(int id) => MasterDatas.List<GatiBlueSpeedEntity>().FindById(id);

    private static GatiBattlePartyDTO BuildParty(List<PlayerSkinEntity> rows)
    {
        var shownIds = GetSkinIdsInUseWithPlayerSkin(rows);
        // BlueIdOf falls back to the default monster when no known trio matches the shown ids.
        var party = Describe(BlueIdOf(shownIds), shownIds, rows);
        // Only the monster is replaced; the detail, speed and level text stay those found for the
        // boss. Samples call Describe directly and so keep a boss as it is.
        if (party.BlueEntity.IsTowerBoss)
            party.BlueEntity = new(0);
        return party;
    }

    /// <summary>
    /// Takes the shown ids apart from the rows, so the caller must pass both in the same order and
    /// with matching looks: the ids give the skins, the rows give the level.
    /// </summary>
    private static GatiBattlePartyDTO Describe(int blueId, int[] shownIds, List<PlayerSkinEntity> rows)
    {
        var level = GetGatiBlueLevel(rows);
        var detail = GetGatiBlueDetailEntity(blueId, level);
        List<SkinEntity> shown = [.. shownIds.Select(SkinService.GetSkin)];
        return new(shown)
        {
            SourceOriginalSkins = shown.ConvertAll(skin => SkinService.GetOriginalSkin(skin.id)),
            SourcePlayerSkins = [.. rows],
            BlueEntity = MasterDatas.GetBlue(blueId),
            GatiBlueDetailEntity = detail,
            GatiBlueSpeedEntity = GetGatiBlueSpeedEntity(detail.GatiBlueSpeedId),
            LevelText = GetLevelText(level),
        };
    }
}
