namespace Torvane0.Outgame.Popup;

partial class PopupPetList
{
    /// <summary>Hatches the home egg, and ends when the player has answered its card. An egg with nothing to hatch is kept.</summary>
    public static async Task ShowAsync(CancellationToken cancellationToken)
    {
        if (PetService.GetPetRandom(EggType.Normal) is not { } pet)
            return;
        var isAnswered = false;
        var isLevelUp = Grant(pet, settle: () => PlayerDatas.PlayerEntity.LastEggGotAt = 0);
        var card = Show(pet, isLevelUp, onAnswer: () => isAnswered = true);
        await Wait.Until(() => isAnswered || !card.IsAlive, cancellationToken);
    }

    /// <summary>Grants the pet of an egg that hatches at once, and shows it when the shell has cracked; false when there is none.</summary>
    public static bool Hatch(
        EggType egg, EggAnimator? shell = null, Action? settle = null, Action? onShown = null, Action? onAnswer = null)
    {
        if (PetService.GetPetRandom(egg) is not { } pet)
        {
            shell?.Node.Destroy();
            return false;
        }

        var isLevelUp = Grant(pet, settle);
        if (shell is null)
            ShowPet();
        else
            shell.Show(ShowPet);
        return true;

        void ShowPet() => Show(pet, isLevelUp, onShown, onAnswer);
    }

    /// <summary>Grants and saves a pet with its price and its receipt; true when that raised its level.</summary>
    public static bool Grant(PetInfoEntity pet, Action? settle)
    {
        var isLevelUp = PetService.ApplyPlayerPet(pet);
        RewardService.Pay(settle);
        return isLevelUp;
    }

    /// <summary>Opens the card of a granted pet, whose OK takes it along. A level that it gained shows on top.</summary>
    public static PopupPetList? Show(PetInfoEntity pet, bool isLevelUp, Action? onShown = null, Action? onAnswer = null)
    {
        var card = Open<PopupPetList>();
        card?.Init(pet);
        card?.OkEvent += (() => TakeAlong(pet)) + onAnswer;
        card?.NoEvent += onAnswer;
        onShown?.Invoke();
        if (isLevelUp)
            Open<PopupPetlevelup>()?.Init(pet.id, PlayerDatas.List<PlayerPetEntity>().Get(pet.id).Exp);
        return card;
    }

    private static void TakeAlong(PetInfoEntity pet)
    {
        PlayerDatas.PlayerEntity.CurPetId = pet.id;
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
    }
}
