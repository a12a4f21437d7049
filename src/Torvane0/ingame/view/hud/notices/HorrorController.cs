/*
 * Runs one timed sequence from OnStart and ends by loading the Loading scene. PlayAsync sets the
 * order, while BlinkAsync and TypeAsync run beside it without being awaited, on the background and
 * label they share with it. Every wait takes a token tied to Lifetime, so cancelling that stops
 * the sequence.
 */
namespace Torvane0.Ingame;

/// <summary>The hidden scare: a flickering black screen, a message, silence, and back to the start.</summary>
[Scene(nameof(SceneType.Horror), BuiltIn = true)]
public sealed class HorrorController : Component
{
    private const int MostFlashes = 30000;
    private const float WhiteAfterSeconds = 1.2f;

    private Label textContent = null!;
    private Image _bg = null!;

    protected override Node Layout() => Canvas.Create(nameof(SceneType.Horror), children:
    [
        _bg = Blocker(Color.Black),
        textContent = Paragraph().Tinted(Theme.Rose).Aligned(Anchor.TopLeft).Filling(new Insets(48, 96)),
    ]);

    protected override void OnStart()
    {
        AdService.HideHeaderBanner();
        AdService.HideFooterBanner();
        PlayerDatas.ReloadAudioVolume();
        PlayAsync(Lifetime).Forget();
    }

    private async Task PlayAsync(CancellationToken token)
    {
        // Linked, so the flicker can be cancelled alone and still ends with the whole sequence.
        using var blinking = CancellationTokenSource.CreateLinkedTokenSource(token);
        GAM.I?.StopBGM();
        BlinkAsync(blinking.Token).Forget();
        await Wait.Until(() => MasterDatas.IsInited, token);
        await Wait.Seconds(3, token);

        textContent.FontSize = (int)MasterDatas.GetParam("font_size_horror", 30);
        TypeAsync(MasterDatas.GetWord("content_horror") ?? "", token).Forget();
        GAM.I?.PlayBGMAsync("bgm_horror", BgmType.Main, token).Forget();
        blinking.Cancel();
        // The flicker may be cancelled between a flash and its return to black, so black is set
        // again here.
        _bg.Color = Color.Black;
        await Wait.Seconds(10, token);

        textContent.SetActive(false);
        GAM.I?.StopBGM();
        await Wait.Seconds(10, token);
        SceneType.Loading.Load();
    }

    private async Task BlinkAsync(CancellationToken token)
    {
        for (var flash = 0; flash < MostFlashes; flash++)
        {
            // One random number sets both the wait and the colour: with the default 1.5, a pause
            // of 1.3 flashes white and one of 0.8 grey.
            var pause = Rng.Range(0, MasterDatas.GetParam("blink_max_interval_horror", 1.5f));
            await Wait.Seconds(pause, token);
            _bg.Color = pause > WhiteAfterSeconds ? Color.White : Color.Gray;
            await Wait.NextFrame(token);
            _bg.Color = Color.Black;
        }
    }

    private async Task TypeAsync(string text, CancellationToken token)
    {
        // At least 1, since it is a divisor below. With 4, the waits follow characters 0, 4 and 8.
        var perFrame = Math.Max(1, (int)MasterDatas.GetParam("text_send_interval_horror", 4));
        for (var i = 0; i < text.Length; i++)
        {
            textContent.Text += text[i];
            if (i % perFrame == 0)
                await Wait.NextFrame(token);
        }
    }
}
