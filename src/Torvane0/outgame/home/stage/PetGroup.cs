/*
 * Shows the walking pet, or a plate with a plus sign when no pet is chosen. Refresh picks between
 * them, and the figure stays hidden until its sprites have loaded.
 */
namespace Torvane0.Outgame;

/// <summary>The pet beside the character, or its shadow while there is none. A tap leads to the pets.</summary>
public sealed class PetGroup : Component
{
    private ImagesHolder _figure = null!;
    private Image _dummyPet = null!;

    public async Task Refresh(int petId, CancellationToken cancellationToken)
    {
        // A pet id of 1 or more hides the plate even if the pet turns out not to be open or in
        // use; then neither picture shows.
        _dummyPet.SetActive(petId < 1);
        _figure.SetActive(false);
        var owned = PlayerDatas.List<PlayerPetEntity>().Get(petId);
        if (petId < 1 || !owned.IsOpen || !owned.IsUsingNow())
            return;

        var frames = await Node.LoadAsync<Sprite[]>(MasterDatas.List<PetInfoEntity>().Get(petId).SpriteSheetPath(PetService.GetLv(petId)));
        // The load may outlast the caller's interest, so a cancelled refresh stops here before it
        // touches the figure.
        cancellationToken.ThrowIfCancellationRequested();
        _figure.Refresh(frames.FilterWalks(Direction.Down, withDead: true));
        _figure.SetActive(frames is not null);
    }

    protected override Node Layout() => Tappable(Box(
            128, 128,
            _dummyPet = Sliced("UI/Hud/Plate").Sized(92).At(Anchor.Center, 0, -16).Holding(
                Icon("Icons/Menu/Pet", 64).Tinted(Theme.Muted).At(Anchor.Center), Icon("UI/Icons/Plus", 32).At(Anchor.TopRight, 8, 8)),
            _figure = Node.Create(new ImagesHolder(144, 144, stepSeconds: 0.3f)).At(Anchor.Center, 0, 8).Hidden()))
        .With(new OutgameTransitionButton(OutgameScreenType.Pet));
}
