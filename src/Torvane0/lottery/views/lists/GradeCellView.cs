/*
 * Gives list rows about a grade their common card. A derived row calls GradeCard from its Layout,
 * which creates the header, medal and title, and later ShowGrade from SetData to fill them. The
 * reverse order would find those fields null.
 */
using Fenmoor.Shared.UI;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>A row about one grade: a card under a band of the grade's colour.</summary>
public abstract class GradeCellView<TData> : ScrollableListView.CellView<TData> where TData : class
{
    private Image _header = null!;
    private Image _medal = null!;
    private Label _title = null!;

    protected void ShowGrade(LotteryGradeDTO grade, string title)
    {
        // Mixes 70% of the grade's colour with 30% of the panel colour.
        _header.Color = Color.Lerp(LotteryLook.ColorOf(grade.WinningGrade), Theme.Panel, 0.3f);
        _medal.Sprite = LocatorHelper.ResourceProvider.LoadLotteryGrade(grade.WinningGrade);
        _title.Text = title;
    }

    protected Node GradeCard(params ReadOnlySpan<Node?> body) => FullScreen(
        Sliced("UI/Kit/Row").Filling(new Insets(0, 0, 0, 4)),
        FullScreen(_header = Sliced("UI/Kit/Round").Across(Anchor.Top, 44, -7)).Filling(new Insets(7, 0)),
        Row(_medal = Icon(size: 56), _title = Outlined(size: Theme.TextLarge)).Gap(8).At(Anchor.TopLeft, 12, -1)).Add(body);
}
