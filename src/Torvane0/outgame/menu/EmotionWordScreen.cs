/*
 * Lists the chosen chat words of one kind of match at a time, with a tab for each kind. A tapped
 * tab rebuilds the list for its own kind, and the button opens a popup to choose words for the
 * selected one. When that popup raises NoEvent, the choices are repaired, redrawn and saved.
 */
namespace Torvane0.Outgame;

/// <summary>The six chat words that the player takes into each kind of match.</summary>
[Prefab(PrefabsType.EmotionWord)]
public sealed class EmotionWordScreen : OutgameBaseScreen
{
    private const float CellHeight = 80;

    /// <summary>
    /// The tabs stand in this order, and the repair covers just these kinds.
    /// </summary>
    private static readonly EmotionWordUseCaseType[] Kinds =
        [EmotionWordUseCaseType.For100, EmotionWordUseCaseType.ForV, EmotionWordUseCaseType.ForWolf];

    private EmotionWordTabButton[] _tabs = [];
    private RecyclingList _scroller = null!;
    private Button _btnSetting = null!;

    /// <summary>
    /// Falls back to For100 while no tab is on.
    /// </summary>
    private EmotionWordUseCaseType Selected => Array.Find(_tabs, tab => tab.IsSelected)?.Type ?? EmotionWordUseCaseType.For100;

    protected override Node Layout()
    {
        _tabs = Array.ConvertAll(Kinds, kind => Node.Create(new EmotionWordTabButton(kind)));
        return ScreenFrame(Heading("ワード設定"), Column(
            TabBar([.. _tabs.Select(tab => tab.Toggle)]),
            _scroller = ScrollList(),
            _btnSetting = PrimaryButton("ワードを選ぶ")));
    }

    protected override void OnCreate()
    {
        foreach (var tab in _tabs)
            tab.OnTap = Rebuild;
        _btnSetting.OnClick.RefreshListenerWithSE(OpenSelection);
        // The rows look their words up in the master data, so the first build is left to this
        // callback.
        MasterDatas.OnMasterInited(this, RepairAndRebuild);
    }

    /// <summary>
    /// The repair comes before the redraw, so the list shows the restored words.
    /// </summary>
    private void RepairAndRebuild()
    {
        foreach (var kind in Kinds)
            EmotionWordService.RestoreIfEnable(kind);
        Rebuild(Selected);
    }

    private void Rebuild(EmotionWordUseCaseType kind)
    {
        var words = MasterDatas.List<EmotionWordEntity>();
        var datas = EmotionWordService.GetSelecteds(kind).Select((row, index) => new EmotionWordCellData(words.Get(row.WordId), index));
        _scroller.Show<EmotionWordCell, EmotionWordCellData>([.. datas], CellHeight, (cell, data) => cell.Refresh(data));
    }

    private void OpenSelection()
    {
        // If the popup does not open, the choices stay as they are.
        if (BasePopup.Open<PopupWordSelect>() is not { } popup)
            return;
        popup.Data.Value = new PopupWordSelectData(Selected, "", false);
        popup.NoEvent += () =>
        {
            RepairAndRebuild();
            PlayerDatas.SaveAsync<PlayerEmotionWordEntity>().Forget();
        };
    }
}
