namespace Torvane0.Online;

/// <summary>Starts a match from the screens outside it.</summary>
public static partial class OutgameMatchingService
{
    // TODO(matching): the variant that the next survival match will be
    public static Vs100Type GetCurrentVs100Type() => Vs100Type.Normal;

    // TODO(matching): connect, and join a random room of the mode
    public static Task JoinMatchingRoomIfEnable(VorgelGameMode gameMode) => Task.CompletedTask;
}
