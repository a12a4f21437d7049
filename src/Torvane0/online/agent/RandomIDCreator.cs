namespace Torvane0.Ostrel.PhotonMatchingAgent.Script;

/// <summary>Draws room names.</summary>
public interface IRandomIDCreater
{
    string? Create();
}

/// <summary>Draws a prefix and a number of a fixed count of digits that no known room has.</summary>
public sealed class RandomIDCreator : IRandomIDCreater
{
    private const int invalidRoomId = -1;

    private readonly string _idPrefix;
    private readonly int _digit;
    private readonly int maxRoomCount;

    public RandomIDCreator(string idPrefix, int digit, int defaultDigit)
    {
        if (digit < 1)
            Debug.LogWarning($"digit invalid : digitを1以上に設定してください digit :{digit}");
        (_idPrefix, _digit) = (idPrefix, digit < 1 ? defaultDigit : digit);
        maxRoomCount = (int)Math.Min(Math.Pow(10, _digit) - 1, int.MaxValue);
    }

    /// <summary>The names of the rooms known to be taken.</summary>
    public List<string> RoomList { get; } = [];

    public string? Create()
    {
        if (!Multiplayer.IsConnected)
        {
            Debug.LogWarning("Not connected: connect first. 接続されていません。先に接続してください");
            return null;
        }

        var known = RoomList.Where(name => name.Contains(_idPrefix)).Select(NumberOf).Where(id => id != invalidRoomId).ToList();
        if (known.Count >= maxRoomCount)
        {
            Debug.LogWarning("room id overflow : digitを増やすか、roomを破棄して下さい");
            return null;
        }

        var name = _idPrefix + DrawFree([.. known.Where(id => id >= 0 && id < maxRoomCount)]).ToString($"D{_digit}");
        Debug.Log($"publish room id : {name}");
        return name;
    }

    private int NumberOf(string name) => int.TryParse(name.Replace(_idPrefix, ""), out var id) ? id : invalidRoomId;

    // Draws a place among the free numbers and steps over the taken ones, so the range is never listed.
    private int DrawFree(SortedSet<int> taken) =>
        taken.Aggregate(Rng.Range(0, maxRoomCount - taken.Count), (number, id) => id <= number ? number + 1 : number);
}
