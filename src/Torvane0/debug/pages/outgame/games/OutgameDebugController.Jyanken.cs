/*
 * Fills the rock-paper-scissors page: a reset, the current winning streak and a switch that forces
 * rock. The streak entry appears only while GetEnable returns a game.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private static void SetCategoryJyanken(MWDebugMenuList menu)
    {
        menu.AddItem("リセット", () =>
        {
            Wipe<PlayerJyankenEntity>();
            Wipe<PlayerJyankenRewardEntity>();
            // The retry count lives in Preferences, not in a player table, so the wipes above do
            // not reach it.
            Preferences.SetInt(JyankenService.KeyRetryCount, 0);
            Preferences.Save();
        });
        if (JyankenService.GetEnable() is { } jyanken)
        {
            menu.AddInputItem("現在連勝回数", Record().Progress, wins =>
            {
                // The best streak is overwritten too: entering 5 over a best of 9 leaves both at
                // 5.
                var record = Record();
                (record.Progress, record.MaxProgress, record.LastPlayedAt) = (wins, wins, NowSeconds);
                Save<PlayerJyankenEntity>();
            });

            PlayerJyankenEntity Record() => PlayerDatas.GetOrAdd<PlayerJyankenEntity>(jyanken.id);
        }
        menu.AddSwitch("絶対グーを出す", () => DebugService.Jyanken.IsAlwaysRock);
    }
}
