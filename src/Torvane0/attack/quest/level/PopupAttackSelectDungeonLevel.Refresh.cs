/*
 * Redraws the level popup from its data. Refresh runs for each new value of Data, fills the
 * heading and the banner, then, if a level is selected, hands over to the methods for the
 * selectors, the reward, the price of entry and the war. RefreshSelectors writes to the selectors'
 * own Data, which calls OnLevelChanged in turn; that method ignores an unchanged index, and so the
 * round ends.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupAttackSelectDungeonLevel
{
    private const int FlashFrames = 3;
    private const float FlashScale = 1.1f;
    private const int HpWithoutWall = 20;

    public void Refresh(PopupAttackSelectDungeonLevelData data)
    {
        // Data starts as a default value with no dungeon, and a refresh with that value ends here.
        if (data.Dungeon is not { } dungeon)
            return;

        (_Title.Text, _Description.Text) = (dungeon.title, dungeon.description);
        _banner.RefreshAddressablesAsync(Node, dungeon.BannerPath()).Forget();
        // The description is a child of the banner, so an all-out war shows neither.
        _banner.SetActive(!dungeon.IsAllOutWar());
        if (data.Selected is not { } level)
            return;

        RefreshSelectors(data);
        RefreshReward(dungeon, level);
        RefreshPrice(data, level.DungeonDetail);
        RefreshWar(dungeon, level);
        if (data.CanFlushUI)
            FlashAsync().Forget();
    }

    private void RefreshSelectors(PopupAttackSelectDungeonLevelData data)
    {
        var levels = data.DungeonDetailDatas.ConvertAll(level => level.DungeonDetail);
        // One level past the highest cleared may be chosen: with 3 cleared of 10, the limit is
        // index 3, the fourth level; with all 10 cleared it is 9, the last.
        var choice = new AttackSelectDungeonLevelViewData(
            data.SelectedIndex,
            MaxIndex: Math.Min(data.PlayerDungeon.MaxCleardLv, levels[^1].level - 1),
            [.. levels.Select(level => string.IsNullOrEmpty(level.title) ? $"{level.level}" : level.title)]);
        foreach (var (index, selector) in _selectorViews.Index())
        {
            // True for index 0 in an all-out war and for index 1 in any other dungeon, so one
            // selector shows at a time.
            selector.SetActive(index == 0 == data.Dungeon.IsAllOutWar());
            selector.Data.Value = choice;
        }
    }

    private void RefreshReward(AttackDungeonEntity dungeon, AttackDungeonDetailData level)
    {
        _scaledObjects.SetActive(level.NextReward is not null);
        if (level.NextReward is not { } reward)
            return;

        var (type, amount) = ((RewardType)reward.reward_type_int, reward.reward_params.Split(',')[0].ToBigInteger());
        // Coins stay a BigInteger; other amounts are cast to int, which throws if they don't fit.
        var isCoin = type == RewardType.AttackCoin;
        _textReward.Text = isCoin ? amount.ToReadableString() : RewardSentenceUtil.GetRewardSentence(type, (int)amount, ": ");
        _textReward.SetActive(!dungeon.IsLimited());
        _rewardThumbnail.InitWithMode(type, isCoin ? amount : (object)(int)amount, RewardThumbMode.ShowDetail);
        _textClearReward.Text = dungeon.IsAllOutWar() && level.PlayerAllOutWarDetail.ClearCountTotal < 1 ? "初回\nクリア報酬" : "クリア報酬";
    }

    private void RefreshPrice(PopupAttackSelectDungeonLevelData data, AttackDungeonDetailEntity level)
    {
        var needsTicket = level.need_ticket > 0;
        // Follows the rule of CanEnterAsync: with a limit of 3 and 1 clear today, a level without
        // a ticket price asks for a video; at 0 clears or at 3 the icon is hidden.
        var needsVideo = data.PlayerDungeon.TodayClearCount > 0 && data.PlaysLeft > 0 && !needsTicket;
        _textRemainCount.Text = $"{data.PlaysLeft}/{data.Dungeon.limit_count}";
        _textRemainCount.Node.Parent!.SetActive(!needsTicket);
        _textNeedTicket.Text = $"消費枚数: {level.need_ticket}枚";
        _textNeedTicket.SetActive(needsTicket);
        _ticketCountView.Data.Value = new(data.PlayerDungeon.TicketCount);
        _ticketCountView.SetActive(data.Dungeon.IsLimited());
        _imageVideo.SetActive(needsVideo);
        _attackAdSkipIcon.Data.Value = _attackAdSkipIcon.Data.Value with { CanHide = !needsVideo };
        _lockMask.Delegate.OnNext(this);
    }

    private void RefreshWar(AttackDungeonEntity dungeon, AttackDungeonDetailData level)
    {
        _warPower.SetActive(dungeon.IsAllOutWar());
        _textBlueCount.Text = $"{PlayerDatas.List<PlayerAttackBlueEntity>().Count}";
        _textTotalPower.Text = AttackPartyService.I.CurrentPartyInfo.Value.AllBlueAttackValue.ToReadableString();
        _gatherBonusAppeal.SetActive(dungeon.IsLimited());
        _progressView.SetActive(dungeon.IsAllOutWar());
        // Without a start wave the bar keeps its last data.
        if (level.DungeonDetail.StartWave() is not { } wave)
            return;

        var boss = MasterDatas.List<AttackEnemyWallEntity>().Find(wall => wall.enemy_wall_group_id == wave.enemy_wall_group_id);
        var maxHp = boss?.hp.ToBigInteger() ?? HpWithoutWall;
        // Damage that can't be parsed counts as 0; 1000 health with "250" done leaves 750.
        var hp = maxHp - (BigInteger.TryParse(level.PlayerAllOutWarDetail.DamageString, out var damage) ? damage : 0);
        _progressView.Data.OnNext(new() { CurrentValue = hp, MaxValue = maxHp, CellDatas = level.DungeonDetail.RewardMarks(maxHp, hp) });
    }

    private async Task FlashAsync()
    {
        _scaledObjects.LocalScale = Vector3.One * FlashScale;
        await Wait.Frames(FlashFrames, Lifetime);
        _scaledObjects.LocalScale = Vector3.One;
    }
}
