namespace Torvane0.Core;

/// <summary>The build flags. The MSBuild property <c>Flavour</c> chooses Production, Staging or Development.</summary>
public static class ApplicationExtension
{
    public static bool IsEditor => false;
    public static bool Is_iOS => false;
    public static bool IsAndroid => true;

#if FLAVOUR_DEVELOPMENT
    public static bool IsPrd => false;
    public static bool IsStg => false;
#elif FLAVOUR_STAGING
    public static bool IsPrd => false;
    public static bool IsStg => true;
#else
    public static bool IsPrd => true;
    public static bool IsStg => false;
#endif

    public static bool IsDev => !IsPrd && !IsStg;
    public static bool CanShowDebugTools => !IsPrd;

    /// <summary>The profile's data folder, recorded at launch so that worker threads can read it.</summary>
    public static string PersistentDataPath { get; set; } = "";
}
