/*
 * Builds a slot's nodes inside one tappable box of 118 by 184. All states are laid out together,
 * and SetUp and SetMemberChangeMode switch the parts on and off.
 */
namespace Torvane0.Attack.Main.Party;

partial class AttackPartyMemberView
{
    private Button _selectButton = null!;
    private Image _standImage = null!;
    private Image _enemyImage = null!;
    private Node _leaderIcon = null!;
    private Node _changeIcon = null!;
    private Node _emptyIcon = null!;
    private Label _numberText = null!;
    private Label _levelText = null!;
    private Label _slotUnlockConditionText = null!;
    private RarityStars _starsRoot = null!;

    /// <summary>
    /// Several parts share a corner but never show together. At the top left the crown is for the
    /// leader and the number for the others; at the bottom the level is for a filled slot and the
    /// unlock text for an empty, locked one.
    /// </summary>
    protected override Node Layout() => _selectButton = Tappable(Box(
        118, 184,
        _standImage = Picture(null, 118, 184).At(Anchor.Center),
        _enemyImage = Picture(null, 104, 104).At(Anchor.Center, 0, 16).With(new Animator(Motion.Bob)),
        _emptyIcon = Icon("Plus").Named("Plus").At(Anchor.Center, 0, 16).With(new Animator(Motion.Pulse)),
        _leaderIcon = Icon("Icons/Menu/Crown", 36).At(Anchor.TopLeft, 2, 4),
        _numberText = Outlined(size: Theme.TextSmall).Tinted(Theme.Muted).At(Anchor.TopLeft, 16, -8),
        _starsRoot = Node.Create(new RarityStars(22)).At(Anchor.Bottom, 0, 36),
        _levelText = Outlined(size: Theme.TextSmall).At(Anchor.Bottom, 0, 10),
        _slotUnlockConditionText = Paragraph(size: 14).Sized(104, 72).At(Anchor.Bottom, 0, 8),
        _changeIcon = Icon("Prefabs/Attack/AttackParty/Swap", 44).At(Anchor.TopRight, 0, 4).With(new Animator(Motion.Pulse))));
}
