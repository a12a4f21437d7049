/*
 * Gathers the ids of owned skins and opened words, packs them as scrambled, zipped JSON and
 * uploads them once per period. UpdateRestoreDataAsync drives this, and UploadAsync confirms the
 * stored object before it records anything. The preferences hold the object's name and the time of
 * the last upload, which decide where the next upload goes, when it is due and whether there is a
 * backup to restore.
 */
using System.IO.Compression;
using System.Text;
using static Torvane0.Database.DataRestoreData;
using PlayerPrefsKey = Torvane0.Database.DataRestoreData.PlayerPrefsKey;

namespace Torvane0.Database;

/// <summary>Keeps a copy of the owned skins and opened words in the object store, as <c>[[skin ids],[word ids]]</c>.</summary>
public sealed partial class DataRestoreManager : MWSingletonMonoBehaviour<DataRestoreManager>
{
    public List<int> PlayerSkinIds => [.. SkinService.ConvertFromPlayerEntity(PlayerDatas.List<PlayerSkinEntity>())
        .Where(skin => !skin.IsDefault)
        .Select(skin => skin.id)];

    /// <summary>
    /// ExecRestore subtracts this list from the backup to find the words to grant, so a change to
    /// the filter changes both what is saved and what is restored.
    /// </summary>
    public List<int> PlayerEmotionWordIds => [.. MasterDatas.List<EmotionWordEntity>()
        .Where(word => MasterDatas.IsUnlock(word) && word.DefaultTypes.Length == 0 && PlayerWord(word.id).IsOpen)
        .Select(word => word.id)];

    /// <summary>Whole days between two uploads.</summary>
    public int RestoreDataUpdatePeriod => (int)MasterDatas.GetParam("data_restore_update_period", 0);

    /// <summary>Whether an upload is due. The first check on a device only starts the period.</summary>
    public bool CheckRestoreDataPeriod()
    {
        // Zero stands for a time that is missing, unreadable or not finite; truncation adds values
        // below one second to that.
        var last = Math.Truncate(GetRestoreDataLastUpdateTime());
        if (last == 0)
        {
            SaveRestoreDataUpdateTime(MWUtil.Time.GetNow());
            return false;
        }

        // The product is computed as a double because a long period could exceed an int: 25,000
        // days of 86,400 seconds are 2,160,000,000. A remainder of exactly zero is not yet due.
        return MWUtil.Time.GetRemainTime((double)RestoreDataUpdatePeriod * MWUtil.Time.OneDaySeconds, last) < 0;
    }

    public double GetRestoreDataLastUpdateTime() =>
        double.TryParse(Read(PlayerPrefsKey.RestoreDataLastUpdateTime), out var time) && double.IsFinite(time) ? time : 0;

    public void SaveRestoreDataUpdateTime(double time) => Write(PlayerPrefsKey.RestoreDataLastUpdateTime, $"{time}");

    public string GetRestoreDataFileName() => Read(PlayerPrefsKey.RestoreFileName);

    public void SaveRestoreFileName(string fileName) => Write(PlayerPrefsKey.RestoreFileName, fileName);

    /// <summary>
    /// The name is stored only after a confirmed upload, so an empty one means that this device
    /// knows of no backup.
    /// </summary>
    public bool IsFirstRestore() => GetRestoreDataFileName().Length == 0;

    /// <summary>Refreshes the backup when there is something to keep and the period is over; fails otherwise.</summary>
    public void UpdateRestoreData(Action? success = null, Action? fail = null) =>
        ReportAsync(UpdateRestoreDataAsync(), success, fail).Forget();

    /// <inheritdoc cref="UpdateRestoreData"/>
    public async Task<bool> UpdateRestoreDataAsync()
    {
        var (skins, words) = (PlayerSkinIds, PlayerEmotionWordIds);
        // The order matters: CheckRestoreDataPeriod may write the start of the period, so it is
        // not reached while there is nothing to keep. Skins 3 and 7 with no words give
        // "[[3,7],[]]".
        return skins.Count + words.Count > 0
            && CheckRestoreDataPeriod()
            && await UploadAsync($"[[{string.Join(',', skins)}],[{string.Join(',', words)}]]");
    }

    /// <summary>
    /// An exception in the work runs neither callback and stays on the returned task.
    /// </summary>
    private static async Task ReportAsync(Task<bool> work, Action? success, Action? fail) => (await work ? success : fail)?.Invoke();

    private async Task<bool> UploadAsync(string json)
    {
        // Once stored, the name is reused, so later uploads replace the same object.
        var name = IsFirstRestore() ? $"{PlayerDatas.PlayerEntity.OldPlayerId}.json.gz" : GetRestoreDataFileName();
        var threshold = (long)MasterDatas.GetParam("data_restore_s3_data_size_threshold", 0);
        // Upload, lookup and size check run in turn. A failure in one returns before the
        // preferences change, so the period stays over and the next call tries again.
        if (await AwsAPIClient.PutObject(StoragePath, Pack(json), name, UploadDBUtil.TimeOutSeconds) != AwsAPIClient.AwsResult.Success
            || await AwsAPIClient.ReadObjectInfo(StoragePath, name, UploadDBUtil.TimeOutSeconds) is not { } info
            || info.Size < threshold)
        {
            return false;
        }

        SaveRestoreFileName(name);
        SaveRestoreDataUpdateTime(MWUtil.Time.GetNow());
        return true;
    }

    /// <summary>The format of a master file, which <see cref="MWParseManager.GetUnzipData"/> reads back.</summary>
    private static byte[] Pack(string text)
    {
        using var buffer = new MemoryStream();
        // The archive must be disposed before the buffer is read, because the zip directory is
        // written only then. ToArray still works on the MemoryStream that this closes.
        using (var archive = new ZipArchive(buffer, ZipArchiveMode.Create))
        {
            using var entry = archive.CreateEntry("data").Open();
            // XOR is its own inverse: applying the same key to the decoded characters gives the
            // text back.
            entry.Write(Encoding.UTF8.GetBytes(text.Select(unit => (char)(unit ^ ServerSettings.Current.MasterScrambleKey)).ToArray()));
        }

        return buffer.ToArray();
    }

    private static PlayerEmotionWordEntity PlayerWord(int id) => PlayerDatas.List<PlayerEmotionWordEntity>().Get(id);

    private static string Read(PlayerPrefsKey key) => Preferences.GetString(key.ToString(), "");

    private static void Write(PlayerPrefsKey key, string value)
    {
        Preferences.SetString(key.ToString(), value);
        Preferences.Save();
    }
}
