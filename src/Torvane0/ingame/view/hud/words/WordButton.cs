/*
 * Shows one word at a time and remembers it in Word, so that the selector can read it back when
 * two buttons swap. Show can be called again with another word; it resets the text, colour and
 * background each time.
 */
namespace Torvane0.Ingame;

/// <summary>One word of the selector, in its plain or its picture balloon.</summary>
public sealed class WordButton : Component
{
    public const float Width = 168;
    public const float Height = 68;

    private Node _plain = null!;
    private Image _picture = null!;
    private Label _text = null!;

    public Button Button { get; private set; } = null!;

    public EmotionWordEntity Word { get; private set; } = new();

    public void Show(EmotionWordEntity word)
    {
        Word = word;
        (_text.Text, _text.Color) = (word.EmotionWord, word.TextColor());
        // The background type picks the balloon: 0 is the plain one, and anything above 0 the
        // picture.
        _plain.Active = word.BgType == 0;
        _picture.SetActive(word.BgType > 0);
        // A plain word has no need of a texture, and the last one stays on the hidden picture.
        if (word.BgType > 0)
            _picture.SetTextureByPath(word.TexturePath());
    }

    protected override Node Layout() => Button = Tappable(Box(Width, Height,
        _plain = Sliced("UI/Hud/WordButton").Filling(),
        _picture = Sliced(null).Named("SpeakBalloon").Filling(new Insets(0, -4, 0, -4)).Hidden(),
        _text = Line(size: 22).Filling(new Insets(18, 6, 18, 14))));
}
