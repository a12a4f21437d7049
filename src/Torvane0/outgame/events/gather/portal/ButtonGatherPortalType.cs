/*
 * Lists the portal's four doors and turns each into its fixed "bt_" string through a switch, so a
 * door added without an arm throws ArgumentOutOfRangeException when its path is asked for.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>The four doors of the portal.</summary>
public enum ButtonGatherPortalType
{
    Medal = 0,
    Ranking = 1,
    Challenge = 2,
    Tower = 3,
}

public static class ButtonGatherPortalTypeExtension
{
    public static string Path(this ButtonGatherPortalType type) => type switch
    {
        ButtonGatherPortalType.Medal => "bt_eventmedal",
        ButtonGatherPortalType.Ranking => "bt_ranking",
        ButtonGatherPortalType.Challenge => "bt_challenge",
        ButtonGatherPortalType.Tower => "bt_tower",
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };
}
