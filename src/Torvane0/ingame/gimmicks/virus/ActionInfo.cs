namespace Torvane0.Ingame.Gimmick;

public enum ActionType { None, VirusBoxAppear, VirusBoxOpen }

/// <summary>Something that a character did to a cell in the last few seconds. It travels in the character's stream.</summary>
public sealed class ActionInfo
{
    private static readonly ActionInfo Nothing = new();

    public ActionType ActionType { get; init; }
    public Vector2Int Position { get; init; } = new(int.MaxValue, int.MaxValue);
    public double Time { get; init; }

    /// <summary>The latest action of any party-battle player on a cell; its type is none when there is no such action.</summary>
    public static ActionInfo GetNewest(GridController map, Vector2Int targetPosition) =>
        Newest(map.Enemies, targetPosition, Newest(map.Humans, targetPosition, null)) ?? Nothing;

    private static ActionInfo? Newest(List<PlayerChara> charas, Vector2Int position, ActionInfo? newest)
    {
        foreach (var chara in charas)
        {
            if (!chara.IsGatiPlayer)
                continue;

            foreach (var action in chara.ActionTimeline)
            {
                if (action.Position == position && (newest is null || action.Time > newest.Time))
                    newest = action;
            }
        }

        return newest;
    }
}
