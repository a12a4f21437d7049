namespace Torvane0.Database.Service;

partial class SkinService
{
    public static bool CanUseEvolveBook(SkinEntity skin) => PlayerDatas.PlayerEntity.EvolveBookCount >= skin.ConsumeEvolveBookCount;

    /// <summary>The books are saved in one commit with the skins that they have changed.</summary>
    public static void UseEvolveBook(SkinEntity skin)
    {
        if (!CanUseEvolveBook(skin))
            return;

        PlayerDatas.PlayerEntity.EvolveBookCount -= skin.ConsumeEvolveBookCount;
        PlayerDatas.SaveAsync([typeof(PlayerEntity), typeof(PlayerSkinEntity)]).Forget();
    }

    public static void AddEvolveBook(int count)
    {
        PlayerDatas.PlayerEntity.EvolveBookCount += count;
        SavePlayer();
    }

    /// <summary>Spends the books. The caller has checked that there are enough copies and that the skin is not evolved yet.</summary>
    public static void Evolve(int skinId)
    {
        var skin = GetSkin(skinId);
        if (FindOwned(skinId) is not { } row || !CanUseEvolveBook(skin))
            return;

        row.IsEvolved = true;
        row.IsUsingEvolvedSkin = true;
        UseEvolveBook(skin);
        AnaLogType.UseEvolveBook.LogEvent();
        CommitLook();
    }

    public static bool ToggleEvolve(int skinId) => SetEvolved(skinId, !GetPlayerSkin(skinId).IsUsingEvolvedSkin);

    /// <summary>Switches the evolved look; false when the skin has not evolved.</summary>
    public static bool SetEvolved(int skinId, bool isUseEvolve)
    {
        if (FindOwned(skinId) is not { IsEvolved: true } row)
            return false;

        if (row.IsUsingEvolvedSkin != isUseEvolve)
        {
            row.IsUsingEvolvedSkin = isUseEvolve;
            CommitLook();
        }

        return true;
    }

    public static bool CanShowSkinEvolvePop(int skinId) => FindOwned(skinId) is { IsOpenSkinEvolvePop: false } row && CanEvolve(row);

    public static void SetSkinEvolvePopOpened(int skinId, bool isSave)
    {
        if (FindOwned(skinId) is not { IsOpenSkinEvolvePop: false } row)
            return;

        row.IsOpenSkinEvolvePop = true;
        if (isSave)
            SaveSkins();
    }
}
