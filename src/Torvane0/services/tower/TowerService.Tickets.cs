namespace Torvane0.Database.Service;

partial class TowerService
{
    public const string TicketTerm = "今月の終わりまで使える";

    private const int ExpressMinutes = 30;

    public static string ExpressDescription => $"買うとすぐに始まり、{ExpressMinutes}分つづく";

    /// <summary>When the last express pass ends; long ago for a player who never had one.</summary>
    public static long ExpressEndsAt => PlayerDatas.List<PlayerExpressTowerTicketHistoryEntity>()
        .Select(pass => pass.PurchasedAt).DefaultIfEmpty().Max() + ExpressMinutes * 60;

    public static PlayerTowerTermEntity GetPlayerTerm(int termId) => PlayerDatas.List<PlayerTowerTermEntity>().Get(termId);

    public static PlayerTowerTermEntity GetCurrntPlayerTerm() => GetPlayerTerm(GetCurrentTerm().id);

    public static int GetCurTowerTicket() => GetCurrntPlayerTerm().Ticket;

    /// <summary>Nothing is spent while an express pass runs. The caller saves.</summary>
    public static void AddTowerTicket(int amount)
    {
        if (amount < 0 && HasExpressTicket())
            return;

        var term = GetCurrntPlayerTerm();
        term.Ticket += amount;
        PlayerDatas.AddIfEnable(term);
        if (amount > 0)
            AnaLogType.GetTowerTicket.LogEvent();
    }

    /// <summary>Pays for a floor. An express pass that has run out since the player chose it leaves no debt. The caller saves.</summary>
    public static void PayTowerTicket(int cost) => AddTowerTicket(-Math.Clamp(GetCurTowerTicket(), 0, cost));

    public static bool HasExpressTicket() => RemainSecondsExpress() > 0;

    /// <summary>-1 when no express pass runs.</summary>
    public static int RemainSecondsExpress() => RemainTimeExpress().TotalSeconds is > 0 and var left ? (int)left : -1;

    /// <summary>Negative when no express pass runs.</summary>
    public static TimeSpan RemainTimeExpress() => TimeSpan.FromSeconds(ExpressEndsAt - MWUtil.Time.GetRunningNow());

    public static string RemainMinutesExpressString() => (RemainSecondsExpress() / 60 + 1).ToString();
}
