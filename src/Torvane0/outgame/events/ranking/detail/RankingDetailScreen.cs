/*
 * Fills the detail screen for the event in EventGameService.FocusedEventId, which has to be set
 * before Init runs. Init takes the ranking type from that id, switches the parts of the layout on
 * or off, and then refreshes the one emblem card in view. Last, it walks Steps to write each
 * title's share and to mark the player's own.
 */
namespace Torvane0.Outgame;

/// <summary>Explains the titles or the plates of the focused ranking, and marks the player's.</summary>
[Prefab(PrefabsType.RankingDetail)]
public sealed partial class RankingDetailScreen : OutgameBaseScreen
{
    /// <summary>
    /// Cell and Marker are node names: Layout gives them to the rows and Init looks them up, so
    /// both have to read them from here.
    /// </summary>
    private static readonly (RankTitle Title, string Cell, string Marker)[] Steps =
    [
        (RankTitle.Master, "TextMaster", "01master"),
        (RankTitle.SS, "TextSs", "02Ss"),
        (RankTitle.S, "TextS", "03S"),
        (RankTitle.AA, "TextAa", "03Aa"),
        (RankTitle.A, "TextA", "04A"),
        (RankTitle.B, "TextB", "05B"),
        (RankTitle.C, "TextC", "06D"),
    ];

    private RankingDetailContent _currentContent => _season.Node.Active ? _season : _total;

    public static void SetPyramidCellText(Node cell, float value, bool isInt) =>
        cell.GetComponentInChildren<Label>()!.Text = isInt ? $"上位{value:f0}%" : $"上位{value:f1}%";

    public void Init()
    {
        var eventId = EventGameService.FocusedEventId;
        var type = EventGameService.GetRankingType(eventId);
        _textTitle.Text = type == RankingType.DravikFive ? "ドラヴィクVランキング詳細" : "累計ランキング詳細";
        // The cards are switched before the Refresh below, because _currentContent picks its card
        // by whether _season is active.
        _season.SetActive(type == RankingType.Season);
        _total.SetActive(type != RankingType.Season);
        _buttonReward.OnClick.RefreshListenerWithSE(() => BasePopup.Open<PopupReward>()?.Init(type));
        _buttonReward.SetActive(type != RankingType.Total);
        _textTotal.SetActive(type == RankingType.Total);
        _pyramid.SetActive(type != RankingType.DravikFive);
        _dravikFive.SetActive(type == RankingType.DravikFive);
        _textSeason.Text = MasterDatas.GetEventOrNowEvent(eventId).Term(TimeFormatType.YearMonthDay);
        _currentContent.Refresh(type, eventId);

        var own = PlayerEventEntityExtension.GetRankTitle(eventId);
        foreach (var (title, cell, marker) in Steps)
        {
            // Master keeps one decimal; as a whole number, a share such as 0.1 would read as 0.
            SetPyramidCellText(_pyramid.Find($"{title}/{cell}")!, title.TopPercent(), isInt: title != RankTitle.Master);
            _pyramid.Find($"{title}/{marker}")!.SetActive(title == own);
        }
    }

    protected override void OnCreate() => AddOnEnableIfInitedDBCB(() => MasterDatas.OnMasterInited(this, Init));
}
