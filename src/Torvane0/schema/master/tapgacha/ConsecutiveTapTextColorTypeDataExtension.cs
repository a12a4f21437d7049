/*
 * Grades a tap score against four thresholds, read from the given row or, when it is null, from
 * fixed defaults.
 */
namespace Torvane0.Database;

/// <summary>Picks the colour of a tap score.</summary>
public static class ConsecutiveTapTextColorTypeDataExtension
{
    private static readonly ConsecutiveTapGachaParamEntity Standard = new()
    {
        score_colord_0 = 100,
        score_colord_1 = 200,
        score_colord_2 = 300,
        max_score = 444,
    };

    public static ConsecutiveTapTextColorType GetTextColorType(this ConsecutiveTapGachaParamEntity? paramEntity, int value)
    {
        var steps = paramEntity ?? Standard;
        // The first threshold above the value decides, so they must ascend; reaching one gives the
        // next colour: by default 99 is Normal, 100 Blue, 443 Red, 444 Rainbow.
        return value < steps.score_colord_0 ? ConsecutiveTapTextColorType.Normal
            : value < steps.score_colord_1 ? ConsecutiveTapTextColorType.Blue
            : value < steps.score_colord_2 ? ConsecutiveTapTextColorType.Green
            : value < steps.max_score ? ConsecutiveTapTextColorType.Red
            : ConsecutiveTapTextColorType.Rainbow;
    }
}
