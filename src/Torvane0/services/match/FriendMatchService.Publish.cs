namespace Torvane0.Database.Service;

partial class FriendMatchService
{
    // TODO(online): draw a free room number
    public static void PublishRoomId(Action<string> onComplete, Action onError, bool withDisconnect) => onError();
}
