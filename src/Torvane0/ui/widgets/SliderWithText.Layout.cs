/*
 * Builds the slider's row and sets the three fields, which the setters and OnCreate use without a
 * null check.
 */
namespace Torvane0.Utils.UiUtil;

partial class SliderWithText
{
    protected override Node Layout() => Row(
        _textTitle = Outlined("", Theme.TextSmall).Aligned(Anchor.Left).Wide(144),
        _slider = SliderBar().Growing(),
        _textValue = Outlined("", Theme.TextSmall).Wide(64)).Gap(8);
}
