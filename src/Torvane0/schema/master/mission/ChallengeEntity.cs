namespace Torvane0.Database;

/// <summary>A mission group (a tab or season of missions).</summary>
[Table("challenge")]
public sealed class ChallengeEntity : CommonUnlockEntity
{
    private const int FirstBeginnerDay = 2;
    private const int LastBeginnerDay = 8;

    /// <summary>Category label of the group.</summary>
    [Column("category")] public string _category { get; init; } = "";

    /// <summary>Group title; it also decides the kind.</summary>
    [Column("title")] public string Title { get; init; } = "";

    /// <summary>0: an ordinary group; 1: the daily missions of the attack mode; 2 to 8: the days of its beginner missions.</summary>
    [Column("attack_type")] public int attack_type { get; init; }

    /// <summary>Higher wins when several groups of one kind are active.</summary>
    [Column("priority_order")] public int priority_order { get; init; }

    /// <summary>The attack mode's beginner groups open one a day, the first on the game day of the player's tutorial.</summary>
    public override DateTime StartDateTime =>
        BeginnerOrigin is { } origin ? MWUtil.Time.GetNext15H(origin).AddDays(attack_type - FirstBeginnerDay - 1) : base.StartDateTime;

    public override DateTime EndDateTime =>
        BeginnerOrigin is { } origin ? MWUtil.Time.GetNext15H(origin.AddDays(Constraint.AttackBeginnerDays - 1)) : base.EndDateTime;

    private DateTime? BeginnerOrigin =>
        attack_type is >= FirstBeginnerDay and <= LastBeginnerDay
        && PlayerDatas.List<PlayerAttackEntity>() is [{ LastMainTutorialShownAt: > 0 } attack, ..]
            ? MWUtil.Time.GetDateTime(attack.LastMainTutorialShownAt)
            : null;
}
