namespace Torvane0.Outgame;

/// <summary>The shared state that every piece of the battle reads.</summary>
internal static class AttackBattle
{
    public static ReactiveProperty<AttackFlagData> Flags => AttackFlagService.I.Data;

    /// <summary>Neither paused nor held for a cut-in.</summary>
    public static bool IsRunning => Flags.Value is { CanPlayGame: true, CanStopBlues: false };

    public static PlayerAttackDungeonEntity? PlayerDungeon => AttackDataService.I.PlayerAttackDungeonData.Value.PlayerAttackDungeonEntity;

    public static AttackDungeonEntity CurrentDungeon => MasterDatas.List<AttackDungeonEntity>().Get(Flags.Value.CurrentDungeonId);

    public static AttackBlueDTO? Leader => AttackPartyService.I.CurrentPartyInfo.Value.AttackBlueDtoList?.FirstOrDefault();

    public static BigInteger LeaderSkill(AttackLeaderSkillType skill) => Leader?.LeaderSkillDatas.Datas.SkillValue(skill) ?? 0;

    public static void PublishMission() => AttackMissionService.I.PlayerAttackMissionEntity.OnNext(PlayerDatas.GetNextAttackMission());

    /// <summary>The first value of a reward's comma list; 0 when it is empty.</summary>
    public static BigInteger RewardValue(string rewardParams) => rewardParams.Length == 0 ? 0 : rewardParams.Split(',')[0].ToBigInteger();
}
