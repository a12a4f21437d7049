namespace Torvane0.Ingame;

/// <summary>The floor's timer while work remains: it counts the gimmicks done.</summary>
public sealed class FortressTimerEarly : FortressTimerBase
{
    private Label _textTitle = null!;

    public override void Refresh()
    {
        base.Refresh();
        _textTitle.Text = (Mode ?? TowerGameModeType.Fortress).MainTimerTitle();
    }

    protected override Node Layout() => ClockWith(Column(
        _textTitle = Caption(),
        Row(_textValveCount = GoldText("0", Theme.TextBody), _textValveMaxCount = Line()).Gap(2)).Gap(0));
}
