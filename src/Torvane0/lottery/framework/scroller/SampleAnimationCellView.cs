/*
 * Unfolds and folds a row by scaling its height, while a canvas group sets its opacity.
 * SampleAnimationController makes the rows transparent before they come in, then calls Show, and
 * later Hide, on one after another. Layout attaches both the group and the animator to the row of
 * slots.
 */
using Fenmoor.Shared.UI;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>A row of a <see cref="SampleAnimationController{TData, TCellView, TRawCellView}"/>.</summary>
public abstract class SampleAnimationCellView<TData, TRawCellView>(int slots) : ScrollableGridListView.CellView<TData, TRawCellView>
    where TData : class
    where TRawCellView : SampleAnimationRowCellView<TData, TRawCellView>, new()
{
    private static readonly Clip Rest = new Clip("Rest").ScaleY("", 1);
    private static readonly Clip Unfold = new Clip("Show", 0.15f, Ease.OutBack).ScaleY("", 0, 1);
    private static readonly Clip Fold = new Clip("Hide", 0.1f, Ease.InQuad).ScaleY("", 1, 0);

    private readonly Animator _animation = new(Rest, Unfold, Fold);
    private readonly CanvasGroup _canvasGroup = new();

    public void Show()
    {
        // The controller may have set the row to 0 until its turn came.
        SetAlpha(1);
        _animation.Play(Unfold.Name, 0);
    }

    public void Hide() => _animation.Play(Fold.Name, 0);

    public void SetAlpha(float alpha) => _canvasGroup.Alpha = alpha;

    protected override Node Layout() => Slots(slots).With(_canvasGroup).With(_animation);
}
