/*
 * Carries out the opening of the festival box for the character that completed it. Open checks the
 * festival and its reward, announces the opening, settles which skin to give and passes it to
 * Grant, which stores and saves it. The box's own state is not set here; the update loop takes it
 * from the field.
 */
namespace Torvane0.Ingame.Gimmick;

partial class BlueKeyTreasureBox
{
    /// <summary>Runs on the opener's client; the other boxes follow the character's flag. Returns whether a skin was granted.</summary>
    public bool Open(PlayerChara chara)
    {
        if (CurState == State.Open || SpecialEventService.GetNowEventInfo(SpecialEventType.KeyFes) is not { id: > 0 } festival)
            return false;
        if (SpecialEventService.GetEventReward(festival.GroupId) is not { } reward)
            return false;

        var player = PlayerDatas.PlayerEntity;
        var isFirstOfQuellin = IngameService.CurMapEntity.IsQuellin() && !player.HasQuellinFromBlueKey;
        var skinId = isFirstOfQuellin ? (int)MasterDatas.GetParam("quellin_aokagi_skin_id", 458) : reward.Amount;
        // From here on the box counts as opened, so a false returned further down means only that
        // no skin was found to give.
        chara.OpenBlueKeyBox();
        var notice = MasterDatas.GetWord("notice_open_blue_key_treasure", "古の宝箱を開けた") ?? "";
        chara.Chat(chara.CharaName, notice, ChatColorType.White, ChatNotifyType.All);
        GimmickArt.PlaySe("se_get_item");

        // A skin that the player can already change to is swapped for a random unlocked boss
        // reward.
        if (reward.Type == RewardType.Skin && SkinService.CanSkinChange(skinId))
        {
            var bossSkins = MasterDatas.List<SkinEntity>().Where(skin => skin.IsBossReward && MasterDatas.IsUnlock(skin));
            if (bossSkins.GetRandom() is not { } other)
                return false;
            skinId = other.id;
        }

        // Set before Grant, which saves the player entity; set later, the mark would miss that
        // save. The |= keeps an earlier mark.
        player.HasQuellinFromBlueKey |= isFirstOfQuellin;
        Field?.BlueKeySkinId = skinId;
        var description = Grant(skinId);
        OnGetTreasureCB?.Invoke(new TreasureReward { Amount = skinId, Type = reward.Type, Title = reward.Title, Desc = description });
        return true;
    }

    /// <summary>Returns the line that tells the player.</summary>
    private static string Grant(int skinId)
    {
        SkinService.AddPlayerSkin(skinId);
        PlayerDatas.SaveAsync([typeof(PlayerEntity), typeof(PlayerSkinEntity), typeof(PlayerEmotionWordEntity)]).Forget();
        return SkinService.CanSkinChange(skinId)
            ? MasterDatas.GetWord("pop_desc_get_blue_key_skin") ?? ""
            : SkinService.GetSkin(skinId).Name + "を入手しました";
    }
}
