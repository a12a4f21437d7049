namespace Torvane0.Database;

partial class MasterDatas
{
    private const int DefaultSkinChangeId = 1;

    /// <summary>The skins that ship with the application, for matches before the resource download.</summary>
    private static readonly int[] BuiltInNpcSkinIds = [2, 3, 4];

    /// <summary>A new list of every skin, open or not.</summary>
    public static List<SkinEntity> SkinList => [.. SkinDictionary.Values];

    /// <summary>The skins that are no colour change or evolution of another.</summary>
    public static List<SkinEntity> OriginalSkinList =>
        SkinList.FindAll(skin => !SkinService.IsChangedSkinId(skin.id) && !SkinService.IsEvolvedSkinId(skin.id));

    /// <summary>Up to <paramref name="valiation"/> shuffled skins for the computer humans of a match.</summary>
    public static List<SkinEntity> GetNpcSkinList(int valiation = 0)
    {
        if (!MWResourceCommon.DownloadCompleted)
            return [.. BuiltInNpcSkinIds.Select(id => SkinService.GetSkin(id))];

        var isAdvent = IsAdventEventNow();
        var isDot = IsUnlockDotMode();
        var candidates = SkinList.FindAll(skin =>
            (isAdvent ? skin.IsNpcWithSpecialEventNpcGroupId != 0 : skin.IsNpc && (skin.IsDot || !isDot)) && IsUnlock(skin));
        if (candidates.Count == 0)
            return [.. SkinDictionary.Values.Take(1)];

        return [.. RandomUtil.Shuffle(candidates).Take(valiation < 1 ? (int)GetParam("npc_skin_valiation", 15) : valiation)];
    }

    /// <summary>A skin that may be given as a random reward; a blank skin when there is none.</summary>
    public static SkinEntity GenerateRandomSkinByRarity(
        RandomSkinRewardType type, int rarity, SeededRandom? random = null, IReadOnlyCollection<int>? ignores = null)
    {
        var candidates = SkinList.FindAll(skin =>
            skin.Rarity == rarity && type.IsReward(skin) && IsUnlock(skin) && ignores?.Contains(skin.id) != true);
        return RandomUtil.GetRandom(candidates, random) ?? new SkinEntity();
    }

    /// <summary>Draws the skin change of a match: the default one, even closed, when none is open or everybody wears dots.</summary>
    public static SkinChangeEntity GetRandomSkinChange(int mapId, SeededRandom? random = null)
    {
        var changes = List<SkinChangeEntity>();
        var open = changes.Where(row => (row.MapId < 1 || row.MapId == mapId) && IsUnlock(row));
        return (IsUnlockDotMode() ? null : open.DrawByLot(row => row.Lot, random))
            ?? changes.FindById(DefaultSkinChangeId)
            ?? new SkinChangeEntity();
    }

    public static SkinChangeDetailEntity GenerateSkinChangeDetailBySkinChangeId(int skinChangeId) =>
        List<SkinChangeDetailEntity>().Where(row => row.SkinChangeId == skinChangeId).DrawByLot(row => row.Lot) ?? new();
}
