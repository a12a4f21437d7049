namespace Torvane0.Database.Extension;

partial class EggTypeExtension
{
    /// <summary>Hatches a bought egg. <paramref name="onClose"/> runs also when there was no pet to hatch, which costs nothing.</summary>
    public static void ShowGetPetPop(this EggType type, Action? onClose, Action? pay = null, EggAnimator? shell = null)
    {
        if (!PopupPetList.Hatch(type, shell, pay, onShown: () => GAM.I?.PlaySeAsync("se_get_item").Forget(), onAnswer: onClose))
            onClose?.Invoke();
    }
}
