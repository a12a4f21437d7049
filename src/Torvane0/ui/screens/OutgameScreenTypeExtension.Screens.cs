/*
 * Resolves out-game screen types in two steps: first to a prefab template, then either to a
 * freshly built screen or to the class that claims the template. Instantiate stops at the template
 * and builds from it, while ToScreenClass goes on to a table gathered by reflection. Several types
 * share one template, so a class found here doesn't tell which type was asked for. A type missing
 * from the template table gives null both ways.
 */
using System.Reflection;

namespace Torvane0.UI;

using static OutgameScreenType;

// Which screen stands for each type. A screen class claims its template with [Prefab].
partial class OutgameScreenTypeExtension
{
    /// <summary>
    /// Gacha, BlueBallGacha and ZurezovGacha all build GachaTop, and Title builds Home.
    /// </summary>
    private static readonly Dictionary<OutgameScreenType, PrefabsType> ScreenTemplates = new()
    {
        [Home] = PrefabsType.Home,
        [Shop] = PrefabsType.SkinShop,
        [Gacha] = PrefabsType.GachaTop,
        [TowerSelect] = PrefabsType.TowerList,
        [Challenge] = PrefabsType.Challenge,
        [Menu] = PrefabsType.MenuList,
        [Skin] = PrefabsType.MaskList,
        [Pet] = PrefabsType.PetList,
        [QuestSelect] = PrefabsType.QuestList,
        [Setting] = PrefabsType.Setting,
        [WordSelect] = PrefabsType.EmotionWord,
        [Title] = PrefabsType.Home,
        [TowerDaily] = PrefabsType.TowerDaily,
        [Ranking] = PrefabsType.Ranking,
        [RankingDetail] = PrefabsType.RankingDetail,
        [BattlePass] = PrefabsType.BattlePass,
        [BlueBallGacha] = PrefabsType.GachaTop,
        [ZurezovGacha] = PrefabsType.GachaTop,
        [NormalLoginBonus] = PrefabsType.NormalLoginBonus,
        [SpecialLoginBonus] = PrefabsType.SpecialLoginBonus,
        [ContinuousLoginBonus] = PrefabsType.ContinuousLoginBonus,
        [MatchRoom] = PrefabsType.MatchRoom,
        [ZurezovRanking] = PrefabsType.Ranking,
        [BlueBallGachaResult] = PrefabsType.AodamaGachaResult,
        [GachaResult] = PrefabsType.GachaResult,
        [Tower] = PrefabsType.Tower,
        [TreasureTower] = PrefabsType.TreasureTower,
        [AttackHome] = PrefabsType.AttackHome,
        [AttackParty] = PrefabsType.AttackParty,
        [AttackQuestList] = PrefabsType.AttackQuestList,
    };

    /// <summary>
    /// Filled once, when the static class is initialized. ToDictionary throws on a repeated key, so
    /// two screen classes claiming the same template would break the whole extension class, not
    /// just that screen.
    /// </summary>
    private static readonly Dictionary<PrefabsType, Type> ScreenClasses = typeof(OutgameBaseScreen).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(OutgameBaseScreen)))
        .SelectMany(type => type.GetCustomAttributes<PrefabAttribute>().Select(mark => (mark.Type, type)))
        .ToDictionary();

    /// <summary>The class that counts as this screen already showing; null for <see cref="End"/>.</summary>
    public static Type? ToScreenClass(this OutgameScreenType type) => ClassOf(type is ZurezovGacha or ZurezovRanking ? Home : type);

    /// <summary>Null when its template cannot be made.</summary>
    public static OutgameBaseScreen? Instantiate(this OutgameScreenType type) =>
        ScreenTemplates.TryGetValue(type, out var template) ? template.InstantiateThis<OutgameBaseScreen>() : null;

    /// <summary>
    /// Null also when a template is known but no class claims it. ZurezovGacha and ZurezovRanking
    /// arrive here as Home.
    /// </summary>
    private static Type? ClassOf(OutgameScreenType type) =>
        ScreenTemplates.TryGetValue(type, out var template) ? ScreenClasses.GetValueOrDefault(template) : null;
}
