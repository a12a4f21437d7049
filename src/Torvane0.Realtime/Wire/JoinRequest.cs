namespace Torvane0.Realtime;

internal enum JoinKind { Join, Create, JoinOrCreate, Random }

/// <summary>A request to enter a room, with all that the relay needs to make it and to introduce the player.</summary>
/// <param name="Target">The room's name, or the filter of a random join.</param>
/// <param name="Substitute">The filter of a room that would do in place of a new one; null for none.</param>
internal sealed record JoinRequest(
    JoinKind Kind, string Target, LobbyId Lobby, RoomOptions Options, RoomRules Rules, Profile Player, string? Substitute)
{
    public static JoinRequest Read(MessageReader reader) => new(
        (JoinKind)reader.ReadInt(),
        reader.ReadText() ?? "",
        new LobbyId(reader.ReadName()),
        new RoomOptions { MaxPlayers = reader.ReadByte(), Properties = reader.ReadTable(), LobbyKeys = reader.ReadList<string>() },
        new RoomRules(reader.ReadList<string>(), reader.ReadList<int>()),
        Profile.Read(reader),
        reader.IsAtEnd ? null : reader.ReadText());

    public MessageWriter Write(MessageWriter writer) => Player.Write(writer
        .Write((int)Kind).Write(Target).Write(Lobby.Name)
        .Write(Options.MaxPlayers).WriteTable(Options.Properties).WriteList(Options.LobbyKeys)
        .WriteList(Rules.MasterOnlyKeys).WriteList(Rules.MasterOnlyEvents)).Write(Substitute);
}

/// <summary>What the members of a room know of one another.</summary>
internal sealed record Profile(string NickName, string UserId, PropertyTable Properties)
{
    public static Profile Read(MessageReader reader) => new(reader.ReadName(), reader.ReadName(), reader.ReadTable());

    public MessageWriter Write(MessageWriter writer) => writer.Write(NickName).Write(UserId).WriteTable(Properties);
}
