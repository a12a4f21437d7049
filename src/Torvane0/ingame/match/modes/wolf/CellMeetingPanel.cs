/*
 * Shows a player with the local player's votes against him: those of earlier meetings, read from
 * WolfVotes, and those of the open one, held in VotedCount. A tap changes VotedCount alone; the
 * panel reads it from the cells and casts the votes when the meeting finishes.
 */
namespace Torvane0.Ingame;

/// <summary>One suspect of a meeting. A tap votes for him, and another takes the vote back.</summary>
[Prefab(PrefabsType.CellMeetingPanel)]
public sealed class CellMeetingPanel : Component
{
    private Label _textTitle = null!;
    private Label _textDescription = null!;
    private Button _button = null!;
    private Image _image = null!;
    private Image _imageBgOn = null!;

    public IngamePlayerInfo Data
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = new();

    /// <summary>The votes for this player in the open meeting.</summary>
    public int VotedCount { get; private set; }

    public Func<int> GetTotalVotedCount { get; set; } = static () => 0;

    public Action? OnTap { get; set; }

    public void Refresh()
    {
        var earlier = WolfVotes.CountMineAgainst(Data.PlayerId);
        // The title adds both counts: with 2 earlier votes and 1 now it shows 3, while the
        // description stays at 2.
        _textTitle.Text = $"{Data.PlayerName}\n{earlier + VotedCount}票";
        _textDescription.Text = $"{earlier}票投票済み";
        _image.SetTextureByPath(SkinService.ThumbnailPath(SkinService.GetSkin(Data.SkinId)));
        _imageBgOn.SetActive(VotedCount > 0);
    }

    protected override Node Layout() => _button = Tappable(Well(
        _image = Icon(size: 88),
        _textTitle = PlayerText(size: Theme.TextSmall).Sized(116, 52),
        _textDescription = Caption().Wide(116),
        _imageBgOn = Highlight()).Gap(2).Padded(6, 8).Sized(128, 196));

    protected override void OnCreate() => _button.OnClick.RefreshListenerWithSE(Vote);

    private void Vote()
    {
        if (Data.PlayerId == PlayerDatas.PlayerEntity.NewPlayerId)
            return;

        // The total includes this cell. While VoteIfEnable agrees, each tap adds a vote, so a cell
        // can hold several; a refusal drops them all to 0.
        VotedCount = WolfService.VoteIfEnable(GetTotalVotedCount()) ? VotedCount + 1 : 0;
        Refresh();
        // The total is read again because VotedCount has just changed it. OnTap follows, so the
        // panel redraws from the new counts.
        WolfService.RefreshVoteCount(GetTotalVotedCount());
        OnTap?.Invoke();
    }
}
