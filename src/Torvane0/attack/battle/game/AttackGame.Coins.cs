/*
 * Works out what a wall is worth and brings it to the player's coins. DefeatEnemy gets the sum
 * from CalcWallCoin and gives it to PlayEffectCoin, which either pays at once or lets coins fly.
 * Flying coins pay a tenth each through ReachCoinToUI as they land, and FlyCoinsAsync pays what is
 * left at the end. Both ways go through AddCoin, which changes the row in memory and leaves saving
 * to others.
 */
using GIE;

namespace Torvane0.Outgame;

// What a fallen wall pays.
partial class AttackGame
{
    private const int CoinsPerWall = 10;

    public static void ReachCoinToUI(BigInteger totalCoin)
    {
        AddCoin(totalCoin / CoinsPerWall);
        GAM.I?.PlayOneShotSeAsync("se_get_attack_coin").Forget();
    }

    /// <summary>What each wall of a wave pays, and how that comes about.</summary>
    public static (BigInteger Total, string Formula) CalcWallCoin(AttackWaveEntity wave)
    {
        var coin = wave.coin.ToBigInteger();
        var video = AttackPartyService.VideoBonusRate(CellAttackVideoRewardType.Coin);
        // Whole-number division drops the fraction. A coin of 200 with a 15 percent skill gives
        // 30, and a video rate of 2 makes it 460; a coin of 5 gains nothing from the same skill.
        var skill = coin * AttackBattle.LeaderSkill(AttackLeaderSkillType.CoinPlus) / 100;
        return ((coin + skill) * video, $"({coin} + {skill}) * {video}");
    }

    public static void ApplyMissionAttackDefeatEnemyProgress()
    {
        if (PlayerDatas.AddChallengeProgress(TaskChallenge.AttackDefeatEnemy, 1) > 0)
            AttackBattle.PublishMission();
    }

    public void DefeatEnemy(AttackEnemyWall_Spawner spawner, AttackEnemyWall defeated, AttackEnemyWall? next)
    {
        // Let go before the early return, so the fallen wall is not held even when there is no
        // player row to pay.
        _attackMyChara.NearEnemyWall.Value = null;
        if (AttackDataService.I.PlayerAttack.Value is null)
            return;

        var (totalCoin, formula) = CalcWallCoin(spawner.Data.Value.Wave!);
        if (!ApplicationExtension.IsPrd && DebugService.Attack.CanShowDropCoinAmount)
            AttackDamageFloatingText.Show(this, new(2.5f, 2.5f, 0), new(totalCoin, Color.Yellow, formula.Size(20)));
        PlayEffectCoin(totalCoin, defeated);
        ApplyMissionAttackDefeatEnemyProgress();
        GAM.I?.PlayOneShotSeAsync("se_defeat").Forget();
    }

    private static void AddCoin(BigInteger coin)
    {
        var attack = AttackDataService.I.PlayerAttack;
        attack.Value?.Coin += coin;
        // Adding to the row in place tells no one, so subscribers have to be notified by hand.
        attack.ForceNotify();
    }

    private void PlayEffectCoin(BigInteger totalCoin, AttackEnemyWall defeated)
    {
        if (totalCoin < 1)
            return;

        if (!Flags.Value.CanStopCoinEffect && defeated.IsAlive && GetItemEffect.mInstance is { } effect)
            FlyCoinsAsync(effect, totalCoin, defeated.Node.Position).Forget();
        else
            AddCoin(totalCoin);
    }

    private async Task FlyCoinsAsync(GetItemEffect effect, BigInteger totalCoin, Vector3 from)
    {
        var owed = totalCoin;
        try
        {
            await effect.GetItemAsync(AttackBattleField.CoinItem, CoinsPerWall, from, null, GetItemEffectType.Explostion_First, () =>
            {
                // For 1234 coins each landing pays 123. Ten landings leave 4 for the end, and
                // three leave 865. Below 10 a landing pays 0 and the whole sum comes at the end.
                owed -= totalCoin / CoinsPerWall;
                ReachCoinToUI(totalCoin);
            }, null, Lifetime);
        }
        finally
        {
            // The remainder of the division, and the share of any coin that did not fly or did not land.
            if (owed > 0)
                AddCoin(owed);
        }
    }
}
