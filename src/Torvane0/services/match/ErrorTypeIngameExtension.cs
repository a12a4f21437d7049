namespace Torvane0.Database;

/// <summary>The text and code shown for an error that ended a match.</summary>
public static class ErrorTypeIngameExtension
{
    public static string Content(this ErrorTypeIngame type) => type == ErrorTypeIngame.FailedToLoadMap
        ? MasterDatas.GetWord("ingame_load_map_error", "リソース読込エラー")
        : MasterDatas.GetWord("ingame_photon_error", "通信エラー");

    public static string ErrorCode(this ErrorTypeIngame type) => $"1{(int)type:00}";
}
