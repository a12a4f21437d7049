namespace Torvane0.Database.Service;

/// <summary>What a finished match gives and records.</summary>
public static partial class IngameResultService
{
    public static void Init()
    {
        // TODO(services): create the missing consecutive-win rows
    }
}
