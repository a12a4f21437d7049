/*
 * Recolours the labels beneath it when the count reported by ConsecutiveTapService.OnTap reaches
 * another colour step, and leaves them alone while the step stays the same.
 */
namespace Torvane0.Outgame;

/// <summary>Gives every text beneath it the colour that the tap count has reached.</summary>
public sealed class ConsecutiveTapTextController : Component
{
    private List<Label> _texts = [];
    private ConsecutiveTapTextColorType _type = ConsecutiveTapTextColorType.End;

    protected override void OnCreate()
    {
        _texts = GetComponentsInChildren<Label>(includeInactive: true);
        ConsecutiveTapService.OnTap += Refresh;
        // Colours the texts for the count so far, without waiting for a tap.
        Refresh(ConsecutiveTapService.TapCount);
    }

    protected override void OnDestroy() => ConsecutiveTapService.OnTap -= Refresh;

    private void Refresh(int count)
    {
        if (ConsecutiveTapService.CurrentGachaTerm is not { } term || term.TapParam().GetTextColorType(count) is var step && step == _type)
            return;

        _type = step;
        _texts.ForEach(text => text.Gradient = step.ColorGradient());
    }
}
