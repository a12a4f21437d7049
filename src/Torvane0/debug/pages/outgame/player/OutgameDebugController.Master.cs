/*
 * Fills the master data page with forced refreshes, a switch for loading rows past their end date,
 * and checks of skin, Gati and challenge data. A refresh zeroes the stored version numbers and
 * then opens the refresh popup, while a check only shows its result.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryMaster(MWDebugMenuList menu)
    {
        menu.AddCategoryItem("マスタ更新", page =>
        {
            // The chained assignment sets all four versions to 0, where the entries below reset
            // one each.
            AddRefresh(page, "全更新", () => Player.Game1Version = Player.Game2Version = Player.Game3Version = Player.Game4Version = 0);
            AddRefresh(page, "Game1 更新", () => Player.Game1Version = 0);
            AddRefresh(page, "Game2 更新", () => Player.Game2Version = 0);
            AddRefresh(page, "Game3 更新", () => Player.Game3Version = 0);
            AddRefresh(page, "Game4 更新", () => Player.Game4Version = 0);
        });
        menu.AddSwitch("EndDateが過ぎたマスタを読み込む", () => DebugService.MasterData.IsIncludePastEndDate);
        menu.AddCategoryItem("マスタ検証", page =>
        {
            // One validator serves the three checks of this page, and each check runs only when
            // tapped.
            var validator = new OutgameDebugMasterDataValidator();
            page.AddItem("スキンマスタデータ検証", () => ShowVerdict(validator.ValidateSkin()));
            page.AddItem("ガチマスタデータ検証", () => ShowVerdict(validator.ValidateGati()));
            page.AddItem("チャレンジマスタデータ検証", () => ShowVerdict(validator.ValidateChallengeDetail()));
        });
    }

    /// <summary>
    /// The versions must be zeroed before the popup opens, so that the refresh starts from them.
    /// </summary>
    private void AddRefresh(MWDebugMenuList menu, string title, Action forgetVersions) => menu.AddItem(title, Closing(() =>
    {
        forgetVersions();
        PopupCommon.ShowPopupRefreshMasterData();
    }));

    /// <summary>
    /// A failed check shows the validator's error text, a passed one only a cheerful face.
    /// </summary>
    private void ShowVerdict((bool IsValid, string Errors) verdict) => Notify(verdict.IsValid ? "d(･∀･)bﾟｸﾞｯ!!" : verdict.Errors);
}
