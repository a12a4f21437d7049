/*
 * Shows the time-up notice with its own show clip in place of the door. Layout adds the clip to
 * the frame's animator under the standard show state name, so no extra call is needed to play it.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The clock ran out before an answer.</summary>
public sealed class PopupQuizTimeUp : BasePopup, IPopupQuiz
{
    /// <summary>
    /// The frame shrinks into place by 0.25, and only then does the icon start to swing.
    /// </summary>
    private static readonly Clip Ring = new Clip(ShowStateName, 1.3f, Ease.OutQuad)
        .Alpha("", (0f, 0f), (0.15f, 1f))
        .Scale("Wrapper", (0f, 1.6f), (0.25f, 1f, Ease.OutBack))
        .Angle("Wrapper/Icon", (0.25f, 0f), (0.35f, 12f), (0.45f, -12f), (0.55f, 12f), (0.65f, -12f), (0.75f, 0f));

    protected override Node Layout()
    {
        var frame = PopupFrame(Column(Icon("Outgame/Quiz/TimeUp", 240), Outlined("時間切れ！", 64).Tinted(Theme.Rose)).At(Anchor.Center));
        frame.GetComponent<Animator>()!.With(Ring);
        return frame;
    }
}
