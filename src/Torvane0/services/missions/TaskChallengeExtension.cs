namespace Torvane0.Database.Extension.Challenge;

/// <summary>Titles for the missions that have none of their own.</summary>
public static class TaskChallengeExtension
{
    /// <summary>The mission's own title, or else its task's.</summary>
    public static string TitleOrTask(this ChallengeDetailEntity mission) =>
        mission.Title.Length > 0 ? mission.Title : mission.Task.AltTitle(mission.Goal, mission.TaskParams());

    /// <summary>The task's template filled with the goal, the map of the first parameter and the skin of the second.</summary>
    public static string AltTitle(this TaskChallenge taskChallenge, int goal, int[] parameters)
    {
        var template = MasterDatas.List<ChallengeEmptyTitleEntity>().ElementAtOrDefault((int)taskChallenge)?.title ?? "";
        var title = template.Replace("{goal}", goal.ToString());
        if (title.Contains("{map}"))
            title = title.Replace("{map}", MasterDatas.List<MapEntity>().Find(map => map.MapId == parameters.FirstOrDefault())?.Title);
        if (title.Contains("{skin}"))
            title = title.Replace("{skin}", SkinService.GetSkin(parameters.ElementAtOrDefault(1)).Name);
        return title;
    }
}
