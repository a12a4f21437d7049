namespace Torvane0.Service;

/// <summary>How far each team has come towards taking the big flag.</summary>
public static class BigFlagService
{
    public static int ProgressRed { get; set; }

    public static int ProgressBlue { get; set; }

    public static void Init() => ProgressRed = ProgressBlue = 0;
}
