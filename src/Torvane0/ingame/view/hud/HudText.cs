namespace Torvane0.Ingame;

/// <summary>Numbers for labels that are written every frame, made once.</summary>
public static class HudText
{
    private static readonly string[] Padded = [.. Enumerable.Range(0, 100).Select(number => $"{number:00}")];

    public static string TwoDigits(float value)
    {
        var whole = (int)(Math.Max(0, value) + 0.5f);
        return whole < Padded.Length ? Padded[whole] : $"{whole}";
    }
}
