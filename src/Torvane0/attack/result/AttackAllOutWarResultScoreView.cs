/*
 * Lists the points of a win in two text columns, with the player's rank at the side. The names are
 * fixed in Layout and the numbers are rewritten by Refresh on each new Data, so the rows match
 * only through the order of their lines: a line added or moved in one column needs the same change
 * in the other.
 */
namespace Torvane0.Outgame;

/// <summary>The points of one win, and the player's total and rank in the war.</summary>
public readonly record struct AttackAllOutWarResultScoreViewData(
    int WinPt, int ChallengeCountBonus, int RemainTimeBonus, int GatherBonus, double TotalPoint, int VideoRewardRate, int Rank);

/// <summary>A column of names beside a column of points, line for line.</summary>
public sealed class AttackAllOutWarResultScoreView : Component
{
    /// <summary>
    /// Used in both columns, so that the enlarged sum line is equally tall in each.
    /// </summary>
    private const int SumSize = 42;

    private Label _textScore = null!;
    private Label _textRank = null!;

    public ReactiveProperty<AttackAllOutWarResultScoreViewData> Data { get; } = new();

    protected override Node Layout()
    {
        var names = Paragraph($"勝利ポイント\n特効ボーナス\n挑戦回数ボーナス\n残り時間ボーナス\n\n{"獲得".Size(SumSize)}\n累計ポイント");
        _textScore = Paragraph();
        (names.Alignment, _textScore.Alignment) = (Anchor.TopLeft, Anchor.TopRight);
        return Card(Row(
            Column(Icon("Icons/Menu/Ranking", 88), Caption("現在の順位"), _textRank = GoldText(size: Theme.TextTitle)).Gap(4).Wide(128),
            names.Wide(208),
            _textScore.Wide(200)).Gap(8));
    }

    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);

    private void Refresh(AttackAllOutWarResultScoreViewData data)
    {
        // Only the win points carry the rate: WinPt 100 at rate 2 gives "200pt" in the highlight
        // colour, and with bonuses of 10, 20 and 30 a sum of 260.
        var win = $"{data.VideoRewardRate * data.WinPt}pt";
        _textScore.Text = (data.VideoRewardRate >= 2 ? win.SetColor("#ff4d30") : win)
            + $"\n{data.GatherBonus}pt\n{data.ChallengeCountBonus}pt\n{data.RemainTimeBonus}pt\n\n"
            + $"{data.SumPoint()}pt".Size(SumSize).Yellow()
            + $"\n{data.TotalPoint}pt";
        _textRank.Text = (data.Rank > 0 ? $"{data.Rank}" : "-") + "位".Size(24);
    }
}
