namespace Torvane0.Online;

/// <summary>Which blue-key box of the map is the real one. The master client chooses, and the room remembers.</summary>
public static class BlueKeyService
{
    private const int None = -1;

    private static int _indexTreasureBlueKey = None;

    public static int IndexTreasureBlueKey
    {
        get => Multiplayer.InRoom && !Multiplayer.IsMasterClient
            ? _indexTreasureBlueKey = Multiplayer.CurrentRoom.GetSelectedBlueKeyBoxId() ?? None
            : _indexTreasureBlueKey;
        set
        {
            _indexTreasureBlueKey = value;
            Multiplayer.CurrentRoom.SetSelectedBlueKeyBoxId(value);
        }
    }

    public static bool IsDrawn => IndexTreasureBlueKey != None;

    /// <summary>What opens the box on this map.</summary>
    public static TreasureType KeyType => IngameService.CurMapEntity.IsQuellin() ? TreasureType.QuellinKey : TreasureType.BlueKey;

    public static void Init() => _indexTreasureBlueKey = None;
}
