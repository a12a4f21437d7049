/*
 * Shows the part of the capture time already gone, while the living target has the Captured
 * status.
 */
namespace Torvane0.Ingame;

/// <summary>How far a captured player has struggled free.</summary>
[Prefab(PrefabsType.PlayerCharaGimmickGauge, BuiltIn = true)]
public sealed class PlayerCharaGimmickGauge : GimmickGauge<PlayerChara>
{
    public override bool IsActive() => Target is { IsAlive: true } chara && chara.PassiveStatus.HasStatus(PassiveStatusType.Captured);

    protected override void RefreshProgress(PlayerChara target)
    {
        var captured = target.PassiveStatus.Status(PassiveStatusType.Captured);
        // Each time is truncated first: limit 10 with 7.4 left gives 10 - 7 = 3.
        Refresh((int)captured.TimeLimit - (int)captured.RemainTime, (int)captured.TimeLimit);
    }
}
