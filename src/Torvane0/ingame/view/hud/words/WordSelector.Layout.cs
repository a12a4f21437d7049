/*
 * Builds the button for the current word with the list of other words above it, and the clips that
 * open and close that list. The clips find the list by its node name, so List must match the name
 * given in Layout.
 */
namespace Torvane0.Ingame;

partial class WordSelector
{
    private const string List = "Selectbox";

    private static readonly Clip Closed = new Clip("Closed").Active(List, false);

    private static readonly Clip Opening =
        new Clip("Show", 0.16f, Ease.OutQuad).Active(List, true).Alpha(List, 0, 1).ScaleY(List, 0.6f, 1);

    /// <summary>
    /// Fades first and then goes on to Closed, which deactivates the list; doing that at once would
    /// cut the fade short.
    /// </summary>
    private static readonly Clip Closing = new Clip("Hide", 0.12f, Ease.InQuad).Alpha(List, 1, 0).ScaleY(List, 1, 0.6f).Then("Closed");

    private readonly BaseAnimator _animator = new();
    private readonly PointerTrigger _trigger = new();
    private readonly CanvasGroup _list = new();
    private WordButton[] _slots = [];
    private WordButton _current = null!;
    private Button _buttonClose = null!;

    protected override Node Layout()
    {
        // One usable word sits on the current button, so the slots are one fewer: with 5 usable
        // words they are numbered 1 to 4. They stay hidden until a word is put in them.
        _slots = [.. Enumerable.Range(1, EmotionWordService.WordNumberCanUse - 1).Select(Slot)];
        return Box(WordButton.Width, WordButton.Height,
            Hud.Plated(Column([_buttonClose = CloseButton(), .. _slots.Select(slot => slot.Node)]))
                .Gap(4).Padded(6, 8).Named(List).At(Anchor.Bottom, 0, WordButton.Height + 12).With(_list).Hidden(),
            _current = Node.Create<WordButton>().Named("Button_Current").With(_trigger)
                .Holding(Icon("UI/Hud/More", 28).At(Anchor.TopRight, 4, 10)))
            .With(new Animator(Closed, Opening, Closing)).With(_animator);
    }

    private static WordButton Slot(int number) => Node.Create<WordButton>().Named($"Button_Word{number}").Hidden();
}
