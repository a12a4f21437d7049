/*
 * Announces a level gained on a bar. OnLvUp picks the popup by mode, plays a sound and returns a
 * task that ends with the popup; RefreshLvRoutine awaits it, so the bar stands still meanwhile. A
 * low player level also restarts the beginner skin pack offers, whether or not a popup could be
 * opened.
 */
namespace Torvane0.Ingame.Result;

partial class ResultSliderModeExtension
{
    private const int LastBeginnerLevel = 15;

    /// <summary>Announces the level that begins at a value, and ends when its popup has closed.</summary>
    public static Task OnLvUp(this ResultSliderMode mode, int newLvExp, CancellationToken token)
    {
        BasePopup? popup = mode switch
        {
            ResultSliderMode.Player => AnnouncePlayerLevel(MasterDatas.GetLevelUpEntity(newLvExp)),
            ResultSliderMode.Pet => AnnouncePetLevel(newLvExp),
            _ => AnnounceWolfLevel(newLvExp),
        };
        GAM.I?.PlayOneShotSeAsync("se_get_item", token).Forget();
        // Hidden before the wait below, so an automatic run is not held up by a popup that waits
        // for a tap.
        if (DebugService.AutoPilot.IsNow)
            popup?.Hide();
        // When no popup opened, a finished task lets the bar go on at once.
        return popup?.WaitForCloseAsync(token) ?? Task.CompletedTask;
    }

    private static PopupLvUp? AnnouncePlayerLevel(LevelUpEntity level)
    {
        var popup = BasePopup.Open<PopupLvUp>();
        popup?.Init(level);
        // The limit is inclusive: level 15 restarts the offers, level 16 does not.
        if (level.id <= LastBeginnerLevel)
            RestartBeginnerOffers();
        return popup;
    }

    private static PopupPetlevelup? AnnouncePetLevel(int exp)
    {
        var popup = BasePopup.Open<PopupPetlevelup>();
        popup?.Init(PetId, exp);
        return popup;
    }

    private static PopupLvUp? AnnounceWolfLevel(int points)
    {
        var popup = BasePopup.Open<PopupLvUp>();
        popup?.Init(WolfService.GetPassDataDetail(points)?.id ?? 0, "ウルフパス報酬が開放されました");
        return popup;
    }

    private static void RestartBeginnerOffers()
    {
        var packs = MasterDatas.List<SkinSetPackEntity>().FindAll(pack => pack.IsBeginner() && MasterDatas.IsUnlock(pack));
        foreach (var offer in packs.Select(pack => PlayerDatas.GetOrAdd<PlayerSkinPackEntity>(pack.id)))
        {
            offer.HasShownFirst = offer.HasShownLast12 = offer.HasShownLast3 = false;
            offer.LastInitedAt = (long)MWUtil.Time.GetNow();
        }

        // One save covers the changes to all the packs, and is left out when no pack matched.
        if (packs.Count > 0)
            PlayerDatas.SaveAsync<PlayerSkinPackEntity>().Forget();
    }
}
