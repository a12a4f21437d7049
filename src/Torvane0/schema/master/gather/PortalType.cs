namespace Torvane0.Database;

/// <summary>What the portal popup of a medal event leads to.</summary>
public enum PortalType
{
    None = 0,
    Normal = 1,
    Medal = 2,
}
