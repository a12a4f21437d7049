/*
 * Plays a quiz verdict as one timed clip: the door shakes, opens, and reveals a mark and words.
 * Subclasses supply the mark, up to three sounds and the words, and may change the length or the
 * state name. Swing puts three events into the clip; the receiver added in Layout passes them to
 * the handlers set in OnStart, which play the sounds.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The verdict on an answer: a double door that rattles, and swings open on it.</summary>
public abstract class PopupQuizJudgment(string mark, params string[] sounds) : BasePopup, IPopupQuiz
{
    /// <summary>
    /// These times, in seconds, drive both the motion and the sounds, so moving one keeps the two
    /// in step.
    /// </summary>
    private const float Opens = 0.55f;
    private const float Reveals = 0.8f;
    private const float Explains = 1.4f;

    /// <summary>
    /// Should stay above Explains, or the clip would end before its last event.
    /// </summary>
    protected virtual float Seconds => 1.8f;

    protected virtual string StateName => ShowStateName;

    protected abstract Node Words();

    protected override Node Layout()
    {
        // Left, Right, Mark and Words are the names that Swing's paths look for, so a rename must
        // be made in both places. A wrong answer gets no rays behind its mark.
        var frame = PopupFrame(Box(
            Screen.Width, 720,
            Picture("Outgame/Quiz/Doorway", 400, 440).At(Anchor.Top),
            Box(280, 280, mark == "Incorrect" ? null : Rays(420), Icon($"Outgame/Quiz/{mark}", 240).At(Anchor.Center))
                .Named("Mark").At(Anchor.Center, 0, 110),
            Picture("Outgame/Quiz/DoorLeft", 160, 380).Named("Left").At(Anchor.TopLeft, 160, -44),
            Picture("Outgame/Quiz/DoorRight", 160, 380).Named("Right").At(Anchor.TopRight, -160, -44),
            Words().Named("Words").At(Anchor.Center, 0, -220)).At(Anchor.Center));
        // The second clip matters where StateName is overridden; otherwise both calls use the same
        // name.
        frame.GetComponent<Animator>()!.With(Swing(ShowStateName)).With(Swing(StateName));
        return frame.With(new EggAnimationEventReceiver());
    }

    protected override void OnStart()
    {
        base.OnStart();
        var events = GetComponent<EggAnimationEventReceiver>()!;
        (events.OnAnimationEvent0, events.OnAnimationEvent1, events.OnAnimationEvent2) = (Sound(0), Sound(1), Sound(2));
    }

    /// <summary>
    /// A verdict with two sounds gets a null handler for the third event and stays silent there.
    /// </summary>
    private Action? Sound(int index) => index < sounds.Length ? () => GAM.I?.PlaySeAsync(sounds[index]).Forget() : null;

    /// <summary>
    /// The shaking ends at 0.55, the doors narrow until 0.8, the mark is full size at 0.95 and the
    /// words at 1.05.
    /// </summary>
    private Clip Swing(string state) => new Clip(state, Seconds, Ease.OutQuad)
        .Alpha("", (0f, 0f), (0.15f, 1f))
        .MoveX("Wrapper", (0.2f, 0f), (0.28f, 6f), (0.36f, -6f), (0.44f, 6f), (Opens, 0f))
        .ScaleX("Wrapper/Left", (Opens, 1f), (Reveals, 0.08f))
        .ScaleX("Wrapper/Right", (Opens, 1f), (Reveals, 0.08f))
        .Alpha("Wrapper/Left", (Reveals - 0.1f, 1f), (Reveals, 0f))
        .Alpha("Wrapper/Right", (Reveals - 0.1f, 1f), (Reveals, 0f))
        .Scale("Wrapper/Mark", (Opens, 0f), (Reveals + 0.15f, 1f, Ease.OutBack))
        .Scale("Wrapper/Words", (Reveals, 0f), (Reveals + 0.25f, 1f, Ease.OutBack))
        .Event<EggAnimationEventReceiver>(Opens, events => events.AnimationEvent0())
        .Event<EggAnimationEventReceiver>(Reveals, events => events.AnimationEvent1())
        .Event<EggAnimationEventReceiver>(Explains, events => events.AnimationEvent2());
}
