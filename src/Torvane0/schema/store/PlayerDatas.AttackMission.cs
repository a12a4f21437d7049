/*
 * Picks the player's next attack mission by checking the master missions, in list order, against
 * the player's rows, then refreshes its progress from the attack and dungeon tables. Nothing is
 * saved here. A row created for a mission that had none is not in the list, so the caller must add
 * it to keep it.
 */
namespace Torvane0.Database;

partial class PlayerDatas
{
    private const int FirstSideDungeonId = 2;

    /// <summary>The first attack mission not yet received, with its live progress. After the last one, the last starts over.</summary>
    public static PlayerAttackMissionEntity GetNextAttackMission()
    {
        var missions = MasterDatas.List<AttackMissionEntity>();
        var rows = List<PlayerAttackMissionEntity>();
        var pending = missions.Find(candidate => rows.Get(candidate.id).ReceivedAt < 1);
        var mission = pending ?? missions.LastOrDefault();
        var row = rows.Get(mission?.id ?? 1);
        if (pending == null)
        {
            row.Progress = 0;
            row.ReceivedAt = 0;
        }

        // Zero means there is no live value, so the row's own progress stands.
        if (mission != null && LiveProgress(mission) is > 0 and var progress)
            row.Progress = progress;
        return row;
    }

    private static int LiveProgress(AttackMissionEntity mission)
    {
        var attack = List<PlayerAttackEntity>().Get("1");
        var dungeons = List<PlayerAttackDungeonEntity>();
        // With mission_params "2,5" the dungeon id is 2 and its MaxCleardLv counts; a first part
        // of "1" falls through to 0.
        return mission.MissionType() switch
        {
            TaskChallenge.AttackReachStage => dungeons.Get(AttackDungeonEntity.MainId).MaxWaveId,
            TaskChallenge.AttackReachLvAttack => attack.AttackLv,
            TaskChallenge.AttackReachLvStamina => attack.HpLv,
            TaskChallenge.AttackReachLvCriticalRate => attack.CriticalAppearLv,
            TaskChallenge.AttackReachLvCriticalDamage => attack.CriticalDamageLv,
            TaskChallenge.AttackReachLvAttackSpeed => attack.AttackSpeedLv,
            TaskChallenge.WinAttackDungeon when FirstParam(mission) is >= FirstSideDungeonId and var id => dungeons.Get(id).MaxCleardLv,
            _ => 0,
        };
    }

    private static int FirstParam(AttackMissionEntity mission) => MWEntityMaster.TryParseInt(mission.mission_params.Split(',')[0]);
}
