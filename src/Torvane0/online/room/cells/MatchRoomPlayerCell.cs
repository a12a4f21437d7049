/*
 * Turns one MatchRoomPlayerData into a list row. MatchRoomScreen assigns Data at each refresh of
 * the list, and the setter redraws the whole cell through SetPlayer, so cells can be reused for
 * other players. Variants change parts of it by overriding Extra, Portrait, SetPlayer or
 * SetThumbnail.
 */
namespace Torvane0.Online;

/// <summary>One entry of the lobby: a face, a name, a level and a rank. Variants add to its right-hand side.</summary>
[Prefab(PrefabsType.MatchRoomPlayerCell)]
public class MatchRoomPlayerCell : Component
{
    private static readonly Color defNameColor = Color.Hex(0x8aaef7);
    private static readonly Color OwnNameColor = Color.Hex(0xff0000);

    private ImageRefresher _thumb = null!;
    private Label textName = null!;
    private Label textLv = null!;
    private Label textRank = null!;
    private Image frame = null!;
    private Node iconOfficial = null!;
    private Node iconOwner = null!;
    private Node iconFriend = null!;
    private GatherBonusAppeal _bonusAppeal = null!;

    public MatchRoomPlayerData Data
    {
        protected get;
        // The value is stored first because SetPlayer reads it back through Data. Layout must have
        // run by then, since SetPlayer writes to its nodes.
        set
        {
            field = value;
            SetPlayer();
        }
    }

    /// <summary>
    /// Compares with OldPlayerId, so that is the id which a player's NickName must match for the
    /// own row to be marked.
    /// </summary>
    protected bool IsMe => Data.PlayerId == PlayerDatas.PlayerEntity.OldPlayerId;

    public static string LevelText(int exp) => $"Lv.{MasterDatas.GetLevelUpEntity(exp).id}";

    public static string RankText(int rank, int pn) => $"ランク: {PlayerEventEntityExtension.GetRankTitle(rank, pn)}";

    protected virtual Node? Extra() => null;

    /// <summary>
    /// An override that does not create _thumb must also override SetThumbnail, which writes to it.
    /// </summary>
    protected virtual Node Portrait() => Box(
        76, 84, Glow(Theme.Rim, 96), _thumb = Node.Create<ImageRefresher>().Sized(84).At(Anchor.Center));

    protected override Node Layout() => ListRow(
        frame = Highlight(),
        Portrait(),
        Column(
            textName = PlayerText().Aligned(Anchor.Left).Stretched(),
            Row(textLv = Line(size: Theme.TextSmall), iconOfficial = Chip("公式", Theme.Flame).Tall(26)).Gap(8).Aligned(Anchor.Left),
            textRank = Caption().Aligned(Anchor.Left).Stretched()).Gap(0).Growing(),
        Extra(),
        iconOwner = Icon("Icons/Menu/Crown", 36).Named("Owner").At(Anchor.TopLeft, 2, -2),
        iconFriend = Icon("Icons/Menu/Heart", 32).Named("Friend").At(Anchor.TopLeft, 4, -4),
        _bonusAppeal = Node.Create<GatherBonusAppeal>().Sized(88, 26).Padded(4, 0).At(Anchor.BottomLeft, 4, 4)).Gap(8).Padded(12, 8);

    protected virtual void SetPlayer()
    {
        SetThumbnail();
        // The own row prefers the locally stored name to the one read from the room, and uses the
        // latter only if the local one is null or empty.
        textName.Text = IsMe && PlayerDatas.PlayerEntity.PlayerName is { Length: > 0 } ownName ? ownName : Data.Name;
        (textName.Color, textName.OutlineColor) = IsMe ? (OwnNameColor, Theme.Cream) : (defNameColor, Theme.Ink);
        textName.OutlineWidth = Theme.TextOutline;
        frame.SetActive(IsMe);

        // Outside a friend match both icons are off; within one, a friend gets the crown if he is
        // the master and the heart otherwise, so the two never overlap in their shared corner.
        var isFriend = FriendMatchService.IsNow() && FriendMatchService.IsFriendMatchPlayer(Data.PlayerId);
        iconOwner.Active = isFriend && Data.IsMasterClient();
        iconFriend.Active = isFriend && !Data.IsMasterClient();

        textLv.Text = LevelText(Data.Exp);
        textRank.Text = Standing();
        // Standing returns an empty text in modes without a rank, and the line is then hidden.
        textRank.SetActive(textRank.Text != "");
        iconOfficial.Active = MasterDatas.IsOfficial(Data.PlayerId, Data.RankingImageId, Data.Name);
        _bonusAppeal.SetActive(Data.GatherBonus > 0 && !IngameService.CurrentGameMode.IsRace());
        _bonusAppeal.RefreshPercentage(Data.GatherBonus);
    }

    protected virtual void SetThumbnail()
    {
        // A SkinId of 0 or less loads nothing.
        if (Data.SkinId > 0)
            _thumb.ShowSkin(SkinService.GetSkin(Data.SkinId));
    }

    private string Standing()
    {
        if (IngameService.CurrentGameMode is VorgelGameMode.DravikFive or VorgelGameMode.Wolf || IngameService.CurrentGameMode.IsRace())
            return "";
        // The own event decides for every row: without a team (TeamId below 1) the rank is shown,
        // measured against the own event's Pn and not the entry's; with a team, the job is shown.
        var own = EventGameService.PlayerEventEntityInOneGame;
        return own.TeamId < 1 ? RankText(Data.Rank, own.Pn) : $"役職: {Data.Job}";
    }
}
