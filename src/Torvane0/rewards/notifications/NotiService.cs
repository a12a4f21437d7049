namespace Torvane0.Database.Service;

/// <summary>The player's notification setting and the reminders that follow from it.</summary>
public static partial class NotiService
{
    public static Task SetIsSubscribeAsync(bool isSubscribe, CancellationToken cancellationToken = default)
    {
        // TODO(rewards): ask for permission, wait for push messaging and change the subscription
        PlayerDatas.PlayerEntity.EnableNoti = isSubscribe;
        return Task.CompletedTask;
    }

    public static void SetNoti(int[]? forceTimes = null)
    {
        // TODO(rewards): schedule the reminders of the master table
    }
}
