/*
 * Checks the button with which a player says a word during a match. A short tap shows the word in
 * a balloon, while a long press opens a list from which another word can be chosen. The tests
 * touch the screen position of the button and compare words before and after.
 */
namespace Torvane0.Tests;

public sealed class WordSelectorTests : MatchTest
{
    private static WordButton Current => Scene.FindByPath("Button_Current")!.GetComponent<WordButton>()!;

    [Fact]
    public void A_tap_says_the_word_once_in_a_balloon_that_soon_goes()
    {
        StartMatch();
        Tap(Current);
        // The second tap comes while the first balloon is still up and must not add another.
        Tap(Current);

        Assert.Equal(Current.Word.EmotionWord, Assert.Single(Scene.FindAll<SpeakBalloon>()).GetComponentInChildren<Label>()!.Text);
        Seconds(1.5);
        Assert.Empty(Scene.FindAll<SpeakBalloon>());
    }

    [Fact]
    public void A_long_press_says_nothing_and_opens_the_list_whose_words_swap_with_the_current_one()
    {
        StartMatch();
        Input.Queue.PointerDown(HitTest.ScreenCenter(Current));
        Seconds(0.7);
        Input.Queue.PointerUp(HitTest.ScreenCenter(Current));
        var slot = Scene.FindByPath("Selectbox/Button_Word2")!.GetComponent<WordButton>()!;
        var before = (Current.Word, slot.Word);

        Tap(slot);

        // The pair is compared the other way round: the slot now holds the old current word and
        // the button the slot's.
        Assert.Equal(before, (slot.Word, Current.Word));
        Assert.Empty(Scene.FindAll<SpeakBalloon>());
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void It_sits_on_the_side_that_the_setting_leaves_free(bool isSwapped, bool isOnLeft)
    {
        // Set before the match starts, because the button is placed according to it.
        Player.IsEmotionWordPositionChanged = isSwapped;
        StartMatch();

        Assert.Equal(isOnLeft, HitTest.ScreenCenter(Current).X < Screen.Width / 2);
    }
}
