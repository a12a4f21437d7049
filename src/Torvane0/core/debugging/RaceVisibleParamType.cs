namespace Torvane0.Common.Enum;

/// <summary>The figure shown over racers while debugging.</summary>
public enum RaceVisibleParamType
{
    None,
    Progress,
    RacePlace,
}
