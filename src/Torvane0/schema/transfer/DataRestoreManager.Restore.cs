namespace Torvane0.Database;

partial class DataRestoreManager
{
    /// <summary>Grants the collection back from the backup.</summary>
    public void Restore(Action? success = null, Action? fail = null) => ReportAsync(RestoreAsync(), success, fail).Forget();

    /// <summary>False when there is no backup to be had; one that cannot be read is an error of the task.</summary>
    public async Task<bool> RestoreAsync()
    {
        var bytes = IsFirstRestore()
            ? []
            : await AwsAPIClient.GetObject(DataRestoreData.StoragePath, GetRestoreDataFileName(), UploadDBUtil.TimeOutSeconds);
        if (bytes.Length == 0)
        {
            return false;
        }

        ExecRestore(JsonNode.Parse(MWParseManager.GetUnzipData(bytes)));
        return true;
    }

    /// <summary>Grants what a parsed backup lists and the player lacks.</summary>
    public void ExecRestore(JsonNode jn, Action? onAfterCB = null)
    {
        var skinsOpenedWords = GrantSkins(Ids(jn[0]));
        PlayerDatas.SaveAsync<PlayerSkinEntity>().Forget();

        var missingWords = Ids(jn[1]).Except(PlayerEmotionWordIds).ToList();
        foreach (var word in missingWords.Select(PlayerWord))
        {
            word.IsOpen = true;
            PlayerDatas.AddIfEnable(word);
        }

        if (skinsOpenedWords || missingWords.Count > 0)
        {
            PlayerDatas.SaveAsync<PlayerEmotionWordEntity>().Forget();
        }

        onAfterCB?.Invoke();
    }

    /// <summary>True when a granted skin opened words.</summary>
    private static bool GrantSkins(IEnumerable<int> skinIds)
    {
        var openedWords = false;
        foreach (var skinId in skinIds.Where(SkinService.IsNewSkin))
        {
            var skin = SkinService.CreateNewPlayerSkin(skinId);
            skin.IsNew = false;
            openedWords |= SkinService.AddPlayerSkin(skin) == ResultAddPlayerSkin.NeedSaveWords;
        }

        return openedWords;
    }

    private static IEnumerable<int> Ids(JsonNode array) => array.Select(id => (int)id.Get<long>());
}
