/*
 * Offers one entry that clears challenge progress together with the bingo cards, stamps and lines.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private static void SetCategoryBingo(MWDebugMenuList menu) => menu.AddItem("全チャレンジ・全ビンゴリセット", () =>
    {
        Wipe<PlayerChallengeDetailEntity>();
        Wipe<PlayerBingoEntity>();
        Wipe<PlayerBingoStampEntity>();
        Wipe<PlayerBingoLineEntity>();
    });
}
