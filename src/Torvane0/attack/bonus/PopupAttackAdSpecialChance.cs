/*
 * Shows the special chance and reports whether its video was watched. ShowAsync opens the popup,
 * fills in the coin amount, waits for it to close and only then plays the video; paying is left to
 * the caller. Meanwhile the picture pulses a few times and comes to rest.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Offers a lump of coins for a video, when the player has none left for a power-up.</summary>
public sealed partial class PopupAttackAdSpecialChance : BasePopup, IPopupAttack
{
    private const int AttentionLoops = 3;

    private Animator _loopAnimator = null!;

    /// <summary>True when the player took the offer and watched the video.</summary>
    public static async Task<bool> ShowAsync(BigInteger coinValue, CancellationToken cancellationToken)
    {
        // A popup that does not open counts as a declined offer.
        if (Open<PopupAttackAdSpecialChance>() is not { } popup)
            return false;

        popup._Description.Text = $"動画を見て青コイン{$"{coinValue.ToReadableString()}枚".Yellow()}\n獲得できるボーナスチャンス！\n";
        if (ApplicationExtension.IsEditor)
            popup._Description.Text += $"(本日{Attack?.TodaySpecialChanceShownCount + 1}回表示)";

        var isTaken = false;
        // The button only notes the choice; closing in any other way leaves it false.
        popup.OkEvent += () => isTaken = true;
        // A popup destroyed without hiding must also end the wait.
        await Wait.Until(() => popup.IsHiding || !popup.IsAlive, cancellationToken);
        // Keeps a cancelled wait from going on to a video.
        cancellationToken.ThrowIfCancellationRequested();
        // Declining skips the video, and breaking off the video gives false as well.
        return isTaken && await AnaLogType.EVW_Attack_SpecialChance.ShowRewardVideoAdAsync(cancellationToken);
    }

    /// <summary>
    /// Waits for whole pulses, three when called from OnStart, before it stops the animator.
    /// </summary>
    public async Task StopLoopAnimationAsync(int loopCount, CancellationToken cancellationToken)
    {
        await Wait.Seconds(Motion.Pulse.Length * loopCount, cancellationToken);
        _loopAnimator.Enabled = false;
        // The stop may fall within a pulse, so the scale is set back to normal.
        _loopAnimator.Node.LocalScale = Vector3.One;
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("スペシャルチャンス"),
        body: Column(
            Showcase(Picture("Prefabs/Attack/Scenes/Jackpot", 360, 270).With(_loopAnimator = new Animator(Motion.Pulse)), 340),
            _Description = Paragraph()),
        buttons: [_OkButton = VideoButton("動画を見る"), Node.Create(new AttackAdSkipIcon(_OkButton))],
        close: _NoButton = CloseButton());

    protected override void OnStart()
    {
        base.OnStart();
        AttackFlagService.I.StopCoinEffect().AddTo(this);
        StopLoopAnimationAsync(AttentionLoops, Lifetime).Forget();
    }
}
