/*
 * Shows one recorded gacha prize as a list row. The history popup's recycling list hands a cell
 * and its row to ApplyData, which looks up the term, sets the thumbnail and rewrites all three
 * labels. A cell can be reused for another row, so nothing may be left over from the last one.
 */
namespace Torvane0.Outgame;

/// <summary>One prize of the history: what it was, when it came and how it was paid for.</summary>
[Prefab(PrefabsType.GachaHistoryContent)]
public sealed class GachaHistoryContent : ListCell
{
    public const float Height = 104;

    private RewardThumbnail _thumbnail = null!;
    private Label _name = null!;
    private Label _date = null!;
    private Label _cost = null!;

    public void ApplyData(PlayerGachaHistoryEntity row)
    {
        var term = MasterDatas.List<GachaTermEntity>().Get(row.GachaTermId);
        _thumbnail.Init(row.ItemType, row.ItemParam);
        _name.Text = RewardSentenceUtil.GetRewardSentence(row.ItemType, row.ItemParam, ": ");
        _date.Text = MWUtil.Time.GetDateTime(row.Time).ToDateString();
        // The term's title, the draw count and the way of paying share one line. Trim drops the
        // space left at an end when the first or last of them is empty.
        _cost.Text = $"{term.Title} {row.ContinueCount}回 {row.ConsumeType.ObtainName()}".Trim();
    }

    protected override Node Layout() => ListRow(
        _thumbnail = Node.Create<RewardThumbnail>().Untappable().Sized(80),
        Column(_name = Line(), _cost = Caption(), _date = Caption()).Gap(0).Aligned(Anchor.Left).Wide(0).Growing()).Padded(12, 0);
}
