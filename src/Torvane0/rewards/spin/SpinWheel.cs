namespace Torvane0.Outgame.Popup;

/// <summary>The wheel of the current spin's rewards, clockwise from the pointer. Every slot is as likely as the others.</summary>
public sealed class SpinWheel : Component
{
    private const float Diameter = 480;
    private const float ItemRadius = 150;
    private const float SlotAngle = 360f / SpinService.SlotCount;
    private const int Turns = 5;
    private const float Seconds = 4.5f;

    private Image _disc = null!;
    private int _slotAtPointer;

    /// <summary>Runs whenever another slot passes the pointer.</summary>
    public Action? OnTick { get; set; }

    /// <summary>Draws a reward, and turns until the pointer shows it.</summary>
    public SpinDetailEntity Spin(Action onStop)
    {
        var slot = Rng.Range(0, SpinService.SlotCount);
        Tween.To(0f, Turns * 360 + (slot + Rng.Range(-0.35f, 0.35f)) * SlotAngle, Seconds, TurnTo)
            .WithEase(Ease.OutCubic).Unscaled().BoundTo(this).OnComplete(onStop);
        return Reward(slot);
    }

    protected override Node Layout() => Box(
        Diameter, Diameter,
        _disc = Picture("UI/Rewards/Wheel", Diameter, Diameter).At(Anchor.Center)
            .Holding([.. Enumerable.Range(0, SpinService.SlotCount).Select(Slot)]),
        Picture("UI/Rewards/Pointer", 56, 72).At(Anchor.Top, 0, 16));

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, () =>
    {
        foreach (var (slot, item) in GetComponentsInChildren<SpinItem>().Index())
            item.Init((int)Reward(slot).RewardType, Reward(slot).RewardValue);
    });

    private static SpinDetailEntity Reward(int slot) => SpinService.GetSpinDetail(SpinService.GetCurrentSpin(), slot);

    private static Node Slot(int slot)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(slot * SlotAngle));
        return Node.Create<SpinItem>().At(Anchor.Center, sin * ItemRadius, cos * ItemRadius);
    }

    private void TurnTo(float angle)
    {
        _disc.Node.LocalAngle = angle;
        // The rewards stay upright, like the cabins of a big wheel.
        foreach (var item in _disc.Node.Children)
            item.LocalAngle = -angle;
        var slot = (int)MathF.Round(angle / SlotAngle);
        if (slot != _slotAtPointer)
            OnTick?.Invoke();
        _slotAtPointer = slot;
    }
}
