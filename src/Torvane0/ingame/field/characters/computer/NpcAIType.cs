namespace Torvane0.Ingame;

/// <summary>How the computer steers a human. Players and monsters have <see cref="None"/>.</summary>
public enum NpcAIType
{
    None,

    /// <summary>Seeks out boxes and lockers, round walls.</summary>
    Strong,

    /// <summary>Runs in straight lines.</summary>
    Easy,

    /// <summary>Follows its leader.</summary>
    Party,
}
