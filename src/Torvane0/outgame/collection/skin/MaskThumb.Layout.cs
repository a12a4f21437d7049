/*
 * Builds the card's node tree and keeps a field for each part that the refresh code switches on
 * and off. Everything sits inside one button, so the whole card takes the tap, and switching that
 * button off hides the card. Picture, stars and sparkles scale with the card's width, while the
 * corner marks keep a fixed size.
 */
namespace Torvane0.Outgame;

partial class MaskThumb
{
    private const float MarkSize = 28;

    private Button _button = null!;
    private SkinPicture _thumb = null!;
    private RarityStars _starsRoot = null!;
    private Node _usingIcon = null!;
    private Node _freeIcon = null!;
    private Node _kiraIcon = null!;
    private Node _changeIcon = null!;
    private Node _evoIcon = null!;
    private Node _iconVoiceHuman = null!;
    private Node _iconVoiceBlue = null!;
    private Node _canEvolveBg = null!;
    private Node _canEvolveIcon = null!;
    private Node _shadow = null!;
    /// <summary>
    /// Three sizes of the same effect. ShowParticle turns on the one that matches the skin's size.
    /// </summary>
    private Node _particleS = null!;
    private Node _particleM = null!;
    private Node _particleL = null!;
    private GatherBonusAppeal _bonusAppeal = null!;

    /// <summary>
    /// With a width of 200 the card is 200 by 250, the picture 172 and the star row 36. The bonus
    /// and the free chip sit at almost the same height, 50 and 54 from the bottom.
    /// </summary>
    protected override Node Layout() => Box(width, width * 1.25f, _button = Tappable(FullScreen(
        Sliced("UI/Kit/Card").Filling(),
        _canEvolveBg = Glow(Theme.Amber, width),
        _thumb = Node.Create<SkinPicture>().Sized(width * 0.86f).At(Anchor.Center, 0, width * 0.06f),
        _particleS = Sparkles(width * 0.6f),
        _particleM = Sparkles(width * 0.8f),
        _particleL = Sparkles(width * 0.95f),
        _starsRoot = Node.Create(new RarityStars(width * 0.18f)).At(Anchor.Bottom, 0, width * 0.09f),
        Column(
            _kiraIcon = Icon("UI/Kit/Sparkle", MarkSize).Tinted(Theme.Amber),
            _changeIcon = Icon("UI/Marks/Rainbow", MarkSize),
            _evoIcon = Icon("Icons/Reward/EvolveBook", MarkSize)).Gap(0).Snug().At(Anchor.TopLeft, 8, -10),
        Column(
            _iconVoiceHuman = Icon("Icons/Menu/Sound", MarkSize),
            _iconVoiceBlue = Icon("Icons/Menu/Sound", MarkSize).Tinted(Theme.Flame),
            _canEvolveIcon = Icon("Up", MarkSize).Tinted(Theme.Amber)).Gap(0).Snug().At(Anchor.TopRight, -8, -10),
        _bonusAppeal = Node.Create<GatherBonusAppeal>().At(Anchor.Bottom, 0, width * 0.25f),
        _freeIcon = Chip("自由編成", Theme.Teal).At(Anchor.Bottom, 0, width * 0.27f),
        _usingIcon = FullScreen(Highlight(), Chip("使用中", Theme.Amber).At(Anchor.Top, 0, 4)),
        _shadow = Cover(Icon("Lock", 40)))));
}
