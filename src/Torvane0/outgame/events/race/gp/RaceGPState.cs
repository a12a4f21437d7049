namespace Torvane0.Outgame.Popup;

/// <summary>What a grand prix offers: nothing, its qualifier, or the race itself.</summary>
public enum RaceGPState { None, Yosen, Gp }

/// <summary>Reads the state from the calendar.</summary>
public static class RaceGPStateExtension
{
    /// <param name="now">The event whose daily window is open.</param>
    /// <param name="all">The events whose term runs.</param>
    public static RaceGPState GetState(SpecialEventEntity? now, List<SpecialEventEntity> all) =>
        all.Count == 0 ? RaceGPState.None : now is null ? RaceGPState.Yosen : RaceGPState.Gp;
}
