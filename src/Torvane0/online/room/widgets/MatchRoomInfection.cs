/*
 * While the room's host has the virus, this row shows his skin, an arrow and the skin he will turn
 * into, with his name, level and rank beside them. Layout creates the parts, and Refresh first
 * decides whether the row is visible and then fills them from the host's player properties.
 */
namespace Torvane0.Online;

/// <summary>Shows everyone the infected host, and the monster that he will be.</summary>
public sealed class MatchRoomInfection : BaseRefresher
{
    private Label _textName = null!;
    private Label _textLv = null!;
    private Label _textRank = null!;
    private Node _imageOfficial = null!;
    private ImageRefresher _imageInfection = null!;
    private ImageRefresher _imageThumbnail = null!;

    public override void Refresh()
    {
        SetActive(PhotonNetworkExtension.IsMasterClientHasVirus());
        // Activity is read after SetActive has set it. A hidden row, or a room without a host,
        // keeps its old contents.
        if (!Node.Active || Multiplayer.MasterClient is not { } host)
            return;
        _textName.Text = host.GetPlayerName() ?? "";
        _textLv.Text = MatchRoomPlayerCell.LevelText(host.GetExp());
        var own = EventGameService.PlayerEventEntityInOneGame;
        // The rank appears only when the viewer's own event entry has no team, that is a TeamId
        // below 1; otherwise the text is cleared. It is the viewer's Pn that goes with the host's
        // rank.
        _textRank.Text = own.TeamId < 1 ? MatchRoomPlayerCell.RankText(host.GetRank(), own.Pn) : "";
        _imageOfficial.Active = MasterDatas.IsOfficial(host.NickName, host.GetRankingImageId(), host.UserId);
        _imageThumbnail.ShowSkin(SkinService.GetSkin(host.GetSkinId()));
        // An id of 0 or less leaves the second picture as it was.
        if (host.GetInfectionSkinId() > 0)
            _imageInfection.ShowSkin(SkinService.GetBlueSkin(host.GetInfectionSkinId()));
    }

    protected override Node Layout() => ListRow(
        Highlight().Tinted(Theme.Rose),
        _imageThumbnail = Node.Create<ImageRefresher>().Sized(80),
        Icon("Right", 32),
        _imageInfection = Node.Create<ImageRefresher>().Sized(96),
        Column(
            Row(Chip("感染者", Theme.Rose), _imageOfficial = Chip("公式", Theme.Flame)).Gap(8),
            _textName = PlayerText(),
            Row(_textLv = Caption(), _textRank = Caption())).Gap(0).Growing());
}
