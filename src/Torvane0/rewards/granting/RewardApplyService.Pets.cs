namespace Torvane0.Database.Service;

partial class RewardApplyService
{
    public static void ShowAndLotteryPet(RewardType rewardType, EggAnimator? eggAnimator = null, Action? onShown = null)
    {
        if (eggAnimator is null)
            Hatch();
        else
            eggAnimator.Show(Hatch);

        void Hatch()
        {
            if (PetService.GetPetRandom(rewardType.TypeEgg()) is { } pet)
                ShowAndApplyPet(pet.id, onShown);
        }
    }

    public static void ShowAndApplyPet(int petId, Action? onShown) =>
        PopupPetList.GrantAndShow(MasterDatas.List<PetInfoEntity>().Get(petId), onShown);
}
