/*
 * Counts completed taps through Strike and breaks at the maximum, while the gauge attached in
 * OnStart reads the count.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>A stone statue that breaks after a number of taps.</summary>
public sealed class RendaStatue() : BreakableStatue("gimmick_renda_statue")
{
    public int GimmickProgress { get; private set; }
    public int GimmickProgressMax { get; set; }

    public override bool Bursted()
    {
        // A burst that skips the strikes still leaves the count full.
        GimmickProgress = GimmickProgressMax;
        return base.Bursted();
    }

    protected override void OnStart()
    {
        ProgressMaxValue = OneTap;
        IsShowProgress = false;
        OnCompleteCB = _ => Strike();
        AddOverlayAsync(PrefabsType.GatePanelGimmickGauge, gauge => gauge.AddComponent<RendaStatueGimmickGauge>().Target = this).Forget();
    }

    private void Strike()
    {
        if (IsCompleted)
            return;

        GimmickArt.PlaySe("se_wall_btn");
        // With a maximum of 3 the third strike breaks it; with 0 the first does.
        if (++GimmickProgress >= GimmickProgressMax)
            Bursted();
    }
}
