/*
 * Base for command buttons with a cooldown. OnCreate looks up the button and the countdown label
 * in the layout, then has RefreshUIs run every 30 frames to copy the answers of the virtual rules
 * into them. A subclass starts a cooldown by moving CanTouchAt into the future, for which
 * CalclNextCanTouchAt gives the time.
 */
namespace Torvane0.Ingame;

/// <summary>A command button that is covered, and shows the seconds left, while it cools down.</summary>
public abstract class BaseActionButton : Component
{
    protected ButtonCovered _button = null!;
    protected Label _buttonText = null!;

    public DateTime CanTouchAt { get; set; } = DateTime.MinValue;

    public static DateTime CalclNextCanTouchAt(double seconds) => MWUtil.Time.GetUtcNowDateTime().AddSeconds(seconds);

    public virtual bool CanVisibleButton() => !IngameService.IsResultShown;

    public virtual bool CanInteractableButton() =>
        !IngameService.IsResultShown && IngameService.HasCompletedCountDown && MWUtil.Time.GetUtcNowDateTime() > CanTouchAt && ThisMatch.Me is { IsDead: false };

    /// <summary>
    /// Empty while the button can be used, which is what makes RefreshUIs hide the label's chip.
    /// With 4.6 seconds left the format rounds to 05.
    /// </summary>
    public string CalcButtonText() =>
        CanInteractableButton() ? "" : $"残り:{Math.Max(0, (CanTouchAt - MWUtil.Time.GetUtcNowDateTime()).TotalSeconds):00}秒";

    public virtual void RefreshUIs()
    {
        _button.SetActive(CanVisibleButton());
        _button.interactable = CanInteractableButton();
        _buttonText.Text = CalcButtonText();
        _buttonText.Node.Parent!.Active = _buttonText.Text.Length > 0;
    }

    protected static Node ActionLayout(string icon, string caption, Tone tone) => Box(120, 124,
        Chip(Outlined(size: Theme.TextSmall), Theme.Panel).At(Anchor.Top, 0, 36),
        Node.Create(new ButtonCovered(FaceButton(tone, Column(Icon(icon, 64), Outlined(caption, 20)).Gap(0))
            .Padded(new Insets(4, 0, 4, ButtonLook.Depth)).Sized(120, 124))).At(Anchor.Center));

    /// <summary>An override calls this first.</summary>
    protected override void OnCreate()
    {
        // RefreshUIs switches the chip off, so the lookups include inactive nodes.
        _button = GetComponentInChildren<ButtonCovered>(includeInactive: true)!;
        _buttonText = GetComponentInChildren<Label>(includeInactive: true)!;
        this.EveryFrames(30, RefreshUIs);
    }
}
