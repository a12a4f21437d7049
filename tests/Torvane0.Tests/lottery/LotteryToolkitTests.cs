/*
 * Exercises popup providers, clip animation, a reusable list, a slider's release event and small
 * helpers directly, apart from the lottery's own screens. Each test builds the nodes it needs,
 * moves the frame loop on with GameLoop.Step, Settle or Run, and then asserts on the state that
 * results. Errors that a test provokes on purpose are collected through TakeErrors. Animated
 * supplies a node with two clips, and WordList with WordRow is a minimal list of strings.
 */
using Fenmoor.Shared.Animator;
using Fenmoor.Shared.Extension;
using Fenmoor.Shared.UI;
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

namespace Torvane0.Tests;

/// <summary>The pieces that the lottery's framework offers beyond what its own views use.</summary>
public sealed class LotteryToolkitTests : UiGameTest
{
    [Fact]
    public void ErrorPopupsAreCountedAndHiddenApartFromTheOthers()
    {
        LotterySampleSceneStarter.SetupGlobalSystem();
        var errors = ErrorPopupProvider.Instance;
        errors.Setup(cameraDepth: 200);
        var popup = errors.Provide<SamplePopupBase>(SampleConst.Prefabs + nameof(SampleLotteryResultListPopup))!;
        Settle();
        Assert.Equal((1, 0), (errors.PopupCount, PopupProvider.Instance.PopupCount));

        errors.SetVisible(false);
        // Hiding must also stop the popup from taking touches: the centre of the screen hits
        // nothing until the provider is visible again.
        Assert.Null(HitTest.At(Screen.Size / 2));
        errors.SetVisible(true);
        Assert.True(HitTest.Reaches(popup, Screen.Size / 2));
    }

    [Fact]
    public void AClipPlaysAtItsSpeed_ABadNameLeavesItAlone_AndStoppingEndsTheWait()
    {
        var view = Animated().AddComponent<ClipAnimationView>();
        // At speed 2 the two-second clip lasts one second, so at about 60 steps to a second it is
        // still running after 50 and over after 65. The two unknown names log an error each and
        // leave it playing.
        var playing = view.Play("OpenWide", speed: 2);
        view.PlayOnce("None");
        view.PlayOnce("Nothing");
        Assert.Equal(2, TakeErrors().Count());
        GameLoop.Step(50);
        Assert.False(playing.IsCompleted || view.IsFinishedAnim());
        GameLoop.Step(15);
        Assert.True(playing.IsCompleted && view.IsFinishedAnim());

        playing = view.Play("OpenWide");
        GameLoop.Step(5);
        view.Stop();
        // The clip has almost two seconds left, so a wait that ends within 0.1 seconds can only
        // come from Stop.
        Run(playing, seconds: 0.1f);
    }

    [Fact]
    public void ASkippedStateCallsBackAtOnce_AndALengthIsThatOfTheFirstClipWithTheText()
    {
        var (animator, ends) = (Animated().AddComponent<FenBaseAnimator>(), 0);
        animator.PlayCoroutine("OpenWide", () => ends++).Forget();
        GameLoop.Step(10);
        Assert.Equal(0, ends);
        animator.SkipAnimation("OpenWide");
        GameLoop.Step(3);
        // "Open" gives 2 and not 1, because "OpenWide" contains the text and comes first in the
        // animator. A text that no clip contains gives 0.
        Assert.Equal((1, 2f, 0f), (ends, animator.GetAnimLength("Open"), animator.GetAnimLength("Shut")));
    }

    [Fact]
    public void AFrozenStateGoesOnFromWhereItStood()
    {
        var animator = Animated().GetComponent<Animator>()!;
        Run(animator.Play1Frame("Open"));
        // 120 steps are twice the length of the one-second clip, so only a frozen state can still
        // be unfinished. After Resume, 62 steps are enough to play it.
        GameLoop.Step(120);
        Assert.False(animator.IsFinished);
        animator.Resume();
        GameLoop.Step(62);
        Assert.True(animator.IsFinished);
    }

    [Fact]
    public void ARowReportsTheItemThatItShowsNow_Once_HoweverOftenItWasReused()
    {
        var list = Node.Create<WordList>(Canvas.Create("Test")).Filling();
        var chosen = list.OnSelect.Select(choice => choice.Data).ToLiveList();
        list.SetupController(["b", "c", "a"]);
        Settle();
        // Cell 0 showed "b" and shows "a" after the sort, so a row that remembered its first item
        // would report the wrong one.
        list.Sort(StringComparer.Ordinal);
        Settle();
        Tap(Scene.FindByPath("Cell 0")!);
        Assert.Equal(["a"], chosen);
    }

    [Fact]
    public void ASliderTellsItsValueOnlyWhenItIsLetGo()
    {
        var slider = new Node().AddComponent<Slider>();
        var provider = slider.Node.AddComponent<SliderReleasedValueProvider>();
        var values = provider.OnChangeValue.ToLiveList();
        (slider.Value, slider.Value) = (0.25f, 0.5f);
        provider.OnPointerUp(default!);
        Assert.Equal([0.5f], values);
    }

    [Fact]
    public void TheHelpersKeepToTheirEdges()
    {
        // The argument is a bit's position and not a mask: 5 is 101 in binary, so bit 2 is set and
        // bit 1 is not. Position 32 gives false, where a plain C# shift would wrap round to bit 0.
        Assert.Equal([true, false, true, false], [5.HasFlag(2), 5.HasFlag(1), (-1).HasFlag(31), (-1).HasFlag(32)]);
        // Names must match in case, and a number in text form is refused, which Enum.TryParse
        // would accept.
        Assert.Equal([true, false, false], new[] { "Sixth", "sixth", "7" }.Select(s => EnumExt.TryParse<LotteryWinningGrade>(s, out _)));

        Dictionary<string, object> map = new() { ["text"] = "" };
        Assert.Null(map.TryGetValueEx("text"));
        // The first argument is evaluated first and must add the missing entry, or the indexer
        // after it would throw.
        Assert.Same(map.TryGetValueEx("nested"), map["nested"]);

        Dictionary<string, int> counts = [];
        // The first call finds no key and stores the 1, ignoring the 5; the second turns that 1
        // into 11.
        Assert.Equal([1, 11], [counts.AddOrUpdate("a", 1, 5), counts.AddOrUpdate("a", 1, (_, count) => count + 10)]);

        Assert.Null(counts.Keys.FirstOrDefaultWithAdditionalLog(key => key == "b", " Key b."));
        Assert.Equal(["String is not found. Key b."], TakeErrors());
    }

    private static Node Animated() => new Node().With(new Animator(new Clip("OpenWide", 2), new Clip("Open", 1)));

    private sealed class WordList : SelectableScrollListView.Controller<string, WordRow>;

    private sealed class WordRow : SelectableScrollListView.CellView<string, WordRow>
    {
        protected override Node Layout() => _input = Tappable(Card());
    }
}
