namespace Torvane0.Database.Service;

/// <summary>The player's pets: owning them, their levels and their skills.</summary>
public static partial class PetService
{
    /// <summary>The nest at home holds one plain egg. A second must wait, or hatch at once.</summary>
    public static bool IsNestTaken => PlayerDatas.PlayerEntity.LastEggGotAt > 0;

    private static int CurPetId => PlayerDatas.PlayerEntity.CurPetId;

    public static List<PetInfoEntity> GetActivePets() => MasterDatas.List<PetInfoEntity>().FindAll(MasterDatas.IsUnlock);

    public static List<PetInfoEntity> GetUnlockedList() => GetActivePets().FindAll(pet => PlayerPet(pet.id).IsOpen);

    public static int GetTotalPetCount() => PlayerDatas.List<PlayerPetEntity>().Select(row => row.PetId).Distinct().Count(id => id > 0);

    public static PetInfoEntity GetCurPet() => CurPetId < 1 ? new() : Pet(CurPetId);

    public static string GetCurPetName() => CurPetId < 1 ? "未所持" : GetCurPet().Name;

    public static int GetLv(int curPetId) => Pet(curPetId).GetLv(PlayerPet(curPetId).Exp);

    public static bool IsLvUp(int petId, int lastPetExp, int curPetExp) => Pet(petId).GetLv(curPetExp) > Pet(petId).GetLv(lastPetExp);

    /// <summary>Grants a pet, or experience for one already owned; true when that raised its level. The caller saves.</summary>
    public static bool ApplyPlayerPet(PetInfoEntity? pet)
    {
        if (pet == null)
            return false;

        var row = PlayerPet(pet.id);
        var expBefore = row.Exp;
        if (!row.IsOpen)
            AnaLogType.GetPet.LogEvent(pet.Name);
        else if (!DebugService.IsPetDuplicateLvUp)
            row.Exp += (int)MasterDatas.GetParam("duplicated_pet_exp_bonus", 0);

        row.IsOpen = true;
        PlayerDatas.AddIfEnable(row);
        return IsLvUp(pet.id, expBefore, row.Exp);
    }

    /// <summary>Each pet-level mission follows the pet that it names. The caller saves.</summary>
    public static void RefreshPetLvChallenges()
    {
        var missions = MasterDatas.List<ChallengeDetailEntity>().Where(row => row.Task is TaskChallenge.PetLv2 or TaskChallenge.PetLv3);
        foreach (var mission in missions)
        {
            var taskParams = ChallengeService.CalcTaskParams(mission._TaskParam, mission._TaskParamOpt, mission._TaskParamsString);
            var petId = taskParams.FirstOrDefault();
            var goalLevel = mission.Task == TaskChallenge.PetLv2 ? 2 : 3;
            var row = PlayerDatas.List<PlayerChallengeDetailEntity>().Get(mission.id);
            row.Progress = PlayerPet(petId).IsOpen && GetLv(petId) >= goalLevel ? 1 : 0;
            PlayerDatas.AddIfEnable(row);
        }
    }

    private static PetInfoEntity Pet(int petId) => MasterDatas.List<PetInfoEntity>().Get(petId);

    private static PlayerPetEntity PlayerPet(int petId) => PlayerDatas.List<PlayerPetEntity>().Get(petId);
}
