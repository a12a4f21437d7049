/*
 * Fills the debug page that edits the saved player record: currencies, experience, share day,
 * tutorial phase and version fields. Edits made through SavePlayer write the PlayerEntity table
 * and then show a notice, while tutorial phases and version fields are saved without one. The
 * random match count sits in PlayerAnalyticsEntity, so its item saves that table instead.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryPlayerData(MWDebugMenuList menu)
    {
        menu.AddItem($"{nameof(Preferences)}全削除", Saying("削除しました", Preferences.DeleteAll));
        menu.AddCategoryItem("連勝回数", SetCategoryConsecutiveWins);
        menu.AddField("青銭", () => Player.Coin, () => SavePlayer($"青銭所持枚数：{Player.Coin}に更新しました"));
        menu.AddItem("経験値大幅アップ", () =>
        {
            // 10L widens the product to long, so a large value cannot wrap before CreateSaturating
            // clamps it to int.MaxValue. The added 500 lets the item work from zero: 0 becomes
            // 500, then 5500.
            Player.Exp = int.CreateSaturating(Player.Exp * 10L + 500);
            SavePlayer($"レベルが {MasterDatas.GetLevelUpEntity().id}になりました");
        });
        menu.AddItem("経験値リセット", () =>
        {
            Player.Exp = 0;
            SavePlayer("リセットしました");
        });
        menu.AddField("たまごのかけら", () => Player.EggFragment, () => SavePlayer($"所持数：{Player.EggFragment}に更新しました"));
        menu.AddField("ジェム", () => Player.Gem, () => SavePlayer($"{Player.Gem}に更新しました"));
        menu.AddField("進化の書", () => Player.EvolveBookCount, () => SavePlayer($"進化の書所持数を {Player.EvolveBookCount} に更新しました"));
        menu.AddField("カケラ", () => Player.Piece, () => SavePlayer($"カケラを{Player.Piece}に更新しました"));
        menu.AddItem("シェア報酬リセット", () =>
        {
            Player.LastShareDay = 0;
            SavePlayer(Applied);
        });
        menu.AddEditableItem("ランダムマッチ回数", PlayerDatas.AnalyticsEntity.TotalRandomMatchCount, 1, count =>
        {
            PlayerDatas.AnalyticsEntity.TotalRandomMatchCount = count;
            Save<PlayerAnalyticsEntity>();
        });
        menu.AddItem("フルセーブを行う", Saying(Applied, () => PlayerDatas.SaveAllDataAsync().Forget()));
        // The phase in this title is read once, when this method runs, so picking another phase
        // inside does not change the text by itself.
        menu.AddCategoryItem($"チュートリアル進行度({(MainTutorialPhase)Player.MainTutorialPhase})", ListTutorialPhases);
        // Both ID overrides belong to DebugService rather than the player record, so they are
        // bound without a save callback.
        menu.AddField("ローカルプレイヤーID上書き", () => DebugService.PlayerDatas.ForceOldPlayerId);
        menu.AddField("ランキングプレイヤーID上書き", () => DebugService.PlayerDatas.ForceNewPlayerId);
        menu.AddCategoryItem("マスタバージョン", page =>
        {
            page.AddField("Game1", () => Player.Game1Version, Save<PlayerEntity>);
            page.AddField("Game2", () => Player.Game2Version, Save<PlayerEntity>);
            page.AddField("Game3", () => Player.Game3Version, Save<PlayerEntity>);
            page.AddField("Game4", () => Player.Game4Version, Save<PlayerEntity>);
        });
    }

    private static void ListTutorialPhases(MWDebugMenuList menu)
    {
        // Phases above CompletedMainTutorial are left out; that phase itself can be picked.
        foreach (var phase in Enum.GetValues<MainTutorialPhase>().Where(phase => phase <= MainTutorialPhase.CompletedMainTutorial))
        {
            menu.AddItem($"{phase}", () =>
            {
                Player.MainTutorialPhase = (int)phase;
                Save<PlayerEntity>();
            });
        }
    }

    private void SavePlayer(string notice)
    {
        Save<PlayerEntity>();
        Notify(notice);
    }
}
