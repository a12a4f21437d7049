/*
 * Lists the running event's rewards under the best streak since the last reset. Layout builds the
 * dialog, and OnStart fills the list, the count and the header picture, or leaves them as built
 * when no event is unlocked.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>What each streak pays, and which of them the player has reached today.</summary>
public sealed class PopupJyankenReward : BaseAsyncPopup<PopupJyankenReward>, IPopupJyanken
{
    /// <summary>
    /// Also sets the height of the list: five rows with gaps of 8 make 5 * (74 + 8) + 8 = 418.
    /// </summary>
    private const float RowHeight = 74;

    private Label _textWinCount = null!;
    private RecyclingList _list = null!;

    protected override Node Layout() => Dialog(
        title: Heading("連勝報酬"),
        body: Column(
            Node.Create(new JyankenSpriteSwapper(JyankenSpriteDirectoryType.reward_header)).Sized(504, 144),
            Row(Line("今日の最高連勝"), _textWinCount = GoldText(size: Theme.TextTitle)),
            _list = ScrollList().Fixed(5 * (RowHeight + 8) + 8),
            Caption("報酬は毎日15:00にリセットされます")).Gap(8),
        buttons: [_OkButton = QuietButton()]);

    protected override void OnStart()
    {
        base.OnStart();
        if (JyankenService.GetEnable() is not { } jyanken)
            return;
        // Reversed, so the reward that comes last in the master data stands at the top.
        _list.Show<JyankenRewardContent, JyankenRewardEntity>(
            [.. Enumerable.Reverse(jyanken.Rewards)], RowHeight, (cell, reward) => cell.Init(reward));
        _textWinCount.Text = $"{jyanken.Record.MaxProgress:00}";
        JyankenSpriteSwapper.SetAll(Node, jyanken);
    }
}
