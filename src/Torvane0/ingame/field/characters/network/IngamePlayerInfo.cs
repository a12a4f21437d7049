namespace Torvane0.Common;

/// <summary>What a player has done in this match. It is kept by player id, and so outlasts the player's character.</summary>
public sealed class IngamePlayerInfo
{
    public IngamePlayerInfo() { }

    public IngamePlayerInfo(string playerId, string playerName, bool isNPC, int skinId, ZurezovTeam team) =>
        (PlayerId, PlayerName, IsNPC, SkinId, CurTeam) = (playerId, playerName, isNPC, skinId, team);

    public string PlayerId { get; set; } = "";
    public string PlayerName { get; set; } = "";
    public bool IsNPC { get; set; }
    public int SkinId { get; set; }
    public ZurezovTeam CurTeam { get; set; }
    public int BlueFlagCount { get; set; }
    public int TobrikBoxAppearCount { get; set; }
    public int BigFlagCount { get; set; }

    /// <summary>Work done, by gate panel id.</summary>
    public Dictionary<int, int> GatePanelDic { get; set; } = [];

    /// <summary>Work done, by valve id.</summary>
    public Dictionary<int, int> ValveDic { get; set; } = [];

    public bool IsDravikFiveEscaped { get; set; }
}
