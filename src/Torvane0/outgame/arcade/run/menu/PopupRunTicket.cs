/*
 * Shows one stage before it is played: the best coin count against the stage's total, the clear
 * rate, the tickets held and the ticket price. Layout builds the labels and pictures, and OnStart
 * fills them from Data, so Data must be set before the popup starts. The ticket figures are
 * rewritten every second, while the stage's figures are written once and only if its map file
 * loads. Without an unlocked season neither set is filled.
 */
namespace Torvane0.Run.Outgame;

/// <summary>A stage's record and its price, before the player starts it.</summary>
public sealed class PopupRunTicket : BasePopup, IPopupRun, IPopupEntry
{
    private const string Crown = "Icons/Menu/Crown";

    private Label _textStageIndexNormal = null!, _textStageIndexHard = null!;
    private Label _textToken = null!, _textClearRate = null!, _textMyToken = null!, _textCostToken = null!;
    private Image _imageCompletedShadow = null!, _imageScenery = null!;
    private Slider _sliderClearRate = null!;

    public RunMapData Data { get; set; }

    /// <summary>
    /// The two stage labels share one spot and the shaded crown lies over the plain one, so OnStart
    /// and Refresh only switch nodes on or off.
    /// </summary>
    protected override Node Layout() => Dialog(
        title: Heading("ステージに挑戦"),
        body: Column(
            Box(504, 176,
                _imageScenery = Picture(null, 504, 176).At(Anchor.Center),
                _textStageIndexNormal = GoldText(size: 64).At(Anchor.Center, 0, 16),
                _textStageIndexHard = Outlined(size: 64).Tinted(Theme.Rose).At(Anchor.Center, 0, 16)),
            Well(
                Row(
                    RunImage.Of(RunImageType.Token, 40), Line("コイン獲得数"), Spring(), _textToken = Outlined(size: Theme.TextLarge),
                    Icon(Crown).Holding(_imageCompletedShadow = Icon(Crown).Tinted(Theme.Shade).Filling())).Gap(8),
                Row(
                    Icon("Icons/Menu/Ranking", 40), Line("クリア率"), _sliderClearRate = Gauge().Growing(),
                    _textClearRate = Outlined().Wide(72)).Gap(8)),
            Row(Line("所持チケット").Tinted(Theme.Muted), CurrencyPill(Icon("Icons/Reward/RunTicket"), _textMyToken = Outlined("0")))),
        buttons:
        [
            _NoButton = QuietButton(),
            _OkButton = FaceButton(
                Tone.Amber, Outlined("挑戦", Theme.TextLarge), Icon("Icons/Reward/RunTicket"),
                _textCostToken = Outlined(size: Theme.TextLarge)),
        ]);

    protected override void OnStart()
    {
        base.OnStart();
        _textStageIndexNormal.SetActive(Data.Mode == RunSelectMode.Normal);
        _textStageIndexHard.SetActive(Data.Mode == RunSelectMode.Hard);
        if (MasterDatas.FirstUnlocked<RunEntity>() is not { } run)
            return;
        // Prepend fires the first refresh at once instead of after a second, and AddTo ends the
        // timer together with the popup.
        Observable.Interval(TimeSpan.FromSeconds(1)).Prepend(Unit.Default).Subscribe(_ => RefreshTickets(run)).AddTo(this);
        if (Data.Data is { } row && MWResourceLoad.Load<DataAsset>(RunMapController.PathOf(row.map_id)) is { } text)
            Refresh(run, row, new RunMapFile(text.Text));
    }

    // The pass that makes runs free may end while the player looks.
    private void RefreshTickets(RunEntity run)
    {
        var wallet = PlayerDatas.List<PlayerRunEntity>().Get(run.id);
        (_textMyToken.Text, _textCostToken.Text) = ($"{wallet.Ticket}", $"{run.Cost(wallet, Data.Mode)}");
    }

    private void Refresh(RunEntity run, RunMapEntity row, RunMapFile map)
    {
        // The total is counted from the map file itself, so it follows the map when coins are
        // added or removed.
        var (best, coins) = (PlayerDatas.List<PlayerRunMapEntity>().Get(run.id, Data.Index, (int)Data.Mode).BestScore, map.Coins.Count());
        _imageScenery.Sprite = Art.Sprite($"Outgame/Run/Cards/{map.Scenery}");
        // A best score above the map's count is cut to it: 32 on a map of 30 coins reads 30/30.
        _textToken.Text = $"{Math.Min(coins, best)}/{coins}";
        // The shade lifts once the best score reaches the count, so 29 of 30 still leaves the
        // crown dark.
        _imageCompletedShadow.SetActive(best < coins);
        (_sliderClearRate.MaxValue, _sliderClearRate.Value) = (100, row.clear_rate);
        _textClearRate.Text = $"{row.clear_rate}%";
        // Both labels get the text because OnStart shows just the one for the mode. Index 7 reads
        // STAGE 07.
        _textStageIndexNormal.Text = _textStageIndexHard.Text = $"STAGE {Data.Index:00}";
    }
}
