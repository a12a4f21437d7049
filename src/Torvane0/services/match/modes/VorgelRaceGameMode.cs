namespace Torvane0.Common.Enum;

/// <summary>The game modes that are races.</summary>
public enum VorgelRaceGameMode
{
    None,
    Race,
    RaceGP,
    RaceGPYosen,
}

/// <summary>The game mode of each kind of race.</summary>
public static class VorgelRaceGameModeExtension
{
    public static VorgelGameMode ToVorgelGameMode(this VorgelRaceGameMode mode) => mode switch
    {
        VorgelRaceGameMode.Race => VorgelGameMode.Race,
        VorgelRaceGameMode.RaceGP => VorgelGameMode.RaceGP,
        VorgelRaceGameMode.RaceGPYosen => VorgelGameMode.RaceGPYosen,
        _ => VorgelGameMode.Vs100,
    };
}
