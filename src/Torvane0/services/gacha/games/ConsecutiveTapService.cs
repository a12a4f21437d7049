namespace Torvane0.Database.Service;

/// <summary>One play of the tapping gacha, in which the player taps as often as possible until the goal time.</summary>
public static class ConsecutiveTapService
{
    private static int _tapCount;

    public static int TapCount
    {
        get => _tapCount;
        set
        {
            _tapCount = value;
            OnTap?.Invoke(value);
        }
    }

    public static Action<int>? OnTap { get; set; }

    public static DateTime GoalAt { get; set; }

    /// <summary>Called once when the play ends. No play runs while it is null.</summary>
    public static Action? OnGoal { get; set; }

    public static TimeSpan Remain { get; private set; }

    public static GachaTermEntity? CurrentGachaTerm { get; set; }

    public static void Init()
    {
        _tapCount = 0;
        OnGoal = null;
    }

    /// <summary>Called every frame by the tapping screen.</summary>
    public static void Update()
    {
        if (OnGoal is not { } onGoal)
            return;

        Remain = GoalAt - MWUtil.Time.GetUtcNowDateTime();
        if (Remain >= TimeSpan.Zero)
            return;

        OnGoal = null;
        onGoal();
    }

    /// <summary>The player's score row of a term, or a new one that is not appended.</summary>
    public static PlayerConsecutiveTapGachaEntity GetCurrentPlayerData(int gachaTermId) =>
        PlayerDatas.List<PlayerConsecutiveTapGachaEntity>().Get(gachaTermId);

    public static List<GachaTermEntity> GetCurrentDatas() =>
        GachaService.GetCurrentGachaTerms().FindAll(term => term.RuleType().IsConsecutiveTap());
}
