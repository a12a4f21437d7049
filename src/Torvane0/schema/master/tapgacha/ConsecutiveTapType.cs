namespace Torvane0.Database;

/// <summary>Which of the two tapping gachas a machine is.</summary>
public enum ConsecutiveTapType
{
    None = 0,
    Limited = 1,
    Always = 2,
}
