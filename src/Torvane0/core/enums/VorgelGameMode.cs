/*
 * Values follow declaration order from 0, so inserting a mode renumbers later ones.
 */
namespace Torvane0.Common.Enum;

/// <summary>The game modes.</summary>
public enum VorgelGameMode
{
    Vs100,
    DravikFive,
    Race,
    Gati,
    Weekday,
    Ex,
    ExEx,
    RaceGP,
    RaceGPYosen,
    Wolf,
    End,
}
