/*
 * Shows a pet next to its owner. A new value in Data starts RefreshAsync, which loads the sheet
 * and then places the pet by the owner's size. Animation, visibility and drawing order are not
 * followed here but have to be passed in by calls from outside.
 */
namespace Torvane0.Ingame;

/// <param name="PetLv">Chooses the sheet.</param>
public readonly record struct IngamePetData(PetInfoEntity? Pet, int PetLv, SkinSize OwnerSkinSize);

/// <summary>The pet that walks at a character's side and copies its animation.</summary>
[Prefab(PrefabsType.ingame_pet)]
public sealed class IngamePet : Component
{
    /// <summary>
    /// Adds to the place by size, as it sits on the inner View node: for size S the sum is (-0.3,
    /// -0.45).
    /// </summary>
    private static readonly Vector3 BesideOwner = new(-0.3f, 0.55f, 0);

    private static readonly Dictionary<SkinSize, Vector3> PlaceByOwnerSize = new()
    {
        [SkinSize.S] = new(0, -1, 0),
        [SkinSize.M] = new(0.1f, -0.45f, 0),
        [SkinSize.L] = new(0.3f, 0.2f, 0),
        [SkinSize.LL] = new(0.3f, 0.2f, 0),
    };

    private OverrideSprite _overrideSprite = null!;
    private Animator _animator = null!;

    public ReactiveProperty<IngamePetData> Data { get; } = new();

    public int SortingOrder
    {
        set => _overrideSprite.Renderer.SortingOrder = value;
    }

    public void PlayAnimation(string state)
    {
        // A state asked for while the pet is hidden is dropped, not played later.
        if (Node.ActiveInHierarchy)
            _animator.Play(state);
    }

    public void RefreshVisible(PlayerChara owner) => SetActive(owner is { IsDead: false, IsVisible: true, IsInfection: false });

    /// <summary>Stands the picture up for a 3D view.</summary>
    public void Tilt(Vector3 scale, Vector3 rotation) =>
        (_overrideSprite.Node.LocalScale, _overrideSprite.Node.LocalRotation) = (scale, rotation);

    /// <summary>
    /// The names View, Figure and Body are the path that the tracks of CharaClips look up.
    /// </summary>
    protected override Node Layout() => new Node(
            "Pet",
            new Node("View", new Node("Figure", new Node("Body").With(new SpriteRenderer()))) { LocalPosition = BesideOwner }
                .With(_overrideSprite = new OverrideSprite()))
        .With(_animator = new Animator(CharaClips.All));

    protected override void OnCreate() => Data.Subscribe(data => RefreshAsync(data).Forget()).AddTo(this);

    private async Task RefreshAsync(IngamePetData data)
    {
        // The load may end after Data has changed again, so a result for an older value is
        // dropped. Without a pet the last sheet stays.
        if (data.Pet is null || await Node.LoadAsync<Sprite[]>(data.Pet.SpriteSheetPath(data.PetLv)) is not { } sheet || data != Data.Value)
            return;

        _overrideSprite.SetSheet(sheet);
        // A size that is not in the table leaves the pet where it is.
        Node.LocalPosition = PlaceByOwnerSize.GetValueOrDefault(data.OwnerSkinSize, Node.LocalPosition);
    }
}
