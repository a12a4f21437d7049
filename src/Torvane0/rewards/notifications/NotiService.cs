namespace Torvane0.Database.Service;

/// <summary>The player's notification setting and the reminders that follow from it.</summary>
public static class NotiService
{
    private const string Topic = "common";
    private const int ForcedSpacing = 10;

    /// <summary>The caller saves. The topic is left alone when push messaging could not start.</summary>
    public static async Task SetIsSubscribeAsync(bool isSubscribe, CancellationToken cancellationToken = default)
    {
        LocalPushNotification.RequestAuthorization().Forget();
        PlayerDatas.PlayerEntity.EnableNoti = isSubscribe;
        await Wait.While(() => FirebaseInitializer.IsStarting, cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        if (!FirebaseInitializer.IsInitialized)
            return;
        if (isSubscribe)
            Device.Push.Subscribe(Topic);
        else
            Device.Push.Unsubscribe(Topic);
    }

    /// <param name="forceTimes">Seconds to use in place of the rows' own.</param>
    public static void SetNoti(int[]? forceTimes = null)
    {
        if (!LocalPushNotification.IsPermitted())
        {
            Debug.Log("Not permitted.");
            return;
        }

        if (!PlayerDatas.PlayerEntity.EnableNoti)
        {
            Debug.Log("Disabled Noti on Setting.");
            return;
        }

        LocalPushNotification.AllClear();
        foreach (var (i, row) in MasterDatas.List<PushEntity>().Index())
            LocalPushNotification.AddSchedule(row.Title, row.Desc, 0, forceTimes?.Safe(i, i * ForcedSpacing) ?? row.Time);
    }
}
