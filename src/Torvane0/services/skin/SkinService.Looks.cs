/*
 * Decides which look of a skin is in use and keeps the skin that the player wears in step with it.
 * The choice is held as flags on the player's row, which is keyed by the base skin id, while
 * PlayerEntity.SkinId holds the id of the resulting look. Switching a look changes the flags and
 * then calls CommitLook, which saves the rows and works out the worn id again.
 */
namespace Torvane0.Database.Service;

partial class SkinService
{
    public static int GetSkinIdInUseWithPlayerSkin(PlayerSkinEntity playerSkin) =>
        GetSkinIdInUseWithPlayerSkin(GetSkin(playerSkin.SkinId), playerSkin);

    /// <summary>
    /// Both flags can be on, since evolving leaves IsNowSkinChange alone. The evolved look then
    /// wins, and switching it off brings the other colour back.
    /// </summary>
    public static int GetSkinIdInUseWithPlayerSkin(SkinEntity skin, PlayerSkinEntity? playerSkin) => playerSkin switch
    {
        null => skin.id,
        { IsUsingEvolvedSkin: true } => skin.EvolveSkinId,
        { IsNowSkinChange: true } when skin.HasOtherColorSkin => skin.ChangeSkinId,
        _ => playerSkin.SkinId,
    };

    public static bool IsUsingEvolvedSkin(SkinEntity skin, PlayerSkinEntity? playerSkin) =>
        skin.HasEvolveSkin && playerSkin is { IsUsingEvolvedSkin: true };

    /// <summary>
    /// The flag alone is not enough: the row must also hold the copies that the change needs.
    /// </summary>
    public static bool IsUsingSkinChanged(SkinEntity skin, PlayerSkinEntity? playerSkin) =>
        playerSkin is { IsNowSkinChange: true } && CanSkinChange(skin, playerSkin);

    public static bool IsUsingSkinChanged(PlayerSkinEntity? playerSkin) =>
        playerSkin is { IsNowSkinChange: true } && CanSkinChange(playerSkin);

    public static bool IsUsingSkinChanged(int skinId) => IsUsingSkinChanged(GetOriginalPlayerSkin(skinId));

    /// <summary>Whether a thumbnail sparkles.</summary>
    public static bool CanShowKirakira(int skinId) => IsChangedSkinId(skinId) || IsEvolvedSkinId(skinId) || IsUsingSkinChanged(skinId);

    public static bool ToggleSkinChange(int skinId) => SetChanged(skinId, !GetPlayerSkin(skinId).IsNowSkinChange);

    /// <summary>Switches the other-colour look, which also ends the evolved one; false when it is not unlocked.</summary>
    public static bool SetChanged(int skinId, bool isChange)
    {
        if (FindOwned(skinId) is not { } row || !CanSkinChange(row))
            return false;

        if (row.IsNowSkinChange == isChange)
            return true;

        row.IsOpenSkinMaxPop = true;
        row.IsNowSkinChange = isChange;
        // The evolved flag is tested first when the look is chosen, so the other colour would stay
        // hidden if it were left on.
        row.IsUsingEvolvedSkin = false;
        if (isChange)
            AnalyticsService.LogEvent($"{AnaLogType.SkinChange}_{skinId}", "1");
        CommitLook();
        return true;
    }

    /// <summary>
    /// Accepts a base id as well: if base 5 has its evolved look 20 switched on, 5 is stored first
    /// and the sync then replaces it with 20.
    /// </summary>
    public static void SetUsingInGameSkin(int skinId)
    {
        PlayerDatas.PlayerEntity.SkinId = skinId;
        SavePlayer();
        SyncUsingInGameSkin();
    }

    /// <summary>Keeps the skin that the player wears in the look chosen for it.</summary>
    public static void SyncUsingInGameSkin()
    {
        var player = PlayerDatas.PlayerEntity;
        // The worn id may be that of a changed or evolved look, which has to be traced to its base
        // to find the row with the flags.
        var skin = GetOriginalSkin(player.SkinId);
        var inUse = GetSkinIdInUseWithPlayerSkin(skin, GetPlayerSkin(skin.id));
        if (inUse == player.SkinId)
            return;

        player.SkinId = inUse;
        SavePlayer();
    }

    public static bool CanShowSkinMaxPopup(int skinId) => FindOwned(skinId) is { IsOpenSkinMaxPop: false } row && CanSkinChange(row);

    public static void SetFavorite(int skinId, bool isFavorite)
    {
        if (FindOwned(skinId) is not { } row)
            return;

        row.IsFavorite = isFavorite;
        SaveSkins();
    }

    /// <summary>
    /// Call this after the flags are set, because the sync reads them from the row.
    /// </summary>
    private static void CommitLook()
    {
        SaveSkins();
        SyncUsingInGameSkin();
    }
}
