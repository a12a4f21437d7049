/*
 * Fills the labels of a result card from the battle result. Refresh writes the bonus chips, then
 * the lines, and last the experience bars; which labels exist depends on the template, and writes
 * to null ones are skipped. The Raise methods replace a single figure later with a short bounce.
 * Refresh also changes the entity in races, where it lifts the place to at least 1.
 */
namespace Torvane0.Ingame.Result;

/// <summary>The card of figures on the result screen. Each mode's template has only some of the lines; the others stay null.</summary>
public sealed partial class ResultLabel : Component
{
    private const int BigNumberSize = 60;
    private const float RaiseScale = 1.4f;
    private const float RaiseSeconds = 0.5f;

    /// <summary>
    /// Searches the tree on each call, hidden bars included, so a bar that is inactive still gets
    /// its Init.
    /// </summary>
    public List<ResultSliderController> Bars => GetComponentsInChildren<ResultSliderController>(includeInactive: true);

    public bool ShowsRank => _rank is not null;

    public Label? ScoreLabel => _scoreLabel;

    public void Refresh(CopiedBattleResultEntity entity)
    {
        RefreshBonuses(entity);
        RefreshOnNormalStage(entity);
        foreach (var bar in Bars)
            bar.Init(entity);
    }

    public void RefreshRank(int rank) => _rank?.Text = $"{rank} 位 ";

    /// <summary>
    /// Reads the saved best from the player data, not from the entity, so it can be called again
    /// after that best changes. Only the weekday card keeps a best score in _time.
    /// </summary>
    public void RefreshBestWeekdayTreasureCount() => _time?.Text = $"{PlayerDatas.PlayerEntity.BestWeekdayTreasureCount}個";

    public void RaiseScore(string text) => Raise(_score, text);

    public void RaiseMoney(string text) => Raise(_money, text);

    public void RaiseTreasureBonus(string text) => Raise(_treasureBonus, text);

    /// <summary>
    /// Sets the text at 1.4 times the size and eases back to 1 in half a second; OutBack dips
    /// slightly below 1 before it settles.
    /// </summary>
    private static void Raise(Label? label, string text)
    {
        label?.Text = text;
        label?.Node.LocalScale = new Vector3(RaiseScale, RaiseScale, 1);
        label?.Node.TweenScale(1, RaiseSeconds).WithEase(Ease.OutBack);
    }

    private static string Big(object value) => $"{value}".Size(BigNumberSize);

    private void RefreshBonuses(CopiedBattleResultEntity entity)
    {
        // Infected players get no captions, which empties the chips and hides the row.
        var captions = entity.IsInfectionUser ? [] : entity.BonusList();
        foreach (var (index, label) in _bonuses.Index())
        {
            // With one caption, index 0 stays visible and index 1 is hidden with its text cleared.
            label.Node.Parent!.Active = index < captions.Count;
            label.Text = captions.ElementAtOrDefault(index) ?? "";
        }

        _bonusRow?.Active = captions.Count > 0;
    }

    private void RefreshOnNormalStage(CopiedBattleResultEntity entity)
    {
        // Gati shows kills in a small line, so the number keeps its normal size there; other cards
        // have it as a headline.
        _kill?.Text = ThisMatch.IsGati ? $"{ThisMatch.KillCount}人" : Big(ThisMatch.KillCount) + "人";
        // Has to run before RefreshPlace, which prints the id that RefreshRace may raise.
        if (ThisMatch.IsRace)
            RefreshRace(entity);
        RefreshPlace(entity);
        RefreshFlags(entity);
        RefreshScoreText(entity);
        // Run comes first and shows a dash. In Five the pet's share is taken off, so 50 coins with
        // a pet bonus of 5 read 45. On weekdays the line counts chests, and the coins go to
        // RefreshTreasures.
        _money?.Text = ThisMatch.Mode switch
        {
            _ when ThisMatch.IsRun => "-".Yellow(),
            // In gems, to which the pet's bonus coins do not belong.
            VorgelGameMode.DravikFive => $"{entity.Coin - entity.PetBonus(SkillType.result_coin)} 個獲得",
            _ => ThisMatch.IsWeekday ? $"{entity.TreasureCount}個" : $"{entity.Coin} 枚獲得",
        };
        // Only a won tower has time left to show, so after a loss these labels are not written.
        if (ThisMatch.IsTower && entity.IsWin)
        {
            _time?.Text = $"{entity.TowerRemainTime}秒";
            _timeBonus?.Text = $"+{entity.CoinByTowerRemainTime()}枚";
        }

        if (ThisMatch.IsWeekday)
            RefreshTreasures(entity);
    }

    private void RefreshPlace(CopiedBattleResultEntity entity)
    {
        // The same id is printed as a number of people in Five and as a place elsewhere.
        _ranking?.Text = ThisMatch.IsRun ? "- 枚" : Big(entity.id) + (ThisMatch.IsFive ? "人" : "位");
        // Place 1 takes index 0. Place 4, or an id of 0 with index -1, yields null and leaves the
        // template's icon as it is. Five is left out because its id is no place.
        if (!ThisMatch.IsFive && Crowns.ElementAtOrDefault(entity.id - 1) is { } crown)
            _placeIcon?.Sprite = Art.Sprite(crown);
    }

    private void RefreshRace(CopiedBattleResultEntity entity)
    {
        // Written back to the entity, so an id of 0 becomes 1 for the log entry below and for
        // whatever reads the entity later.
        entity.id = Math.Max(1, entity.id);
        AnalyticsService.LogEvent($"Race_rank_{entity.id}");
        // A plain race shows the time even after a loss; the other race modes show a dash unless
        // the player won.
        _time?.Text = entity.IsWin || VorgelGameMode.Race.IsNow() ? Big(RaceService.RaceTimeMillisecondsString()) + "秒" : Big("-") + " 秒";
    }

    private void RefreshFlags(CopiedBattleResultEntity entity)
    {
        var total = entity.TotalBlueFlagCount;
        // A dash replaces the zero for infected players only; others see 0.
        _flags?.Text = $"{(total < 1 && entity.IsInfectionUser ? "-" : total)} 本獲得";
        _flagDetail?.Text = total < 1 ? "" : $"(獲得数{entity.BlueFlagGot}本 順位ボーナス{entity.BlueFlagBonus}本)";
        _bigFlags?.Text = $"{entity.BigFlagCount} 本)";
        // Hides the parent row, so the fixed caption with the opening bracket goes too.
        _bigFlags?.Node.Parent!.Active = entity.BigFlagCount > 0;
    }

    private void RefreshScoreText(CopiedBattleResultEntity entity)
    {
        _scoreLabel?.Text = ThisMatch.Mode switch
        {
            _ when ThisMatch.IsRun => "コイン獲得数",
            _ when entity.IsTeamBattle => "獲得甲子園Pt",
            VorgelGameMode.Race or VorgelGameMode.RaceGP => "獲得RP",
            VorgelGameMode.RaceGPYosen => "獲得GPチケット",
            _ when ThisMatch.IsTower => "残り時間",
            _ => ThisMatch.IsWeekday ? "ベストスコア" : "獲得スコア",
        };
        // The switch binds more tightly than the plus signs, so it picks only the unit and the
        // score stands before it in each mode.
        _score?.Text = ScoreValue(entity) + " " + ThisMatch.Mode switch
        {
            _ when ThisMatch.IsTower => "秒",
            _ when ThisMatch.IsWeekday || ThisMatch.IsRun => "",
            VorgelGameMode.RaceGPYosen => "枚獲得",
            _ => "pt獲得",
        };
    }

    private static string ScoreValue(CopiedBattleResultEntity entity)
    {
        if (ThisMatch.IsRun)
            return $"{RunGameService.Coin}".Yellow() + $"/{RunGameService.MaxCoin}";
        // The cast drops any fraction, and the stake is shown only from two tickets on: 120.7
        // points with 3 tickets read 120x3.
        if (VorgelGameMode.RaceGP.IsNow())
            return (int)entity.GrandPrixPoints() + (RaceGPService.BetTickets > 1 ? "x" + $"{RaceGPService.BetTickets}".Yellow() : "");
        // An infected player without a score gets a dash instead of 0.
        return entity.IsInfectionUser && entity.CalcScore() < 1 ? "-" : $"{entity.CalcScore()}";
    }

    private void RefreshTreasures(CopiedBattleResultEntity entity)
    {
        RefreshBestWeekdayTreasureCount();
        // The coins stand here because _money shows the chest count on this card.
        _treasureBonus?.Text = $"{entity.Coin} 枚獲得";
        _foundCoins?.Text = $"{entity.TotalCoin}";
        _foundBalls?.Text = $"{entity.TotalBall}";
    }
}
