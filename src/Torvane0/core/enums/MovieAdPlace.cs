namespace Torvane0.Database;

/// <summary>Where a rewarded video is watched.</summary>
public enum MovieAdPlace
{
    Home,
    Result,
}
