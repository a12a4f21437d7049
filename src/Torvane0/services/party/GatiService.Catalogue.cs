namespace Torvane0.Database.Service;

partial class GatiService
{
    /// <summary>The monster of any three skins that make no other.</summary>
    public const int FirstBlueId = 1;

    private static (int BlueId, int[] SkinIds) _defaultPartyInfo = (FirstBlueId, []);

    public static List<GatiBlueDTO> GatiBlueDtoList { get; set; } = [];

    public static List<int> UnlockedGatiBlueIds => [.. UnlockedGroups.Select(group => group.BlueId).Distinct()];

    private static IEnumerable<GatiBluePartyGroupDTO> UnlockedGroups =>
        GatiBlueDtoList.SelectMany(entry => entry.PartyGroupList).Where(group => MasterDatas.IsUnlock(group.GatiBlueEntity));

    /// <summary>The rows that the groups stand for are added to the given table, for every later reader of it.</summary>
    public static void CreateGatiBlueDtoListCache(List<GatiBlueEntity> gatiBlues, List<GatiBlueGroupEntity> gatiBlueGroups)
    {
        if (gatiBlues.Count == 0 || gatiBlueGroups.Count == 0)
            return;

        _defaultPartyInfo = (gatiBlues[0].BlueId, gatiBlues[0].SourceSkinIds);
        foreach (var group in gatiBlueGroups)
            gatiBlues.AddRange(group.ConvertToGatiBlues(gatiBlues));

        GatiBlueDtoList = [];
        foreach (var row in gatiBlues)
        {
            var entry = GatiBlueDtoList.Find(known => known.ContainsOriginalSkinIds(row.SourceSkinIds));
            if (entry == null)
                GatiBlueDtoList.Add(entry = new(row.SourceSkinIds));
            entry.AddPartyIfNewBlueId(row);
        }

        GatiBlueDtoList.ForEach(entry => entry.FillSkinIds());
    }

    /// <summary>The player owns all three skins and has unlocked their looks.</summary>
    public static bool IsSelectableParty(GatiBluePartyDTO partyDto) => partyDto.SkinIds.Zip(partyDto.Flags, CanWear).All(can => can);

    /// <summary>The monsters that have parties: the first one, then those open in the book, then the rest.</summary>
    public static List<SkinEntity> GetGatiBattlePartySelectBlueList() => [.. MasterDatas.GetBookBlueSkinList()
        .Where(skin => MasterDatas.List<GatiBlueEntity>().Exists(row => row.BlueId == skin.id))
        .OrderByDescending(skin => skin.id == FirstBlueId)
        .ThenByDescending(skin => BookRow(skin.id).IsOpen)];

    /// <summary>Opens every monster in the book for which the player can field a party.</summary>
    public static void ReleaseGatiBlue()
    {
        if (!IsGatiBattleUnlocked)
            return;

        OpenInBook(UnlockedGroups
            .Where(group => MasterDatas.List<BlueEntity>().FindById(group.BlueId) != null && group.PartyList.Exists(IsSelectableParty))
            .Select(group => group.BlueId));
    }

    private static int BlueIdOf(int[] shownIds) =>
        GatiBlueDtoList.Select(entry => entry.GetGatiBluePartyDTO(shownIds)).FirstOrDefault(party => party != null)?.BlueId
        ?? _defaultPartyInfo.BlueId;

    private static bool CanWear(int skinId, SkinIdTypeFlags look)
    {
        var row = SkinService.GetOriginalPlayerSkin(skinId);
        return !SkinService.IsNewSkin(row) && look switch
        {
            SkinIdTypeFlags.Evolve => row.IsEvolved,
            SkinIdTypeFlags.OtherColor => row.Count >= SkinService.GetSkin(row.SkinId).CountForSkinChange,
            _ => true,
        };
    }

    private static PlayerBlueEntity BookRow(int blueId) => PlayerDatas.List<PlayerBlueEntity>().Get(blueId);

    private static void OpenInBook(IEnumerable<int> blueIds)
    {
        var closed = blueIds.Distinct().Where(id => id > 0).Select(BookRow).Where(row => !row.IsOpen).ToList();
        foreach (var row in closed)
        {
            row.IsOpen = true;
            PlayerDatas.AddIfEnable(row);
        }

        if (closed.Count > 0)
            PlayerDatas.SaveAsync<PlayerBlueEntity>().Forget();
    }
}
