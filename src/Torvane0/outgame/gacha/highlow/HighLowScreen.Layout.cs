/*
 * Builds the stage of the high-low game and the three clips that its table plays. You, on the
 * left, is the card to beat and Me, on the right, is the one dealt against it, with a loose Back
 * in the same place. The clips find these nodes by name, and HighLowScreen plays the clips by
 * their state names, so a name has to change on both sides.
 */
namespace Torvane0.Outgame;

partial class HighLowScreen
{
    private const string HandoutState = "HighLow_HandoutAnime";
    private const string OpenState = "HighLow_OpenAnime";
    private const string LoseState = "HighLow_OpenLoseAnime";
    /// <summary>
    /// Half the distance between the cards, which lie at -144 and 144. Handout relies on this to
    /// start one card at the place of the other.
    /// </summary>
    private const float CardX = 144;
    private const float CardY = -64;

    private Label _textWinCount = null!;
    private Label _textGachaCount = null!;
    private ButtonCovered _buttonHigh = null!;
    private ButtonCovered _buttonLow = null!;
    private HighLowCard _highLowCardYou = null!;
    private HighLowCard _highLowCardMe = null!;
    private Button _buttonHelp = null!;
    private Animator _baseAnimator = null!;
    private PopupHighlow_WinAnimeEffect _popWin = null!;
    /// <summary>
    /// An empty node that OnStart uses as the parent of the countdown.
    /// </summary>
    private Node _notSafeArea = null!;

    protected override Node Layout() => GachaGame.Stage(
        nameof(HighLowScreen),
        Backdrop("Textures/Outgame/Gacha/highlow/Table"),
        Picture("Textures/Outgame/Gacha/highlow/Dealer", 280, 280).At(Anchor.Center, 0, 256).With(new Animator(Motion.Bob)),
        Row(
                Pill(Icon("Icons/Menu/Crown"), _textWinCount = GoldText(), Outlined("連勝")).Sized(208, 72),
                Pill(Icon("Textures/Outgame/Gacha/Stage/Capsule"), _textGachaCount = GoldText(), Outlined("連ガチャ")).Sized(272, 72))
            .Snug().At(Anchor.TopLeft, Theme.Margin, -Theme.Margin),
        _buttonHelp = IconButton("Help").At(Anchor.TopRight, -Theme.Margin, -Theme.Margin),
        FullScreen(
                _highLowCardYou = Node.Create<HighLowCard>().Named("You").At(Anchor.Center, -CardX, CardY),
                _highLowCardMe = Node.Create<HighLowCard>().Named("Me").At(Anchor.Center, CardX, CardY),
                HighLowCard.Back().Named("Back").At(Anchor.Center, CardX, CardY))
            .With(_baseAnimator = new Animator(Handout(), Open(), Lose())),
        Outlined("次のカードは大きい？ 小さい？", Theme.TextLarge).At(Anchor.Center, 0, -288),
        Row(_buttonHigh = Guess(Tone.Rose, "Up", "HIGH"), _buttonLow = Guess(Tone.Flame, "Down", "LOW")).At(Anchor.Bottom, 0, 96),
        Line("同じ数字なら、どちらでも勝ち").Tinted(Theme.Muted).At(Anchor.Bottom, 0, 40),
        _popWin = Node.Create<PopupHighlow_WinAnimeEffect>(),
        _notSafeArea = FullScreen().Named("NotSafeArea"));

    private static ButtonCovered Guess(Tone tone, string icon, string text) =>
        Node.Create(new ButtonCovered(FaceButton(tone, Icon(icon, 56), Outlined(text, Theme.TextHuge)).Sized(280, 128)));

    /// <summary>
    /// Offsets count from a card's own place. You starts at -144 + 288 = 144, where Me lies, and
    /// slides to -144, so the card just dealt seems to move over and become the one to beat. Me
    /// comes in from 400 further right, tilted. The loose Back is off, since Me is closed and shows
    /// its own.
    /// </summary>
    private static Clip Handout() => new Clip(HandoutState, 0.4f, Ease.OutCubic)
        .MoveX("You", 2 * CardX, 0).MoveX("Me", 400, 0).Angle("Me", -25, 0).Scale("Me", 1).Active("Back", false);

    // The card is already face up beneath; a second back turns away first.
    private static Clip Flip(string state, float seconds) => new Clip(state, seconds, Ease.InOutSine)
        .MoveX("You", 0).MoveX("Me", 0)
        .Active("Back", (0f, true), (0.15f, false)).ScaleX("Back", (0f, 1f), (0.15f, 0f)).ScaleX("Me", (0.15f, 0f), (0.3f, 1f));

    /// <summary>
    /// Flip narrows the back to nothing in 0.15 seconds and widens the face until 0.3. Only then
    /// does the winning card hop up by 40, and it is at rest again at 0.7.
    /// </summary>
    private static Clip Open() => Flip(OpenState, 0.8f).Angle("Me", 0).MoveY("Me", (0.3f, 0f), (0.5f, 40f), (0.7f, 0f));

    /// <summary>
    /// The shake also waits for the face at 0.3 seconds. The card ends tilted at -12 degrees and
    /// stays so under the game over popup.
    /// </summary>
    private static Clip Lose() => Flip(LoseState, 0.9f).Angle("Me", (0.3f, 0f), (0.4f, 7f), (0.5f, -7f), (0.6f, 5f), (0.9f, -12f));
}
