/*
 * Shows ConsecutiveTapService.TapCount and plays the punch clip on each refresh, the first one in
 * OnCreate included.
 */
namespace Torvane0.Outgame;

/// <summary>The tap count, which jumps with each tap.</summary>
public sealed class TextConsecutiveTapCount : Component
{
    private const float Size = 184;

    private static readonly Clip Punch = new Clip("Punch", 0.14f, Ease.OutQuad).Scale("", 1.22f, 1);

    private readonly Animator _animator = new(Punch);
    private Label _text = null!;

    protected override Node Layout() => _text = Outlined(size: Size).Tinted(Color.White).With(_animator);

    protected override void OnCreate()
    {
        Refresh(ConsecutiveTapService.TapCount);
        ConsecutiveTapService.OnTap += Refresh;
    }

    /// <summary>
    /// OnTap belongs to the service, not to this component, and would go on calling it after its
    /// destruction if the handler stayed.
    /// </summary>
    protected override void OnDestroy() => ConsecutiveTapService.OnTap -= Refresh;

    private void Refresh(int count)
    {
        _text.Text = $"{count}";
        _animator.Play(Punch.Name, 0);
    }
}
