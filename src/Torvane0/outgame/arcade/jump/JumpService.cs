namespace Torvane0.Jump;

/// <summary>What the jumping game keeps when its scene is loaded again.</summary>
public static class JumpService
{
    /// <summary>Where the next run resumes; 0 when no revive is pending.</summary>
    public static float ReviveHeight { get; set; }

    public static int ReviveRemainCount { get; set; }

    public static int MaxReviveCount => (int)MasterDatas.GetParam("jump_revive_count", 5);

    public static JumpEntity? GetEnable() => MasterDatas.FirstUnlocked<JumpEntity>();

    /// <summary>The player's scores in an event; a new row is not added.</summary>
    public static PlayerJumpEntity RecordOf(JumpEntity jump) => PlayerDatas.List<PlayerJumpEntity>().Get(jump.id);
}
