/*
 * Opens a dialog and fills a scrolling column with one CompensationContent row per reward. Both
 * Show overloads end in Init, which fits the cells, pairs them with the rewards in order and adds
 * the callback to the OK event. Show gives null when the popup cannot be opened.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Lists rewards as sentences: a compensation's, or those left over from an event.</summary>
public sealed class PopupCompensation : BasePopup
{
    /// <summary>
    /// Rewards beyond this number get no row: of 120, the first 100 are listed.
    /// </summary>
    private const int MostRows = 100;

    private Node _root = null!;

    /// <summary>
    /// Wraps each value in an array, so (type, 5) becomes (type, [5]); the empty description keeps
    /// the sentence set by Layout.
    /// </summary>
    public static PopupCompensation? Show(string title, IEnumerable<(RewardType Type, int Value)> rewards, Action onClose) =>
        Show(title, "", [.. rewards.Select(reward => (reward.Type, new[] { reward.Value }))], onClose);

    public static PopupCompensation? Show(
        string title, string description, IReadOnlyList<(RewardType Type, int[] Params)> rewards, Action onClose)
    {
        if (Open<PopupCompensation>() is not { } popup)
            return null;
        popup._Title.Text = title;
        if (description.Length > 0)
            popup._Description.Text = description;
        popup.Init(rewards, onClose);
        return popup;
    }

    public void Init(IReadOnlyList<(RewardType Type, int[] Params)> rewards, Action onClose)
    {
        if (rewards.Count == 0)
        {
            onClose();
            return;
        }

        (RewardType Type, int[] Params)[] shown = [.. rewards.Take(MostRows)];
        var rows = _root.FitCells<CompensationContent, (RewardType, int[])>(PrefabsType.CompensationContent, shown);
        foreach (var (row, (type, parameters)) in rows.Zip(shown))
            row.ApplyData(type, parameters);
        OkEvent += onClose;
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(_Description = Paragraph("以下のアイテムを受け取りました"), ScrollColumn(_root = Column().Gap(8).Stretched()).UpTo(480)),
        buttons: [_OkButton = PrimaryButton()]);
}
