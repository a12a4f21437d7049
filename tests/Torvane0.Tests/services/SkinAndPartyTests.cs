/*
 * Tests skins and Gati parties on a few handmade rows, so that the expected ids can be worked out
 * by hand. A source skin n turns into 10 + n when changed and 20 + n when evolved, so skin 2
 * becomes 12 or 22. The constructor fills the tables before it restores the default skins, which
 * gives the player skins 1 to 3 and leaves 4 unowned.
 */
namespace Torvane0.Tests;

public sealed class SkinAndPartyTests : GameTest
{
    public SkinAndPartyTests()
    {
        foreach (var id in Enumerable.Range(1, 4))
        {
            AddMaster(
                new SkinEntity
                {
                    id = id,
                    IsDefault = id < 4,
                    Groups = ["all"],
                    CountForSkinChange = 2,
                    ChangeSkinId = 10 + id,
                    CountForEvolve = 1,
                    EvolveSkinId = 20 + id,
                    ConsumeEvolveBookCount = 1,
                },
                new SkinEntity { id = 10 + id, EmotionWordId = id },
                new SkinEntity { id = 20 + id });
        }

        AddMaster(new BlueEntity(1), new(5), new(9));
        // Gets id 1 from AddMaster as the first row of its table, and the detail row below refers
        // to that id.
        AddMaster(new GatiBlueSpeedEntity());
        AddMaster(new GatiBlueDetailEntity { GatiBlueSpeedId = 1 });
        // Two trios have a monster of their own: the plain skins 1, 2, 3 make 1, and the evolved
        // 21, 22, 23 make 9. Other trios fall to monster 5 through the group row.
        AddMaster(new GatiBlueEntity(1, 1, [1, 2, 3], "", ""), new GatiBlueEntity(2, 9, [21, 22, 23], "", ""));
        AddMaster(new GatiBlueGroupEntity { BlueId = 5, SourceGroup = "all" });
        Run(SkinService.RestoreDefaultSkins());
    }

    [Fact]
    public void CopiesUnlockLooksAndTheWornSkinFollowsThem()
    {
        SkinService.SetUsingInGameSkin(1);
        // Refused because the player has one copy and the change needs two; the copy added next
        // makes it possible.
        Assert.False(SkinService.SetChanged(1, true));
        Assert.Equal(ResultAddPlayerSkin.NeedSaveWords, SkinService.AddPlayerSkin(1));
        Assert.True(SkinService.ToggleSkinChange(1));
        Assert.Equal((11, false), (Player.SkinId, SkinService.HasOverflow(1)));

        SkinService.AddPlayerSkin(1);
        SkinService.Evolve(1);
        // The third copy counts as overflow, but Evolve changes nothing without a book. Once one
        // is added, the same call moves the worn skin from 11 to 21 and spends the book.
        Assert.Equal((11, true), (Player.SkinId, SkinService.HasOverflow(1)));
        SkinService.AddEvolveBook(1);
        SkinService.Evolve(1);
        // Nothing is saved explicitly here, so the calls above must have stored the evolved look
        // and the spent book themselves.
        Reload();
        Assert.Equal((21, 0), (Player.SkinId, Player.EvolveBookCount));

        SkinService.SetChanged(1, false);
        Assert.Equal(1, Player.SkinId);
    }

    [Fact]
    public void ANewPlayerFieldsTheDefaultPartyAndAGroupMakesTheOtherTrios()
    {
        var party = GatiService.CurrentGatiBattlePartyDTO;
        Assert.True(party.Validate());
        Assert.Equal((1, "LV.1"), (party.BlueEntity.id, party.LevelText));
        // The counts match four trios out of four source skins, with three looks for each of the
        // three places: 3 x 3 x 3 = 27.
        Assert.Equal([27, 27, 27, 27],
            GatiService.GatiBlueDtoList.Select(entry => entry.PartyGroupList.Sum(group => group.PartyList.Count)));

        var withUnowned = GatiService.GetGatiBattlePartyDto([.. new[] { 4, 1, 2 }.Select(SkinService.GetPlayerSkin)])!;
        Assert.Equal((5, false), (withUnowned.BlueEntity.id, withUnowned.Validate()));
        party.ClearSkinAt(0);
        // Clearing the first place moves the other skins up and leaves the 0 at the end.
        Assert.Equal([2, 3, 0], party.GetSourceSkinIds());
    }

    [Fact]
    public void TheAutomaticChoiceChangesNothingUntilItIsAdopted()
    {
        // Writes the owned rows directly, without copies or books, so that the evolved trio is the
        // best choice.
        PlayerDatas.List<PlayerSkinEntity>().ForEach(row => (row.Count, row.IsEvolved) = (3, true));
        var proposal = GatiService.GetAutoSelectGatiBattleParty()!;
        Assert.Equal((9, "Lv.Max"), (proposal.BlueEntity.id, proposal.LevelText));
        Assert.Equal([1, 2, 3], GatiService.CurrentGatiBattlePartyDTO.GetSourceSkinIds());

        GatiService.UpdateCurrentGatiBattlePartyFromSample(proposal);
        Assert.Equal([21, 22, 23], GatiService.CurrentGatiBattlePartyDTO.GetSourceSkinIds());
        Reload();
        Assert.True(PlayerDatas.List<PlayerBlueEntity>().Get(9).IsOpen);
    }
}
