namespace Torvane0.Outgame;

/// <summary>The six chat words that the player takes into each kind of match.</summary>
[Prefab(PrefabsType.EmotionWord)]
public sealed class EmotionWordScreen : OutgameBaseScreen
{
    private const float CellHeight = 80;

    private static readonly EmotionWordUseCaseType[] Kinds =
        [EmotionWordUseCaseType.For100, EmotionWordUseCaseType.ForV, EmotionWordUseCaseType.ForWolf];

    private Toggle[] _tabs = [];
    private RecyclingList _scroller = null!;
    private Button _btnSetting = null!;

    private EmotionWordUseCaseType Selected => Kinds[Math.Max(0, Array.FindIndex(_tabs, tab => tab.IsOn))];

    protected override Node Layout()
    {
        _tabs = Array.ConvertAll(Kinds, kind => Tab(kind.Title() ?? ""));
        return ScreenFrame(Heading("チャット"), Column(TabBar(_tabs), _scroller = ScrollList(), _btnSetting = PrimaryButton("ことばを選ぶ")));
    }

    protected override void OnCreate()
    {
        foreach (var tab in _tabs)
            tab.OnValueChanged.RefreshListenerWithSE(_ => Rebuild());
        _btnSetting.OnClick.RefreshListenerWithSE(OpenSelection);
        MasterDatas.OnMasterInited(this, RepairAndRebuild);
    }

    private void RepairAndRebuild()
    {
        foreach (var kind in Kinds)
            EmotionWordService.RestoreIfEnable(kind);
        Rebuild();
    }

    private void Rebuild() => _scroller.Show<EmotionWordCell, (int Index, PlayerEmotionWordEntity Item)>(
        [.. EmotionWordService.GetSelecteds(Selected).Index()],
        CellHeight,
        (cell, slot) => cell.Refresh(MasterDatas.List<EmotionWordEntity>().Get(slot.Item.WordId), slot.Index));

    private void OpenSelection()
    {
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
