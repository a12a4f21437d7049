namespace Torvane0.Core;

public enum Flavour { Production, Staging, Development }

/// <summary>The build flags. The MSBuild property <c>Flavour</c> chooses Production, Staging or Development.</summary>
public static class ApplicationExtension
{
    public static bool IsEditor => false;
    public static bool Is_iOS => false;
    public static bool IsAndroid => true;

    /// <summary>Only the tests and Playtest, which are not shipped, can choose another, before launch.</summary>
#if FLAVOUR_DEVELOPMENT
    public static Flavour Flavour { get; internal set; } = Flavour.Development;
#elif FLAVOUR_STAGING
    public static Flavour Flavour { get; internal set; } = Flavour.Staging;
#else
    public static Flavour Flavour { get; internal set; } = Flavour.Production;
#endif

    public static bool IsPrd => Flavour == Flavour.Production;
    public static bool IsStg => Flavour == Flavour.Staging;
    public static bool IsDev => !IsPrd && !IsStg;
    public static bool CanShowDebugTools => !IsPrd;

    /// <summary>The profile's data folder, recorded at launch so that worker threads can read it.</summary>
    public static string PersistentDataPath { get; set; } = "";
}
