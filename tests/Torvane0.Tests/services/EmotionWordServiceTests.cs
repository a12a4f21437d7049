/*
 * Checks which emotion words fill the player's buttons. The constructor registers seven default
 * words for six buttons, the tests change the selection through the service or a player row, and
 * Buttons reads back the word ids in display order.
 */
namespace Torvane0.Tests;

public sealed class EmotionWordServiceTests : GameTest
{
    private const EmotionWordUseCaseType Wolf = EmotionWordUseCaseType.ForWolf;

    public EmotionWordServiceTests() => AddMaster([.. Enumerable.Range(1, 7).Select(_ => new EmotionWordEntity { DefaultTypes = [2] })]);

    private static IEnumerable<int> Buttons => EmotionWordService.GetSelecteds(Wolf).Select(row => row.WordId);

    [Fact]
    public void DefaultsFillTheButtonsAndTooManyChoicesStartOver()
    {
        Assert.True(EmotionWordService.RestoreIfEnable(Wolf));
        Assert.Equal([6, 5, 4, 3, 2, 1], Buttons);
        Assert.False(EmotionWordService.RestoreIfEnable(Wolf));

        // Six words are already selected, so a seventh makes too many and the restore returns to
        // the defaults.
        Word(7).SetSelectedIndex(2, Wolf);
        Assert.True(EmotionWordService.RestoreIfEnable(Wolf));
        Assert.Equal([6, 5, 4, 3, 2, 1], Buttons);
    }

    [Fact]
    public void OnlyAnOwnedWordGoesToTheFront()
    {
        EmotionWordService.RestoreIfEnable(Wolf);
        // Word 99 is not among the seven, so this call must change nothing. Word 7 then enters in
        // front and pushes 1 out.
        EmotionWordService.SetSelected(Wolf, Word(99));
        EmotionWordService.SetSelected(Wolf, Word(7));
        Assert.Equal([7, 6, 5, 4, 3, 2], Buttons);
    }

    private static PlayerEmotionWordEntity Word(int id) => PlayerDatas.List<PlayerEmotionWordEntity>().Get(id);
}
