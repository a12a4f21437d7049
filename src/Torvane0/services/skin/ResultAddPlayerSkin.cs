namespace Torvane0.Database.Service;

/// <summary>What a skin grant changed besides the skin table.</summary>
public enum ResultAddPlayerSkin
{
    None = 0,
    NeedSaveWords = 1,
}

/// <summary>Saves what a skin grant changed.</summary>
public static class ResultAddPlayerSkinExtension
{
    public static void Save(this ResultAddPlayerSkin result)
    {
        PlayerDatas.SaveAsync<PlayerSkinEntity>().Forget();
        if (result == ResultAddPlayerSkin.NeedSaveWords)
            PlayerDatas.SaveAsync<PlayerEmotionWordEntity>().Forget();
    }
}
