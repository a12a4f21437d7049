/*
 * Decides from a set of optional rules whether a node is active. OnCreate hides the node and has
 * CanShow asked again every 60 frames, with the answer going to UpdateRefresh. A change of view,
 * attack state or unlock therefore shows up with a short delay.
 */
namespace Torvane0.Mode3D;

/// <summary>Shows a node only while every rule that is set allows it: view mode, build, attack mode and unlocks.</summary>
public sealed class VisibleSwitcher : Component
{
    /// <summary>
    /// None sets no rule and allows every view; it does not mean the flat view only.
    /// </summary>
    public Mode3DType Mode { get; init; }
    public bool IsDebugOnly { get; init; }
    public bool IsDevOnly { get; init; }
    public bool IsAttack { get; init; }
    public bool IsNotAttack { get; init; }
    public bool IsAttackHome { get; init; }
    public bool IsDungeon { get; init; }
    public bool IsNotDungeon { get; init; }
    public bool IsAttackBeginnerNotCompleted { get; init; }
    public string UnlockKey { get; init; } = "";
    /// <summary>
    /// The reverse of UnlockKey. With both set, the node shows only after the one unlock and before
    /// the other.
    /// </summary>
    public string LockedKey { get; init; } = "";

    /// <summary>Its own node when unset.</summary>
    public Node? Target { get; init; }

    private static AttackFlagData Attack => AttackFlagService.I.Data.Value;

    /// <summary>
    /// False when there is no dungeon entity, and also for DungeonId 1.
    /// </summary>
    private static bool IsInDungeon => AttackDataService.I.PlayerAttackDungeonData.Value.PlayerAttackDungeonEntity is { DungeonId: > 1 };

    /// <summary>
    /// Each flag can only forbid: unset, its term is true, so a switcher without rules shows its
    /// node. With IsAttack set and no attack on, the term is !(true &amp;&amp; true), which hides
    /// it.
    /// </summary>
    public bool CanShow() => (Mode == Mode3DType.None || Mode3DService.Instance.Mode == Mode)
        && !(IsDebugOnly && ApplicationExtension.IsPrd)
        && !(IsDevOnly && (ApplicationExtension.IsPrd || ApplicationExtension.IsStg))
        && !(IsAttack && !Attack.IsNow)
        && !(IsNotAttack && Attack.IsNow)
        && !(IsAttackHome && !Attack.CanPlayGame)
        && !(IsDungeon && !IsInDungeon)
        && !(IsNotDungeon && IsInDungeon)
        && !(IsAttackBeginnerNotCompleted && ChallengeService.HasOverAttackBeginner())
        && (UnlockKey.Length == 0 || MasterDatas.IsUnlock(UnlockKey))
        && (LockedKey.Length == 0 || !MasterDatas.IsUnlock(LockedKey));

    /// <summary>
    /// A state set from outside lasts only until the next regular check.
    /// </summary>
    public void UpdateRefresh(bool isActive) => (Target ?? Node).SetActive(isActive);

    protected override void OnCreate()
    {
        this.EveryFrames(60, () => UpdateRefresh(CanShow()));
        UpdateRefresh(false);
    }
}
