namespace Torvane0.Database;

/// <summary>One mission of the attack mode.</summary>
public sealed class AttackMissionEntity : CommonMasterEntity
{
    public string title { get; set; } = "";

    /// <summary>1 shows the progress counter of the mission.</summary>
    public int can_show_progress { get; set; }

    /// <summary>The task, a value of the mission task kinds.</summary>
    public int mission_type_int { get; set; }

    /// <summary>Comma list of task parameters; for <c>WinAttackDungeon</c> the first element is the dungeon id.</summary>
    public string mission_params { get; set; } = "";

    /// <summary>Progress that completes the mission.</summary>
    public int goal { get; set; }

    public int reward_type_int { get; set; }

    /// <summary>Comma list; its first piece, parsed strictly as a decimal integer, is the reward value.</summary>
    public string reward_params { get; set; } = "";
}
