namespace Torvane0.Database.Service;

partial class GatiService
{
    /// <summary>Copies of the player's rows, dressed in the given looks, and the level that they would make.</summary>
    public static (int Level, List<PlayerSkinEntity> PlayerSkins) CreateSamplePlayerSkins(IEnumerable<int> sourceSkinIds)
    {
        List<PlayerSkinEntity> rows = [.. sourceSkinIds.Select(SampleRow)];
        return (GetGatiBlueLevel(rows), rows);
    }

    /// <summary>The best party that the player can field, as a proposal; none when there is no such party.</summary>
    public static GatiBattlePartyDTO? GetAutoSelectGatiBattleParty()
    {
        var best = UnlockedGroups.SelectMany(group => group.PartyList)
            .Where(IsSelectableParty)
            .MaxBy(party => (CreateSamplePlayerSkins(party.SkinIds).Level, party.Flags.Sum(flag => (int)flag), party.BlueId));
        return best == null ? null : DescribeSample(best);
    }

    /// <summary>For each trio that makes the monster, its best party that the player can field, else its plainest.</summary>
    public static List<GatiBattlePartyDTO> GetGatiBattlePartyDtoListFromBlue(int blueId) => [.. UnlockedGroups
        .Where(group => group.BlueId == blueId && group.PartyList.Count > 0)
        .Select(group => DescribeSample(group.PartyList.Find(IsSelectableParty) ?? group.PartyList[^1]))];

    /// <summary>Dresses the player's skins as in a sample, and stores them as the party.</summary>
    public static void UpdateCurrentGatiBattlePartyFromSample(GatiBattlePartyDTO dto)
    {
        if (dto.SourceSkins.Count != PartySize || dto.SourceOriginalSkins.Exists(skin => SkinService.IsNewSkin(skin.id)))
            return;

        foreach (var sample in dto.SourcePlayerSkins)
        {
            SkinService.SetChanged(sample.SkinId, sample.IsNowSkinChange);
            SkinService.SetEvolved(sample.SkinId, sample.IsUsingEvolvedSkin);
        }

        UpdateCurrentGatiBattleParty(GetPlayerSkinsByOriginalSkins(dto.SourceOriginalSkins));
    }

    private static GatiBattlePartyDTO DescribeSample(GatiBluePartyDTO party) =>
        Describe(party.BlueId, party.SkinIds, CreateSamplePlayerSkins(party.SkinIds).PlayerSkins);

    private static PlayerSkinEntity SampleRow(int shownId)
    {
        var original = SkinService.GetOriginalSkin(shownId);
        var row = SkinService.GetPlayerSkin(original.id).Clone();
        var isOtherColor = shownId == original.ChangeSkinId;
        row.IsUsingEvolvedSkin = !isOtherColor && shownId == original.EvolveSkinId;

        // A skin without a second colour sparkles instead, which counts for the level all the same.
        var sparkles = !row.IsUsingEvolvedSkin && !original.HasOtherColorSkin && SkinService.CanSkinChange(original, row);
        row.IsNowSkinChange = isOtherColor || sparkles;
        return row;
    }
}
