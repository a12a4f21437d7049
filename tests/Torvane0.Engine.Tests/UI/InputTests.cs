/*
 * Drives buttons, scrollers, sliders, toggles, text fields and the keyboard pad through
 * `Input.Queue`, as a real pointer or keyboard would. Queued input takes effect at the next
 * `GameLoop.Step`, which `Gesture` calls for its own points. Most tests build boxes around the
 * middle of the screen, act, and compare the words that listeners have added to `_heard`. Later
 * siblings lie above earlier ones, so the order in which boxes are made matters.
 */
namespace Torvane0.Engine.Tests;

public class InputTests : UiTest
{
    private readonly List<string> _heard = [];

    [Theory]
    [InlineData("plain", "down up click")]
    [InlineData("released outside", "down up")]
    [InlineData("disabled", "down up")]
    [InlineData("covered", "")]
    [InlineData("covered by a group that lets through", "down up click")]
    [InlineData("under a higher canvas", "")]
    [InlineData("masked away", "")]
    [InlineData("in a group that is switched off", "down up")]
    [InlineData("covered by a sibling sent to the back", "down up click")]
    public void ATapReachesOnlyWhatAFingerCould(string situation, string expected)
    {
        // The holder stands 200 to the right and the button 200 to the left within it, so the
        // button is in the middle of the screen but wholly outside its parent.
        var holder = Box(10, 10, Root, x: 200);
        var button = ListenedButton(Box(100, 100, holder, x: -200));
        button.Interactable = situation != "disabled";
        holder.AddComponent(new CanvasGroup { Interactable = situation != "in a group that is switched off" });
        // This case also starts with "covered", so it has to be tested first. Moved to the front
        // of the child list, the box lies beneath the button.
        if (situation == "covered by a sibling sent to the back")
            Box(50, 50, Root).SetAsFirstSibling();
        else if (situation.StartsWith("covered"))
            Box(50, 50, Root).AddComponent(new CanvasGroup { BlocksRaycasts = situation == "covered" });
        if (situation == "under a higher canvas")
            Canvas.Create("Above", order: 1, children: Box(50, 50));
        // The mask is only 10 wide and 200 away, so nothing of the button is left to hit.
        if (situation == "masked away")
            holder.AddComponent<Mask>();

        // A slip of 2 still counts as a tap. 90 lies beyond the button's half width of 50, so the
        // press ends without a click.
        Gesture((0, 0), (situation == "released outside" ? 90 : 2, 0));
        Assert.Equal(expected, string.Join(' ', _heard));
    }

    [Theory]
    [InlineData(false, "down up click")]
    [InlineData(true, "down up")]
    public void AButtonThatShrinksUnderTheFingerIsClickedUnlessItHasBeenCovered(bool isCovered, string expected)
    {
        Box(600, 600, Root);
        var button = ListenedButton(Box(100, 100, Root));
        // 48 is inside the button's half width of 50, but outside the 45 that is left after it
        // shrinks.
        var edge = Screen.Size / 2 + new Vector2(48, 0);
        Input.Queue.PointerDown(edge);
        GameLoop.Step();
        button.Node.SizeDelta = new(90, 90);
        // Being made last, this box lies over the button when active. When inactive, the release
        // falls on the large box that was beneath the button from the start, and the click still
        // counts.
        Box(600, 600, Root).Active = isCovered;
        Input.Queue.PointerUp(edge);
        GameLoop.Step();
        Assert.Equal(expected, string.Join(' ', _heard));
    }

    [Theory]
    [InlineData(5, 0, "down up")]
    [InlineData(5, 80, "down up click")]
    [InlineData(30, 0, "down up click")]
    public void ADoubleTapDoesNotPressWhatItsFirstTapHasBroughtUp(int frames, float away, string expected)
    {
        var opener = Box(300, 100, Root).AddComponent<Button>();
        // The new button appears exactly over the opener, so a second tap meant for the opener
        // would land on it. It is pressed but not clicked if that tap comes soon and at the same
        // place; 80 away or 30 frames later it is clicked.
        opener.OnClick.AddListener(() => ListenedButton(Box(300, 100, Root)));
        Gesture((0, 0));
        GameLoop.Step(frames);
        Gesture((away, 0));
        Assert.Equal(expected, string.Join(' ', _heard));
    }

    [Fact]
    public void ListenersRunInOrderPastAFailureAndTheLayoutsOwnStay()
    {
        var click = new UiEvent();
        // Of the two listeners present when `RemoveAllListeners` runs, only the permanent one
        // stays.
        click.AddListener(() => _heard.Add("removed"));
        click.AddPermanentListener(() => _heard.Add("layout"));
        click.RemoveAllListeners();
        click.AddListener(() => throw new InvalidOperationException());
        click.AddListener(() => _heard.Add("code"));
        click.Invoke();
        Assert.Equal(["layout", "code"], _heard);
        // The exception does not leave `Invoke`; it is recorded as an error, and the listener
        // after it still runs.
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void ADragCancelsThePressGlidesToTheEndAndCrosswiseGoesToTheParent()
    {
        // The pages can scroll by 600 - 200 = 400 sideways and the list by 400 - 200 = 200
        // upwards. The -200 puts the list in the first page, in the middle of the view.
        var pages = Scroller<ScrollView>(Box(200, 200, Root), 600, isHorizontal: true);
        var list = Scroller<ScrollView>(Box(200, 200, pages.Content, x: -200), 400);
        ListenedButton(Box(200, 400, list.Content));

        Gesture((0, 0), (0, 30), (0, 60), (0, 90));
        Assert.Equal(["down", "up"], _heard);
        // The finger stops at 90 and the glide carries the list on to its end at 200, while the
        // pages stay where they are.
        GameLoop.Step(120);
        Assert.Equal((0, 200), (pages.Offset, list.Offset));

        // Without inertia the pages stop where the finger does, at 50. The drag is mainly
        // sideways, so the list passes it to its parent.
        pages.HasInertia = false;
        Gesture((0, 0), (-50, -5));
        // The pointer is still over the list, which has moved only 50 with its page. The wheel
        // takes the list back from 200 to 90, and the 60 steps give it time to settle.
        Input.Queue.Wheel(1);
        GameLoop.Step(60);
        Assert.Equal((50, 90), (pages.Offset, MathF.Round(list.Offset)));
    }

    [Fact]
    public void AScrollPositionIsClampedOnlyAfterLayout()
    {
        var list = Scroller<ScrollView>(Box(200, 200, Root), 200);
        // With content as long as the view, clamping at once would give 0. The content then grows
        // to 700, and the layout clamps to 700 - 200 = 500.
        list.Offset = 900;
        list.Content.SizeDelta = new(0, 700);
        GameLoop.Step();
        Assert.Equal(500, list.Offset);
    }

    [Fact]
    public void SlidersClampAndGroupedTogglesKeepOneOn()
    {
        var slider = Box(100, 40, Root).AddComponent(new Slider { MaxValue = 10 });
        // The slider reaches from -50 to 50, so -25 is a quarter of the way: 2.5 of 10. A drag far
        // past the end stays at 10.
        Gesture((-25, 0));
        Assert.Equal(2.5f, slider.Value);
        Gesture((0, 0), (300, 0));
        Assert.Equal(10, slider.Value);

        var group = Root.AddComponent<ToggleGroup>();
        var first = Box(50, 50, Root, y: 100).AddComponent(new Toggle { Group = group, IsOn = true });
        Box(50, 50, Root, y: 200).AddComponent(new Toggle { Group = group });
        // The first tap turns the second toggle on and the first off. The second tap cannot turn
        // it off, as the group would have none on.
        Gesture((0, 200));
        Gesture((0, 200));
        Assert.Equal((false, 1), (first.IsOn, group.SelectedIndex));
    }

    [Fact]
    public void AFieldFiltersTypingAndPasteAndEndsOnEnterOrATapElsewhere()
    {
        // Returning '\0' drops the character, so both halves of the emoji vanish.
        var field = Box(100, 40, Root)
            .AddComponent(new InputField { CharacterLimit = 5, Filter = (_, _, c) => char.IsSurrogate(c) ? '\0' : c });
        field.OnEndEdit.AddListener(_heard.Add);
        Gesture((0, 0));
        Input.Queue.Text("あ😀いx");
        Input.Queue.KeyDown(Key.Backspace);
        Input.Queue.KeyDown(Key.Enter);
        Gesture((0, 0));
        // The field already holds two characters and takes five. The line break is dropped without
        // using up a place, so "123" fits and "45" is cut off.
        Device.Clipboard.Text = "1\n2345";
        Input.Queue.KeyDown(Key.Control);
        Input.Queue.KeyDown(Key.V);
        Gesture((200, 0));
        Assert.Equal(["あい", "あい123"], _heard);
    }

    [Fact]
    public void KeysDragAnUncoveredPadAndTheWheelPinches()
    {
        var pad = Box(640, 1136, Root).AddComponent<KeyboardPad>();
        var trigger = pad.Node.AddComponent<PointerTrigger>();
        // Records the direction from the press to the finger, so each drag shows up as a unit
        // vector.
        trigger.Drag.AddListener(pointer => _heard.Add($"{(Input.GetTouch(0).Position - pointer.PressPosition).Normalized}"));
        trigger.EndDrag.AddListener(_ => _heard.Add("end"));
        Input.Queue.KeyDown(Key.D);
        GameLoop.Step(3);
        // D is still held. The change of keys ends the drag to the right and starts one upwards;
        // releasing Up later brings D's direction back.
        Input.Queue.KeyDown(Key.Up);
        GameLoop.Step(3);

        // The first panel leaves the upper half free.
        Box(640, 500, Root, y: -318);
        Input.Queue.KeyUp(Key.Up);
        GameLoop.Step(3);
        // Covering the whole pad ends the drag although D is still down.
        Box(640, 1136, Root);
        GameLoop.Step(3);
        Assert.Equal([$"{Vector2.UnitX}", "end", $"{Vector2.UnitY}", "end", $"{Vector2.UnitX}", "end"], _heard);

        Input.Queue.Wheel(1);
        GameLoop.Step();
        Assert.Equal(2, Input.TouchCount);
        Assert.True(Input.GetTouch(1).Delta.X > 0);
    }

    /// <summary>
    /// The trigger sits beside the button on the same node, so presses are heard even when the
    /// button withholds its click.
    /// </summary>
    private Button ListenedButton(Node node)
    {
        var button = node.AddComponent<Button>();
        var trigger = node.AddComponent<PointerTrigger>();
        trigger.Down.AddListener(_ => _heard.Add("down"));
        trigger.Up.AddListener(_ => _heard.Add("up"));
        button.OnClick.AddListener(() => _heard.Add("click"));
        return button;
    }
}
