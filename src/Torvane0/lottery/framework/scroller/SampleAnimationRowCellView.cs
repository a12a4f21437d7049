using Fenmoor.Shared.UI;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>One slot of such a row.</summary>
public abstract class SampleAnimationRowCellView<TData, TRowCellView> : SelectableScrollGridListView.RowCellView<TData, TRowCellView>
    where TData : class
    where TRowCellView : SampleAnimationRowCellView<TData, TRowCellView>;
