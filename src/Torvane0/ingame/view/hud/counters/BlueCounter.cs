/*
 * Rewrites its label from the field's count whenever the inherited timer event fires.
 */
namespace Torvane0.Ingame;

/// <summary>How many monsters are about.</summary>
[Prefab(PrefabsType.BlueCounter)]
public sealed class BlueCounter : IntervalUpdateMonoBehaviour
{
    private const int MostShown = 3;

    private Label _textCount = null!;

    protected override Node Layout() => Hud.Plate(
        Icon("Icons/Menu/Monster", 36),
        _textCount = Outlined(size: Theme.TextSmall).Tinted(Theme.Flame).Aligned(Anchor.Right).Growing()).At(Anchor.TopLeft);

    /// <summary>
    /// Five monsters read as 3 because of the cap, and a missing field reads as 0.
    /// </summary>
    protected override void OnCreate() => _onTimerFrameEvent = () =>
        _textCount.Text = $"ヴォルゲ{$"{Math.Min(ThisMatch.Field?.CalcBlueCount() ?? 0, MostShown)}".Size(32)}体";
}
