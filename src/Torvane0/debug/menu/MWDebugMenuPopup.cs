/*
 * Shows a text with one or two answer buttons and runs the callback of the one tapped. Init fills
 * in the text and callbacks, SetButtonText may then rename the buttons, and a tap passes through
 * Answer, which removes the popup.
 */
namespace Torvane0.Debugging;

/// <summary>A notice or a question over the debug menu.</summary>
[Template(DebugKit.TemplateFolder + nameof(MWDebugMenuPopup), BuiltIn = true)]
public sealed class MWDebugMenuPopup : Component
{
    private const float TallestText = 720;

    private Label _contentText = null!;
    private Button _yesButton = null!;
    private Button _noButton = null!;

    public Action? OnTapYes { get; set; }
    public Action? OnTapNo { get; set; }

    private Label _yesText => _yesButton.Label!;
    private Label _noText => _noButton.Label!;

    /// <summary>
    /// The one-button form. A question with two buttons needs the third argument, even if it is
    /// null, or the call lands here and hides the No button.
    /// </summary>
    public void Init(string content, Action? onTapOK = null)
    {
        Init(content, onTapOK, null);
        SetButtonText(GlobalWord.OK);
        _noButton.SetActive(false);
    }

    public void Init(string content, Action? onTapYes, Action? onTapNo) =>
        (_contentText.Text, OnTapYes, OnTapNo) = (content, onTapYes, onTapNo);

    /// <summary>An empty text keeps the label.</summary>
    public void SetButtonText(string yes, string no = "")
    {
        if (yes.Length > 0)
            _yesText.Text = yes;
        if (no.Length > 0)
            _noText.Text = no;
    }

    public void Hide() => Node.Destroy();

    protected override Node Layout() => Dialog(
        body: ScrollColumn(_contentText = Paragraph()).UpTo(TallestText),
        buttons: [_noButton = QuietButton("いいえ"), _yesButton = PrimaryButton("はい")]);

    protected override void OnCreate()
    {
        // The lambda reads OnTapYes at the tap, not now, so a callback assigned after creation is
        // the one that runs.
        DebugKit.OnTap(_yesButton, () => Answer(OnTapYes));
        DebugKit.OnTap(_noButton, () => Answer(OnTapNo));
    }

    // Gone first, so that the answer may ask the next question.
    private void Answer(Action? action)
    {
        Hide();
        // A null callback is allowed: the popup then just goes away.
        action?.Invoke();
    }
}
