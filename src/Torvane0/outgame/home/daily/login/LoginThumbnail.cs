/*
 * Shows one day's reward with its day number, and can lay a stamp and a shade over it. Init takes
 * the day's detail and compares it with the player's count of received bonuses, while Layout
 * builds the nodes that the clips move by name. The nested class swaps Layout for a barer one and
 * keeps Init.
 */
namespace Torvane0.Outgame;

/// <summary>One day of a login calendar. Its "Show" state stamps it.</summary>
[Prefab(PrefabsType.LoginThumbnail)]
public class LoginThumbnail : BaseAnimator
{
    public const float Width = 104;

    private static readonly Clip Unstamped = new Clip("Idle").Alpha("Stamp", 0).Alpha("Shade", 0);

    /// <summary>
    /// The stamp falls from triple size to 0.9 at 0.2 s and springs back to 1 at 0.35 s; the shade
    /// fades in from 0.15 s, under a stamp that is already visible.
    /// </summary>
    private static readonly Clip Stamping = new Clip("Show", 0.45f)
        .Alpha("Stamp", (0f, 0f), (0.1f, 1f))
        .Alpha("Shade", (0.15f, 0f), (0.3f, 1f))
        .Scale("Stamp", (0f, 3f), (0.2f, 0.9f, Ease.InQuad), (0.35f, 1f, Ease.OutBack))
        .Angle("Stamp", (0f, -30f), (0.2f, 12f));

    /// <summary>
    /// A subclass with its own Layout must assign this there, because Init uses it without a null
    /// check.
    /// </summary>
    protected RewardThumbnail _thumb = null!;
    private Label? TextIndex;

    public LoginDetailEntity LoginDetail { get; private set; } = new();

    public virtual void Init(LoginDetailEntity e)
    {
        LoginDetail = e;
        _thumb.InitWithMode(e.RewardType, e.Value, RewardThumbMode.ShowDetail);
        // With three bonuses received, days 1 to 3 are marked and day 4 is not.
        if (LoginBonusService.GetPlayerLoginBonus(e.LoginBonusId).CountReceived >= e.LoginDayIndex)
            _thumb.RefreshState(StateRewardThumb.Received);
        // Stays null where a subclass's Layout makes no day number; the assignment is then
        // skipped.
        TextIndex?.Text = $"{e.LoginDayIndex}";
    }

    public void Idle() => Play(Unstamped.Name);

    protected override Node Layout() => Box(
        Width, LoginThumbRow.Height,
        Row(TextIndex = Outlined().Tinted(Theme.Amber), Caption("日目")).Gap(2).At(Anchor.Top, 0, 2),
        _thumb = Node.Create<RewardThumbnail>().Sized(96).At(Anchor.Bottom),
        Sliced("UI/Kit/Round").Named("Shade").Tinted(Theme.Ink.WithAlpha(0.4f)).Sized(92).At(Anchor.Bottom, 0, 2),
        Icon("Outgame/Daily/Stamp", 92).Named("Stamp").At(Anchor.Center, 0, -16)).With(new Animator(Unstamped, Stamping));

    /// <summary>The reward alone, lit, for a view that moves it by itself.</summary>
    public sealed class Bare : LoginThumbnail
    {
        protected override Node Layout() =>
            Box(76, 76, Glow(Theme.Amber, 160), _thumb = Node.Create<RewardThumbnail>().Filling(), Sparkles(112));
    }
}
