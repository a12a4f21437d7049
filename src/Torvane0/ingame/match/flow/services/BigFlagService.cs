namespace Torvane0.Service;

/// <summary>How far each team has come towards taking the big flag.</summary>
public static class BigFlagService
{
    public static int ProgressRed { get; set; }

    public static int ProgressBlue { get; set; }

    /// <summary>Whether anybody in the match is on a side.</summary>
    public static bool HasSides => EventGameService.PlayerEventEntityInOneGame.TeamId > 0
        || Array.Exists(Multiplayer.OtherPlayers, player => player.GetZurezovTeam() is not (null or "" or EventDetailEntity.NoTeam));

    public static void Init() => ProgressRed = ProgressBlue = 0;
}
