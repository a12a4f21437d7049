namespace Torvane0.Ingame;

/// <summary>The floor's timer once its work is done: it shows the open door.</summary>
public sealed class FortressTimerLator : FortressTimerBase
{
    private ImageRefresher _image = null!;

    public override void Refresh()
    {
        base.Refresh();
        if (Mode is { } mode)
            _image.Refresh($"{ResourcesData.OutgameTowerPath}dooropen{mode.ResourceKey()}");
    }

    protected override Node Layout() =>
        ClockWith(Row(Icon(size: 52).With(_image = new ImageRefresher()), GoldText("出口へ！", Theme.TextBody)).Gap(4));
}
