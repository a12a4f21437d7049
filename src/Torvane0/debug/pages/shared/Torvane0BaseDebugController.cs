/*
 * Supplies pages that several debug controllers can link: the network state and the treasure drop
 * rates. The treasure page first has TreasureService initialise its tables, then shows each one
 * through SetCategoryTreasureRate.
 */
namespace Torvane0.Debugging;

/// <summary>The pages that the loading scene, the out-game and the match may each link into their menus.</summary>
public abstract partial class Torvane0BaseDebugController : BaseDebugController
{
    /// <summary>How many treasures the own character has opened in this match.</summary>
    public Func<int>? OnGetTreasureCountDelegate { get; set; }

    protected static PlayerEntity Player => PlayerDatas.PlayerEntity;

    protected static void SetCategoryPhoton(MWDebugMenuList menu)
    {
        var room = Multiplayer.CurrentRoom;
        menu.AddItem("切断", () => PhotonNetworkExtension.DisconnectAsync().Forget());
        menu.AddItem($"IsMasterClient: {PhotonNetworkCommonExtension.IsMasterClient}");
        menu.AddItem($"Channel: {(Multiplayer.IsOffline ? "オフライン" : Multiplayer.Channel)}");
        menu.AddItem($"RoomName: {room?.Name}");
        // Outside a room the room is null, so this shows 0/0 and the name above is blank.
        menu.AddItem($"Players: {room?.PlayerCount ?? 0}/{room?.MaxPlayers ?? 0}");
    }

    protected static void SetCategoryTreasureRate(MWDebugMenuList menu, Dictionary<TreasureType, float> table)
    {
        var sum = table.Values.Sum();
        // Weights need not add up to 1: 3 and 1 show as 75.000% and 25.000%. A sum of 0 shows 0%
        // rather than dividing by zero.
        foreach (var (type, weight) in table)
            menu.AddItem($"{type}: {weight} ({(sum > 0 ? weight / sum * 100 : 0):F3}%)");
    }

    protected void SetCategoryTreasureBox(MWDebugMenuList menu)
    {
        // Only the weekday offline map takes the number of opened treasures into account, and only
        // if a delegate supplies it; otherwise the plain initialisation is used.
        if (OnGetTreasureCountDelegate is { } treasureCount && IngameService.CurOfflineMapType == OfflineMapType.Weekday)
            TreasureService.InitializeWithTreasureCount(treasureCount());
        else
            TreasureService.Initialize();
        TreasureService.InitializeCheckedObject(null, 0);

        menu.AddCategoryItem("通常宝箱", page => SetCategoryTreasureRate(page, TreasureService.ProbabilityDict));
        menu.AddCategoryItem("プレゼントボックス", page => SetCategoryTreasureRate(page, TreasureService.ProbabilityDictPresentBox));
        // This table may be null, in which case the page is empty.
        menu.AddCategoryItem("チェックオブジェクト", page => SetCategoryTreasureRate(page, TreasureService.ProbabilityDictCheckedObject ?? []));
    }
}
