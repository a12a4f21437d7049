using System.Reflection;

namespace Torvane0.Outgame.Popup;

/// <summary>Where a popup class has its template. Every popup's layout is registered there without being listed.</summary>
public static class PopupService
{
    private static readonly (Type Marker, string Folder)[] Families =
    [
        (typeof(IPopupTitle), ResourcesData.PopupPath),
        (typeof(IPopupConsecutiveTap), "Prefabs/Outgame/Gacha/GachaTop/"),
        (typeof(IPopupGather), "Prefabs/Outgame/Gather/"),
        (typeof(IPopupJyanken), "Textures/Outgame/Jyanken/"),
        (typeof(IPopupRun), "Prefabs/Run/"),
        (typeof(IPopupRaceGp), "Prefabs/Outgame/Race/GP/"),
        (typeof(IPopupGachaInfinite), "Prefabs/Outgame/Gacha/Infinite/"),
        (typeof(IPopupGachaStamp), "Prefabs/Outgame/Stamp/"),
        (typeof(IPopupAttack), "Prefabs/Attack/"),
        (typeof(IPopupLottery), "Prefabs/Lottery/"),
        (typeof(IPopupBingo), "Prefabs/Outgame/Home/Bingo/"),
        (typeof(IPopupJump), "Prefabs/Jump/"),
        (typeof(IPopupQuiz), "Prefabs/Quiz/"),
        (typeof(IPopupHighLow), "Prefabs/Outgame/Gacha/HighLow/"),
        (typeof(IPopupScratch), "Prefabs/Outgame/Scratch/"),
    ];

    /// <summary>The folder of T's family; empty when it has none.</summary>
    public static string GetPath<T>() => FamilyFolder(typeof(T)) ?? "";

    public static AssetLoadType GetAssetLoadType<T>() => LoadType(typeof(T));

    /// <summary>The family's folder, else the class's own static Path(), else a folder of its name among the popups.</summary>
    internal static string TemplatePath(Type popup) => FamilyFolder(popup) is { } folder
        ? folder + popup.Name
        : Declared(popup, "Path") as string ?? $"{ResourcesData.PopupPath}{popup.Name}/{popup.Name}";

    internal static AssetLoadType LoadType(Type popup) => popup.IsAssignableTo(typeof(IPopupTitle))
        ? AssetLoadType.Builtin
        : Declared(popup, "CurrentAssetLoadType") as AssetLoadType? ?? AssetLoadType.AssetBundle;

    /// <summary>A popup that is marked with a template path of its own is left to that.</summary>
    internal static IEnumerable<Template> AllTemplates() => typeof(BasePopup).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(BasePopup)) && !type.IsAbstract && !type.IsDefined(typeof(TemplateAttribute), false))
        .Select(type => new Template(
            TemplatePath(type),
            () => Node.Create((BasePopup)Activator.CreateInstance(type, nonPublic: true)!),
            BuiltIn: LoadType(type) == AssetLoadType.Builtin));

    private static string? FamilyFolder(Type popup) => Array.Find(Families, family => popup.IsAssignableTo(family.Marker)).Folder;

    private static object? Declared(Type popup, string method) =>
        popup.GetMethod(method, BindingFlags.Public | BindingFlags.Static, [])?.Invoke(null, null);
}
