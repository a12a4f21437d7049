namespace Torvane0.Database;

/// <summary>A master row that is open only during a term, an optional daily window, and from an application version on.</summary>
public class CommonUnlockEntity : CommonMasterEntity
{
    private DateTime? _startDateTime;
    private DateTime? _endDateTime;

    [Column("start_date")] public string StartDate { get; set; } = "";
    [Column("end_date")] public string EndDate { get; set; } = "";
    [Column("start_time")] public string StartTime { get; set; } = "";
    [Column("end_time")] public string EndTime { get; set; } = "";
    [Column("version_ios")] public string VersionIOS { get; set; } = "";
    [Column("version_android")] public string VersionAndroid { get; set; } = "";

    /// <summary>The minimum application version on this platform.</summary>
    public string Version => VersionAndroid;

    public virtual DateTime StartDateTime =>
        _startDateTime ??= string.IsNullOrEmpty(StartDate) ? DateTime.MinValue : MWUtil.Time.GetDateTime(StartDate);

    /// <summary>Without an end date, a year after the row was first asked.</summary>
    public virtual DateTime EndDateTime =>
        _endDateTime ??= string.IsNullOrEmpty(EndDate) ? WallClock.Now.AddYears(1) : MWUtil.Time.GetDateTime(EndDate);

    /// <summary>Gives the row a term of its own.</summary>
    public void RefreshDateTimes(string startDate, string endDate)
    {
        StartDate = startDate;
        EndDate = endDate;
        _startDateTime = null;
        _endDateTime = null;
    }
}
