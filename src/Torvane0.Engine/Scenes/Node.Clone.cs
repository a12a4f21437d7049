/*
 * Duplicates a live node tree in two passes. CopyTree first makes each node and component and
 * records every original with its copy; CopyFields then fills the component fields, using Remap to
 * turn references into the old tree into references to the new one. The map must be complete
 * before any field is copied, since a field may point to a node anywhere in the tree. All of it
 * runs inside Build, so hooks wait until the fields are set.
 */
using System.Collections;
using System.Reflection;

namespace Torvane0.Engine;

partial class Node
{
    /// <summary>
    /// Copies this live tree. Fields that point into it point into the copy, in arrays and lists too; listeners, subscriptions and
    /// streams are not copied, so the copy makes its own in its hooks. Where a layout can simply be run again, prefer that.
    /// </summary>
    public Node Clone(Node? parent = null) => Build(() =>
    {
        // Keys are compared by reference, so an object that merely equals another is never taken
        // for it.
        var copies = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var root = CopyTree(copies);
        foreach (var (original, copy) in copies)
        {
            if (original is Component component)
                CopyFields(component, copy, copies);
        }
        return root;
    }, parent);

    private static void CopyFields(Component original, object copy, Dictionary<object, object> copies)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        // Reflection does not return the private fields of a base class, so each level is asked
        // for its own. The walk stops before Component, which keeps the copy's node and lifecycle
        // state its own.
        for (var type = original.GetType(); type != typeof(Component); type = type.BaseType!)
        {
            foreach (var field in type.GetFields(Own))
            {
                object? value = field.GetValue(original);
                // A readonly field holding, say, a Dictionary keeps the one that the copy's
                // constructor made. Readonly values, strings, arrays, lists and scene objects are
                // still carried over.
                bool isOwnedByInstance = field.IsInitOnly && value is not (ValueType or string or IList or SceneObject);
                if (!isOwnedByInstance && !IsSubscription(value))
                    field.SetValue(copy, Remap(value, copies));
            }
        }
    }

    /// <summary>
    /// A List&lt;Action&gt; counts too, as IEnumerable is covariant and Action is a Delegate. Null
    /// does not count, so a null in a writable field is copied.
    /// </summary>
    private static bool IsSubscription(object? value) =>
        value is Delegate or Task or CancellationTokenSource or IEnumerable<Delegate>
        || value?.GetType().Namespace?.StartsWith("R3") == true;

    private static object? Remap(object? value, Dictionary<object, object> copies)
    {
        switch (value)
        {
            case Array { Rank: 1 } array:
                var arrayCopy = (Array)array.Clone();
                for (int i = 0; i < array.Length; i++)
                    arrayCopy.SetValue(Remap(array.GetValue(i), copies), i);
                return arrayCopy;
            case IList list when list.GetType().IsGenericType && list.GetType().GetGenericTypeDefinition() == typeof(List<>):
                var listCopy = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (object? item in list)
                    listCopy.Add(Remap(item, copies));
                return listCopy;
            default:
                // An object outside the copied tree, or a collection of another kind, is shared
                // with the original.
                return value is null ? null : copies.GetValueOrDefault(value, value);
        }
    }

    private Node CopyTree(Dictionary<object, object> copies)
    {
        var copy = new Node(Name) { Tag = Tag, Active = _active };
        (copy._offset, copy._rotation, copy._scale) = (_offset, _rotation, _scale);
        (copy._anchorMin, copy._anchorMax, copy._pivot, copy._sizeDelta) = (_anchorMin, _anchorMax, _pivot, _sizeDelta);
        copies[this] = copy;
        foreach (var child in _children)
            copy.Add(child.CopyTree(copies));
        foreach (var component in _components)
        {
            // Needs a parameterless constructor, of any visibility; without one this throws.
            var twin = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            // Set before the component has a node, when SyncHooks returns at once.
            twin.Enabled = component.Enabled;
            copies[component] = copy.AddComponent(twin);
        }
        return copy;
    }
}
