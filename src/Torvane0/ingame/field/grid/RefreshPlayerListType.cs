namespace Torvane0.Ingame;

/// <summary>Why the field's lists of characters are out of date.</summary>
public enum RefreshPlayerListType
{
    None, Revive, JoinPlayer, GatiNPCLostLeader, RefreshOtherPlayerGatiPartySkins, ChangeBlueToHuman, ChangeHumanToBlue,
    RefreshToQueuedSkinGati, MainInterval, OnHumanKilled, OnPlayerDisconnected, OnPlayerConnected,
}

/// <summary>Asks the field, if there is one, to rebuild those lists on its next frame.</summary>
public static class RefreshPlayerListTypeExtension
{
    public static void Refresh(this RefreshPlayerListType type) => ThisMatch.Field?.CurrentRefreshPlayerListType = type;
}
