/*
 * Checks the shared helpers beneath the lottery: popups, resources, audio, long presses, animation
 * waits and the blur. The constructor runs the sample's global setup before each test, and some
 * tests then configure a provider for themselves. Time moves only as frames are stepped or a task
 * is run, and the expected values fit sixty frames a second.
 */
using Fenmoor.Shared.Audio;
using Fenmoor.Shared.Extension;
using Fenmoor.Shared.Resource.Provider;
using Fenmoor.Shared.UI.LongTap;
using Fenmoor.Shared.UI.LongTapContinue;
using Fenmoor.Shared.UI;
using Fenmoor.SharedOutGame.Common.Scripts;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

namespace Torvane0.Tests;

public sealed class LotteryFrameworkTests : UiGameTest
{
    private const string Se = SampleConst.Group.SE.Root;
    private const string Reel = SampleConst.Group.SE.Reel;

    public LotteryFrameworkTests() => LotterySampleSceneStarter.SetupGlobalSystem();

    private static AudioMixerOperator Audio => AudioMixerOperator.Instance;

    private static PopupProvider Popups => PopupProvider.Instance;

    [Fact]
    public void ThePopupCanvasGoesWithTheLastPopupHoweverThatOneWent()
    {
        var (lower, upper) = (OpenList(), OpenList());
        Settle();
        Assert.True(Popups.InvisualizePopupGroup(out var group));
        // A group that is already hidden cannot be hidden again, so the second call returns false.
        Assert.False(Popups.InvisualizePopupGroup(out _));
        Assert.Null(HitTest.At(Screen.Size / 2));
        Popups.VisualizeCurrentPopupGroup(group);
        Assert.True(HitTest.Reaches(upper, Screen.Size / 2));

        lower.Hide();
        // Hiding the same popup twice must lower the count once, which leaves 1.
        lower.Hide();
        Settle();
        Assert.Equal((1, false, true), (Popups.PopupCount, lower.IsAlive, upper.IsAlive));

        // This popup goes without Hide, and the count and the root node must still be cleaned up.
        upper.Node.Destroy();
        Settle();
        Assert.False(Popups.HasPopup);
        Assert.Null(Scene.FindByPath("PopupRoot"));

        static SamplePopupBase OpenList() => Popups.Provide<SamplePopupBase>(SampleConst.Prefabs + nameof(SampleLotteryResultListPopup))!;
    }

    [Fact]
    public void AnAssetIsHeldUntilTheLastSceneThatUsesItGoes()
    {
        var provider = ResourceProvider.Instance;
        // Loading before Setup gives null and logs the first of the two errors checked below.
        Assert.Null(provider.Load<Sprite>("Lock"));
        provider.Setup(new DebugLogResourceProviderView(), new BuiltinContext("UI/Kit", "UI/Icons"));
        Assert.Null(provider.Load<Sprite>("Nothing"));
        Assert.Equal(["fail access, view is null", "fail load resource, path -> UI/Icons/Nothing"], TakeErrors());

        Templates.Register(new Template(Templates.SceneFolder + "Second", () => new Node()));
        // Lock belongs to the first scene, Glow to both, and Star to none. Entering Second drops
        // Lock, loading Second again drops Glow, and Star stays held.
        provider.LoadOnScene<Sprite>("Lock", Scene.Name);
        provider.LoadOnScene<Sprite>("Glow", Scene.Name);
        provider.LoadOnScene<Sprite>("Glow", "Second");
        provider.Load<Sprite>("Star");
        foreach (var held in new[] { "UI/Icons/Star UI/Kit/Glow", "UI/Icons/Star" })
        {
            Scene.Load("Second");
            GameLoop.Step();
            Assert.Equal(held, string.Join(' ', provider.Held.Select(entry => entry.Path).Order()));
        }
    }

    [Fact]
    public void APoolServesItsGroupsInTurnAndALoopIsNotRestarted()
    {
        Audio.Setup(SampleConst.Mixer, new DebugLogAudioMixerOperatorView(), [new("Any", [Se, Reel])]);
        // The pool has two groups, so the third play finds no place and returns an empty name
        // while Reel keeps its clip.
        Assert.Equal([Se, Reel, ""], Enumerable.Range(0, 3).Select(_ => Audio.Play("Any", SampleConst.SE.Collect, true, false)));
        Assert.True(Audio.IsPlayingClipOnGroup(Reel, SampleConst.SE.Collect));
        Assert.Equal("", Audio.Play("Nowhere", SampleConst.SE.Collect, true, false));
        Assert.Contains("Nowhere", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void OneFadeRunsAtATimeAndEndsOnItsVolume()
    {
        var fade = Audio.Fade(Se, 1, 0, 0.8f);
        // A request for the same group during a fade returns the running fade and drops its own
        // values, so the volume still ends at 0.8. A request for another group fails.
        Assert.Same(fade, Audio.Fade(Se, 5, 1, 0));
        Assert.Throws<InvalidOperationException>(() => Run(Audio.Fade(Reel, 1, 1, 0).WaitAsync()));
        // About half of the one-second fade from 0 to 0.8 has passed, hence 0.4. The tolerance
        // covers a frame, which is worth about 0.013.
        GameLoop.Step(31);
        Assert.Equal(0.4f, Audio.FetchVolume(Se), 0.02f);
        Run(fade.FirstAsync());
        Assert.Equal(0.8f, Audio.FetchVolume(Se));

        Audio.CrossFade(Se, Reel, 1, 1, 0, 0, 1);
        GameLoop.Step(16);
        // Cancelling about a quarter of the way in must freeze Reel near 0.25, however many frames
        // follow.
        Audio.CancelCrossFade();
        GameLoop.Step(60);
        Assert.Equal(0.25f, Audio.FetchVolume(Reel), 0.02f);
    }

    [Fact]
    public void APlayerWhoHasMutedTheEffectsHearsNoneOfTheLottery()
    {
        GAM.I!.SetSeVolume(0);
        GameLoop.Step(2);
        Audio.PlayOneShot(Se, SampleConst.SE.Select, false);
        // The muted sound is still played and recorded, but at volume 0.
        Assert.Equal(0, AudioSystem.History.Last().Volume);
    }

    [Theory]
    [InlineData(25, 0, 0)]
    [InlineData(35, 1, 0)]
    [InlineData(126, 1, 5)]
    public void AHeldPressCountsOnceAsLongAndRepeatsUntilItsRelease(int frames, int longTaps, int repeats)
    {
        var trigger = new Node().AddComponent<LongTapTrigger>();
        var validate = new LongTapValidate(TimeSpan.FromSeconds(0.5));
        var longs = validate.Validate(trigger).ToLiveList();
        var ticks = new LongTapContinueValidate(TimeSpan.FromSeconds(1), TimeSpan.FromSeconds(0.2)).Validate(trigger, trigger).ToLiveList();
        var isLong = validate.ValidateAsync(trigger);

        trigger.OnPointerDown(default!);
        GameLoop.Step(frames);
        trigger.OnPointerUp(default!);
        // The extra two seconds would expose repeats that go on after the release.
        GameLoop.Step(120);
        Assert.Equal((longTaps, repeats, longTaps > 0), (longs.Count, ticks.Count, Run(isLong)));
    }

    [Fact]
    public void AWaitForAClipEndsWhenItsNodeIsDestroyed()
    {
        var animator = new Node().AddComponent(new Animator(new Clip("Long", 100)));
        var playing = animator.PlayAsTask("Long");
        // The clip is far longer than the one second allowed, so the wait can end in time only
        // through the destruction, and it must end as a success.
        animator.Node.Destroy();
        Run(playing, seconds: 1);
        Assert.True(playing.IsCompletedSuccessfully);
    }

    [Fact]
    public void TheBlurSpreadsAnEdgeAndKeepsThePlainsBesideIt()
    {
        var screen = new Texture("Screen", Screen.Width, Screen.Height);
        // Fills the first half of the bytes, which makes the top rows white and leaves the rest
        // dark.
        screen.Pixels.AsSpan(0, screen.Pixels.Length / 2).Fill(255);
        var blurred = DualBlurScreenCapture.ApplyBlur(screen, strength: 2);
        byte RowAt(int y) => blurred.Pixels[y * blurred.Width * 4];
        Assert.Equal((255, 0), (RowAt(10), RowAt(blurred.Height - 10)));
        // Two rows below the middle was dark before the blur, so a value of 20 or more shows that
        // light has crossed the edge.
        Assert.InRange(RowAt(blurred.Height / 2 + 2), 20, 127);
    }
}
