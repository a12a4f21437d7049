/*
 * Fills the login bonus page, whose three entries all reopen the bonus and differ only in the day
 * count they leave.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private static void SetCategoryLoginBonus(MWDebugMenuList menu)
    {
        menu.AddItem("ログボ再受取", () => Reopen(days => days));
        menu.AddItem("ログボを３進める", () => Reopen(days => days + 3));
        menu.AddItem("ログボリセット", () => Reopen(_ => 0));

        // From a count of 4 the entries leave 4, 7 and 0. The next receipt time drops to 0 in each
        // case.
        static void Reopen(Func<int, int> recount) =>
            ChangeAll<PlayerLoginBonusEntity>(row => (row.CountReceived, row.NextReceivedAt) = (recount(row.CountReceived), 0));
    }
}
