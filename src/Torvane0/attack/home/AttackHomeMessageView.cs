namespace Torvane0.Outgame;

/// <summary>Gives each of the home's hints once, when the player has come far enough for it.</summary>
public sealed class AttackHomeMessageView : Component
{
    private const int WaveRule = 0;
    private const int MonsterCountRule = 1;
    private const int MissingThreshold = 9999;

    private AttackHomeMessageWindow _attackHomeMessageWindow = null!;

    /// <summary>The hint that is due, which from now on counts as shown.</summary>
    public static AttackHomeMessageEntity? GetMessage(PlayerAttackDungeonEntity? playerDungeon)
    {
        // While the party trains, the button to challenge the boss again has the hint's place.
        if (playerDungeon is not { DungeonId: <= AttackDungeonEntity.MainId, IsTrainingNow: false })
            return null;

        var shown = PlayerDatas.List<PlayerAttackHomeMessageEntity>();
        var message = MasterDatas.List<AttackHomeMessageEntity>()
            .Find(row => MasterDatas.IsUnlock(row) && IsReached(row, playerDungeon) && shown.Get(row.id).LastShownAt < 1);
        if (message is null)
            return null;

        PlayerDatas.GetOrAdd<PlayerAttackHomeMessageEntity>(message.id).LastShownAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.SaveAsync<PlayerAttackHomeMessageEntity>().Forget();
        return message;
    }

    protected override Node Layout() => Column(_attackHomeMessageWindow = Node.Create<AttackHomeMessageWindow>());

    protected override void OnStart() => AttackDataService.I.PlayerAttackDungeonData
        .Subscribe(data => _attackHomeMessageWindow.Data.Value = new(GetMessage(data.PlayerAttackDungeonEntity)?.description))
        .AddTo(this);

    private static bool IsReached(AttackHomeMessageEntity message, PlayerAttackDungeonEntity dungeon)
    {
        var threshold = message.rule_params.IntArray().Safe(0, MissingThreshold);
        return message.rule_type_int switch
        {
            WaveRule => dungeon.MaxWaveId >= threshold,
            MonsterCountRule => PlayerDatas.List<PlayerAttackBlueEntity>().Count(unit => unit.Level > 0) > threshold,
            _ => false,
        };
    }
}
