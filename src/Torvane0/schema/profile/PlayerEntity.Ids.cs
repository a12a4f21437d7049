namespace Torvane0.Database;

partial class PlayerEntity
{
    private const int UuidLength = 32;

    /// <summary>The id used in rooms, compensation lists and support mail. It is made at first use.</summary>
    public string OldPlayerId
    {
        get
        {
            if (!string.IsNullOrEmpty(DebugService.PlayerDatas.ForceOldPlayerId))
                return DebugService.PlayerDatas.ForceOldPlayerId;
            if (!PlayerDatas.HasInit)
                return StringUtil.GenerateUuiDv4();
            return IsSet(_PlayerId) ? _PlayerId : Store(out _PlayerId, StringUtil.GenerateUuiDv4());
        }
    }

    /// <summary>The id in UUID form: the same as <see cref="OldPlayerId"/> unless that has an older format.</summary>
    public string NewPlayerId
    {
        get
        {
            if (!string.IsNullOrEmpty(DebugService.PlayerDatas.ForceNewPlayerId))
                return DebugService.PlayerDatas.ForceNewPlayerId;
            if (IsSet(_PlayerIdUUIDv4))
                return _PlayerIdUUIDv4;
            return Store(out _PlayerIdUUIDv4, _PlayerId.Length >= UuidLength ? _PlayerId : StringUtil.GenerateUuiDv4());
        }
    }

    /// <summary>The id under which the player is shown in rankings.</summary>
    public string FixedRankingImageId => IsSet(_RankingImageId) ? _RankingImageId : Store(out _RankingImageId, StringUtil.GenerateUuiDv4());

    private static bool IsSet(string id) => id is not (null or "" or "0");

    private static string Store(out string column, string id)
    {
        column = id;
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
        return id;
    }
}
