namespace Torvane0.Debugging;

/// <summary>Loads the save and the master data for a tool that runs outside the game's start-up.</summary>
public static class ToolDataUtil
{
    private static bool _isInited;

    public static async Task InitMaster()
    {
        if (_isInited)
            return;
        _isInited = true;
        await CommonService.InitAsync();
        await PlayerDatas.Init();
        if (!MasterDatas.IsSkipFetchMasterDatas)
        {
            await MasterDatas.FetchVersionMaster();
            await MasterDatas.CheckAndDownloadMasterDatas();
        }
        PlayerDatas.PlayerEntity.MainTutorialPhase = (int)MainTutorialPhase.CompletedMainTutorial;
    }
}
