namespace Torvane0.Database.Service;

/// <summary>One stage on the course map. <c>Index</c> counts from 1, and the badge marks the stage to play next.</summary>
public record struct RunMapData(
    int Index, RunMapGroupEntity? Group, RunMapEntity Data, RunSelectMode Mode,
    bool HasLocked, bool HasBadged, bool HasCompleted, bool IsValid);

/// <summary>One row of the course map.</summary>
public readonly record struct RunMapRowData(RunMapData[] Datas);
