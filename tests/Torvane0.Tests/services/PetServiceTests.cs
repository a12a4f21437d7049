/*
 * Checks how eggs choose a pet and how repeated copies of one pet raise its level and the missions
 * tied to it. Both tests use the two pets that the constructor adds, ids 1 and 2, whose levels 2
 * and 3 begin at 100 and 300 Exp.
 */
namespace Torvane0.Tests;

public sealed class PetServiceTests : GameTest
{
    private readonly PetInfoEntity _pet;

    public PetServiceTests() =>
        _pet = AddMaster(new PetInfoEntity { ExpLv2 = 100, ExpLv3 = 300 }, new() { ExpLv2 = 100, ExpLv3 = 300 });

    [Fact]
    public void EggsHatchByTheirRatesAndNothingWithoutATerm()
    {
        AddMaster(new PetGachaTermEntity { appear_table_id = 1, group_normal_1 = 1, group_normal_3 = 3 });
        AddMaster(new PetGachaAppearTableEntity { normal_3 = 20 });
        AddMaster(new PetGachaGroupEntity { group_id = 1, pet_id = 1 }, new() { group_id = 1, pet_id = 99 });
        AddMaster(new PetGachaGroupEntity { group_id = 3, pet_id = 2 });

        // A rate of 20 percent gives about 400 of 2000 draws, with room for chance on both sides.
        // Pet 99 has no master row and must not come out as null, since reading its id would
        // throw.
        Assert.InRange(Enumerable.Range(0, 2000).Count(_ => PetService.GetPetRandom(EggType.Normal)!.id == 2), 340, 460);
        Assert.Null(PetService.GetPetRandom(EggType.Rainbow));
    }

    [Fact]
    public void DuplicatesRaiseTheLevelAndEachMissionFollowsItsOwnPet()
    {
        SetParam("duplicated_pet_exp_bonus", 60);
        var mission = AddMaster(
            new ChallengeDetailEntity { Task = TaskChallenge.PetLv2, _TaskParam = 1 },
            new ChallengeDetailEntity { Task = TaskChallenge.PetLv2, _TaskParam = 2 });

        // The first copy brings the pet itself and later ones 60 Exp apiece: 60, 120, 180. Only
        // the third copy crosses 100, and none reaches 300. ToList applies the copies exactly once
        // before the comparison.
        Assert.Equal([false, false, true, false], Enumerable.Repeat(_pet, 4).Select(PetService.ApplyPlayerPet).ToList());
        PetService.RefreshPetLvChallenges();
        var rows = PlayerDatas.List<PlayerChallengeDetailEntity>();
        Assert.Equal((1, 0), (rows.Get(mission.id).Progress, rows.Get(mission.id + 1).Progress));
    }
}
