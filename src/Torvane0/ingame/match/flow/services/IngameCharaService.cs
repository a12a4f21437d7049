namespace Torvane0.Service;

/// <summary>What the parts of a match share: each player's record, the spectator's switch, and the one way out.</summary>
public static partial class IngameCharaService
{
    // Anything shorter is a placeholder for an id that has not arrived yet.
    private const int MinPlayerIdLength = 10;

    private static readonly Dictionary<string, IngamePlayerInfo> _dicPlayerInfo = [];
    private static bool _isReadyToLeaveRoom;

    /// <summary>A copy; it keeps the records of players who have left.</summary>
    public static List<IngamePlayerInfo> IngamePlayerInfoList => [.. _dicPlayerInfo.Values];

    /// <summary>The same records without the copy, for sums made in every frame.</summary>
    public static Dictionary<string, IngamePlayerInfo>.ValueCollection PlayerInfos => _dicPlayerInfo.Values;

    public static bool IsLeaving => _isReadyToLeaveRoom;

    public static bool IsWatchModeNow
    {
        get;
        set
        {
            field = value;
            GlobalEventDispatcher.Invoke(DispatchEventType.RefreshIngameHeaderUI);
        }
    }

    public static void Init()
    {
        IsWatchModeNow = false;
        _isReadyToLeaveRoom = false;
        _dicPlayerInfo.Clear();
    }

    public static IngamePlayerInfo GetIngamePlayerInfo(PlayerChara? chara) => chara.IsAlive
        ? GetIngamePlayerInfo(
            chara.PlayerId, chara.CharaName, chara.IsNPC, chara.CurTeam, chara.IsMe ? chara.OwnSkinId : chara.SkinId)
        : new IngamePlayerInfo();

    /// <summary>The stored record, or else a new one that is not stored yet.</summary>
    public static IngamePlayerInfo GetIngamePlayerInfo(string? playerId, string charaName, bool isNPC, ZurezovTeam team, int skinId) =>
        string.IsNullOrEmpty(playerId)
            ? new IngamePlayerInfo()
            : _dicPlayerInfo.GetValueOrDefault(playerId) ?? new IngamePlayerInfo(playerId, charaName, isNPC, skinId, team);

    public static void SetIngamePlayerInfo(IngamePlayerInfo? info)
    {
        if (info?.PlayerId is { Length: >= MinPlayerIdLength } id)
            _dicPlayerInfo[id] = info;
    }

    /// <summary>Changes a character's record and stores it.</summary>
    public static void Update(PlayerChara? chara, Action<IngamePlayerInfo> change)
    {
        var info = GetIngamePlayerInfo(chara);
        change(info);
        SetIngamePlayerInfo(info);
    }

    /// <summary>Leaves the room for the out-game. Only the first call of a match does anything.</summary>
    public static async Task OnTapLeaveRoom(
        bool withoutInterstitial, IngameResult? result = null, CancellationToken cancellationToken = default)
    {
        if (_isReadyToLeaveRoom)
            return;

        _isReadyToLeaveRoom = true;
        if (result is { HasError: true })
        {
            AnalyticsService.SendIngameError(result.ErrorType);
            IngameResultService.IngameResultInfo = result;
        }

        GAM.I?.StopBGM();
        GAM.I?.StopSe();
        await PhotonNetworkExtension.DisconnectAsync(cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();

        var willAskForReview = PlayerDatas.PlayerEntity.EnableReview && CommonService.CanShowReviewPopup;
        if (!withoutInterstitial && !willAskForReview)
            MarkInterstitialDue();

        PhotonManager.I.ClearAllPhotonCBs();
        SceneType.Outgame.Load();
    }

    /// <summary>No advert comes between a match and the extra stage that it has earned.</summary>
    public static void MarkInterstitialDue()
    {
        if (IngameService.CurExStageTypeReady == ExStageType.None)
            AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Ready;
    }

    /// <summary>The ruin keys that the local player has found on this floor.</summary>
    public static int CalcCurrentKeyCount()
    {
        if (ThisMatch.Field is not { MyChara: { IsAlive: true } me } field)
            return 0;

        var count = 0;
        foreach (var checkId in me.Checks)
            count += HoldsRuinKey(field, checkId) ? 1 : 0;

        return count;
    }

    public static bool HasCompletedCollectingGateKey(int gap) => ThisMatch.Field is { } field
        && (field.CheckedObjects.Count == 0 || gap + CalcCurrentKeyCount() >= TowerService.GetNowTowerCurrentFloor().RuinKeyAmount);

    private static bool HoldsRuinKey(GridController field, int checkId)
    {
        foreach (var spot in field.CheckedObjects)
        {
            if (spot.CheckId == checkId && spot.DoesItContainsRuinKey)
                return true;
        }

        return false;
    }
}
