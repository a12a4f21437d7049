/*
 * Builds a scrolling column of headings, plain texts and rewards, in the order in which the Add
 * methods are called. They append to _rows, which Layout creates, so the component must be laid
 * out before it is filled. AddContents and AddSeasonReward break a season down into single
 * rewards, AddRewardCell picks the form for a reward's type, and AddThumb makes the rows that have
 * a reward thumbnail.
 */
namespace Torvane0.Outgame;

/// <summary>The scrolling list of headings and rewards in the ranking's popups.</summary>
public sealed class RankRewardList(float maxHeight) : Component
{
    private const string Nothing = "なし";
    private const float SectionTop = 30;

    /// <summary>
    /// The bands in display order: the aura, then the key and number with which AddContents asks
    /// the master data for the last place.
    /// </summary>
    private static readonly (AuraType Aura, string Key, int Places)[] AuraBands =
    [
        (AuraType.Gold, "aura_1", 10),
        (AuraType.Silver, "aura_2", 100),
        (AuraType.Bronze, "aura_3", 500),
    ];

    private Node _rows = null!;

    public void AddRewardText(string text, string? icon = null) =>
        _rows.Add(Row(icon is null ? null : Icon(icon, 44).Node, Outlined(text)).Gap(8).Aligned(Anchor.Left).Named("RewardText"));

    public void AddRewardTextSection(string text, string? icon = null)
    {
        // Counted before the row is added, as the heading would otherwise count itself. The first
        // heading sits at the top, later ones keep 30 above them.
        var top = _rows.Children.Count == 0 ? 0 : SectionTop;
        AddRewardText(text, icon);
        // The last child is the row that AddRewardText has just added.
        _rows.Children[^1].Padded(new Insets(0, top, 0, 0));
    }

    /// <summary>The skin's id and, if there is a second value, its count.</summary>
    public void AddRewardThumbSkin(params int[] skinIds)
    {
        var skin = SkinService.GetSkin(skinIds[0]);
        // At least one value is required. [12] shows only the name of skin 12, and [12, 3] adds
        // "x3" to it.
        var cell = AddThumb(RewardType.Skin, skin.id, skinIds is [_, var count, ..] ? $"{skin.Name} x{count}" : skin.Name);
        Tappable(cell).OnClick.RefreshListenerWithSE(
            () => BasePopup.Open<PopupMaskList>()?.Init(skin, PopupMaskListThumbMode.HumanViewOnly));
    }

    public void AddNamePlate(RankTypeDravikFive band) =>
        _rows.Add(ListRow(Icon(band.IconPath(), 76), Line(band.NameOfPlate()).Aligned(Anchor.Left).Growing()).Padded(Theme.Gap, 8));

    public void AddRewardThumbAura(AuraType type)
    {
        // A type of None adds no row at all, unlike AddRewardCell, which writes a text for it.
        if (type != AuraType.None)
            AddThumb(type.GetRewardType(), 1, type.GetName());
    }

    public void AddRewardCell(RewardType type, params int[] values)
    {
        // Only the first value of a skin is passed on, so no count appears; callers that have one
        // use AddRewardThumbSkin. A type of None does not read the values, but the other types
        // need at least one.
        if (type == RewardType.Skin)
            AddRewardThumbSkin(values[0]);
        else if (type == RewardType.None)
            AddRewardText(Nothing);
        else
            AddThumb(type, values[0], RewardSentenceUtil.GetRewardSentence(type, values, ": "));
    }

    /// <summary>Both rewards of a season's title. Without the first there is no second.</summary>
    public void AddSeasonReward(EventRewardEntity reward)
    {
        AddRewardCell(reward.Type1, reward.Param1);
        if (reward.Type1 != RewardType.None && reward.Type2 != RewardType.None)
            AddRewardCell(reward.Type2, reward.Param2);
    }

    /// <summary>What each title of a season earns, then the auras. A season without rewards lists nothing.</summary>
    public void AddContents(List<EventRewardEntity> rewards)
    {
        if (rewards.Count == 0)
            return;

        foreach (var reward in rewards.OrderBy(reward => reward.RankTitle))
        {
            AddRewardTextSection($"▼ {reward.RankTitle}", reward.RankTitle.TexturePath());
            AddSeasonReward(reward);
        }

        foreach (var (aura, key, places) in AuraBands)
        {
            // A parameter of 100 gives "▼ 100位以内". At 1 or below the pattern does not match, and
            // the heading names first place alone.
            AddRewardTextSection(MasterDatas.GetParam(key, places) is > 1 and var last ? $"▼ {last}位以内" : "▼ 1位");
            AddRewardThumbAura(aura);
        }
    }

    protected override Node Layout() => ScrollColumn(_rows = Column().Gap(8)).UpTo(maxHeight);

    /// <summary>
    /// Adds the row and returns its cell, so that the caller can still attach something to it, as
    /// the skin row does with its tap.
    /// </summary>
    private ScrollerRewardCell AddThumb(RewardType type, int value, string title)
    {
        var cell = Node.Create<ScrollerRewardCell>().Padded(Theme.Gap, 6);
        _rows.Add(cell);
        cell.Thumbnail.Untappable().InitWithMode(type, value, RewardThumbMode.OthersWithoutCount);
        cell.TextTitle.Text = title;
        return cell;
    }
}
