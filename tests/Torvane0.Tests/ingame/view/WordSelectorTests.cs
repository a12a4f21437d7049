/*
 * Checks the word button of a match: a tap shows a balloon, a long press opens the list, and a
 * setting picks the side of the screen. The tests drive it through taps or queued pointer events.
 */
namespace Torvane0.Tests;

public sealed class WordSelectorTests : MatchTest
{
    /// <summary>
    /// Looked up anew on each read, so it gives the word held after a swap.
    /// </summary>
    private static WordButton Current => Scene.FindByPath("Button_Current")!.GetComponent<WordButton>()!;

    [Fact]
    public void ATapSaysTheWordOnceInABalloonThatSoonGoes()
    {
        StartMatch();
        Tap(Current);
        Tap(Current);

        Assert.Equal(Current.Word.EmotionWord, Assert.Single(Scene.FindAll<SpeakBalloon>()).GetComponentInChildren<Label>()!.Text);
        Seconds(1.5);
        Assert.Empty(Scene.FindAll<SpeakBalloon>());
    }

    [Fact]
    public void ALongPressSaysNothingAndOpensTheListWhoseWordsSwapWithTheCurrentOne()
    {
        StartMatch();
        Input.Queue.PointerDown(HitTest.ScreenCenter(Current));
        // The pointer stays down for 0.7 seconds, long enough to open the list instead of
        // speaking.
        Seconds(0.7);
        Input.Queue.PointerUp(HitTest.ScreenCenter(Current));
        var slot = Scene.FindByPath("Selectbox/Button_Word2")!.GetComponent<WordButton>()!;
        var before = (Current.Word, slot.Word);

        Tap(slot);

        // The pair is read in reverse order, so it matches only if both words changed places.
        Assert.Equal(before, (slot.Word, Current.Word));
        Assert.Empty(Scene.FindAll<SpeakBalloon>());
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void ItSitsOnTheSideThatTheSettingLeavesFree(bool isSwapped, bool isOnLeft)
    {
        Player.IsEmotionWordPositionChanged = isSwapped;
        StartMatch();

        Assert.Equal(isOnLeft, HitTest.ScreenCenter(Current).X < Screen.Width / 2);
    }
}
