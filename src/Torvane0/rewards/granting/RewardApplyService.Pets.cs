/*
 * Hands pet rewards to PopupPetList: eggs go to Hatch, while a known pet is granted first because
 * the popup needs the result of that grant.
 */
namespace Torvane0.Database.Service;

partial class RewardApplyService
{
    public static void ShowAndLotteryPet(
        RewardType rewardType, EggAnimator? eggAnimator = null, Action? onShown = null, Action? settle = null) =>
        PopupPetList.Hatch(rewardType.TypeEgg(), eggAnimator, settle, onShown);

    public static void ShowAndApplyPet(int petId, Action? onShown, Action? settle = null)
    {
        var pet = MasterDatas.List<PetInfoEntity>().Get(petId);
        PopupPetList.Show(pet, PopupPetList.Grant(pet, settle), onShown);
    }
}
