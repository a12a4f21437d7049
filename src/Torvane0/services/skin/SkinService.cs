/*
 * Looks skins up in the master data and relates every look to its base skin. A base skin names its
 * other-colour and evolved looks by id, and three dictionaries hold the way back from look to
 * base. CreateReverseLookUpSkinIdDictionaryCache fills them from MasterDatas.SkinDictionary and
 * has to run before the id checks and GetOriginalSkinId can give useful answers. The other parts
 * of the class use these lookups to get from any look to the player's row.
 */
namespace Torvane0.Database.Service;

/// <summary>The skins, how their looks relate, and which of them the player owns.</summary>
public static partial class SkinService
{
    private const int FallbackSkinId = 1;
    private const int FallbackBlueId = 1;

    private static readonly Dictionary<int, int> _reverseLookUpFromChangeSkinIdDict = [];
    private static readonly Dictionary<int, int> _reverseLookUpFromEvolveSkinIdDict = [];
    private static readonly Dictionary<int, int> _reverseLookUpOriginalSkinIdDict = [];

    /// <summary>A blank skin when the id is unknown or still locked.</summary>
    public static SkinEntity GetSkin(int skinId) =>
        MasterDatas.SkinDictionary.TryGetValue(skinId, out var skin) && MasterDatas.IsUnlock(skin) ? skin : new();

    /// <summary>The base skin of any look.</summary>
    public static int GetOriginalSkinId(int skinId, int defaultValue = FallbackSkinId) =>
        _reverseLookUpOriginalSkinIdDict.GetValueOrDefault(skinId, defaultValue);

    /// <summary>
    /// An id that is in no map falls back to skin 1.
    /// </summary>
    public static SkinEntity GetOriginalSkin(int skinId) => GetSkin(GetOriginalSkinId(skinId));

    public static bool IsChangedSkinId(int skinId) => _reverseLookUpFromChangeSkinIdDict.ContainsKey(skinId);

    public static bool IsEvolvedSkinId(int skinId) => _reverseLookUpFromEvolveSkinIdDict.ContainsKey(skinId);

    public static SkinIdTypeFlags GetSkinIdTypeFlags(int skinId) =>
        IsEvolvedSkinId(skinId) ? SkinIdTypeFlags.Evolve : IsChangedSkinId(skinId) ? SkinIdTypeFlags.OtherColor : SkinIdTypeFlags.Original;

    public static SkinEntity GetDefaultChara() => new(isBlue: false, prefabId: 1, SkinSize.M);

    public static SkinEntity GetBlueSkin(int blueId)
    {
        // The id is tried first as a position counted from 1, so 3 takes the element at index 2;
        // then as a row id; and at last blue 1 is used.
        var blues = MasterDatas.List<BlueEntity>();
        return new(blues.ElementAtOrDefault(blueId - 1) ?? blues.FindById(blueId) ?? blues.Get(FallbackBlueId));
    }

    public static string ThumbnailPath(SkinEntity? skin)
    {
        skin ??= new();
        var start = skin.IsBlue ? ResourcesData.BlueThumbnailPath + "enemy" : ResourcesData.CharaThumbnailPath + "chara";
        return $"{start}_{skin.PrefabId:00}_{skin.CostumeId:00}_{skin.CostumeColorId:00}_{skin.SkinSize.ObtainImageId()}_thumb";
    }

    public static void CreateReverseLookUpSkinIdDictionaryCache()
    {
        MapLooksToBases(_reverseLookUpFromChangeSkinIdDict, skin => skin.ChangeSkinId);
        MapLooksToBases(_reverseLookUpFromEvolveSkinIdDict, skin => skin.EvolveSkinId);
        // This needs the two maps above, which tell looks from bases. Bases map to themselves, and
        // looks yield 0 and are skipped.
        MapLooksToBases(_reverseLookUpOriginalSkinIdDict, skin => GetSkinIdTypeFlags(skin.id) == SkinIdTypeFlags.Original ? skin.id : 0);
        // If base 5 has the other colour 12, this adds 12 to 5 beside the existing 5 to 5. Entries
        // already present are kept.
        foreach (var (lookId, baseId) in _reverseLookUpFromChangeSkinIdDict.Concat(_reverseLookUpFromEvolveSkinIdDict))
            _reverseLookUpOriginalSkinIdDict.TryAdd(lookId, baseId);
        // Keeps id 0 as 0 instead of letting it fall back to skin 1.
        _reverseLookUpOriginalSkinIdDict[0] = 0;
    }

    private static void MapLooksToBases(Dictionary<int, int> map, Func<SkinEntity, int> lookIdOf)
    {
        map.Clear();
        foreach (var skin in MasterDatas.SkinDictionary.Values)
        {
            // Ids of zero or less are left out, and the first skin found keeps a look that several
            // name.
            if (lookIdOf(skin) is > 0 and var lookId)
                map.TryAdd(lookId, skin.id);
        }
    }
}
