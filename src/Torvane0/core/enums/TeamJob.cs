namespace Torvane0.Common.Enum;

/// <summary>The job that a ranking position earns in the team battle.</summary>
public enum TeamJob
{
    Normal,
    Stronger,
    Expert,
    God,
    None,
}
