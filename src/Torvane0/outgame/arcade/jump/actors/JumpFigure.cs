/*
 * Draws the character from the frames of the worn skin, which load in the background after the
 * start. Show only picks a frame number and toggles the shield, and Bounce only squashes the node;
 * OnLateUpdate then applies the frame and eases the scale back.
 */
namespace Torvane0.Jump;

/// <summary>The picture of the jumping character, in the skin that the player wears.</summary>
public sealed class JumpFigure : Component
{
    /// <summary>
    /// These four are positions in the skin's sprite array, so they rely on the order of its
    /// frames.
    /// </summary>
    private const int FrontFrame = 0;
    private const int LeftFrame = 4;
    private const int RightFrame = 7;
    private const int FallenFrame = 12;

    private static readonly Vector3 Squashed = new(1.3f, 0.7f, 1);

    private SpriteRenderer _picture = null!;
    private SpriteRenderer _shield = null!;
    private Sprite[] _frames = [];
    private int _frame;

    public Color Color { set => _picture.Color = value; }

    public void Show(JumpPlayerData data)
    {
        _shield.SetActive(data.InvincibleRemainTime > 0);
        // Death is tested first, so a fallen character shows that frame whichever way it was
        // facing.
        _frame = data switch
        {
            { IsDead: true } => FallenFrame,
            { DirectionType: DirectionType.Left } => LeftFrame,
            { DirectionType: DirectionType.Right } => RightFrame,
            _ => FrontFrame,
        };
    }

    public void Bounce()
    {
        // Sets the scale outright, so a second bounce during the recovery starts again from the
        // full squash.
        Node.LocalScale = Squashed;
        SideView.Burst(Node.Position, Theme.Cream, count: 4);
        GAM.I?.PlayOneShotSeAsync("se_jump_bounce", Lifetime).Forget();
    }

    protected override Node Layout() => new(
        "Figure",
        _picture = SideView.Piece(null, SideViewOrder.Human),
        _shield = SideView.Piece("Outgame/Jump/Shield", SideViewOrder.Effect, 0, 0.65f).With(new Animator(Motion.Pulse)));

    protected override void OnStart() => DressAsync().Forget();

    protected override void OnLateUpdate()
    {
        // Each frame covers a fifth of the way back to normal: the width goes from 1.3 to 1.24,
        // then 1.192.
        Node.LocalScale = Vector3.Lerp(Node.LocalScale, Vector3.One, 0.2f);
        // Until the skin has loaded, or if it has too few frames, no sprite is drawn. Setting it
        // here each frame makes the picture appear without another Show.
        _picture.Sprite = _frame < _frames.Length ? _frames[_frame] : null;
    }

    /// <summary>
    /// A skin without sprites gives an empty array, never null, which the length check above relies
    /// on.
    /// </summary>
    private async Task DressAsync() => _frames = await SkinService.GetSkin(PlayerDatas.PlayerEntity.SkinId).GetSpriteArray(Node) ?? [];
}
