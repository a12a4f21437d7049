namespace Torvane0.Outgame;

/// <summary>Closes the tutorial when a step's button is tapped.</summary>
public interface IAttackTutorialModuleDelegate
{
    void HideButtonTapped(AttackTutorialModule module);
}

/// <summary>One step's instruction, and a shade that lets taps through only over the step's control, if it has one.</summary>
public sealed class AttackTutorialModule(AttackTutorialStep step, Func<Node?> findControl) : Component
{
    private const string NoTextMark = "*テキスト無し*";
    private const float PointerSize = 64;
    private const float TextDistance = 360;

    private readonly bool _hasWords = !step.Description().StartsWith(NoTextMark, StringComparison.Ordinal);
    private Node _cutOut = null!;
    private Node _textFrame = null!;
    private Node _pointer = null!;
    private Node _frame = null!;
    private Button _button = null!;

    public AttackTutorialStep Step => step;

    public IAttackTutorialModuleDelegate? Delegate { get; set; }

    protected override Node Layout() => FullScreen(
        _cutOut = Box(
            0, 0,
            Shade(Anchor.Top), Shade(Anchor.Bottom), Shade(Anchor.Left), Shade(Anchor.Right),
            _frame = Highlight(),
            _pointer = Box(0, 0, Icon("Down", PointerSize).At(Anchor.Bottom).With(new Animator(Motion.Bob)))
                .At(Anchor.Top).With(new AttackTutorialPointer())).At(Anchor.Center),
        _textFrame = Card(
                Icon("Icons/Mode/Attack", 64),
                _hasWords ? Paragraph(step.Description()) : null,
                _button = SmallButton(GlobalWord.OK).Named("Next"))
            .Wide(480).At(Anchor.Center).With(new AttackTutorialTextFrame()));

    protected override void OnCreate() => _button.OnClick.RefreshListenerWithSE(() => Delegate?.HideButtonTapped(this));

    // The control may still be on its way in.
    protected override void OnUpdate()
    {
        var control = findControl();
        _frame.SetActive(control is not null);
        _pointer.SetActive(control is not null);

        // A step without words needs its card only as a way out, when its button cannot be pressed.
        _textFrame.SetActive(_hasWords || control?.GetComponent<Button>() is not { Interactable: true });
        if (control is null || HitTest.ToLocal(Node, HitTest.ScreenCenter(control)) is not { } centre)
            return;

        (_cutOut.AnchoredPosition, _cutOut.SizeDelta) = (centre, control.Size);
        _textFrame.AnchoredPosition = new Vector2(0, centre.Y > 0 ? -TextDistance / 2 : TextDistance);
    }

    // Lies against one side of the cut-out and reaches past the screen's edge.
    private static Node Shade(Vector2 side)
    {
        var isBeside = side.Y == Anchor.Center.Y;
        Node shade = Blocker();
        (shade.AnchorMin, shade.AnchorMax) = isBeside ? (side with { Y = 0 }, side with { Y = 1 }) : (side, side);
        (shade.Pivot, shade.SizeDelta) = (Vector2.One - side, new Vector2(Screen.Width * 2, isBeside ? 0 : Screen.Height));
        shade.AnchoredPosition = Vector2.Zero;
        return shade;
    }
}
