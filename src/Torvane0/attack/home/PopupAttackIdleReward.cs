namespace Torvane0.Attack.Main.Idle;

/// <summary>The coins earned while the player was away, and the time that counted.</summary>
public readonly record struct IdleRewardData(BigInteger Coin, TimeSpan IdleTime);

/// <summary>Tells what was earned while the player was away, and offers more for a video.</summary>
public sealed class PopupAttackIdleReward : BasePopup, IPopupAttack
{
    public static int VideoRate => (int)MasterDatas.GetParam("attack_idle_reward_video_rate", 2);

    public Label TextRewardValue { get; private set; } = null!;

    /// <summary>True when the player chose the video.</summary>
    public static async Task<bool> ShowAsync(IdleRewardData data, CancellationToken cancellation)
    {
        if (Open<PopupAttackIdleReward>() is not { } popup)
            return false;

        popup._Description.Text = data.IdleTime.ToRemainTimeString();
        popup.TextRewardValue.Text = data.Coin.ToReadableString();
        bool? wantsVideo = null;
        popup.OkEvent += () => wantsVideo = true;
        popup.NoEvent += () => wantsVideo = false;

        // The battle may end while the popup shows, and its buttons would then do nothing.
        using var closing = cancellation.Register(() => popup.IfAlive()?.Hide());
        await Wait.Until(() => wantsVideo is not null || !popup.IsAlive, cancellation);
        cancellation.ThrowIfCancellationRequested();
        return wantsVideo == true;
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("放置報酬"),
        body: Column(
            Showcase(Picture("Prefabs/Attack/Scenes/Hoard", 360, 270), 320),
            Pill(Icon("Icons/Menu/Clock", 36), Caption("放置時間"), _Description = Line()),
            Well(Row(Icon("Icons/Reward/AttackCoin", 64), TextRewardValue = GoldText()))),
        buttons: [_NoButton = QuietButton(GlobalWord.OK).Wide(184), _OkButton = VideoButton($"動画で{VideoRate}倍")]);
}
