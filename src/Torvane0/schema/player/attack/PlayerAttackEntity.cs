namespace Torvane0.Database;

/// <summary>The attack mode's main record, a single row.</summary>
public sealed class PlayerAttackEntity : CommonPlayerEntity
{
    /// <summary>Attack level of the party.</summary>
    public int AttackLv = 1;

    public int HpLv = 1;
    public int CriticalAppearLv = 1;
    public int CriticalDamageLv = 1;
    public int AttackSpeedLv = 1;

    /// <summary>The mode's coins as the decimal text of a big integer; empty reads as 0.</summary>
    public string CoinValue = "";

    public int StageId = 1;
    public int Gem;
    public int WinCount;
    public int IsTrainingNowInt;

    /// <summary>When the idle reward was last collected.</summary>
    public long LastIdleRewardGotAt;

    /// <summary>The mode's tutorial step, an <c>AttackTutorialStep</c> value.</summary>
    public int TutorialStepInt;

    public int WaveId;
    public int MaxWaveId;

    /// <summary>When the mode's video draw was last used.</summary>
    public long LastGachaVideoShownAt;

    /// <summary>When the mode's special-chance offer was last shown.</summary>
    public long LastSpecialChanceShownAt;

    /// <summary>Showings of that offer today.</summary>
    public int TodaySpecialChanceShownCount;

    /// <summary>When that offer was last taken.</summary>
    public long LastSpecialChanceGotAt;

    /// <summary>When the mode's main tutorial was shown; the mode's missions count their term from it.</summary>
    public long LastMainTutorialShownAt;

    /// <summary>Unused; holds the place of its column.</summary>
    public int DravikCount;

    /// <summary>End of the mode's advert-skip period.</summary>
    public long AdSkipLimitAt;

    public override string UniqueId { get => "1"; set { } }

    public BigInteger Coin
    {
        get => string.IsNullOrEmpty(CoinValue) ? BigInteger.Zero : CoinValue.ToBigInteger();
        set => CoinValue = value.ToString();
    }

    public AttackTutorialStep TutorialStep { get => (AttackTutorialStep)TutorialStepInt; set => TutorialStepInt = (int)value; }
}
