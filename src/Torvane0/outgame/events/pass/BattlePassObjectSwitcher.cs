namespace Torvane0.Outgame;

/// <summary>Shows the pieces that belong to the pass on show, and hides those of the others.</summary>
public sealed class BattlePassObjectSwitcher(Node[] normals, Node[] wolfs, Node[] attacks) : IntervalUpdateMonoBehaviour
{
    private readonly Node[] _normals = normals;
    private readonly Node[] _wolfs = wolfs;
    private readonly Node[] _attacks = attacks;

    protected override void OnCreate() => _onTimerFrameEvent = () =>
    {
        ShowFor(BattlePassType.Normal, _normals);
        ShowFor(BattlePassType.Wolf, _wolfs);
        ShowFor(BattlePassType.Attack, _attacks);
    };

    private static void ShowFor(BattlePassType pass, Node[] pieces) =>
        Array.ForEach(pieces, piece => piece.Active = pass == BattlePassService.CurrentType);
}
