/*
 * Holds the components waiting for their start and those that take part in each per-frame pass. A
 * component enters through QueueStart, StartPending starts it, and it then joins the lists for the
 * hooks its type overrides. The list set of a type is found by reflection once and kept in
 * ListsByType, so later joins and leaves cost a lookup.
 */
using System.Reflection;

namespace Torvane0.Engine;

/// <summary>Calls the per-frame hooks, of only those components that override them.</summary>
internal static class ComponentHooks
{
    private static readonly Queue<Component> Unstarted = new();
    private static readonly ActiveList<Component> Fixed = new();
    private static readonly ActiveList<Component> Updated = new();
    private static readonly ActiveList<Component> Late = new();
    private static readonly ActiveList<Component> AfterCameras = new();
    private static readonly Dictionary<Type, ActiveList<Component>[]> ListsByType = [];

    public static void QueueStart(Component component) => Unstarted.Enqueue(component);

    public static void Join(Component component)
    {
        foreach (var list in ListsOf(component.GetType()))
            list.Add(component);
    }

    /// <summary>
    /// Also called for a component stopped before its start, so removal has to accept one that
    /// never joined.
    /// </summary>
    public static void Leave(Component component)
    {
        foreach (var list in ListsOf(component.GetType()))
            list.Remove(component);
    }

    public static void StartPending()
    {
        // Runs until the queue is empty, so a component created and activated by another's OnStart
        // starts in the same pass.
        while (Unstarted.TryDequeue(out var component))
            component.Start();
    }

    public static void FixedUpdate() => Run(Fixed, static component => component.FixedUpdate());

    public static void Update() => Run(Updated, static component => component.Update());

    public static void LateUpdate() => Run(Late, static component => component.LateUpdate());

    public static void CamerasMoved() => Run(AfterCameras, static component => component.CamerasMoved());

    /// <summary>
    /// Empties the queue alone; components leave the per-frame lists only through Leave.
    /// </summary>
    public static void Reset() => Unstarted.Clear();

    private static void Run(ActiveList<Component> list, Action<Component> hook)
    {
        foreach (var component in list)
            Log.Guard(component, hook);
    }

    private static ActiveList<Component>[] ListsOf(Type type) =>
        ListsByType.TryGetValue(type, out var lists) ? lists : ListsByType[type] = FindLists(type);

    private static ActiveList<Component>[] FindLists(Type type)
    {
        (string Name, ActiveList<Component> List)[] hooks =
            [("OnFixedUpdate", Fixed), ("OnUpdate", Updated), ("OnLateUpdate", Late), ("OnCamerasMoved", AfterCameras)];
        return [.. hooks.Where(hook => Overrides(type, hook.Name)).Select(hook => hook.List)];
    }

    /// <summary>
    /// An inherited hook reports Component as its declaring type, an overridden one the class that
    /// overrides it. A type that overrides only OnUpdate therefore gets just the Updated list. The
    /// names must match the methods of Component exactly, since a name that is not found would
    /// count as an override.
    /// </summary>
    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes)?.DeclaringType != typeof(Component);
}
