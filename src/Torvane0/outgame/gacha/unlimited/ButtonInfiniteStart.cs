/*
 * Starts a play, or takes up the one that was broken off. A tap runs StartAsync, which first looks
 * for a running play, then checks the price and its remaining count, asks the player, and pays for
 * the first draw. A successful draw is stamped and kept before the reveal begins.
 */
namespace Torvane0.Outgame;

/// <summary>Starts a play of the all-you-can-draw gacha: the first of a day at one price, the others at another.</summary>
public sealed class ButtonInfiniteStart : IntervalUpdateMonoBehaviour
{
    private Image _imageVideo = null!;
    private ButtonCovered _button = null!;
    private GachaTermEntity? _gachaTerm;
    /// <summary>
    /// The latest start; taps are ignored until it has completed, so two quick taps cannot pay
    /// twice.
    /// </summary>
    private Task _start = Task.CompletedTask;

    public GachaTermEntity? GachaTerm
    {
        set
        {
            _gachaTerm = value;
            Refresh();
        }
    }

    public void Refresh()
    {
        if (_gachaTerm is not null)
            _imageVideo.SetActive(!_gachaTerm.CanPlayFree());
    }

    protected override Node Layout() =>
        _button = Node.Create(new ButtonCovered(TextButton(Tone.Amber, "引き放題", _imageVideo = Icon("Video").Hidden()).Wide(272)));

    protected override void OnCreate()
    {
        _onTimerFrameEvent = Refresh;
        _button.onClick.RefreshListenerWithSE(isOpen =>
        {
            if (isOpen && _start.IsCompleted && _gachaTerm is { } term)
                (_start = StartAsync(term, Lifetime)).Forget();
        });
    }

    private static async Task StartAsync(GachaTermEntity term, CancellationToken cancellationToken)
    {
        // The play belongs to the day whose price it pays.
        using var clockHold = MWUtil.Time.Hold();
        if (GachaService.RunningPlay is { Count: > 0 } play)
        {
            if ((await PopupCommon.ShowAsync("引き放題", "前回の続きから挑戦します", GlobalWord.Close, "挑戦する", cancellationToken)).IsOk)
                InfiniteGacha.TakeUp(play, term);
            // Also reached when the player declines: no new play can be started while an
            // unfinished one is kept.
            return;
        }

        var prices = term.GachaPriceIdTable();
        var priceId = term.CanPlayFree() ? prices.consecutive_tap_free : prices.consecutive_tap;
        var price = MasterDatas.List<GachaPriceEntity>().Get(priceId);
        if (!GachaService.IsRemainCountNotZero(price, term.id))
        {
            PopupCommon.Show("引き放題", "動画で挑戦できる回数を使いきりました\n無料の挑戦は毎日1回できます", GlobalWord.OK);
            return;
        }

        var answer = await PopupCommon.ShowAsync("引き放題", "引き放題に挑戦します\n準備は大丈夫ですか？", GlobalWord.Close, "挑戦する", cancellationToken);
        if (!answer.IsOk)
            return;

        InfiniteGacha.Mode = GachaResultMode.InfiniteNow;
        // Emptied before the draw, or the pulls of an earlier play would be counted in this one.
        InfiniteGacha.Tally.Clear();
        var result = await price.ExecuteGachaAsync(term, cancellationToken: cancellationToken);
        if (!result.IsSuccess())
        {
            await InfiniteGacha.FailAsync(result, cancellationToken);
            return;
        }

        InfiniteGacha.StampPlayed(term.id);
        InfiniteGacha.KeepRunning();
        AnaLogType.draw_free_infinite_gacha.LogEvent(term.id);
        // Checked after the play is stamped and kept: if the screen has gone, only the reveal is
        // skipped and the play can be taken up later.
        cancellationToken.ThrowIfCancellationRequested();
        GachaGame.Reveal(term);
    }
}
