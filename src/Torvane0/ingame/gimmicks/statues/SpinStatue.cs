/*
 * Opens the roulette on a completed tap and turns its result into a cleared pillar or a rest.
 * OnStart wires the tap to SpinAsync, which awaits the popup and hands the result to Settle.
 * OnUpdate counts RemainTime down and shows the one picture that fits the state.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>A pillar that a roulette clears. A miss, or walking away, makes it rest for a while.</summary>
[Prefab(PrefabsType.gimmick_spin_statue, BuiltIn = true)]
public sealed class SpinStatue : StageGimmick, ICompleteCountable
{
    private const float CoolDownSeconds = 5;

    private SpriteRenderer _normal = null!;
    private SpriteRenderer _sucess = null!;
    private SpriteRenderer _failed = null!;

    public int SpinNum { get; set; } = 1;
    public bool IsCompleted { get; private set; }

    /// <summary>It can be played while this is below 0.</summary>
    public float RemainTime { get; private set; } = -1;

    /// <summary>Clears it; true only the first time.</summary>
    public bool Bursted()
    {
        var isFirst = !IsCompleted;
        IsCompleted = true;
        return isFirst;
    }

    protected override Node Layout() => new("",
        _normal = GimmickArt.Upright("gimmick_spin_statue"),
        _sucess = GimmickArt.Upright("gimmick_spin_statue_success").Hidden(),
        _failed = GimmickArt.Upright("gimmick_spin_statue_failed").Hidden());

    protected override void OnStart()
    {
        ProgressMaxValue = OneTap;
        IsShowProgress = false;
        OnCompleteCB = player =>
        {
            // Only the local player's tap opens the popup, and only when the pillar is neither
            // cleared nor resting.
            if (!IsCompleted && RemainTime < 0 && player.IsMe)
                SpinAsync(player).Forget();
        };
        AddOverlayAsync(PrefabsType.IngameSpinFloatingTimer, timer => timer.GetComponent<IngameSpinFloatingTimer>()?.Target = this)
            .Forget();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // It keeps falling below 0, as only its sign is read.
        RemainTime -= Time.Delta;
        _normal.SetActive(!IsCompleted && RemainTime < 0);
        _failed.SetActive(!IsCompleted && RemainTime >= 0);
        _sucess.SetActive(IsCompleted);
    }

    private async Task SpinAsync(PlayerChara player)
    {
        // Linked to Lifetime, so the wait ends with the pillar as well as when the player reaches
        // another cell.
        using var spin = CancellationTokenSource.CreateLinkedTokenSource(Lifetime);
        void OnWalkedAway(GridCell _) => spin.Cancel();

        player.OnArrivedAtTargetGridCB += OnWalkedAway;
        try
        {
            Settle(await PopupIngameSpin.ShowAsync(new(PopupIngameSpin.GenerateDatas(SpinNum), IngameSpinResult.Now), spin.Token));
        }
        catch (OperationCanceledException)
        {
            // A cancelled ShowAsync leaves its popup open, so it is hidden here. The cancel may
            // come in the pause after the last wheel, so a Success already reached still counts;
            // another result, or no popup, becomes Failed.
            var popup = Scene.Find<PopupIngameSpin>();
            popup?.Hide();
            Settle(popup?.Data.Value.Result == IngameSpinResult.Success ? IngameSpinResult.Success : IngameSpinResult.Failed);
        }
        finally
        {
            player.OnArrivedAtTargetGridCB -= OnWalkedAway;
        }
    }

    /// <summary>
    /// Now and Unknown change nothing: a spin cut off by the match's end, or one that never opened,
    /// costs no rest.
    /// </summary>
    private void Settle(IngameSpinResult result)
    {
        if (result == IngameSpinResult.Success)
            Bursted();
        else if (result == IngameSpinResult.Failed)
            RemainTime = CoolDownSeconds;
    }
}
