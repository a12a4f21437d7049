namespace Torvane0.Database;

/// <summary>Reads the task of an attack-mode mission.</summary>
public static class AttackMissionEntityExtension
{
    public static TaskChallenge MissionType(this AttackMissionEntity mission) => (TaskChallenge)mission.mission_type_int;
}
