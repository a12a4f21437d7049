/*
 * Plays a short cheer over the battle after a win and closes without a tap. ShowAsync opens the
 * popup and waits for it to close; OnStart plays the clip, whose end calls Hide.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The cheer for a beaten boss, which closes by itself.</summary>
public sealed class AttackWin : BasePopup, IPopupAttack
{
    /// <summary>
    /// The clip's name must match the one passed to Play, and "Word" and "Wreath" the nodes named
    /// in Layout.
    /// </summary>
    private static readonly Clip Cheer = new Clip(nameof(AnimationName.Egganimation), 1.5f)
        .Scale("Word", 2.4f, (0.35f, 1f, Ease.OutBack))
        .Scale("Wreath", 0.4f, (0.45f, 1f, Ease.OutBack));

    private BaseAnimator _cheer = null!;

    /// <summary>
    /// If Open gives no popup, the caller gets a finished task and goes on.
    /// </summary>
    public static Task ShowAsync(CancellationToken cancellationToken) =>
        Open<AttackWin>()?.WaitForCloseAsync(cancellationToken) ?? Task.CompletedTask;

    protected override Node Layout()
    {
        var wreath = Picture("UI/Result/Wreath", 288, 264).Named("Wreath").Holding(Icon("Icons/Mode/Attack", 136).At(Anchor.Center));
        _cheer = Box(480, 400, Showcase(new Node(), 440).At(Anchor.Center), wreath.At(Anchor.Center, 0, 24),
                GoldText("WIN!", 96).Named("Word").Sized(400, 128).At(Anchor.Center, 0, -120))
            .At(Anchor.Center, 0, 168).With(new Animator(Cheer)).AddComponent<BaseAnimator>();
        return PopupFrame(_cheer.Node, Theme.Shade.WithAlpha(0.45f));
    }

    protected override void OnStart()
    {
        base.OnStart();

        // The battle goes on behind the player's popups, and so does its cheer.
        Node.SetAsFirstSibling();
        GAM.I?.PlayOneShotSeAsync("se_win_result").Forget();
        _cheer.Play(AnimationName.Egganimation, () => Hide());
    }
}
