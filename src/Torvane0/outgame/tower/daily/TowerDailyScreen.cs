/*
 * Runs the daily tower screen: it points the floor cell and the two gacha buttons at today's data,
 * and carries out a draw when a button asks for it as its delegate. OnCreate wires the taps and
 * makes Refresh the timer's callback, so the banner and floor can follow a change of day while the
 * screen is open.
 */
namespace Torvane0.Outgame;

/// <summary>Today's floor, the search for its ticket, and the gacha that its pieces pay for.</summary>
[Prefab(PrefabsType.TowerDaily)]
public sealed partial class TowerDailyScreen : OutgameBaseScreen, IGachaDrawButtonDelegate
{
    public void Refresh()
    {
        // Prices and the floor come from master data, so until it is ready the call does nothing
        // and leaves the work to a later one.
        if (!MasterDatas.IsInited)
            return;
        _imageHeader.Refresh($"Textures/Outgame/TowerDaily/{MWUtil.Time.GetNowDateTime().DayOfWeek}_gacha");
        SetUp(_btnGachaNormal, TowerDailyGachaType.Piece, GachaConsumeType.TowerDailyPiece);
        SetUp(_btnGachaVideo, TowerDailyGachaType.Video, GachaConsumeType.TowerDailyVideo);
        _towerCell.TowerDetail = TowerService.GetTowerDetailByCurrentTowerDailyDetail();
    }

    public async Task ExecuteGachaAsync(GachaDrawButton gachaDrawButton, SeededRandom? random, CancellationToken cancellationToken)
    {
        var (today, isVideo) = (TowerService.GetCurrentTowerDaily(), gachaDrawButton == _btnGachaVideo);
        var result = await (isVideo ? GachaService.ExecuteTowerDailyVideoGacha(today) : GachaService.ExecuteTowerDailyPieceGacha(today));
        // A failed draw shows its reason and stops here, before the save and the change of scene.
        if (!result.IsSuccess())
        {
            PopupCommon.Show("", result.Description(), GlobalWord.OK);
            return;
        }

        RewardService.SaveData();
        SceneType.Gacha.Load();
        if (isVideo)
            AnaLogType.EVW_DailyTower_GachaRedraw.LogEvent();
    }

    protected override void OnCreate()
    {
        _btnGemShop.OnClick.RefreshListenerWithSE(() => OutgameScreenType.Shop.TransitionWithParams([(int)SkinShopMode.GemShop]));
        _btnGachaHistory.OnClick.RefreshListenerWithSE(() =>
            PopupGachaHistory.Show([GachaConsumeType.TowerDailyPiece, GachaConsumeType.TowerDailyVideo]));
        _btnGachaPercentage.OnClick.RefreshListenerWithSE(ShowRates);
        _btnCount.OnClick.RefreshListenerWithSE(() => PopupTowerDailyCount.Show());
        _onTimerFrameEvent = Refresh;
    }

    private static void ShowRates()
    {
        var groups = TowerService.GetCurrentTowerDaily().gacha_group_ids.IntArray();
        // The prizes of every group listed for today are pooled and handed over as one inner list,
        // not one list per group.
        var prizes = MasterDatas.List<GachaDetailEntity>().FindAll(prize => groups.Contains(prize.group_id));
        PopupGachaPercentage.Show(new PopupGachaPercentageData(PopupGachaPercentage.CalcPercentageDatasList([[.. prizes]], false)))
            ?.Description.Text = "スキンは以下の割合で提供されます。";
    }

    private void SetUp(GachaDrawButton button, TowerDailyGachaType gacha, GachaConsumeType payment)
    {
        button.Delegate = this;
        // Takes the first price whose consume type matches the payment; when none does, the id
        // becomes 0.
        button.GachaPriceId = MasterDatas.List<GachaPriceEntity>().Find(price => price.ConsumeType() == payment)?.id ?? 0;
        button.GachaTerm.Value = new GachaTermEntity(gacha.GachaTermId());
    }
}
