/*
 * Builds the box's two pictures and switches between them. SetState is the one place that changes
 * the state, so state and pictures cannot drift apart; Close and OpenIfEnable call it after their
 * own checks. It does not touch the box's type.
 */
namespace Torvane0.Ingame.Gimmick;

partial class TreasureBox
{
    private static readonly Emitter Glitter = new()
    {
        Burst = 14,
        Duration = 0.1f,
        Lifetime = (0.4f, 0.8f),
        Direction = (50, 130),
        Speed = (1.5f, 3.5f),
        Gravity = new(0, -4),
        Size = (0.14f, 0.3f),
        Colors = [Theme.Amber, Theme.Cream],
    };

    private SpriteRenderer _closeSprite = null!;
    private SpriteRenderer _openSprite = null!;

    protected override Node Layout() => new("",
        _closeSprite = GimmickArt.Upright().Named("close"),
        _openSprite = GimmickArt.Upright().Named("open").Hidden());

    /// <summary>
    /// The width is set before the node is created, so the first read of the cells already finds
    /// three.
    /// </summary>
    [Prefab(PrefabsType.gimmick_treasure_exex, BuiltIn = true)]
    public static TreasureBox CreateWide() => Node.Create(new TreasureBox { IsExEx = true });

    private void SetState(State state)
    {
        CurState = state;
        _closeSprite.SetActive(state == State.Close);
        _openSprite.SetActive(state == State.Open);
        // The glitter belongs to the moment of opening, is skipped for a box out of view, and
        // removes itself afterwards.
        if (state == State.Open && IsVisible)
        {
            var burst = new ParticleSystem { Emitter = Glitter, SortingOrder = SortingOrder + 1, RemovesItself = true };
            Node.Add(new Node("Glitter") { LocalPosition = new(0.5f, 0.55f, 0) }.With(burst));
        }
    }
}
