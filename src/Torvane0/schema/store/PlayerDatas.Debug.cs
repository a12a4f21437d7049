namespace Torvane0.Database;

partial class PlayerDatas
{
    /// <summary>Where a feature registers what the debug menu's "ダミー追加" adds to its tables.</summary>
    public static event Action? DummyFills = PastRankings.FillDummies;

    public static void FillDummyDatas() => DummyFills?.Invoke();
}
