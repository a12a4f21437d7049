/*
 * Creates the count-down node in two steps: TemplateForMatch picks a prefab from the map, the
 * mode, the player's side and the running events, and HeadingForMatch may then replace its text.
 * The heading depends on the chosen template, so a change to one choice can affect the other.
 */
namespace Torvane0.Ingame;

/// <summary>Chooses the count-down that opens a match.</summary>
public static class CountDownPrefabUtil
{
    public static Node? GenerateCountDownObject(Node parent)
    {
        var type = TemplateForMatch();
        var node = type.InstantiateThis(parent)?.Filling();
        // The label may sit on an inactive node, so those are searched too. A missing node or
        // label leaves the prefab's own text in place.
        if (HeadingForMatch(type) is { } heading)
            node?.Tree(includeInactive: true).Find(child => child.Name == "TextReady")?.GetComponent<Label>()?.Text = heading;

        return node;
    }

    private static string? HeadingForMatch(PrefabsType type) => type switch
    {
        PrefabsType.StartCountDownBlueKey when IngameService.CurMapEntity.IsQuellin() => "クエリン祭",
        PrefabsType.StartCountDown when ThisMatch.Me is { IsInfection: true } => "人間をつかまえろ！",
        _ => null,
    };

    /// <summary>
    /// The first matching arm wins, so the order is a ranking. A tower floor gets the plain
    /// template whatever its mode, an infected player in the wolf mode still gets the wolf
    /// template, and the key festival goes before the weekday event.
    /// </summary>
    private static PrefabsType TemplateForMatch() => IngameService.CurrentGameMode switch
    {
        _ when IngameService.CurOfflineMapType.IsExBoss() || IngameService.CurOfflineMapType.IsTower() => PrefabsType.StartCountDown,
        _ when MasterDatas.IsAdventEventNow() => PrefabsType.StartCountDown,
        VorgelGameMode.Race or VorgelGameMode.RaceGPYosen => PrefabsType.StartRaceCountDown,
        VorgelGameMode.RaceGP => PrefabsType.StartGPRaceCountDown,
        VorgelGameMode.Gati or VorgelGameMode.DravikFive => PrefabsType.StartCountDown,
        VorgelGameMode.Wolf => PrefabsType.StartCountDownWolf,
        _ when ThisMatch.IsInfected => PrefabsType.StartCountDown,
        _ when SpecialEventService.IsNow(SpecialEventType.KeyFes) => PrefabsType.StartCountDownBlueKey,
        _ when SpecialEventService.IsNow(SpecialEventType.WeekDay) && !IngameService.CurMapEntity.IsWeekday() =>
            PrefabsType.StartCountDownDailyEvent,
        _ => PrefabsType.StartCountDown,
    };
}
