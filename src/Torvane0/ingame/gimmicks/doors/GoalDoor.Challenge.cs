/*
 * Sets up the door of a boss stage as a long tap that leads to a harder stage. Init calls
 * InitOnExBoss for the ExBoss type; a filled bar opens the popup, and accepting it runs
 * StartExExStageAsync.
 */
namespace Torvane0.Ingame.Gimmick;

partial class GoalDoor
{
    private void OfferExExStage() => BasePopup.Open<PopupExStageChallenge>()?.InitWithImagePath(
        ResourcesData.PathTextures + "ExStage/ExStageEnterExEX",
        MasterDatas.GetWord("pop_challenge_title_ex_ex_stage") ?? "",
        MasterDatas.GetWord("pop_challenge_desc_ex_ex_stage") ?? "",
        MasterDatas.GetWord("pop_challenge_tips_ex_ex_stage") ?? "",
        GlobalWord.Cancel,
        "挑戦する",
        () => StartExExStageAsync().Forget(),
        null);

    private async Task StartExExStageAsync()
    {
        AnaLogType.play_exex.LogEvent();
        await AdLoadingService.ShowLoadingPopupAsync(Lifetime);
        PhotonNetworkExtension.SetOffline(true);
        IngameService.SetMapId(0);
        TowerService.RetryCount = 0;
        // Set before the scene loads: DoorTile reads it when the map is generated, and ExEx,
        // unlike ExNormal, yields no ExBoss door.
        IngameService.CurOfflineMapType = OfflineMapType.ExEx;
        SceneType.Ingame.Load(isContinued: true);
    }

    private void InitOnExBoss()
    {
        ProgressMaxValue = 40;
        ProgressText = MasterDatas.GetWord("pop_challenge_ex_treasure_long_tap", "なんだこれは…？") ?? "";
        OnCompleteCB = _ => OfferExExStage();
    }
}
