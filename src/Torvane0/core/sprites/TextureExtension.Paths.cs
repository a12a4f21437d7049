namespace Torvane0.Extension.TextureExtension;

partial class TextureExtension
{
    public static string TexturePath(this RankTitle title) => $"{ResourcesData.PathTextures}Main/IconRank/IconRank{title}";

    public static string TexturePath(this EmotionWordEntity emo) =>
        $"{ResourcesData.PathTextures}Ingame/SpeakBalloon/SpeakBalloon{emo.BgType:000}";

    public static string SpriteSheetPath(this SkinEntity? skin)
    {
        skin ??= new SkinEntity();
        var family = skin.IsBlue ? ResourcesData.BlueSpriteSheetPath + "enemy" : ResourcesData.CharaSpriteSheetPath + "chara";
        return $"{family}_{skin.PrefabId:00}_{skin.CostumeId:00}_{skin.CostumeColorId:00}_{skin.SkinSize.ObtainImageId()}";
    }

    public static string SpriteSheetPath(this PetInfoEntity pet, int lv) => ResourcesData.PetSpriteSheetPath + pet.GetTextureMetaData(lv);

    public static string ThumbnailPath(this PetInfoEntity pet, int lv) =>
        $"{ResourcesData.PetThumbnailPath}{pet.GetTextureMetaData(lv)}_thumb";

    /// <summary>The skin that every player starts with, whose sheet is built in.</summary>
    public static bool IsDefault(this SkinEntity skin) => skin is { id: 1, CostumeId: 0, CostumeColorId: 0 };

    /// <summary>The texture of a skin's sheet, bound to the owner.</summary>
    public static Task<Texture?> GetTexture2D(this SkinEntity skin, Node owner) => LoadSheetAsync<Texture>(skin, owner);

    /// <summary>The frames of a skin's sheet, bound to the owner. The array is shared: do not change it.</summary>
    public static Task<Sprite[]?> GetSpriteArray(this SkinEntity skin, Node owner) => LoadSheetAsync<Sprite[]>(skin, owner);

    private static Task<T?> LoadSheetAsync<T>(SkinEntity skin, Node owner) where T : class => skin.IsDefault()
        ? Task.FromResult(MWResourceLoad.Load<T>(skin.SpriteSheetPath(), AssetLoadType.Builtin))
        : owner.LoadAsync<T>(skin.SpriteSheetPath());
}
