/*
 * Shows the player's rank and score in a dungeon's ranking on one button. A value set in Data runs
 * Refresh through the subscription made in OnCreate, and a tap hands the current Data to the
 * Delegate.
 */
namespace Torvane0.Outgame;

/// <summary>The player's place in a dungeon's ranking.</summary>
public readonly record struct AttackQuestListRankingViewData(int RankingId, int Rank, double Score);

/// <summary>Opens the ranking.</summary>
public interface IAttackQuestListRankingViewDelegate
{
    void AttackQuestListRankingViewTapped(AttackQuestListRankingViewData data);
}

/// <summary>The player's rank and score, on a button.</summary>
public sealed class AttackQuestListRankingView : Component
{
    private Button _button = null!;
    private Label _textRank = null!;
    private Label _textScore = null!;

    public ReactiveProperty<AttackQuestListRankingViewData> Data { get; } = new();

    public IAttackQuestListRankingViewDelegate? Delegate { get; set; }

    /// <summary>
    /// A rank of zero or below reads "-位"; Rank 3 with Score 1500 gives "3位" and "1500pt".
    /// </summary>
    public void Refresh(AttackQuestListRankingViewData data) =>
        (_textRank.Text, _textScore.Text) = ($"{(data.Rank > 0 ? data.Rank : "-")}位", $"{data.Score}pt");

    protected override Node Layout() => _button = FaceButton(
        Tone.Violet,
        Icon("Icons/Menu/Ranking", 36),
        _textRank = GoldText(size: Theme.TextBody),
        _textScore = Outlined(size: Theme.TextSmall)).Tall(Theme.TouchSize);

    protected override void OnCreate()
    {
        // Reads Data at the moment of the tap, so the newest value is passed; without a Delegate
        // nothing is reported.
        _button.OnClick.RefreshListenerWithSE(() => Delegate?.AttackQuestListRankingViewTapped(Data.Value));
        Data.Subscribe(Refresh).AddTo(this);
    }
}
