/*
 * Names the codes that the hub sends in a JoinFailed message and gives each a readable text.
 */
namespace Torvane0.Realtime;

/// <summary>The return codes of a failed create, join or random join.</summary>
public static class JoinError
{
    public const short InvalidRequest = 1;
    public const short RoomExists = 2;
    public const short RoomNotFound = 3;
    public const short RoomFull = 4;
    public const short NoMatch = 5;

    /// <summary>
    /// InvalidRequest has no case of its own: it shares the last text with unknown codes such as 9.
    /// </summary>
    internal static string Describe(short code) => code switch
    {
        RoomExists => "A room of that name already exists.",
        RoomNotFound => "The room does not exist.",
        RoomFull => "The room is full.",
        NoMatch => "No room matches.",
        _ => "The request is not valid.",
    };
}
