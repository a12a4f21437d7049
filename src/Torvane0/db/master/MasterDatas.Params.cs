namespace Torvane0.Database;

partial class MasterDatas
{
    public static Dictionary<string, float> ParameterDictionary { get; } = [];

    /// <summary>The override rows of each keyword that has any, in table order.</summary>
    public static Dictionary<string, List<ParameterOverwriteEntity>> ParameterOverwriteDictionary { get; } = [];

    /// <summary>A tunable number now: the first open override, else the plain parameter, else the default.</summary>
    public static float GetParam(string key, float defaultValue = 0)
    {
        if (ParameterOverwriteDictionary.TryGetValue(key, out var overrides))
        {
            foreach (var row in overrides)
            {
                if (IsGroupOpen(row.SpecialEventGroupId) && IsUnlock(row))
                    return row.Number;
            }
        }

        return ParameterDictionary.TryGetValue(key, out var number) ? number : defaultValue;
    }

    /// <summary>True when the parameter's whole part is 1.</summary>
    public static bool GetBoolParam(string key, bool defaultParam = false) => GetParam(key, defaultParam ? 1 : 0) is >= 1 and < 2;

    /// <summary>The last plain row of a keyword wins.</summary>
    public static void ReloadParams()
    {
        ParameterDictionary.Clear();
        foreach (var row in List<ParameterEntity>())
            ParameterDictionary[row.Keyword] = row.Number;

        ParameterOverwriteDictionary.Clear();
        foreach (var rows in List<ParameterOverwriteEntity>().GroupBy(row => row.Keyword))
            ParameterOverwriteDictionary[rows.Key] = [.. rows];
    }

    /// <summary>A row that names no event group is not bound to one.</summary>
    private static bool IsGroupOpen(int specialEventGroupId) =>
        specialEventGroupId < 1 || SpecialEventService.IsSpecialEventGroupNow(specialEventGroupId);
}
