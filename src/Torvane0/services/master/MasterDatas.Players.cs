namespace Torvane0.Database;

partial class MasterDatas
{
    /// <summary>The level row reached with an experience total; a negative total means the player's own.</summary>
    public static LevelUpEntity GetLevelUpEntity(int exp = -1)
    {
        var levels = List<LevelUpEntity>();
        if (levels.Count == 0)
            return new LevelUpEntity();

        var total = exp < 0 ? PlayerDatas.PlayerEntity.Exp : exp;
        var reached = 0;
        while (reached + 1 < levels.Count && levels[reached + 1].Exp <= total)
            reached++;
        return levels[reached];
    }

    /// <summary>The levels that begin on the way from one experience total to another.</summary>
    public static List<LevelUpEntity> GetLevelsBetween(int from, int to) =>
        List<LevelUpEntity>().FindAll(level => level.Exp > from && level.Exp <= to);

    public static bool CanGetVirusOnYourLevel() => GetLevelUpEntity().id >= (int)GetParam("level_blue_infection", 10);

    /// <summary>Draws whether the player catches the virus.</summary>
    public static bool CanGetVirus(bool isOfficial) =>
        CanGetVirusOnYourLevel()
        && !SpecialEventService.IsNow(SpecialEventType.KeyFes)
        && GetParam(isOfficial ? "rate_get_infection_official" : "rate_get_infection", 0) >= Rng.Value;

    /// <summary>The official account of a player. A row may also be bound to a ranking image and a name.</summary>
    public static OfficialEntity? GetOfficial(string? pid, string? rankingImageId, string? userName) =>
        string.IsNullOrEmpty(pid) ? null : List<OfficialEntity>().Find(row =>
            row.PlayerId == pid
            && (string.IsNullOrEmpty(row.RankingImageId) || row.RankingImageId == rankingImageId)
            && (string.IsNullOrEmpty(row.UserName) || row.UserName == userName)
            && IsUnlock(row));

    public static bool IsOfficial(string? pid, string? rankingImageId, string? userName) =>
        GetOfficial(pid, rankingImageId, userName) != null;

    public static bool IsBotOnly(string? playerId) =>
        List<OfficialEntity>().Exists(row => row.PlayerId == playerId && row.IsBotOnly && IsUnlock(row));

    public static bool IsDeprecatedIOSDevice() => false;

    public static List<string> GetDuplicatedEmotionWords() =>
        List<EmotionWordEntity>().Where(IsUnlock).Select(row => row.EmotionWord).FindDuplication();

    public static EmotionWordEntity GetEmotionWord(string text) => List<EmotionWordEntity>().Find(row => row.EmotionWord == text) ?? new();
}
