/*
 * Grants skins and the emotion words that come with them, and restores the skins a player should
 * already have. A grant first raises the count of the owned row or adds a row, then opens words
 * according to the new count. Saving is left to the caller through ResultAddPlayerSkin, so that
 * several grants can share one save. The two small save helpers at the end also serve the other
 * parts of the class.
 */
namespace Torvane0.Database.Service;

partial class SkinService
{
    private const int MasterWaitSeconds = 35;

    public static ResultAddPlayerSkin AddPlayerSkin(int skinId) => AddPlayerSkin(CreateNewPlayerSkin(skinId));

    /// <summary>Grants one copy and the words that it opens. The caller saves, by way of the result.</summary>
    public static ResultAddPlayerSkin AddPlayerSkin(PlayerSkinEntity? playerSkin)
    {
        if (playerSkin is not { SkinId: var skinId })
            return ResultAddPlayerSkin.None;

        // A skin that is owned gains exactly one copy; the Count of the row passed in is not
        // added.
        if (FindOwned(skinId) is { } owned)
            owned.Count++;
        else
            PlayerDatas.AddIfEnable(playerSkin);

        if (skinId > 0)
            AnaLogType.get_skin.LogEvent(skinId, OwnedCount(skinId));
        // This must follow the change above, because the other-colour and evolved words depend on
        // the number of copies now owned.
        return AddPlayerEmotionWord(skinId) ? ResultAddPlayerSkin.NeedSaveWords : ResultAddPlayerSkin.None;
    }

    public static ResultAddPlayerSkin AddPlayerSkinIfNewSkin(PlayerSkinEntity? playerSkin) =>
        IsNewSkin(playerSkin) ? AddPlayerSkin(playerSkin) : ResultAddPlayerSkin.None;

    /// <summary>Opens the words of every look that the player's copies unlock; true when one was new.</summary>
    public static bool AddPlayerEmotionWord(int originSkinId)
    {
        if (GetSkin(originSkinId) is not { id: > 0 } skin)
            return false;

        // The results are joined with |=, which does not short-circuit, so a new base word does
        // not keep the later ones from being opened.
        var hasOpened = OpenWordOf(skin);
        if (CanSkinChange(originSkinId))
            hasOpened |= OpenWordOf(GetSkin(skin.ChangeSkinId));
        if (CanEvolve(FindOwned(originSkinId)))
            hasOpened |= OpenWordOf(GetSkin(skin.EvolveSkinId));
        return hasOpened;
    }

    /// <summary>Grants the skins that everyone owns, and those made for this player.</summary>
    public static async Task RestoreDefaultSkins()
    {
        // The wait returns true when it ran out of time; nothing is granted then, as the skin
        // tables cannot be read yet.
        var hasTimedOut =
            await UniTaskExtension.WaitUntil(() => MasterDatas.IsInited, WaitUntilType.RestoreDefaultSkins, MasterWaitSeconds);
        if (hasTimedOut)
            return;

        var playerId = PlayerDatas.PlayerEntity.OldPlayerId;
        var missing = MasterDatas.SkinList.FindAll(skin =>
            (skin.IsDefault || (skin.PlayerId != "" && skin.PlayerId == playerId)) && IsNewSkin(skin.id));
        var words = PlayerDatas.List<PlayerEmotionWordEntity>();
        foreach (var skin in missing)
        {
            AddPlayerSkin(skin.id);
            if (skin.EmotionWordId > 0)
                EmotionWordService.SetSelected(EmotionWordUseCaseType.For100, words.Get(skin.EmotionWordId));
        }

        // The results of the single grants are dropped in the loop, so one save here covers both
        // the skin rows and the words.
        if (missing.Count > 0)
            ResultAddPlayerSkin.NeedSaveWords.Save();
    }

    /// <summary>Whether the install campaign's notice is due. Saying yes starts the next interval.</summary>
    public static bool CanShowInstallCampaignPopNoti()
    {
        var player = PlayerDatas.PlayerEntity;
        var now = MWUtil.Time.GetNow();
        if (!IsNewSkin((int)MasterDatas.GetParam("install_campaign_skin", 0))
            || now - player.LastDisplayedInstallCampaignPopAt < MasterDatas.GetParam("interval_install_campaign_pop", 0))
        {
            return false;
        }

        // The time is stored only when the answer is yes, so a refused call does not push the next
        // notice back.
        player.LastDisplayedInstallCampaignPopAt = (long)now;
        SavePlayer();
        return true;
    }

    private static bool OpenWordOf(SkinEntity skin) => skin.EmotionWordId > 0 && EmotionWordService.Open(skin.EmotionWordId);

    private static void SavePlayer() => PlayerDatas.SaveAsync<PlayerEntity>().Forget();

    private static void SaveSkins() => PlayerDatas.SaveAsync<PlayerSkinEntity>().Forget();
}
