/*
 * Edits and logs the player's emotion word rows from a debug page. OpenWord is the shared step: it
 * gets or creates a row and marks it open without saving, so opening all words and selecting four
 * each save once after their loop.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryWord(MWDebugMenuList menu)
    {
        menu.AddInputItem("指定されたIDのワードを付与", 0, id => OpenWord(id));
        menu.AddItem("所持ワードの情報をログ出力する", () => LogLines(PlayerDatas.List<PlayerEmotionWordEntity>().Select(DescribeWord)));
        menu.AddItem("ワード全開放", Saying(Done, () =>
        {
            Unlocked<EmotionWordEntity>().ForEach(word => OpenWord(word.id));
            Save<PlayerEmotionWordEntity>();
        }));
        menu.AddItem("所持しているワードを全て削除する", Wipe<PlayerEmotionWordEntity>);
        menu.AddItem("ワード4つ設定状態にする", SelectFourWords);
    }

    private static PlayerEmotionWordEntity OpenWord(int id)
    {
        var row = PlayerDatas.GetOrAdd<PlayerEmotionWordEntity>(id);
        row.IsOpen = true;
        return row;
    }

    /// <summary>
    /// UniqueId is text, so the master id is turned into a string to compare. A row with no
    /// matching master word prints an empty name.
    /// </summary>
    private static string DescribeWord(PlayerEmotionWordEntity row) =>
        $"{row.UniqueId}.{MasterDatas.List<EmotionWordEntity>().Find(word => $"{word.id}" == row.UniqueId)?.EmotionWord} 所持:{row.IsOpen}";

    private void SelectFourWords()
    {
        // Clearing first means that only the words chosen below, four at most, remain afterwards.
        PlayerDatas.Clear<PlayerEmotionWordEntity>();
        var words = MasterDatas.List<EmotionWordEntity>().Where(word => word.DefaultTypes.Length > 0).Take(4).ToList();
        words.ForEach(word => EmotionWordService.SetSelected(EmotionWordUseCaseType.For100, OpenWord(word.id)));
        Save<PlayerEmotionWordEntity>();
        Notify("設定しました\n" + string.Join('\n', words.Select(word => word.EmotionWord)));
    }
}
