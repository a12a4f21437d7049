/*
 * Assigns chat words to six buttons per mode, stored on each player word as an index: 1 to 6 is a
 * button, 0 or less is none. SetSelected puts a word in front and shifts the others back.
 * RestoreIfEnable opens the default words and then places them through SetSelected, which ignores
 * words that are not open, so the opening must come first.
 */
namespace Torvane0.Database.Service;

/// <summary>Which chat words fill the buttons in each mode, and in what order. The callers save.</summary>
public static class EmotionWordService
{
    public const int WordNumberCanUse = 6;

    private static List<PlayerEmotionWordEntity> Rows => PlayerDatas.List<PlayerEmotionWordEntity>();

    public static string? Title(this EmotionWordUseCaseType mode) => mode switch
    {
        EmotionWordUseCaseType.For100 => VorgelGameMode.Vs100.Title(),
        EmotionWordUseCaseType.ForV => VorgelGameMode.DravikFive.Title(),
        EmotionWordUseCaseType.ForWolf => VorgelGameMode.Wolf.Title(),
        EmotionWordUseCaseType.End => "",
        _ => null,
    };

    public static List<PlayerEmotionWordEntity> GetSelecteds(EmotionWordUseCaseType type) =>
        type is >= EmotionWordUseCaseType.For100 and < EmotionWordUseCaseType.End ? InButtonOrder(type, row => row.WordId > 0) : [];

    public static List<EmotionWordEntity> GetDefaults(EmotionWordUseCaseType type) => MasterDatas.List<EmotionWordEntity>().FindAll(word =>
        MasterDatas.IsUnlock(word)
        && (word.DefaultTypes.Contains((int)type) || (word.PlayerId != "" && word.PlayerId == PlayerDatas.PlayerEntity.OldPlayerId)));

    /// <summary>Puts an owned word on the first button; the word on the last one drops out.</summary>
    public static void SetSelected(EmotionWordUseCaseType type, PlayerEmotionWordEntity targetPlayerData)
    {
        if (!targetPlayerData.IsOpen)
            return;

        // Taken off before the shift, which could otherwise move it from 6 to 7.
        Rows.Find(row => row.IsOpen && row.GetSelectedIndex(type) == WordNumberCanUse)?.SetSelectedIndex(0, type);
        // InButtonOrder returns a finished list, so writing indexes does not disturb the loop.
        // Words on 1, 2 and 4 move to 2, 3 and 4, which also closes the gap.
        foreach (var (position, row) in InButtonOrder(type, row => row.IsOpen).Index())
            row.SetSelectedIndex(position + 2, type);
        // Written last, because a word that already had a button may have been renumbered by the
        // loop.
        targetPlayerData.SetSelectedIndex(1, type);
    }

    /// <summary>Opens the default words and fills empty buttons with them; answers whether anything needed it.</summary>
    public static bool RestoreIfEnable(EmotionWordUseCaseType type)
    {
        var chosen = GetSelecteds(type);
        // The list keeps its count after this reset, so an overfull set of 7 does not take the
        // early return below and is filled afresh.
        if (chosen.Count > WordNumberCanUse)
            chosen.ForEach(row => row.SetSelectedIndex(0, type));

        var defaults = GetDefaults(type);
        // Count visits every default, and each visit opens the word; Any would stop at the first
        // one newly opened.
        var openedCount = defaults.Count(word => Open(word.id));
        if (openedCount == 0 && chosen.Count == WordNumberCanUse)
            return false;

        // Each word goes to the front, so defaults A, B and C on empty buttons end up as C, B, A.
        foreach (var row in defaults.Select(word => Rows.Get(word.id)).Where(row => row.GetSelectedIndex(type) <= 0))
        {
            SetSelected(type, row);
            if (GetSelecteds(type).Count >= WordNumberCanUse)
                break;
        }

        return true;
    }

    /// <summary>Gives the player a word; false when it was owned already.</summary>
    public static bool Open(int wordId)
    {
        var row = Rows.Get(wordId);
        if (row.IsOpen)
            return false;

        row.IsOpen = true;
        PlayerDatas.AddIfEnable(row);
        return true;
    }

    private static List<PlayerEmotionWordEntity> InButtonOrder(EmotionWordUseCaseType type, Func<PlayerEmotionWordEntity, bool> counts) =>
        [.. Rows.Where(row => counts(row) && row.GetSelectedIndex(type) > 0).OrderBy(row => row.GetSelectedIndex(type))];
}
