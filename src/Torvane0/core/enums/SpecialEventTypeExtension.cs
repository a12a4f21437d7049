/*
 * Groups Race and RaceGP as races; other event kinds give false.
 */
namespace Torvane0.Common.Enum;

/// <summary>Classifies special events.</summary>
public static class SpecialEventTypeExtension
{
    public static bool IsRace(this SpecialEventType type) => type is SpecialEventType.Race or SpecialEventType.RaceGP;
}
