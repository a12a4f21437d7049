namespace Torvane0.Outgame.Popup;

partial class PopupPetList
{
    /// <summary>Hatches the home egg, and ends when the player has answered its card. An egg with nothing to hatch is kept.</summary>
    public static async Task ShowAsync(CancellationToken cancellationToken)
    {
        if (PetService.GetPetRandom(EggType.Normal) is not { } pet)
            return;
        PlayerDatas.PlayerEntity.LastEggGotAt = 0;
        var isAnswered = false;
        var card = GrantAndShow(pet, onAnswer: () => isAnswered = true);
        await Wait.Until(() => isAnswered || !card.IsAlive, cancellationToken);
    }

    /// <summary>Grants and saves a pet, and opens its card, whose OK takes it along. A level that it gained shows on top.</summary>
    public static PopupPetList? GrantAndShow(PetInfoEntity pet, Action? onShown = null, Action? onAnswer = null)
    {
        var isLevelUp = PetService.ApplyPlayerPet(pet);
        PlayerDatas.SaveAsync([typeof(PlayerPetEntity), typeof(PlayerEntity)]).Forget();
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
