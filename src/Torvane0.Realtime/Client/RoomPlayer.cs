namespace Torvane0.Realtime;

/// <summary>A member of the room. The local player also exists outside rooms, and takes its nickname and properties into each.</summary>
public sealed class RoomPlayer : PropertyHolder
{
    internal RoomPlayer(RealtimeClient client, int number, Profile profile) : base(client, profile.Properties) =>
        (Number, NickName, UserId) = (number, profile.NickName, profile.UserId);

    /// <summary>1 for the room's creator and upwards in the order of joining; -1 outside a room.</summary>
    public int Number { get; internal set; }

    /// <summary>The others learn it when this player joins.</summary>
    public string NickName { get; set; }

    public string UserId { get; }

    public bool IsLocal => this == Client.LocalPlayer;

    public bool IsMasterClient => Client.CurrentRoom?.Master == this;

    public override string ToString() => $"#{Number} {NickName}";
}
