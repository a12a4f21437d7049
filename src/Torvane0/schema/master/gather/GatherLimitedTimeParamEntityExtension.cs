namespace Torvane0.Database;

/// <summary>Reads the kind of a time-limited value.</summary>
public static class GatherLimitedTimeParamEntityExtension
{
    public static GatherLimitedTimeParamType ParamType(this GatherLimitedTimeParamEntity entity) =>
        (GatherLimitedTimeParamType)entity.param_type;
}
