/*
 * Builds the boss's four hands and draws them. Each factory fixes the side, the axis of travel and
 * the pause before a strike, while the colour follows the state that the other half of the class
 * sets in its update.
 */
namespace Torvane0.Ingame;

partial class BossHand
{
    private const float TopPauseSeconds = 0.6f;
    private const float SidePauseSeconds = 0.9f;

    private SpriteRenderer _sprite = null!;

    [Prefab(PrefabsType.chara_senjukannon_hand_l)]
    public static Node TopLeft() => Node.Create(new BossHand(HandType.Left, TravelType.Vertical, TopPauseSeconds));

    [Prefab(PrefabsType.chara_senjukannon_hand_r)]
    public static Node TopRight() => Node.Create(new BossHand(HandType.Right, TravelType.Vertical, TopPauseSeconds));

    [Prefab(PrefabsType.chara_senjukannon_hand_side_l)]
    public static Node SideLeft() => Node.Create(new BossHand(HandType.Left, TravelType.Horizontal, SidePauseSeconds));

    [Prefab(PrefabsType.chara_senjukannon_hand_side_r)]
    public static Node SideRight() => Node.Create(new BossHand(HandType.Right, TravelType.Horizontal, SidePauseSeconds));

    /// <summary>
    /// The sprite sits on a child node, so the quarter turn of a side hand leaves the moving root
    /// unturned.
    /// </summary>
    protected override Node Layout() => new(
        "",
        _sprite = new Node("Hand") { LocalAngle = IsVertical ? 0 : -90 }
            .AddComponent(new SpriteRenderer { SortingOrder = BossEffects.Order }));

    /// <summary>
    /// The picture depends on the current map's boss suffix, so it is chosen at start and not in
    /// the layout.
    /// </summary>
    protected override void OnStart() =>
        _sprite.Sprite = Art.Sprite($"Textures/Ingame/ExStage/Senjukannon{IngameService.CurMapEntity.BossResourceSuffix()}Hand");

    // The flush warns of the strike.
    protected override void OnLateUpdate() => _sprite.Color = CurState is State.ReadyToAttack or State.Attack ? Theme.Rose : Color.White;
}
