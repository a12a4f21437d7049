namespace Torvane0.Database.Service;

/// <summary>Decides which login bonus is due, and pays it.</summary>
public static class LoginBonusService
{
    private static List<LoginBonusEntity> _curLoginBonusList = [];

    /// <summary>The bonus screen to open, or <see cref="OutgameScreenType.Home"/> for none or without the server's time.</summary>
    public static OutgameScreenType GetLoadTypeLoginBonusIfEnable()
    {
        if (!MasterDatas.GetBoolParam("is_enable_login_bonus") || !NTPClient.IsFixedDiffTime)
            return OutgameScreenType.Home;

        var normal = GetCurNormalLoginBonus();
        if (GetReceivableLoginBonusId(normal) > 0)
        {
            _curLoginBonusList = [normal];
            return OutgameScreenType.NormalLoginBonus;
        }

        var specials = GetCurSpecialLoginBonusList();
        if (GetReceivableLoginBonusId(specials) <= 0)
            return OutgameScreenType.Home;

        _curLoginBonusList = specials;
        return specials[0].IsContinuous ? OutgameScreenType.ContinuousLoginBonus : OutgameScreenType.SpecialLoginBonus;
    }

    public static LoginBonusEntity GetCurNormalLoginBonus() =>
        MasterDatas.List<LoginBonusEntity>().Find(bonus => IsNormal(bonus) && IsOpenToday(bonus)) ?? new();

    /// <summary>The first one decides the kind of screen, so a streak comes before a gift.</summary>
    public static List<LoginBonusEntity> GetCurSpecialLoginBonusList() => [.. MasterDatas.List<LoginBonusEntity>()
        .Where(bonus => bonus.IsSpecial && IsOpenToday(bonus))
        .OrderByDescending(bonus => bonus.IsContinuous)];

    /// <summary>The first bonus that is due; -1 for none.</summary>
    public static int GetReceivableLoginBonusId(List<LoginBonusEntity> lbList) => lbList.Find(IsDue)?.id ?? -1;

    public static int GetReceivableLoginBonusId(LoginBonusEntity lb) => IsDue(lb) ? lb.id : -1;

    /// <summary>The bonus that the open screen shows.</summary>
    public static LoginBonusEntity GetLatestLoginBonus() =>
        _curLoginBonusList is [var first, ..] ? _curLoginBonusList.Find(IsDue) ?? first : GetCurNormalLoginBonus();

    /// <summary>The player's row of a bonus, or a new one that is not appended.</summary>
    public static PlayerLoginBonusEntity GetPlayerLoginBonus(int loginBonusId) =>
        PlayerDatas.List<PlayerLoginBonusEntity>().FindLast(row => row.LoginBonusId == loginBonusId) ?? new(loginBonusId);

    public static List<LoginDetailEntity> GetLoginBonusDetailList(int loginBonusId) =>
        MasterDatas.List<LoginDetailEntity>().FindAll(day => day.LoginBonusId == loginBonusId);

    /// <summary>The day to receive now; a blank row after the last.</summary>
    public static LoginDetailEntity GetCurLoginDetail(LoginBonusEntity lb) => DayOf(lb.id, GetPlayerLoginBonus(lb.id).CountReceived + 1);

    public static LoginDetailEntity GetNextLoginDetail(LoginDetailEntity current) => DayOf(current.LoginBonusId, current.LoginDayIndex + 1);

    /// <summary>
    /// Pays today's reward, which it returns, and moves on to the next day. The calendars that repeat start over after their last, and the
    /// normal one counts a login.
    /// </summary>
    public static (RewardType Type, int Value) Receive(LoginBonusEntity bonus)
    {
        var today = GetCurLoginDetail(bonus);
        return RewardService.Pay(MarkReceived, (today.RewardType, today.Value))[0];

        void MarkReceived()
        {
            var progress = PlayerDatas.GetOrAdd<PlayerLoginBonusEntity>(bonus.id);
            progress.CountReceived++;
            progress.NextReceivedAt = (long)MWUtil.Time.GetNextSwitchTimeDaily((int)MasterDatas.GetParam("login_bonus_receive_hour", 0));
            if ((!bonus.IsSpecial || bonus.IsContinuous) && progress.CountReceived >= GetLoginBonusDetailList(bonus.id).Count)
                progress.CountReceived = 0;
            if (!IsNormal(bonus))
                return;

            PlayerDatas.AddChallengeProgress(TaskChallenge.Login, 1);
            PlayerDatas.AddChallengeProgress(TaskChallenge.AttackLogin, 1);
        }
    }

    private static LoginDetailEntity DayOf(int loginBonusId, int dayIndex) =>
        GetLoginBonusDetailList(loginBonusId).FindLast(day => day.LoginDayIndex == dayIndex) ?? new();

    private static bool IsNormal(LoginBonusEntity bonus) =>
        bonus is { IsSpecial: false, IsStartDash: false, IsComeBack: false, IsContinuous: false };

    private static bool IsOpenToday(LoginBonusEntity bonus) => MasterDatas.IsUnlock(bonus) && HasNextDayBegun(bonus);

    private static bool IsDue(LoginBonusEntity bonus) =>
        HasNextDayBegun(bonus) && GetPlayerLoginBonus(bonus.id).CountReceived < GetLoginBonusDetailList(bonus.id).Count;

    private static bool HasNextDayBegun(LoginBonusEntity bonus) =>
        MWUtil.Time.IsDailyResetDue(GetPlayerLoginBonus(bonus.id).NextReceivedAt);
}
