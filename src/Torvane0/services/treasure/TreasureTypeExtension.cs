/*
 * Turns a kind of treasure into the text and icon that stand for it. Both come from one table,
 * Kinds, except for the gather token, which is handled before the table is consulted. For races,
 * RaceTexts overrides the text of some kinds, and the rest fall back to ObtainDescription.
 */
namespace Torvane0.Common.Enum;

/// <summary>The texts, icon and traits of each kind of treasure.</summary>
public static class TreasureTypeExtension
{
    /// <summary>
    /// The Coin row must stay: ObtainPath reads it on each table lookup as the fallback icon, so
    /// without it the call would throw even for kinds that have their own row.
    /// </summary>
    private static readonly Dictionary<TreasureType, (string Text, string Image)> Kinds = new()
    {
        [TreasureType.None] = ("", ""),
        [TreasureType.GasMask] = ("ガスマスク", "gasmask"),
        [TreasureType.RollerSkate] = ("ローラースケート", "rollerskate"),
        [TreasureType.ConfusionGas] = ("こんらんしてしまった！", "confusiongas"),
        [TreasureType.SpeedDownGas] = ("うごきがおそくなった！", "speeddowngas"),
        [TreasureType.Coin] = ("青銭", "coin"),
        [TreasureType.Skin] = ("レアスキン", "skin"),
        [TreasureType.Ball] = ("青玉", "ball"),
        [TreasureType.BlueKey] = ("青カギ", "BlueKey"),
        [TreasureType.Virus] = ("ヴォルゲウイルスに感染！", "Infection"),
        [TreasureType.BlueFlag] = ("青旗", "aohata"),
        [TreasureType.Tobrik] = ("レアスキン", "skin"),
        [TreasureType.Tobrik2] = ("レアスキン", "skin"),
        [TreasureType.TowerTicket] = ("青チケ", "TowerTicket"),
        [TreasureType.BigFlagRed] = ("青旗", "aohata"),
        [TreasureType.BigFlagBlue] = ("青旗", "aohata"),
        [TreasureType.QuellinKey] = ("呪いのビデオ", "QuellinKey"),
        [TreasureType.Egg] = ("青のたまご", "PetEgg"),
        [TreasureType.TreasureMap] = ("宝の地図", "TreasureMap"),
        [TreasureType.RaceGoalKey] = ("チェッカーフラッグ", "RaceGoalKey"),
        [TreasureType.RuinGoalKey] = ("遺跡の鍵", "RuinGoalKey"),
        [TreasureType.EvolveBook] = ("進化の書", "evolutionbook"),
    };

    private static readonly Dictionary<TreasureType, string> RaceTexts = new()
    {
        [TreasureType.RollerSkate] = "動きが速くなった！",
        [TreasureType.ConfusionGas] = "{target}がこんらん！",
        [TreasureType.SpeedDownGas] = "{target}がおそくなった！",
    };

    public static string ObtainDescription(this TreasureType value, string? actorName = "")
    {
        if (value == TreasureType.GatherToken)
            return GatherEntityExtension.Current?.token_title ?? "";

        if (!Kinds.TryGetValue(value, out var kind))
            return "";

        var text = value == TreasureType.TreasureMap ? MasterDatas.GetWord("item_treasure_map", kind.Text) : kind.Text;
        // With the actor name A, Coin reads "青銭 < A"; a null or empty name leaves the bare text.
        return string.IsNullOrEmpty(actorName) ? text : $"{text} < {actorName}";
    }

    /// <summary>
    /// SpeedDownGas with target A gives "Aがおそくなった！". The text of RollerSkate has no {target}, so
    /// Replace leaves it unchanged, and the fallback does not use the target at all.
    /// </summary>
    public static string DescriptionUseOnRace(this TreasureType type, string target) =>
        RaceTexts.TryGetValue(type, out var text) ? text.Replace("{target}", target) : type.ObtainDescription();

    /// <summary>The icon's name in the item folder; for the gather token, its whole path.</summary>
    public static string ObtainPath(this TreasureType value) =>
        value == TreasureType.GatherToken ? GatherImageType.Token.Path() : Kinds.GetValueOrDefault(value, Kinds[TreasureType.Coin]).Image;

    /// <summary>
    /// A newly added kind counts as useful until it is named here.
    /// </summary>
    public static bool ObtainIsUseful(this TreasureType value) =>
        value is not (TreasureType.None or TreasureType.ConfusionGas or TreasureType.SpeedDownGas);
}
