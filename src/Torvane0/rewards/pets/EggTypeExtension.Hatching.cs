namespace Torvane0.Database.Extension;

partial class EggTypeExtension
{
    /// <summary>Hatches a bought egg. <paramref name="onClose"/> runs also when there was no pet to hatch.</summary>
    public static void ShowGetPetPop(this EggType type, Action? onClose)
    {
        if (PetService.GetPetRandom(type) is { } pet && PopupPetList.GrantAndShow(pet, onAnswer: onClose) is not null)
            GAM.I?.PlaySeAsync("se_get_item").Forget();
        else
            onClose?.Invoke();
    }
}
